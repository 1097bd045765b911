import { useEffect, useRef, useState } from 'react';
import { showAlert } from '../../platform/alert';
import { getItem } from '../../platform/keyValueStore';
import { showToast } from '../../platform/toast';
import { useAppSelector } from '../../store';
import { isSignedIn } from '../../store/isSignedIn';
import type { SpecialProduct } from '../../types/treatments';
import { formatDateHyphenToBar } from '../../utils/dates';
import { useLoad } from '../../utils/useLoad';
import { useNavigation } from '../../utils/useNavigation';
import {
  type EnrolmentForm,
  enrolOnce,
  formatSpecialPartnerNucleos,
  hasEmptyField,
  subscriptionRequest,
} from './enrolment';
import { useSpecialProductsContext } from './SpecialProductsContext';

async function readStoredUser() {
  const [client_name, client_email, client_phone] = await Promise.all([
    getItem('@Saluvia: user_name'),
    getItem('@Saluvia: user_email'),
    getItem('@Saluvia: user_nt'),
  ]);
  return { client_name, client_email, client_phone };
}

export function useSpecialProductsForm(treatment: SpecialProduct) {
  const navigation = useNavigation();
  const { selectedCategory } = useSpecialProductsContext();
  const { id: ownId, dn: birthDate } = useAppSelector(({ user }) => user);
  const uf = useAppSelector(({ persistedCart }) => persistedCart.delivery?.uf);
  const { value: userInfo, hasFailed } = useLoad(readStoredUser);
  const [typed, setTyped] = useState<EnrolmentForm>({});
  const [error, setError] = useState(false);
  const [isLoading, setLoading] = useState(false);
  const isSending = useRef(false);
  const [enrol] = useState(enrolOnce);
  const centres = formatSpecialPartnerNucleos(treatment.special_partner_nucleos ?? []);

  useEffect(() => {
    if (hasFailed) showAlert('Saluvia', 'Houve um erro ao pegar os dados do usuário');
  }, [hasFailed]);

  const form: EnrolmentForm = {
    client_name: '',
    client_email: '',
    client_phone: '',
    ...userInfo,
    client_birth_date: formatDateHyphenToBar(birthDate),
    client_uf: uf,
    nucleo: centres[0],
    ...typed,
  };

  const handleSubmit = async () => {
    if (hasEmptyField(form)) return setError(true);
    if (isSending.current) return;
    isSending.current = true;
    setLoading(true);
    try {
      const userId = await getItem('@Saluvia: user_id');
      const id = await enrol(subscriptionRequest(userId, form, treatment, selectedCategory));
      if (!isSignedIn(ownId)) return;
      if (navigation.isFocused()) navigation.navigate('MySuscriptions', { name: form.client_name, id });
      else showToast('Inscrição realizada com sucesso');
    } catch {
      if (isSignedIn(ownId))
        showAlert('Erro', 'Houve um erro ao enviar os dados, tente novamente mais tarde');
    } finally {
      isSending.current = false;
      setLoading(false);
    }
  };

  return {
    form,
    change: (value: unknown, field: string) => setTyped(before => ({ ...before, [field]: value })),
    centres,
    userInfo,
    error,
    isLoading,
    handleSubmit,
  };
}
