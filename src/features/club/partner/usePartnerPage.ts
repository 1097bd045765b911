/*
 * Loads a partner's plans and decides what a press on one does: open its terms, or begin an
 * exchange if `portability` is given. For an exchange the press stores the plan, which opens the
 * question, and the confirmation runs `exchange`. That checks for obstacles, reads the token, and
 * lets `exchangePlan` cancel the held plan and order the new one. `onCancelled` marks the point
 * from which a failure means that the pet has no plan.
 */
import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { busyText, tellEarlier, tellUnknown, useUnderWay } from '../../../services/changes';
import { fetchClubPlans } from '../../../services/club';
import { fetchSavedCards } from '../../../services/payments';
import { Refusal } from '../../../services/replies';
import { inSession } from '../../../services/session';
import { getAccessToken } from '../../../services/userData';
import { useAppSelector } from '../../../store';
import type { ClubPlan, ClubSignatureDetail } from '../../../types/club';
import type { ClubPartnerParams } from '../../../types/navigation';
import { useLoad } from '../../../utils/useLoad';
import { useNavigation } from '../../../utils/useNavigation';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { resolveClubLocation } from '../place';
import { exchangePlan, matterOfPet } from '../planChanges';
import { useEndInPlans } from '../useEndInPlans';
import { useTellFailure } from '../useTellFailure';
import { portabilityOrder } from './portabilityOrder';

type CancelHeld = NonNullable<ClubPartnerParams['postCancelSignature']>;

/** Why the plan can't be exchanged, if so. Checked before it is cancelled, so that the pet isn't left without a plan. */
async function obstacleTo({ petName, hashPayment }: ClubSignatureDetail) {
  // The name is needed to find the pet's plans, and the card to pay for the new one. Empty strings
  // count as absent too.
  if (!petName || !hashPayment) {
    return 'Não conseguimos ler os dados do seu plano atual. Nada foi cancelado. Tente de novo mais tarde.';
  }
  // If this request throws, nothing has been cancelled yet, and `exchange` reports the failure as
  // one with the plan still held. Ids are compared as strings, because 12 and "12" would differ
  // under `===`.
  const cards = await fetchSavedCards();
  return cards.some(({ id }) => String(id) === String(hashPayment))
    ? undefined
    : 'O cartão que paga o seu plano não está mais salvo, e o novo plano não poderia ser cobrado. Nada foi cancelado: o plano atual continua valendo.';
}

/** A partner's plans, and the exchange of the user's current plan for one of them. */
export function usePartnerPage({ item, portability, postCancelSignature }: ClubPartnerParams) {
  const navigation = useNavigation();
  const endInPlans = useEndInPlans();
  const user = useAppSelector(state => state.user);
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  const chosenPlace = useAppSelector(state => state.saluClube);
  const {
    value: partnerProduct = [],
    isLoading,
    cause,
  } = useLoad(() => fetchClubPlans(item.id, resolveClubLocation(delivery, chosenPlace)));
  useTellFailure(cause, 'Houve um erro ao carregar os produtos do parceiro.');
  const [chosenPlan, setChosenPlan] = useState<ClubPlan>();
  const [isCancelled, setCancelled] = useState(false);
  const [isRunning, run] = useOneAtATime();
  const phase = useUnderWay(portability ? matterOfPet(portability.petName) : '');

  const exchange = async (held: ClubSignatureDetail, plan: ClubPlan, cancelHeld: CancelHeld) => {
    // A local variable besides the state `isCancelled`: the `catch` below runs in the same
    // closure, where the state would keep its old value.
    let isHeld = true;
    try {
      const obstacle = await obstacleTo(held);
      if (obstacle) return showAlert('Saluvia', obstacle);
      // Read before the cancellation, so that both steps can be finished in this user's name after
      // a sign-out.
      const token = (await inSession(getAccessToken())) ?? '';
      const change = exchangePlan({
        held,
        order: portabilityOrder({ userId: user.id, delivery, held, plan }),
        token,
        cancelHeld: () => cancelHeld(false, token),
        onCancelled: () => {
          isHeld = false;
          setCancelled(true);
        },
      });
      // Only the waiting is bound to the session. The change itself has already begun with its own
      // token and goes on.
      const outcome = await inSession(change);
      // "running" and "unknown" leave the user on this page. "earlier" ends like a success, but
      // without the text that reports one.
      if (outcome === 'running') return;
      if (outcome === 'unknown') return tellUnknown();
      if (outcome === 'earlier') tellEarlier();
      endInPlans(outcome === 'done' ? 'Portabilidade realizada com sucesso!' : undefined);
    } catch (cause) {
      if (isHeld) showAlert('Erro', 'Houve um erro ao realizar o cancelamento da assinatura');
      else {
        // Just a `Refusal` has a message meant for the user. For other errors the reason stays
        // empty, and `filter` drops it along with its blank line.
        const reason = cause instanceof Refusal ? cause.message : '';
        showAlert(
          'Erro',
          [
            `Houve um erro ao tentar assinar o novo plano. ${held.petName} está sem plano, pois o anterior já foi cancelado.`,
            reason,
          ]
            .filter(Boolean)
            .join('\n\n'),
        );
        endInPlans();
      }
    }
  };
  const step = isCancelled ? 'Assinando novo plano...' : 'Cancelando assinatura atual...';

  return {
    partnerProduct,
    loading: isLoading,
    /** Text about the current step of an exchange, while one is under way. */
    message: (isRunning || phase) && (busyText(phase) ?? step),
    userName: user.nm ?? '',
    isAsking: Boolean(chosenPlan),
    closeQuestion: () => setChosenPlan(undefined),
    onConfirmPortability: () => {
      // Closes the question at once. `chosenPlan` keeps its value in this closure, so the lines
      // below can still use it.
      setChosenPlan(undefined);
      if (!chosenPlan || !portability || !postCancelSignature) return;
      // Resets what an earlier attempt on this page left behind; otherwise the next one would
      // start with the text for the second step.
      setCancelled(false);
      return run(() => exchange(portability, chosenPlan, postCancelSignature));
    },
    onPressItem: (plan: ClubPlan) =>
      portability
        ? setChosenPlan(plan)
        : navigation.navigate('SaluClubTerms', { item: plan, plans: partnerProduct }),
  };
}
