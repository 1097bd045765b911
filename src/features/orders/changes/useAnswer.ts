/*
 * Sends an answer through `changeOrder` and moves the user on to the order once it awaits nothing
 * more. Changes and confirmations share `send`, and differ in their request, failure text and
 * success message. The same `waits` test serves the wait in the background and the check of
 * whether an answer took effect. Navigation and messages depend on whether the page still has
 * focus.
 */
import { showAlert } from '../../../platform/alert';
import { answerOrderChange, sendConfirmation } from '../../../services/orderChanges';
import { readOrder } from '../../../services/orders';
import { tracker } from '../../../services/tracking';
import type { NegotiationParams } from '../../../types/navigation';
import type { Order } from '../../../types/orders';
import { isOn } from '../../../utils/amounts';
import { useNavigation } from '../../../utils/useNavigation';
import { changeOrder, orderIs } from '../shared/changeOrder';
import { useOrderWait } from '../shared/useOrderWait';
import { awaitsConfirmation } from '../status/statusRules';

const hasChange = ({ is_editing }: Order) => isOn(is_editing);

/** Sends the user's answer to a pharmacy. Once the order no longer awaits one, opens the order and returns true. */
export function useAnswer({
  purchaseId = 0,
  parent_request_id,
  isManipulate,
  isPrescriptionProblem,
}: NegotiationParams) {
  const navigation = useNavigation();
  /** For a quote, the order that requested it: all quotes of that order share this id, so that only one can be paid. */
  const orderId = parent_request_id ?? purchaseId;
  // Quotes and prescription problems wait for a confirmation, other orders for an answer to an
  // edit. `openOrder` compares this function by identity, so it must stay a direct reference.
  const waits = isManipulate || isPrescriptionProblem ? awaitsConfirmation : hasChange;

  const openOrder = () => {
    // A page that was left must not pull the user away from another screen.
    if (!navigation.isFocused()) return;
    if (waits === hasChange) navigation.navigate('UserDrugstorsStatus', { purchaseId: orderId });
    else navigation.replace('UserDrugstorsStatus', { purchaseId: orderId });
  };
  // The order may have been answered on another page.
  const waiting = useOrderWait(orderId, async () => {
    // A failed read says nothing about the order, so the page stays as it is.
    const order = await readOrder(orderId).catch(() => undefined);
    if (order && !waits(order)) openOrder();
  });

  const send = async (answer: object, request: () => Promise<unknown>, failed: string, tell: () => void) => {
    const outcome = await changeOrder({
      id: orderId,
      contents: answer,
      isDone: orderIs(orderId, order => !waits(order)),
      send: request,
      failed,
      report: 'Erro ao confirmar pedido manipulado',
    });
    // Must run before `openOrder`: navigating takes the focus away, and `tellWhoLeft` would then
    // alert a user who never left. The outcome 'earlier' skips the message but still opens the
    // order.
    if (outcome === 'done') tell();
    const isAnswered = outcome === 'done' || outcome === 'earlier';
    if (isAnswered) openOrder();
    return isAnswered;
  };
  const tellWhoLeft = () => {
    if (navigation.isFocused()) return;
    showAlert('Saluvia', `A sua resposta foi recebida. Acompanhe o pedido #${orderId} em "Pedidos".`);
  };

  const sendChange = (answer: object) => {
    // Filled in by the request and read by the success callback. It stays unset if the reply is
    // lost, and `tellWhoLeft` takes over.
    let message: { title?: string; description?: string } | undefined;
    return send(
      answer,
      async () => {
        message = await answerOrderChange(answer);
        // Comes after the awaited request, so a rejected one isn't tracked.
        tracker('negotiation_accepted', { ...answer });
      },
      'Ocorreu um erro ao realizar esta operação. Tente novamente.',
      () => (message ? showAlert(message.title || 'Saluvia', message.description) : tellWhoLeft()),
    );
  };

  // Shows no text from the reply on success: a user still on the page just sees the order open.
  const sendConfirmed = (answer: object) =>
    send(
      answer,
      () => sendConfirmation(answer),
      'Não foi possível confirmar seu pedido. Por favor, tente novamente mais tarde ou entre em contato com o nosso suporte',
      tellWhoLeft,
    );

  return { waiting, sendChange, sendConfirmed };
}
