import { useEffect, useEffectEvent, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { fetchSettings, type MessageSettings, saveSettings } from '../../../services/account';
import { fetchCompanyDocuments } from '../../../services/companies';
import { tellFailure } from '../../../services/replies';
import { saveAcceptTerm } from '../../../services/terms';
import { store, useAppDispatch } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { useNavigation } from '../../../utils/useNavigation';

type Phase = 'loading' | 'failed' | 'ready' | 'saving';

export function useMySettings() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [phase, setPhase] = useState<Phase>('loading');
  const [settings, setSettings] = useState<MessageSettings>();
  const [hasPhoneError, setPhoneError] = useState(false);
  /** Something was changed and not saved yet. */
  const [updatePending, setUpdatePending] = useState(false);
  const [documents, setDocuments] = useState<Awaited<ReturnType<typeof fetchCompanyDocuments>>>({});

  const load = async () => {
    setPhase('loading');
    try {
      setSettings(await fetchSettings());
      setPhase('ready');
    } catch {
      setPhase('failed');
    }
  };
  const start = useEffectEvent(() => {
    load();
    fetchCompanyDocuments().then(setDocuments, () => undefined);
  });
  useEffect(() => start(), []);

  const change =
    <Field extends keyof MessageSettings>(field: Field) =>
    (value: MessageSettings[Field]) => {
      setSettings(now => now && { ...now, [field]: value });
      setUpdatePending(true);
    };

  const changeCpfPermission = (value: boolean) => {
    dispatch(CartActions.setCpfPermissions(value));
    setUpdatePending(true);
  };

  /** True once the settings are saved. */
  const save = async () => {
    if (!settings) return false;
    if (hasPhoneError) {
      showAlert('Saluvia', 'Número de telefone inválido');
      return false;
    }
    setPhase('saving');
    try {
      await saveSettings(settings);
      setUpdatePending(false);
      saveAcceptTerm('allow_share_personal_id', store.getState().cart.cpfPermissions);
      return true;
    } catch (cause) {
      tellFailure(cause);
      return false;
    } finally {
      setPhase('ready');
    }
  };

  const leave = () => {
    if (navigation.isFocused()) navigation.goBack();
  };

  const verifyPendingUpdate = () => {
    if (!updatePending) return leave();
    const saveAndLeave = async () => {
      if (await save()) leave();
    };
    showAlert(
      'Saluvia',
      'Você tem alterações pendentes que não foram salvas. Você tem certeza que quer realmente sair sem salvar suas alterações?',
      [
        { text: 'Sair sem salvar', style: 'destructive', onPress: leave },
        { text: 'Salvar', onPress: saveAndLeave },
      ],
    );
  };

  return {
    phase,
    load,
    leave,
    settings,
    change,
    changeCpfPermission,
    setPhoneError,
    documents,
    save,
    verifyPendingUpdate,
  };
}
