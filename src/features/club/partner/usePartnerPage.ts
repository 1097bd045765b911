import { useEffect, useEffectEvent, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { fetchClubPlans, orderClubPlan } from '../../../services/club';
import { reportError } from '../../../services/errorReport';
import { tellReason } from '../../../services/replies';
import { getAccessToken } from '../../../services/userData';
import { useAppSelector } from '../../../store';
import { isSignedIn } from '../../../store/isSignedIn';
import type { ClubPlan } from '../../../types/club';
import type { ClubPartnerParams } from '../../../types/navigation';
import { useNavigation } from '../../../utils/useNavigation';
import { openClubPlans } from '../../home/shared/openers';
import { resolveClubLocation } from '../place';
import { lookAtPlans, newSignUp, signPlans } from '../signPlans';
import { portabilityOrder } from './portabilityOrder';

/** A partner's plans, and the exchange of a held one for one of them. */
export function usePartnerPage({ item, portability, postCancelSignature }: ClubPartnerParams) {
  const navigation = useNavigation();
  const user = useAppSelector(state => state.user);
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  const chosenPlace = useAppSelector(state => state.saluClube);
  const [partnerProduct, setPartnerProduct] = useState<ClubPlan[]>([]);
  const [loading, setLoading] = useState(true);
  const [chosenPlan, setChosenPlan] = useState<ClubPlan>();
  /** Of the step under way. */
  const [message, setMessage] = useState('');

  const getPartnerProducts = useEffectEvent(async () => {
    try {
      setPartnerProduct(await fetchClubPlans(item.id, resolveClubLocation(delivery, chosenPlace)));
    } catch (cause) {
      tellReason(cause, 'Houve um erro ao carregar os produtos do parceiro.');
    }
    setLoading(false);
  });
  useEffect(() => {
    getPartnerProducts();
  }, []);

  const onConfirmPortability = async () => {
    if (!chosenPlan || !portability || !postCancelSignature || message) return;
    setChosenPlan(undefined);
    setMessage('Cancelando assinatura atual...');
    const signUp = newSignUp();
    const token = await getAccessToken();
    try {
      // First of all, so that nothing but the order itself can fail once the held plan is gone.
      await lookAtPlans(signUp, user.id);
      if (!isSignedIn(user.id)) return;
      await postCancelSignature(false);
    } catch {
      if (!isSignedIn(user.id)) return;
      setMessage('');
      showAlert('Erro', 'Houve um erro ao realizar o cancelamento da assinatura');
      return;
    }
    const order = portabilityOrder({ userId: user.id, delivery, held: portability, plan: chosenPlan });
    if (!isSignedIn(user.id)) {
      // Whoever signed out meanwhile would be left without any plan.
      await orderClubPlan(order, token ?? undefined).catch(cause =>
        reportError('Erro ao assinar novo plano', cause),
      );
      return;
    }
    setMessage('Assinando novo plano...');
    const failed = await signPlans(signUp, user.id, [{ id: 0, name: portability.petName ?? '', order }]);
    if (!isSignedIn(user.id)) return;
    if (failed.length) showAlert('Erro', 'Houve um erro ao tentar assinar o novo plano');
    openClubPlans(navigation);
    setMessage('');
  };

  return {
    partnerProduct,
    loading,
    message,
    userName: user.nm ?? '',
    isAsking: Boolean(chosenPlan),
    closeQuestion: () => setChosenPlan(undefined),
    onConfirmPortability,
    onPressItem: (plan: ClubPlan) =>
      portability
        ? setChosenPlan(plan)
        : navigation.navigate('SaluClubTerms', { item: plan, plans: partnerProduct }),
  };
}
