/*
 * Holds the form for a new family member and sends it once its fields pass dependentError. The add
 * step hands over to register, which sends through makeChange and acts on the outcome, while
 * whatever is thrown on the way ends in tell.
 */
import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { makeChange, tellEarlier, tellUnknown, useUnderWay } from '../../../services/changes';
import { reportError } from '../../../services/errorReport';
import { createDependent, getDependents } from '../../../services/family';
import { Refusal } from '../../../services/replies';
import { useAppDispatch } from '../../../store';
import { Creators as RefundActions } from '../../../store/refund';
import { useNavigation } from '../../../utils/useNavigation';
import { dependentError, type NewDependent } from './dependentRules';

const MATTER = 'family addition';
const empty: NewDependent = { e_mail: '', cpf: '', nu_whatsapp: '' };

function tell(cause: unknown) {
  // Anything but a Refusal yields no title or message and so gets the general text.
  const { title, message } = cause instanceof Refusal ? cause : {};
  if (title && message) showAlert(title, message);
  else showAlert('Saluvia', 'Falha ao cadastrar familiar, tente novamente mais tarde');
}

export function useAddDependent() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [form, setForm] = useState(empty);

  const register = async () => {
    const member = { ...form, e_mail: form.e_mail.trim() };
    const outcome = await makeChange({
      about: MATTER,
      contents: member,
      // Compares by the ids on the server, read afresh at each call.
      traces: async () => (await getDependents()).map(({ id }) => id),
      send: () => createDependent(member),
    });
    if (outcome === 'running') return;
    if (outcome === 'unknown') return tellUnknown();
    // No return here: an earlier registration refreshes the refund people and empties the form
    // just as a new one does.
    if (outcome === 'earlier') tellEarlier();
    dispatch(RefundActions.fetchRefundPeople());
    setForm(empty);
    // If the user has left the screen meanwhile, navigating would pull them away, so an alert
    // tells them instead.
    if (navigation.isFocused()) navigation.navigate('MyDependents');
    else if (outcome === 'done') showAlert('Saluvia', 'O familiar foi cadastrado.');
  };

  const add = async () => {
    const error = dependentError(form);
    if (error) return showAlert('Saluvia', error);
    try {
      await register();
    } catch (cause) {
      // A Refusal is shown to the user but not reported as an error.
      if (!(cause instanceof Refusal)) reportError('Erro de criação de familiar', cause);
      tell(cause);
    }
  };

  const change = (field: keyof NewDependent) => (text: string) => setForm(now => ({ ...now, [field]: text }));

  return { form, change, phase: useUnderWay(MATTER), add };
}
