import { readAmount } from '../src/utils/amounts';
import { benefitOf } from './benefits';
import { findProduct, productsOf } from './catalogue';
import { spendCoupon } from './coupons';
import type { Order } from './data/orders';
import { pickUpPoints } from './data/places';
import { findOrder, isCompounded, totalOf } from './orders';
import { done, type Handler, refused } from './routes';
import { repeatOrder } from './scheduledPurchases';
import { findAccount, nextId, type State } from './state';

const PAYROLL = 4;
const CARD = 3;
export const paymentNames: Record<number, string> = {
  1: 'Dinheiro',
  2: 'Cartão na entrega',
  3: 'Cartão de crédito',
  4: 'Desconto em Folha',
  16: 'PIX',
};

/** The most units of one covered product in an order. */
const coverageLimit = 10;

const cents = (value: number) => Math.round(value * 100) / 100;

type Item = { id: number; qtd: number; vl?: string; st_refund?: unknown; st_brinde?: number };

// biome-ignore lint/suspicious/noExplicitAny: a request's body
type Body = any;

const refusal = (description: string) => ({
  success: false,
  data: { requestId: 0 },
  message: { title: 'Saluvia', description },
});

/** Returns what an order takes from the buyer's payroll and subsidy balances. */
export const benefitUse = (order: Order) => ({
  payroll: order.brand_tp_payment_id === PAYROLL ? cents(totalOf(order) - (order.paidApart ?? 0)) : 0,
  subsidy: Number(order.vl_partner_refund) || 0,
});

const nothing = { payroll: 0, subsidy: 0 };

/** Returns why the buyer's balances can't pay their part of an order; `undefined` if they can. */
export function shortageOf(state: State, order: Order) {
  const benefit = benefitOf(state, order.user_id);
  const { payroll, subsidy } = benefitUse(order);
  const paid = order.fromBalances ?? nothing;
  if (payroll > cents(benefit.payrollLimit - benefit.payrollUsed + paid.payroll)) {
    return 'O seu saldo de desconto em folha não é suficiente.';
  }
  if (subsidy > cents(benefit.subsidyLimit - benefit.subsidyUsed + paid.subsidy)) {
    return 'O seu saldo de subsídio não é suficiente.';
  }
}

/** Has the balances pay their part of an order, in place of what they have paid for it before. */
export function payFromBalances(state: State, order: Order, use = benefitUse(order)) {
  const benefit = benefitOf(state, order.user_id);
  const paid = order.fromBalances ?? nothing;
  benefit.payrollUsed = cents(benefit.payrollUsed + use.payroll - paid.payroll);
  benefit.subsidyUsed = cents(benefit.subsidyUsed + use.subsidy - paid.subsidy);
  order.fromBalances = use;
}

/** Returns to the balances what they have paid for a cancelled order. */
export const giveBack = (state: State, order: Order) => payFromBalances(state, order, nothing);

/** Returns the response that refuses an order; `null` if it can be placed. */
function refusalOf(state: State, body: Body, items: Item[], order: Order) {
  if (!findAccount(state, body.iu)) return refusal('Usuário não encontrado.');
  if (items.length === 0) return refusal('O pedido não tem itens.');
  const exceeded = items.filter(({ st_refund, qtd }) => st_refund && qtd > coverageLimit);
  if (exceeded.length > 0) {
    const rule = exceeded.map(({ id }) => ({
      nm: findProduct(id)?.name ?? '',
      quantity_limit: coverageLimit,
      exceeded_limit: 1,
    }));
    return { success: false, errors: { error: 'Limite de itens cobertos excedido', rule } };
  }
  const cards = state.cards[Number(body.iu)] ?? [];
  if (body.tp_pgto === CARD && !cards.some(({ id }) => id === body.payment_hash)) {
    return refusal('Não encontramos o seu cartão. Escolha outra forma de pagamento.');
  }
  const shortage = shortageOf(state, order);
  return shortage ? refusal(shortage) : null;
}

/** Where the order goes, in the words that its buyer chose it by. */
function placeOf(body: Body) {
  if (body.tp_req !== 'P') {
    const postcode = body.address_cep?.replace(/^(\d{5})(\d{3})$/, '$1-$2');
    return { end: body.address, full_address: [body.address, postcode].filter(Boolean).join(', ') };
  }
  const point = pickUpPoints.find(({ id }) => id === Number(body.is));
  return point && { store: point.nm, end: point.end, full_address: point.end };
}

/**
 * Refuses a second copy of an order, which has the same `request_user_hash`, also if the first response was lost.
 * Balances and coupon are used only once the order is stored.
 */
export const placeOrder: Handler = (state, { body }) => {
  const isKnown = state.orders.some(
    ({ user_id, request_user_hash }) =>
      user_id === Number(body.iu) && request_user_hash && request_user_hash === body.request_user_hash,
  );
  if (isKnown) return { success: false, errors: [{ error: 'Pedido duplicado' }] };

  const items: Item[] = JSON.parse(body.itens);
  const coupon = state.coupons.find(({ id }) => id === body.coupon_id);
  const order: Order = {
    id: nextId(state),
    user_id: Number(body.iu),
    request_type_id: body.request_type_id,
    created: new Date().toISOString(),
    status_id: 0,
    movedAt: Date.now(),
    items: items.map(({ id, qtd, vl }) => ({ ia: id, quantity: qtd, vl: vl ? readAmount(vl) : undefined })),
    prescriptions: (body.prescriptions ?? []).map(({ file_url, st_digital_pdf }: Body) => ({
      url: file_url,
      st_digital_pdf,
    })),
    request_user_hash: body.request_user_hash,
    ...(body.request_type_id === 7 && { request_workflow_id: 2 }),
    tp_req: body.tp_req,
    ...placeOf(body),
    expected_delivery: body.expected_delivery,
    partner_id: body.pid,
    brand_tp_payment_id: body.tp_pgto,
    nm_tp_pg: paymentNames[body.tp_pgto],
    st_other_payments: body.other_payments ? 1 : 0,
    paidApart: body.other_payments?.[0].value,
    qtd_installment: body.parc ?? 1,
    interestRate: (body.perc_parc_fee ?? 0) / 100,
    change_to: body.change_to,
    vl_total: body.vl_total,
    vl_service_fee: body.vl_service_fee,
    delivery_fee: Number(body.delivery_fee) || 0,
    coupon_id: coupon?.id,
    tp_use_coupon: coupon?.tp_use_coupon,
    coupon_value: coupon?.coupon_value,
    discount_value: body.discount_value,
    vl_partner_refund: body.vl_partner_refund,
    vl_total_savings: body.total_economy,
    client_note: body.client_note,
  };
  const answer = refusalOf(state, body, items, order);
  if (answer) return answer;
  state.orders.push(order);
  payFromBalances(state, order);
  if (body.nu_day_sc) repeatOrder(state, order, Number(body.nu_day_sc), body.payment_hash);
  spendCoupon(state, coupon?.id);
  return {
    success: true,
    data: { requestId: order.id, store_open: 1 },
    message: { title: '', description: '' },
  };
};

/** Returns the order's products that the partner still sells, as lines of the cart. */
export const itemsToBuyAgain: Handler = (state, { query }) => {
  const order = findOrder(state, query.iu, query.id);
  if (!order || isCompounded(order)) return refused('Pedido não encontrado.');
  const sold = productsOf(Number(query.pid), ({ lock }) => !lock);
  const lines = order.items.flatMap(({ ia, quantity }, index) => {
    const product = sold.find(each => each.ia === ia);
    if (!product) return [];
    const { nome_medicamento, concentracao, forma, preco, ...offer } = product;
    const line = { ...offer, id: index + 1, nm: nome_medicamento, cc: concentracao, fm: forma };
    return [{ ...line, vl: Number(preco), qtd: quantity }];
  });
  return { ...done(lines), qtd: order.items.length, qtd_ok: lines.length };
};

/** Returns a link that fills another cart with the same lines. */
export const shareCart: Handler = (state, { body, origin }) =>
  JSON.parse(body.itens).length > 0
    ? { ...done(), link: `${origin}/?cart=${nextId(state)}` }
    : refused('O carrinho está vazio.');
