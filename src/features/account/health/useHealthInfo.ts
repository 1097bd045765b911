/*
 * Keeps the answers of the health form, checks and saves them, and decides where the user goes
 * next. Saved answers and typed ones stay separate and are merged on each render.
 */
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { showAlert } from '../../../platform/alert';
import { fetchHealth, fetchWelcome, saveHealth } from '../../../services/health';
import { tellFailure } from '../../../services/replies';
import type { HealthForm } from '../../../types/health';
import type { ScreenProps } from '../../../types/navigation';
import { useLoad } from '../../../utils/useLoad';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { navigateToItemsList } from '../../home/shared/openers';
import { emptyForm, healthError } from './healthRules';

export function useHealthInfo({ navigation, route }: ScreenProps<'HealthInfoB2B'>) {
  const isNewMember = route.params?.create_account === true;
  const { value: answered, isLoading, hasFailed, reload } = useLoad(fetchHealth);
  const [typed, setTyped] = useState<Partial<HealthForm>>({});
  // Later spreads win, so an answer typed before the load ends is not overwritten by the loaded
  // one.
  const form: HealthForm = { ...emptyForm, ...answered, ...typed };
  const [isSaving, run] = useOneAtATime();
  const [message, setMessage] = useState('');
  const alertSheet = useRef<SheetHandle>(null);
  /** The benefit's advantages for a new member; the welcome window opens once they are set. */
  const [welcomeInfo, setWelcomeInfo] = useState<string[]>();

  const tell = (text: string) => {
    // The sheet shows this text, so it is set together with the opening.
    setMessage(text);
    alertSheet.current?.open();
  };

  const change = (answers: Partial<HealthForm>) => {
    setTyped(now => ({ ...now, ...answers }));
    // No question follows a "no" to chronic diseases, so the first missing answer is reported at once.
    const error = answers.user_chronic === false && healthError({ ...form, ...answers });
    if (error) tell(error);
  };

  const save = () => {
    const error = healthError(form);
    if (error) return tell(error);
    Keyboard.dismiss();
    return run(async () => {
      try {
        await saveHealth(form);
      } catch {
        // The typed answers stay, so the user can press save again.
        return tell('Aconteceu algum problema interno. Por favor, tente novamente.');
      }
      // A new member stays on the form for the welcome window; if its lines can't be fetched, the
      // failure is told and the form remains.
      if (isNewMember) return fetchWelcome().then(setWelcomeInfo, tellFailure);
      // If the user left during the save, going back would close a different screen.
      if (navigation.isFocused()) navigation.goBack();
      showAlert('Saluvia', 'Dados salvos com sucesso!');
    });
  };

  /** Removes the form from its stack and opens the list of products. */
  const leaveWelcome = () => {
    // Taken before goBack, while the form is still in its stack.
    const tabs = navigation.getParent();
    navigation.goBack();
    if (tabs) navigateToItemsList(tabs);
  };

  return {
    form,
    change,
    isLoading,
    hasFailed,
    load: reload,
    isSaving,
    save,
    message,
    alertSheet,
    welcomeInfo,
    leaveWelcome,
  };
}
