import { isAxiosError } from 'axios';
import { showAlert } from '../../../platform/alert';
import { getItem, multiRemove } from '../../../platform/keyValueStore';
import { runAlone } from '../../../services/changes';
import { reportError } from '../../../services/errorReport';
import { type ItemLimit, type OrderReply, postOrder, reportBrokenPurchase } from '../../../services/orders';
import { readList } from '../../../services/replies';
import { holdSession } from '../../../services/session';
import { tracker } from '../../../services/tracking';
import { getUserId } from '../../../services/userData';
import { catchUp, store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { isPayroll, pendingPaymentsText } from '../../../store/cartRules/payment';
import { DUPLICATE, type Purchase, type PurchaseResult } from '../../../types/checkout';
import { isOff, isOn } from '../../../utils/amounts';
import { hasChangesInDelivery } from './deliveryDate';
import { mayGoOut, ordersNow } from './earlierOrder';
import { type OrderBody, orderRequest } from './orderRequest';
import { isOfCart, newMark, noteSent, sentBefore } from './purchaseMark';
import { withoutPersonalData } from './purchaseReport';

const MAX_RETRIES = 3;

const tell = (text: string) => showAlert('Saluvia', text);
const orderFailed = 'Ocorreu um erro ao realizar o pedido. Tente novamente.';
const orderUnknown =
  'Tivemos um problema ao receber a confirmação de envio do seu pedido. Verifique sua lista de pedidos.';

/** What the last purchase left behind. */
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

/** What may have changed since the buyer confirmed. Tells the buyer. */
async function canStillGo(purchase: Purchase, body: OrderBody): Promise<boolean> {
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

function refusalText(errors: OrderReply['errors']): string {
  const [first, rule] = Array.isArray(errors) ? [errors[0], undefined] : [errors, errors?.rule];
  if (!first?.error) return orderFailed;
  if (first.error.trim() !== 'Limite de itens cobertos excedido') return first.error;
  const exceeded = readList<ItemLimit>(rule).filter(each => isOn(each.exceeded_limit));
  const limits = exceeded.map(({ nm, quantity_limit }) => `${nm} - limite: ${quantity_limit}`);
  return ['Limite mensal excedido para os seguintes itens:', ...limits].join('\n\n');
}

/** Without a readable id it isn't known whether there is an order. */
const readId = ({ data }: OrderReply) => Number.parseInt(String(data?.requestId), 10);

/** Any other page with status 200, such as a hotel's sign-in, is no answer of the orders service. */
const isAnswer = (reply: OrderReply) =>
  Boolean(reply.errors || reply.message?.description || readId(reply) >= 0);

function concludeOrder(purchase: Purchase, body: OrderBody, requestId: number, isClosed: boolean) {
  purchase.eraseCard();
  multiRemove(keysOfPurchase).catch(() => undefined);
  if (isClosed) {
    tell('Esta loja está fechada. O seu pedido será processado quando a loja estiver aberta.');
  }
  if (purchase.isScheduled) {
    tracker('purchase_scheduled', usageFields(body));
    store.dispatch(CartActions.setPurchaseWasScheduled(true));
  }
  tracker('purchase_successful', { ...usageFields(body), requestId });
}

/** Reads what the orders service says, and tells the buyer unless there is an order. */
function conclude(purchase: Purchase, body: OrderBody, reply: OrderReply): number {
  const { data, errors, message } = reply;
  if (Array.isArray(errors) && errors[0]?.error === 'Pedido duplicado') return DUPLICATE;
  if (!data) {
    if (isAnswer(reply)) showAlert('Erro', refusalText(errors));
    else tell(orderUnknown);
    return 0;
  }
  const requestId = readId(reply);
  if (requestId === 0) {
    tell(message?.description || orderFailed);
    return 0;
  }
  if (!(requestId > 0)) {
    tracker('purchase_error', usageFields(body));
    tell('Ocorreu um erro durante o envio do pedido');
    return 0;
  }
  concludeOrder(purchase, body, requestId, isOff(data.store_open));
  return requestId;
}

/** The order may have been stored before the service failed; only a plain refusal says that it wasn't. */
function tellFailure(cause: unknown, isRefused: boolean) {
  const reason = isAxiosError<OrderReply>(cause) ? cause.response?.data?.message?.description : undefined;
  tell(isRefused ? reason || orderFailed : orderUnknown);
  reportError('Erro envio do pedido', cause);
  return 0;
}

async function tellBroken(purchase: Purchase, cause: unknown) {
  reportBrokenPurchase(withoutPersonalData(purchase)).catch(() => undefined);
  tell(
    'Ocorreu erro na hora da compra. Já recebemos uma notificação com este erro e pretendemos corrigir o mais rápido possível. Obrigado pela atenção',
  );
  reportError('Erro na compra', cause);
  return 0;
}

async function placeOrder(purchase: Purchase): Promise<PurchaseResult> {
  const hold = holdSession();
  const hasLines = isOfCart(purchase);
  const [iu, ic] = await hold(Promise.all([getUserId(), getItem('@Saluvia: user_ic')]));
  if (hasLines && !(await hold(mayGoOut(purchase)))) return undefined;
  let body: OrderBody;
  try {
    body = orderRequest(purchase);
  } catch (cause) {
    return tellBroken(purchase, cause);
  }
  const first = sentBefore(purchase);
  const order = first ?? {
    units: purchase.cart.map(({ ia, qtd }) => ({ ia, qtd })),
    mark: await hold(newMark(purchase)),
    before: hasLines ? ordersNow() : undefined,
  };
  for (let retries = 0; ; retries++) {
    if (!(await hold(canStillGo(purchase, body)))) return undefined;
    const last = sentBefore(purchase);
    await hold(noteSent(purchase, { ...order, before: await order.before, sentAt: Date.now() }));
    const request = {
      ...body,
      iu,
      ic,
      request_user_hash: order.mark,
      ...((first || retries > 0) && { verify_order_duplicate: 1 }),
    };
    let reply: OrderReply;
    try {
      reply = await postOrder(request);
    } catch (cause) {
      const status = isAxiosError(cause) ? (cause.response?.status ?? 0) : undefined;
      const isLost = status === 0 || status === 504;
      if (isLost) tracker('purchase_error_catch', { ...withoutPersonalData(purchase), onError: retries });
      if (isLost && retries < MAX_RETRIES) continue;
      const isRefused = status !== undefined && status >= 400 && status < 500;
      // It says nothing about an order that was sent before.
      if (isRefused) await hold(noteSent(purchase, last));
      return tellFailure(cause, isRefused);
    }
    // Meanwhile the buyer may have filled the cart in another tab.
    await hold(catchUp());
    const result = conclude(purchase, body, reply);
    if (result === DUPLICATE && hasLines) {
      // Made by this press it is what its buyer confirmed. An earlier one may go elsewhere and cost something else.
      if (!first && retries > 0) return DUPLICATE;
      return (await hold(mayGoOut(purchase, true))) ? placeOrder(purchase) : undefined;
    }
    // What was ordered leaves the cart together with its note.
    if (isAnswer(reply) && !(result && hasLines)) await hold(noteSent(purchase, result ? undefined : last));
    return result;
  }
}

/** One purchase at a time, on whatever screen it was begun. */
export const PURCHASE = 'purchase';

/**
 * Places an order, and tells the buyer whatever goes wrong. An order that gets no answer is sent up to three times
 * more, so that the service can say whether it has it. While one runs no other one starts.
 */
export async function buy(purchase: Purchase): Promise<PurchaseResult> {
  const result = await runAlone(PURCHASE, () => placeOrder(purchase));
  if (result !== 'running') return result;
  tell('O seu pedido anterior ainda está sendo enviado. Aguarde um instante e tente novamente.');
}
