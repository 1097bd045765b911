import { getItem } from '../../../platform/keyValueStore';
import { changing } from '../../../services/clients';
import { postOrder } from '../../../services/orders';
import { holdSession } from '../../../services/session';
import { tracker } from '../../../services/tracking';
import { getUserId } from '../../../services/userData';
import type { SentOrder } from '../../../store/cart/lines';
import type { Purchase } from '../../../types/checkout';
import { findObstacle } from './lastChecks';
import { type OrderAnswer, readAnswer, readFailure } from './orderAnswer';
import type { OrderBody } from './orderRequest';
import { withoutPersonalData } from './purchaseReport';
import { dropNote, isStillInCart, type NewOrder, noteOrder } from './sentOrder';

const MAX_RETRIES = 3;

/**
 * Sends the order, and sends it again up to three times while no answer comes. `earlier`: the note of the same order from
 * an earlier press, if there is one.
 */
export async function sendOrder(
  purchase: Purchase,
  body: OrderBody,
  order: NewOrder,
  earlier?: SentOrder,
): Promise<OrderAnswer> {
  const hold = holdSession();
  const [iu, ic] = await hold(Promise.all([getUserId(), getItem('@Saluvia: user_ic')]));
  const files = purchase.prescriptions?.list.map(({ id }) => ({ id })) ?? [];
  const request = { ...body, iu, ic, request_user_hash: order.mark };
  /** The last try without an answer, from this press or an earlier one: its order may exist. */
  let lostTry = earlier;
  for (let retries = 0; ; retries++) {
    const thisTry = { ...order, files, sentAt: Date.now() };
    await hold(noteOrder(purchase, thisTry));
    const answer = await postOrder(lostTry ? { ...request, verify_order_duplicate: 1 } : request)
      .then(readAnswer)
      .catch(readFailure);
    if (answer.is === 'refused') {
      // This try made no order, but the lost one may have: its note comes back.
      await hold(lostTry ? noteOrder(purchase, lostTry) : dropNote(purchase));
      return lostTry && canStillArrive(lostTry)
        ? { ...answer, text: `${answer.text}\n\n${mayExist}` }
        : answer;
    }
    if (answer.is !== 'lost') return answer;
    tracker('purchase_error_catch', { ...withoutPersonalData(purchase), onError: retries });
    const mayRetry = retries < MAX_RETRIES && (await hold(isStillInCart(purchase)));
    if (!mayRetry || (await hold(findObstacle(purchase, body)))) return answer;
    lostTry = thisTry;
  }
}

const canStillArrive = ({ sentAt }: SentOrder) => Math.abs(Date.now() - sentAt) < changing.timeout;

const mayExist =
  'Um envio anterior deste pedido ficou sem resposta, e pode ter sido registrado. Verifique também a sua lista de pedidos.';
