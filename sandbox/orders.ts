/*
 * Keeps the orders moving and presents them to the screens. There is no timer: `ordersOf` advances
 * a user's orders by the time elapsed whenever they are read, so handlers go through it or
 * `findOrder` to see current statuses. `recordOf` then expands a stored order into the full
 * record, filling in defaults that the order's own fields override. The remaining handlers find an
 * order, check it and change it in place.
 */
import dayjs from 'dayjs';
import type { Order as OrderRecord } from '../src/types/orders';
import { PaymentType } from '../src/types/payment';
import { readAmount, roundToCents } from '../src/utils/amounts';
import { findProduct } from './catalogue';
import { statusOf } from './data/orderStatuses';
import type { Order } from './data/orders';
import { partners, priceAt } from './data/partners';
import { offered } from './data/quotes';
import { done, type Handler, refused, success } from './routes';
import type { State } from './state';

export const isCompounded = (order: Order) => order.request_type_id === 7;
export const isFinished = ({ status_id }: Order) => ['5', '6', '7', '19'].includes(String(status_id));
const isPickedUp = ({ tp_req }: Order) => tp_req === 'P';

/**
 * Restarts the clock from which the next move is counted. An order without `movedAt` stays without
 * it, and so never moves by itself.
 */
export function moveOrder(order: Order, status: string) {
  Object.assign(order, { status_id: status, movedAt: order.movedAt && Date.now() });
}

type Road = Record<string, [next: string, seconds: number]>;
/** The status to which an order moves by itself, and after how many seconds. In any other status it waits. */
const road: Road = { 0: ['1', 6], 1: ['2', 30], 2: ['18', 30], 13: ['2', 120] };
/** Like `road`, for compounded medicines. In status 26 the order waits until its user has chosen a quote. */
const compoundedRoad: Road = { 0: ['24', 6], 24: ['26', 20], 13: ['2', 120] };

function nextOf(order: Order) {
  if (isCompounded(order)) return compoundedRoad[order.status_id];
  // An order paid by Pix leaves status 1 for 13, where it awaits the money, instead of going
  // straight to 2. From 13 the usual road takes it to 2 after 120 seconds.
  const awaitsPix = order.status_id === '1' && order.brand_tp_payment_id === PaymentType.pix;
  return awaitsPix ? (['13', 30] as const) : road[order.status_id];
}

/**
 * Takes at most one step per call. An order left for an hour in status 0 is found in 1, and its 30
 * seconds there start at that reading.
 */
function live(order: Order) {
  const [next, seconds] = nextOf(order) ?? [];
  if (!next || !seconds || !order.movedAt || Date.now() < order.movedAt + seconds * 1000) return;
  // An order to be picked up isn't sent out for delivery, so it stays in status 2 where others go
  // on to 18.
  if (next !== '18' || !isPickedUp(order)) moveOrder(order, next);
  // The quotes are added on arrival in status 26, where the user has to choose one.
  if (next === '26') Object.assign(order, offered());
}

export function ordersOf(state: State, userId: unknown): Order[] {
  // Orders with `quote_of` belong to another order, and are kept out of lists and counts.
  const own = state.orders.filter(order => order.user_id === Number(userId) && !order.quote_of);
  // Has to run before the result is used, as it changes the stored orders themselves. The sort
  // below works on the filtered copy and leaves the state's order alone.
  own.forEach(live);
  return own.sort((a, b) => b.created.localeCompare(a.created));
}

/**
 * Looks among the listed orders first, which also brings them up to date, and then among the
 * quotes, which don't move with time.
 */
export const findOrder = (state: State, userId: unknown, id: unknown) =>
  ordersOf(state, userId).find(order => order.id === Number(id)) ??
  state.orders.find(order => order.quote_of && order.user_id === Number(userId) && order.id === Number(id));

/**
 * An unknown product is dropped, but the others keep the number of their place: with the second of
 * three missing, the ids are 1 and 3. The item's own price goes before the partner's, so 12.50 for
 * 2 units gives `25.00`.
 */
const linesOf = ({ items, partner_id = 1 }: Order) =>
  items.flatMap(({ ia, quantity, vl }, index) => {
    const product = findProduct(ia);
    if (!product) return [];
    return {
      id: index + 1,
      ia,
      qtd: quantity,
      nm: product.name,
      cc: product.presentation,
      fm: product.form,
      ap: product.presentation,
      value: ((vl ?? priceAt(partner_id, ia, product.price)) * quantity).toFixed(2),
      st_prescription: product.isControlled ? 1 : 0,
    };
  });

const PIX = 16;
const payments: Record<number, string> = { 3: 'Cartão de crédito', 4: 'Desconto em Folha', [PIX]: 'PIX' };

/** The earlier statuses of an order, by its current one. */
const past: Record<string, number[]> = { 2: [1], 18: [1, 2], 5: [1, 2], 6: [1, 2, 18], 19: [1, 2, 18] };

/**
 * Includes the status, so the value changes whenever the order moves: order 12 goes from `12-1` to
 * `12-2`.
 */
export const hashOf = ({ id, status_id }: Order) => `${id}-${status_id}`;

/** Everything that a screen may ask of an order. */
export function recordOf({
  user_id,
  created,
  movedAt: _,
  items: __,
  evaluation,
  expected_delivery = dayjs(created).add(3, 'day').format('YYYY-MM-DD'),
  ...order
}: Order) {
  // Puts the order together again for the helpers, from the parts taken out above. Those are named
  // apart so that `movedAt` and the raw items don't reach the record through the last spread.
  const whole: Order = { user_id, created, items: __, ...order };
  const status = statusOf(order.status_id);
  const payment = Number(order.brand_tp_payment_id ?? 3);
  const lines = linesOf(whole);
  const products = lines.reduce((sum, { value }) => sum + Number(value), 0);
  // A fee stored on the order wins, even 0. Otherwise picking up is free and delivery costs 9.90.
  const fee = Number(order.delivery_fee ?? (isPickedUp(whole) ? 0 : 9.9));
  const address = 'Rua Augusta, 1508, Consolação, São Paulo - SP';
  // The order of the fields matters: `evaluation` and then `order` are spread last, so what is
  // stored replaces the defaults, as with the amounts set by a change of payment. By default,
  // products of 50.00 with a fee of 9.90 and a refund of 5.00 give a `vl_total` of `54.90`. An
  // order in status 18 lists the statuses 1, 2 and 18.
  return {
    iu: user_id,
    status_name: status.name,
    status_color: status.color,
    status_code: status.code,
    status_st: order.status_id === '1' ? '1' : '0',
    status_note: status.note,
    statuses: [...(past[order.status_id] ?? []), Number(order.status_id)].map(id => ({
      id,
      st_color: '#4BCA5A',
    })),
    request_hash: hashOf(whole),
    request_workflow_id: 1,
    partner_id: 1,
    tp_req: 'D',
    store: partners.find(({ id }) => id === (order.partner_id ?? 1))?.name,
    store_phone: '1130000000',
    end: address,
    full_address: `${address}, 01304-001`,
    nu_whatsapp: '11900000000',
    dt_time: new Date(created).toLocaleString('pt-BR'),
    st_ret: isFinished(whole) ? 0 : 1,
    st_show_footer:
      isFinished(whole) || order.status_id === '18' || (order.status_id === '2' && isPickedUp(whole)),
    ds_delivery_date:
      isFinished(whole) || !expected_delivery ? '' : dayjs(expected_delivery).format('DD/MM/YYYY'),
    itens: lines,
    vl_total: (products + fee - readAmount(order.vl_partner_refund)).toFixed(2),
    vl_service_fee: '1.99',
    delivery_fee: fee.toFixed(2),
    nm_tp_pg: payments[payment] ?? 'Dinheiro',
    brand_tp_payment_id: payment,
    st_start_message_pix_bankslip: payment === PIX ? 1 : 0,
    qtd_installment: 1,
    st_prescription: lines.some(({ st_prescription }) => st_prescription) ? 1 : 0,
    next_status_id: 2,
    next_status_prescription_problem: 1,
    qtd_evaluation: evaluation ? 1 : 0,
    ...evaluation,
    ...order,
  } satisfies Partial<OrderRecord>;
}

/** What an order costs its buyer, with the service fee. */
export function totalOf(order: Order): number {
  // Goes through `recordOf` so that stored amounts and defaults both count: 54.90 with the default
  // fee of 1.99 makes 56.89.
  const { vl_total, vl_service_fee } = recordOf(order);
  return roundToCents(Number(vl_total) + Number(vl_service_fee));
}

/** Lists a user's orders, or one of them. `st` is A for those in progress, F for finished ones, Z for both. */
export const listOrders: Handler = (state, { query }) => {
  const size = Number(query.tpg) || 10;
  // Pages count from 1, and a missing page is the first: page 3 with a size of 10 starts at 30 −
  // 10 = 20.
  const first = ((Number(query.pg) || 1) - 1) * size;
  const type = Number(query.request_type_id);
  // Each filter lets everything through when its parameter is absent. The page is cut after them,
  // so it is filled with matching orders, and the costlier `recordOf` runs for that page alone.
  return done(
    ordersOf(state, query.iu)
      .filter(({ id }) => !query.id || id === Number(query.id))
      .filter(order => !type || order.request_type_id === type)
      .filter(order => !/^[AF]$/.test(query.st) || isFinished(order) === (query.st === 'F'))
      .slice(first, first + size)
      .map(recordOf),
  );
};

export const countOrders: Handler = (state, { query }) => ({ qtd: ordersOf(state, query.iu).length });

const notFound = () => refused('Pedido não encontrado.');

/** Moves an order on, once its user has received it or has done what the pharmacy asked for. */
export const addOrderStatus: Handler = (state, { body }) => {
  const order = findOrder(state, body.iu, body.id);
  if (!order) return notFound();
  // Statuses 5, 6, 7 and 19 are final for this handler.
  if (isFinished(order)) return refused('Este pedido já foi finalizado.');
  if (order.st_show_locker) order.st_show_locker = 0;
  // The new status comes from the request, and the move also restarts the clock for the steps that
  // follow by themselves.
  moveOrder(order, String(body.st));
  return done();
};

/** Cancels the order, which the pharmacy can't deliver without the change. */
export const refuseChange: Handler = (state, { body }) => {
  // Here the user's id is nested in `order` and the order's own id is `requestId`, unlike in the
  // neighbouring handlers.
  const order = findOrder(state, body.order.userId, body.requestId);
  if (!order) return { success: false, message: { title: 'Saluvia', description: 'Pedido não encontrado.' } };
  order.is_editing = 0;
  // Status 7 counts as finished, and neither road leads out of it.
  moveOrder(order, '7');
  return success({}, 'Alteração recusada', 'O seu pedido foi cancelado.');
};

export const evaluateOrder: Handler = (state, { body }) => {
  const order = findOrder(state, body.iu, body.id);
  if (!order) return notFound();
  // Replaces any earlier evaluation whole. Once it is set, `mainMenu` stops asking for one.
  order.evaluation = { rate: Number(body.rate), comment: body.comment ?? '' };
  return done(null, 'ok');
};

export const deleteEvaluation: Handler = (state, { body }) => {
  const order = findOrder(state, body.iu, body.id);
  if (!order) return notFound();
  // Removing the field makes `qtd_evaluation` 0 again, and an order in status 6 returns to those
  // the home asks to rate.
  delete order.evaluation;
  return done();
};
