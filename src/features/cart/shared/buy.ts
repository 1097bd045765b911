import { showAlert } from '../../../platform/alert';
import { multiRemove } from '../../../platform/keyValueStore';
import { inOneTab } from '../../../platform/oneTab';
import { runAlone } from '../../../services/changes';
import { reportError } from '../../../services/errorReport';
import { reportBrokenPurchase } from '../../../services/orders';
import { holdSession, sessionEnd } from '../../../services/session';
import { tracker } from '../../../services/tracking';
import { catchUp, store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { DUPLICATE, type Purchase, type PurchaseResult } from '../../../types/checkout';
import { settleEarlier, settleKnown } from './earlierOrder';
import { findObstacle } from './lastChecks';
import type { OrderAnswer } from './orderAnswer';
import { type OrderBody, orderRequest } from './orderRequest';
import { withoutPersonalData } from './purchaseReport';
import { sendOrder } from './sendOrder';
import { dropNote, isOfCart, isStillInCart, newOrder, notedOrder, takeFromCart } from './sentOrder';

/** Names the purchase that runs, on whatever screen it was begun. */
export const PURCHASE = 'purchase';

/**
 * Places an order, and tells the buyer whatever goes wrong. Only one purchase runs at a time, in all tabs together: another
 * one is refused, also while this one asks its buyer something.
 */
export async function buy(purchase: Purchase): Promise<PurchaseResult> {
  const result = await runAlone(PURCHASE, () => inOneTab(PURCHASE, () => placeOrder(purchase), sessionEnd()));
  if (result !== 'running') return result;
  tell('O seu pedido anterior ainda está sendo enviado. Aguarde um instante e tente novamente.');
}

const tell = (text: string) => showAlert('Saluvia', text);

async function placeOrder(purchase: Purchase): Promise<PurchaseResult> {
  const hold = holdSession();
  if (!(await hold(isStillInCart(purchase)))) return tellChanged();
  if (!(await hold(settleEarlier(purchase)))) return undefined;
  const body = makeRequest(purchase);
  if (!body) return 0;
  const earlier = notedOrder(purchase);
  const order = earlier ?? (await hold(newOrder(purchase)));
  const obstacle = await hold(findObstacle(purchase, body));
  if (obstacle) {
    showAlert('Saluvia', obstacle.text, [{ text: 'OK', onPress: obstacle.onRead }]);
    return undefined;
  }
  // All this took time, in which the buyer may have emptied the cart.
  if (!(await hold(isStillInCart(purchase)))) return tellChanged();
  const answer = await hold(sendOrder(purchase, body, order, earlier));
  // An earlier press made the order, perhaps for another place or price than the buyer has confirmed now.
  if (answer.is === 'known' && earlier && isOfCart(purchase)) {
    const isWantedAgain = await hold(settleKnown(purchase, earlier));
    return isWantedAgain ? placeOrder(purchase) : undefined;
  }
  return hold(conclude(purchase, body, answer));
}

/** Tells the buyer what became of the order, and takes it out of the cart if it exists. */
async function conclude(purchase: Purchase, body: OrderBody, answer: OrderAnswer): Promise<PurchaseResult> {
  switch (answer.is) {
    case 'made':
      await finish(purchase);
      tellMade(purchase, body, answer);
      return answer.id;
    case 'known':
      // An earlier try of the same press made the order.
      await finish(purchase);
      return DUPLICATE;
    default:
      if (answer.hasBadId) tracker('purchase_error', usageFields(body));
      showAlert(answer.title, answer.text);
      if (answer.cause) reportError('Erro envio do pedido', answer.cause);
      return 0;
  }
}

function tellChanged() {
  tell('O seu carrinho mudou, e o pedido não foi enviado. Confira os produtos antes de finalizar a compra.');
  return undefined;
}

/** Returns `undefined` for a purchase that lacks something, after reporting it and telling the buyer. */
function makeRequest(purchase: Purchase): OrderBody | undefined {
  try {
    return orderRequest(purchase);
  } catch (cause) {
    reportBrokenPurchase(withoutPersonalData(purchase)).catch(() => undefined);
    tell(
      'Ocorreu erro na hora da compra. Já recebemos uma notificação com este erro e pretendemos corrigir o mais rápido possível. Obrigado pela atenção',
    );
    reportError('Erro na compra', cause);
  }
}

/** The order exists: its products leave the cart together with its note. */
async function finish(purchase: Purchase) {
  await catchUp();
  // The buyer may have emptied the cart since and begun another one, which keeps its products.
  const isSameCart = store.getState().cart.cartNumber === purchase.cartNumber;
  if (isOfCart(purchase) && isSameCart) {
    takeFromCart({ units: purchase.cart, files: purchase.prescriptions?.list });
  }
  // An earlier order may have left this set, if its page was never opened.
  store.dispatch(CartActions.setPurchaseWasScheduled(Boolean(purchase.isScheduled)));
  await dropNote(purchase);
}

/** Values stored during a purchase. */
const keysOfPurchase = [
  'cart_drugstore',
  'user_contact',
  'totalPrice',
  'delivery',
  'request',
  'current_treatment',
].map(key => `@Saluvia: ${key}`);

const usageFields = ({ itens, vl_total }: OrderBody) => ({
  items: JSON.parse(itens),
  value: vl_total,
  price: vl_total,
  currency: 'BRL',
});

function tellMade(purchase: Purchase, body: OrderBody, made: { id: number; isStoreClosed: boolean }) {
  multiRemove(keysOfPurchase).catch(() => undefined);
  if (made.isStoreClosed) {
    tell('Esta loja está fechada. O seu pedido será processado quando a loja estiver aberta.');
  }
  if (purchase.isScheduled) tracker('purchase_scheduled', usageFields(body));
  tracker('purchase_successful', { ...usageFields(body), requestId: made.id });
}
