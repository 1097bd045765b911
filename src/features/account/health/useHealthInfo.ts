import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { showAlert } from '../../../platform/alert';
import { fetchHealth, fetchWelcome, saveHealth } from '../../../services/health';
import { tellFailure } from '../../../services/replies';
import type { HealthForm } from '../../../types/health';
import type { ScreenProps } from '../../../types/navigation';
import { navigateToItemsList } from '../../home/shared/openers';
import { emptyForm, healthError } from './healthRules';

export function useHealthInfo({ navigation, route }: ScreenProps<'HealthInfoB2B'>) {
  const isNewMember = route.params?.create_account === true;
  const [form, setForm] = useState(emptyForm);
  const [phase, setPhase] = useState<'loading' | 'failed' | 'ready'>('loading');
  const [isSaving, setSaving] = useState(false);
  const [message, setMessage] = useState('');
  const alertSheet = useRef<SheetHandle>(null);
  /** What the benefit gives a new member; the welcome shows with it. */
  const [welcomeInfo, setWelcomeInfo] = useState<string[]>();

  const load = async () => {
    setPhase('loading');
    try {
      setForm((await fetchHealth()) ?? emptyForm);
      setPhase('ready');
    } catch {
      setPhase('failed');
    }
  };
  const start = useEffectEvent(load);
  useEffect(() => {
    start();
  }, []);

  const tell = (text: string) => {
    setMessage(text);
    alertSheet.current?.open();
  };

  const change = (answers: Partial<HealthForm>) => {
    const changed = { ...form, ...answers };
    setForm(changed);
    // A "no" here is the last answer: what is missing before it is told at once.
    const error = answers.user_chronic === false && healthError(changed);
    if (error) tell(error);
  };

  const save = async () => {
    if (isSaving) return;
    const error = healthError(form);
    if (error) return tell(error);
    Keyboard.dismiss();
    setSaving(true);
    try {
      await saveHealth(form);
    } catch {
      tell('Aconteceu algum problema interno. Por favor, tente novamente.');
      return setSaving(false);
    }
    if (isNewMember) await fetchWelcome().then(setWelcomeInfo, tellFailure);
    else {
      if (navigation.isFocused()) navigation.goBack();
      showAlert('Saluvia', 'Dados salvos com sucesso!');
    }
    setSaving(false);
  };

  /** On to the products, with the form gone from its stack. */
  const leaveWelcome = () => {
    const tabs = navigation.getParent();
    navigation.goBack();
    if (tabs) navigateToItemsList(tabs);
  };

  return { form, change, phase, load, isSaving, save, message, alertSheet, welcomeInfo, leaveWelcome };
}
