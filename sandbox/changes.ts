/*
 * Answers the requests by which a user looks at a changed order or a quote and then accepts,
 * refuses or confirms it. The proposed lines are read from `changes` by order id, while the
 * outcome is written into the order objects held in `state`. On the paths that take a payment, the
 * new amounts are gathered in `agreed` and tested with `shortageOf` on a merged copy; only then do
 * the order, its status and the balances change. A shortage therefore leaves the order as it was.
 */
import { spendCoupon } from './coupons';
import { type Change, changes } from './data/changes';
import type { Order } from './data/orders';
import { stores } from './data/places';
import { formulaLine } from './data/quotes';
import { addOrderStatus, findOrder, moveOrder, recordOf, refuseChange } from './orders';
import { giveBack, payFromBalances, paymentNames, shortageOf } from './purchases';
import { parentOf, quoteOf, reviewQuote } from './quotes';
import { done, failure, type Handler, refused, success } from './routes';
import type { State } from './state';

/** Lines of an order that no pharmacy changed: its own, or the quote's single one. */
function linesOf(state: State, order: Order): Change['lines'] {
  const quote = quoteOf(state, order.id);
  if (quote) {
    const formula = { nm: 'Fórmula manipulada', cc: '60 cápsulas', fm: 'Cápsula', fab: quote.partner_name };
    return [{ ...formula, id: 1, tp_change: 'A', vl: quote.order_value, qtd: 1 }];
  }
  // `value` is the price of the whole line and `vl` that of one unit: "30.00" with `qtd` 2 gives
  // 15. An order without `itens` gives an empty list.
  return (recordOf(order).itens ?? []).map(item => ({
    ...{ id: item.id, origin_item_id: item.id, nm: item.nm, cc: item.cc, fm: item.fm },
    tp_change: 'A',
    img_url: [`/files/products/${item.ia}.png`],
    vl: Number(item.value) / Number(item.qtd),
    qtd: Number(item.qtd),
    st_prescription: Number(item.st_prescription),
  }));
}

/** Returns the changed order or quote that its user is asked to accept. */
export const findChange: Handler = (state, { query }) => {
  const order = state.orders.find(({ id }) => id === Number(query.id));
  if (!order) return refused('Pedido não encontrado.');
  const record = recordOf(order);
  const isQuote = Boolean(order.quote_of);
  // The order of the spreads matters: `info` comes last, so a field given there replaces the one
  // taken from the record.
  return {
    ...done(changes[order.id]?.lines ?? linesOf(state, order)),
    store_id: stores[0].id,
    tp_request: order.request_type_id,
    delivery_fee_origin: isQuote ? 0 : record.delivery_fee,
    // The user has yet to choose how to pay for a quote.
    tp_pgto: isQuote ? 13 : record.brand_tp_payment_id,
    prior_value: isQuote ? undefined : record.vl_total,
    total_installment: record.qtd_installment,
    vl_partner_refund: record.vl_partner_refund ?? 0,
    ...changes[order.id]?.info,
  };
};

type AcceptedOption = { itemOptionsId: number; quantity: number; action: string };

/** Returns the lines that the user keeps, with the agreed products, quantities and prices. */
function agreedLines({ id }: Order, accepted: AcceptedOption[]): Order['itens'] {
  // Without an entry in `changes` the result is undefined, not an empty list, and `answerChange`
  // then keeps the order's own `itens`. Returning [] from the callback drops a line.
  return changes[id]?.lines.flatMap(line => {
    if (line.tp_change === 'R') return [];
    const { id: lineId, nm, cc, fm, vl = 0, qtd = 1 } = line;
    // A line without options needs no answer. A missing price counts as 0 and a missing quantity
    // as 1.
    if (!line.item_options) return { id: lineId, nm, cc, fm, qtd, value: (vl * qtd).toFixed(2) };
    // Answers carry no line id, so a line takes the first answer whose option is among its own.
    // Without one, or with action 'R', the line is dropped.
    const answer = accepted.find(({ itemOptionsId }) =>
      line.item_options?.some(option => option.id === itemOptionsId),
    );
    const option = line.item_options.find(each => each.id === answer?.itemOptionsId);
    if (!answer || !option || answer.action === 'R') return [];
    // The price comes from the option and the quantity from the answer: 12.5 times 3 is stored as
    // "37.50".
    const value = (option.vl * answer.quantity).toFixed(2);
    return { id: lineId, ia: option.ia, nm: option.nm, cc: option.cc, fm, qtd: answer.quantity, value };
  });
}

/**
 * `is_editing` makes an answer count once: accepting sets it to 0, so a second answer fails.
 */
export const answerChange: Handler = (state, request) => {
  const { body } = request;
  const order = findOrder(state, body.order.userId, body.requestId);
  if (!order) return failure('Pedido não encontrado.');
  if (order.status_id === '7') return failure('Este pedido foi cancelado.');
  if (!order.is_editing) return failure('Esta alteração já foi respondida.');
  if (body.order.stAccept === '0') {
    giveBack(state, order);
    return refuseChange(state, request);
  }
  const itens = agreedLines(order, body.order.itemsOptions);
  // `percParcFee` is a percentage and `interestRate` a fraction: 2.5 becomes 0.025.
  const agreed = {
    is_editing: 0,
    vl_total: body.orderValue,
    vl_service_fee: body.vlServiceFee,
    delivery_fee: body.deliveryFee,
    qtd_installment: body.parc,
    interestRate: body.percParcFee / 100,
    discount_value: body.discountValue,
    vl_partner_refund: body.vlPartnerRefund,
    ...(itens && { itens }),
  };
  const shortage = shortageOf(state, { ...order, ...agreed });
  if (shortage) return failure(shortage);
  // `Object.assign` returns the order itself, so the payment is worked out on the agreed amounts,
  // not the old ones.
  payFromBalances(state, Object.assign(order, agreed));
  moveOrder(order, '2');
  return success({}, 'Alteração confirmada', 'O seu pedido segue com o novo valor.');
};

/** Confirms a quote with its payment, or an order without the products whose prescription was turned down. */
export const confirmOrder: Handler = (state, request) => {
  const { body } = request;
  const quote = quoteOf(state, body.id);
  const parent = parentOf(state, body.iu, quote);
  if (parent?.status_id === '7') return refused('Este pedido foi cancelado.');
  if (quote && Number(body.st) === 24) {
    reviewQuote(state, quote);
    return done();
  }
  // A body without `order_value` carries no payment, so it is handled as a plain status change.
  if (body.order_value === undefined) return addOrderStatus(state, request);

  const order = findOrder(state, body.iu, body.id);
  if (!order) return refused('Pedido não encontrado.');
  // For a quote the parent's status decides, otherwise the order's own. It is compared as text, so
  // 25 and '25' both pass.
  const waits = ['25', '26', '29'].includes(String((parent ?? order).status_id));
  if (!waits) return refused('Este pedido já foi confirmado.');
  // `refused_products` holds positions counted from 1: [2] removes `items[1]`.
  const agreed = {
    vl_total: body.order_value,
    vl_service_fee: body.vl_service_fee,
    delivery_fee: body.delivery_fee,
    delivery_date: body.delivery_date,
    coupon_id: body.coupon_id,
    discount_value: body.discount_value,
    vl_partner_refund: body.vl_partner_refund,
    brand_tp_payment_id: body.tp_pgto,
    nm_tp_pg: paymentNames[body.tp_pgto],
    items: order.items.filter((_, index) => !body.refused_products.includes(index + 1)),
    ...(quote && { itens: [formulaLine(quote.order_value)] }),
  };
  const paid = parent ?? order;
  const shortage = shortageOf(state, { ...paid, ...agreed });
  if (shortage) return refused(shortage);
  // Has to follow the shortage test, or a refused payment would still use up the coupon.
  spendCoupon(state, body.coupon_id);
  // A quote and its parent both take the amounts and the status, but the payment below is made
  // once, for the parent if there is one.
  for (const each of parent ? [order, parent] : [order]) {
    Object.assign(each, agreed);
    moveOrder(each, String(body.st));
  }
  payFromBalances(state, paid);
  return done();
};
