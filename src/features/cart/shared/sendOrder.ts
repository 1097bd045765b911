import { showAlert } from '../../../platform/alert';
import { getItem } from '../../../platform/keyValueStore';
import { postOrder } from '../../../services/orders';
import { holdSession } from '../../../services/session';
import { tracker } from '../../../services/tracking';
import { getUserId } from '../../../services/userData';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import type { SentOrder } from '../../../store/cart/lines';
import { isPayroll, pendingPaymentsText } from '../../../store/cartRules/payment';
import type { Purchase } from '../../../types/checkout';
import { isOn } from '../../../utils/amounts';
import { hasChangesInDelivery } from './deliveryDate';
import { type OrderAnswer, readAnswer, readFailure } from './orderAnswer';
import type { OrderBody } from './orderRequest';
import { withoutPersonalData } from './purchaseReport';
import { newOrder, noteOrder } from './sentOrder';

const MAX_RETRIES = 3;

/**
 * Sends the order, and sends it again up to three times while no answer comes. `earlier`: the note of the same order from
 * an earlier press, whose mark is used again. "stopped": a last check kept the order back, and told the buyer why.
 */
export async function sendOrder(
  purchase: Purchase,
  body: OrderBody,
  earlier?: SentOrder,
): Promise<OrderAnswer | { is: 'stopped' }> {
  const hold = holdSession();
  const [iu, ic] = await hold(Promise.all([getUserId(), getItem('@Saluvia: user_ic')]));
  const order = earlier ?? (await hold(newOrder(purchase)));
  const request = { ...body, iu, ic, request_user_hash: order.mark };
  let lastTry = earlier;
  for (let retries = 0; ; retries++) {
    if (!(await hold(passesLastChecks(purchase, body)))) return { is: 'stopped' };
    const thisTry = { ...order, sentAt: Date.now() };
    await hold(noteOrder(purchase, thisTry));
    const answer = await postOrder(lastTry ? { ...request, verify_order_duplicate: 1 } : request)
      .then(readAnswer)
      .catch(readFailure);
    // Only this try was refused: an earlier one may have made the order.
    if (answer.is === 'refused') await hold(noteOrder(purchase, lastTry));
    if (answer.is !== 'lost') return answer;
    tracker('purchase_error_catch', { ...withoutPersonalData(purchase), onError: retries });
    if (retries === MAX_RETRIES) return answer;
    lastTry = thisTry;
  }
}

const tell = (text: string) => showAlert('Saluvia', text);

/** Checks what may have changed since the buyer confirmed the order, and tells them if it has. */
async function passesLastChecks(purchase: Purchase, body: OrderBody): Promise<boolean> {
  if (!body.expected_delivery && purchase.request_type !== 'manipulado') {
    tell(
      'Ocorreu um erro ao calcular o seu prazo de entrega. Verifique sua localização, feche e abra o aplicativo e tente novamente. Caso o problema persista, entre em contato com o nosso suporte. ',
    );
    return false;
  }
  const { hasChanges, data: sections } = await hasChangesInDelivery(purchase);
  if (hasChanges) {
    showAlert(
      'Saluvia',
      'Houve uma mudança no seu prazo de entrega, verifique os novos prazos e tente novamente.',
      [{ text: 'OK', onPress: () => store.dispatch(CartActions.setSections(sections)) }],
    );
    return false;
  }
  const { user, payment, subsidyValue, store: pharmacy } = purchase;
  const usesBalance = subsidyValue || (isPayroll(payment) && isOn(pharmacy.st_single_limit));
  if (user.refund_request_invalidate_id && usesBalance) {
    tell(pendingPaymentsText(payment, pharmacy));
    return false;
  }
  return true;
}
