/*
 * Connects an order with a failed payment to the shared page that displays it. The card used
 * before is looked up, and a card picked here replaces it for display and retries. What the user
 * confirms becomes a request passed to `change.send`, whose `waiting` in turn drives the loading
 * state.
 */
import { useState } from 'react';
import { reportError } from '../../../services/errorReport';
import { fetchUsedCard, type UsedCard } from '../../../services/orderPayments';
import type { SavedCard } from '../../../types/payment';
import { useLoad } from '../../../utils/useLoad';
import { ProblemPaymentComponent } from '../shared/ProblemPaymentComponent';
import type { PaymentPageProps } from './PaymentPages';
import { problemPaymentRequests } from './paymentRequests';

/** Shown if the payment of an order failed: offers other ways to pay it, or to cancel it. */
export function ProblemPaymentOrder({ order, orderInfoRef, change }: PaymentPageProps) {
  const { value, isLoading } = useLoad(() => findUsedCard(order.id), order);
  const [chosen, setChosen] = useState<UsedCard>();
  const usedCard = chosen ?? value;
  // The one dialog that is open. Storing a single name means that opening one closes the others.
  const [open, setOpen] = useState<'cancel' | 'pix' | 'cards'>();
  const close = () => setOpen(undefined);

  const pay = (id: SavedCard['id']) => change.send(() => problemPaymentRequests.creditCardPayment(order, id));
  const switchCard = (card?: SavedCard) => {
    close();
    if (!card) return;
    // Stored before paying, so that a retry after a refusal uses this card.
    setChosen({ id: card.id, number: card.data.display_number });
    pay(card.id);
  };

  // The search for the used card blocks the page only while no card is known; a running change
  // blocks it in any case. Without a card id, trying again does nothing.
  return (
    <ProblemPaymentComponent
      order={order}
      loading={(isLoading && !usedCard) || change.waiting !== undefined}
      loadingMessage={change.waiting}
      usedCard={usedCard ?? {}}
      orderInfo={usedCard}
      orderInfoRef={orderInfoRef}
      openCancelConfirm={open === 'cancel'}
      openPixConfirm={open === 'pix'}
      openCards={open === 'cards'}
      onPressCreditCard={() => setOpen('cards')}
      onPressPix={() => setOpen('pix')}
      onPressTryAgain={() => usedCard?.id && pay(usedCard.id)}
      onPressCancel={() => setOpen('cancel')}
      onCancelOrder={close}
      onConfirmCancelOrder={() =>
        change.send(() => problemPaymentRequests.cancelOrder(order), 'Cancelando pedido')
      }
      onCancelPix={close}
      onConfirmPix={() => change.send(() => problemPaymentRequests.pixPayment(order))}
      onChangeToPayrollDeduction={() =>
        change.send(() => problemPaymentRequests.payrollDeductionPayment(order))
      }
      switchCard={switchCard}
    />
  );
}

/** The card of the failed payment. Without it the order can still be paid in every other way. */
const findUsedCard = async (orderId: number) => {
  // Thrown again after the report, so that the load counts as failed and not as an order without a
  // card.
  try {
    return await fetchUsedCard(orderId);
  } catch (cause) {
    reportError('Erro ao pegar informações do pedido com problema de pagamento', cause);
    throw cause;
  }
};
