import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { reportError } from '../../../services/errorReport';
import { createDependent, getDependents } from '../../../services/family';
import { Refusal } from '../../../services/replies';
import { useAppDispatch } from '../../../store';
import { Creators as RefundActions } from '../../../store/refund';
import { useNavigation } from '../../../utils/useNavigation';
import { dependentError, type NewDependent } from './dependentRules';

const digitsOf = (cpf: string) => cpf.replace(/\D/g, '');

/** The member may be registered although the answer was lost. */
const isRegistered = async (cpf: string) => {
  const family = await getDependents().catch(() => []);
  return family.some(member => digitsOf(member.cpf) === digitsOf(cpf));
};

function tell(cause: unknown) {
  const { title, message } = cause instanceof Refusal ? cause : {};
  if (title && message) showAlert(title, message);
  else showAlert('Saluvia', 'Falha ao cadastrar familiar, tente novamente mais tarde');
}

export function useAddDependent() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [form, setForm] = useState<NewDependent>({ e_mail: '', cpf: '', nu_whatsapp: '' });
  const [isWaiting, setWaiting] = useState(false);

  const register = async () => {
    try {
      await createDependent({ ...form, e_mail: form.e_mail.trim() });
    } catch (cause) {
      if (!(cause instanceof Refusal)) {
        reportError('Erro de criação de familiar', cause);
        if (await isRegistered(form.cpf)) return true;
      }
      tell(cause);
      return false;
    }
    return true;
  };

  const add = async () => {
    const error = dependentError(form);
    if (error) return showAlert('Saluvia', error);
    setWaiting(true);
    if (await register()) {
      dispatch(RefundActions.fetchRefundPeople());
      if (navigation.isFocused()) navigation.navigate('MyDependents');
    }
    setWaiting(false);
  };

  const change = (field: keyof NewDependent) => (text: string) => setForm(now => ({ ...now, [field]: text }));

  return { form, change, isWaiting, add };
}
