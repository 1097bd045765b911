/*
 * Holds the state behind a plan's terms screen: the loaded terms, the cancel dialog, the chosen
 * card and the change under way. Cancelling and paying go through `planChanges`, which answers
 * with an outcome; that outcome decides whether the user is told something, and whether the flow
 * ends in the signed plans. Errors thrown on the way become alerts, except in an exchange, where
 * they reach the caller.
 */
import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { tellEarlier, tellUnknown, useUnderWay } from '../../../services/changes';
import { fetchClubPlan, fetchSignature } from '../../../services/club';
import { tellReason } from '../../../services/replies';
import { useAppSelector } from '../../../store';
import type { ClubPlan, ClubSignatureDetail } from '../../../types/club';
import type { ClubTermsParams } from '../../../types/navigation';
import type { SavedCard } from '../../../types/payment';
import { useFocusLoad } from '../../../utils/useLoad';
import { cancelPlan, matterOfPlan, payPlan } from '../planChanges';
import { useEndInPlans } from '../useEndInPlans';
import { useTellFailure } from '../useTellFailure';

type UsedCard = { id?: SavedCard['id']; number?: string };

/** The terms of a plan, and the payment and cancellation of a signed one. */
export function useTerms({ item, bought }: ClubTermsParams) {
  const endInPlans = useEndInPlans();
  const userId = useAppSelector(state => state.user.id);
  /** Undefined until the terms are loaded: users must not sign or exchange a plan whose terms they can't read. */
  const { value, isLoading, reload, cause } = useFocusLoad<ClubPlan | ClubSignatureDetail>(() =>
    bought ? fetchSignature(item.id) : fetchClubPlan(item),
  );
  useTellFailure(cause, 'Houve um erro ao listar os produtos do parceiro');
  const phase = useUnderWay(bought ? matterOfPlan(item.id) : '');
  const [openModal, setOpenModal] = useState(false);
  const [inputValue, setInputValue] = useState('');
  const [chosenCard, setChosenCard] = useState<UsedCard>();
  const [openCards, setOpenCards] = useState(false);
  // The cast holds because the same `bought` flag made the loader call `fetchSignature`.
  const signature = bought ? (value as ClubSignatureDetail | undefined) : undefined;
  // A card picked on this screen wins over the one stored with the signature. Until the signature
  // is loaded both fields are undefined, and a payment with that does nothing.
  const usedCard = chosenCard ?? { id: signature?.hashPayment, number: signature?.cardNumber };

  const cancel = async () => {
    try {
      const { outcome, said } = await cancelPlan(userId, item.id, inputValue);
      // Nothing is said or closed here, since this call has no result of its own to report.
      if (outcome === 'running') return;
      if (outcome === 'unknown') return tellUnknown();
      // Reached only with a known outcome. After an unknown one or an error the dialog stays open
      // and keeps the typed reason for another try.
      setOpenModal(false);
      showAlert(said?.title || 'Saluvia', said?.description || 'Assinatura Cancelada com sucesso!');
      endInPlans();
    } catch (cause) {
      tellReason(cause, 'Houve algum erro ao Cancelar seu pedido');
    }
  };
  /** Cancels the plan. An exchange sets `withMessages` to false, and passes the `token` that is used even after a sign-out. */
  const postCancelSignature = async (withMessages = true, token?: string) => {
    if (withMessages) {
      await cancel();
      return true;
    }
    const { outcome } = await cancelPlan(userId, item.id, inputValue, token);
    // A plan cancelled by an earlier attempt counts as gone too, so an exchange can go on. With
    // the other outcomes the caller gets false and this screen stays. Errors aren't caught on this
    // path.
    const isGone = outcome === 'done' || outcome === 'earlier';
    if (isGone) endInPlans();
    return isGone;
  };

  const creditCardPayment = async ({ id }: UsedCard) => {
    // Compares with undefined rather than testing for a falsy value, so an id of 0 would still be
    // paid with.
    if (id === undefined) return;
    try {
      const outcome = await payPlan(userId, item.id, id);
      if (outcome === 'running') return;
      if (outcome === 'unknown') return tellUnknown();
      if (outcome === 'earlier') tellEarlier();
      else showAlert('Saluvia', 'Troca de forma de pagamento realizada com sucesso');
      // Runs for a payment made now and for one found to be made earlier, as neither leaves
      // anything to pay.
      endInPlans();
    } catch (cause) {
      tellReason(cause, 'Houve algum erro ao solicitar seu pedido.');
    }
  };

  return {
    partnerProduct: value,
    loading: isLoading,
    phase,
    getPartnerProducts: reload,
    postCancelSignature,
    openModal,
    openCancelModal: () => setOpenModal(true),
    closeCancelModal: () => setOpenModal(false),
    inputValue,
    setInputValue,
    usedCard,
    openCards,
    setOpenCards,
    onPressTryAgain: () => creditCardPayment(usedCard),
    /** Called when the card list closes; without `card` the user has just left it, and nothing is paid. */
    switchCard: (card?: SavedCard) => {
      setOpenCards(false);
      if (!card) return;
      const chosen = { id: card.id, number: card.data.display_number };
      setChosenCard(chosen);
      // Gets the card directly, because `usedCard` still holds the former one until the next
      // render.
      creditCardPayment(chosen);
    },
  };
}
