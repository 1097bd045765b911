/*
 * Holds the state of the enrolment form and submits it. The fields are put together on each render
 * from stored user data, the store and what the user typed. Submitting checks them, sends the
 * request through `enrol` and acts on the outcome. `phase` follows the same `ENROLMENT` key under
 * which `enrol` makes its change.
 */
import { useEffect, useState } from 'react';
import { showAlert } from '../../platform/alert';
import { getItem } from '../../platform/keyValueStore';
import { tellEarlier, tellUnknown, useUnderWay } from '../../services/changes';
import { getUserId } from '../../services/userData';
import { useAppSelector } from '../../store';
import type { SpecialProduct } from '../../types/treatments';
import { formatDateHyphenToBar } from '../../utils/dates';
import { useEndFlow } from '../../utils/useEndFlow';
import { useLoad } from '../../utils/useLoad';
import { useNavigation } from '../../utils/useNavigation';
import {
  ENROLMENT,
  type EnrolmentForm,
  enrol,
  formatSpecialPartnerNucleos,
  hasEmptyField,
  hasWrongDate,
  subscriptionRequest,
} from './enrolment';
import { useSpecialProductsContext } from './SpecialProductsContext';

/**
 * The reads run together, and one that rejects fails them all, which leads to the alert about the
 * user's data.
 */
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
  const closeForm = useEndFlow();
  const { selectedCategory } = useSpecialProductsContext();
  const birthDate = useAppSelector(({ user }) => user.dn);
  const uf = useAppSelector(({ persistedCart }) => persistedCart.delivery?.uf);
  const { value: userInfo, hasFailed } = useLoad(readStoredUser);
  const [typed, setTyped] = useState<EnrolmentForm>({});
  const [error, setError] = useState(false);
  const centres = formatSpecialPartnerNucleos(treatment.special_partner_nucleos ?? []);

  useEffect(() => {
    if (hasFailed) showAlert('Saluvia', 'Houve um erro ao pegar os dados do usuário');
  }, [hasFailed]);

  // Later entries win, so typed values override everything. The empty strings hold until the
  // stored user is loaded, and they make `hasEmptyField` block a submission before then. Once
  // loaded, a null from storage replaces them and passes that check.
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
    if (hasWrongDate(form)) return showAlert('Saluvia', 'Data de nascimento inválida');
    try {
      const userId = await getUserId();
      const { outcome, id } = await enrol(subscriptionRequest(userId, form, treatment, selectedCategory));
      if (outcome === 'unknown') tellUnknown();
      if (outcome === 'earlier') tellEarlier();
      // Only a confirmed enrolment goes on. After the other outcomes the form stays open with what
      // was typed.
      if (outcome !== 'done') return;
      // The user may have left while the request was under way. Navigating then would pull them
      // away from where they are, so an alert gives the news instead.
      if (navigation.isFocused()) {
        return navigation.navigate('MySuscriptions', { name: form.client_name, id });
      }
      showAlert('Saluvia', 'Inscrição realizada com sucesso');
      closeForm();
    } catch {
      showAlert('Erro', 'Houve um erro ao enviar os dados, tente novamente mais tarde');
    }
  };

  return {
    form,
    // Builds on the previous state, so two changes before a render are both kept.
    change: (value: unknown, field: string) => setTyped(before => ({ ...before, [field]: value })),
    centres,
    userInfo,
    error,
    phase: useUnderWay(ENROLMENT),
    handleSubmit,
  };
}
