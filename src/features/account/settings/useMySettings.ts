/*
 * Holds the state of the settings screen: the loaded values, the edits on top of them and whether
 * anything is unsaved. Edits go into `typed` and reach the server through `save`, which clears the
 * unsaved mark when it succeeds. Going back passes through `verifyPendingUpdate`, which offers to
 * save first and then leaves.
 */
import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { fetchSettings, type MessageSettings, saveSettings } from '../../../services/account';
import { fetchCompanyDocuments } from '../../../services/companies';
import { tellFailure } from '../../../services/replies';
import { saveAcceptTerm } from '../../../services/terms';
import { store, useAppDispatch } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { useLoad } from '../../../utils/useLoad';
import { useNavigation } from '../../../utils/useNavigation';
import { useOneAtATime } from '../../../utils/useOneAtATime';

export function useMySettings() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const loaded = useLoad(fetchSettings);
  const documents = useLoad(fetchCompanyDocuments);
  const [typed, setTyped] = useState<Partial<MessageSettings>>({});
  // With `emailNotification` loaded as true and typed as false, the result has false and takes the
  // other fields from the server. It stays undefined until loading succeeds, so edits alone are
  // never saved.
  const settings = loaded.value && { ...loaded.value, ...typed };
  const [isSaving, run] = useOneAtATime();
  const [hasPhoneError, setPhoneError] = useState(false);
  /** Something was changed and not saved yet. */
  const [updatePending, setUpdatePending] = useState(false);

  const change =
    <Field extends keyof MessageSettings>(field: Field) =>
    (value: MessageSettings[Field]) => {
      setTyped(now => ({ ...now, [field]: value }));
      setUpdatePending(true);
    };

  const changeCpfPermission = (value: boolean) => {
    dispatch(CartActions.setCpfPermissions(value));
    setUpdatePending(true);
  };

  // `onSaved` runs after a successful save only. A missing load, an invalid phone number or a
  // failed request ends earlier and leaves the changes marked as unsaved.
  const save = (onSaved = () => {}) => {
    if (!settings) return;
    if (hasPhoneError) return showAlert('Saluvia', 'Número de telefone inválido');
    return run(async () => {
      try {
        await saveSettings(settings);
      } catch (cause) {
        return tellFailure(cause);
      }
      setUpdatePending(false);
      // Read from the store at this moment, because the value from the last render could be
      // outdated by the time the request is done.
      saveAcceptTerm('allow_share_personal_id', store.getState().cart.cpfPermissions);
      onSaved();
    });
  };

  const leave = () => {
    // Saving takes a while, and the user may be on another screen by then; going back would close
    // that one instead.
    if (navigation.isFocused()) navigation.goBack();
  };

  const verifyPendingUpdate = () => {
    if (!updatePending) return leave();
    showAlert(
      'Saluvia',
      'Você tem alterações pendentes que não foram salvas. Você tem certeza que quer realmente sair sem salvar suas alterações?',
      [
        { text: 'Sair sem salvar', style: 'destructive', onPress: leave },
        { text: 'Salvar', onPress: () => save(leave) },
      ],
    );
  };

  return {
    isLoading: loaded.isLoading,
    isSaving,
    load: loaded.reload,
    leave,
    settings,
    change,
    changeCpfPermission,
    setPhoneError,
    documents: documents.value ?? {},
    // The wrapper drops the press event of the button. Passed on directly, the event would become
    // `onSaved` and be called as a function.
    save: () => save(),
    verifyPendingUpdate,
  };
}
