/*
 * Checks the two request bodies built from what the screen shows: the answer to a pharmacy's
 * change and the confirmation of a quote or prescription order. Both builders are pure, so shared
 * fixtures go in and the returned fields are compared, with no services or mocks. Most
 * expectations match part of the body.
 */
import type { OrderTotals } from '../../../types/checkout';
import type { NegotiationInfo, NegotiationLine } from '../../../types/orders';
import { changeAnswer, confirmation } from './answers';

const option = { id: 11, vl: 20, qtd: 3, realValue: 20, usedValue: 18, preco_discount: 9, st_refund: 0 };
const list: NegotiationLine[] = [
  { id: 1, origin_item_id: 5, tp_change: 'R', realValue: 50, usedValue: 45, qtd: 1 },
  {
    id: 2,
    origin_item_id: 5,
    tp_change: 'I',
    selectedOption: 1,
    item_options: [{ ...option, id: 10 }, option],
  },
  { id: 3, tp_change: 'A', action: 'R', realValue: 30, usedValue: 27, qtd: 1 },
];
/**
 * The total and the fee have a third decimal on purpose, to exercise the rounding. The two
 * delivery fees differ to show which one is sent.
 */
const totals: OrderTotals = {
  total: 60.555,
  tax: 1.514,
  presentProducts: [],
  coupomValue: 0,
  totalWithFee: 60.555,
  totalForInstallment: 60.555,
  tx_deliv_juros: 5.1,
  delivery_tx: 5,
  juros: 0,
  subsidyValue: 0,
};
const shownWith = (info: NegotiationInfo, changed: Partial<OrderTotals> = {}) => ({
  purchaseId: 7,
  userId: '108',
  info,
  list,
  totals: { ...totals, ...changed },
});
const paid = { installments: 3, interestRate: 0.02, hasCoverage: true };

test('a change is accepted with the options as chosen, at the total that was shown', () => {
  const answer = changeAnswer(shownWith({}), paid);
  expect(answer).toMatchObject({
    requestId: 7,
    vlServiceFee: 1.51,
    deliveryFee: 5.1,
    percParcFee: 2,
    parc: 3,
    stCoverage: 1,
    order: { userId: '108', stAccept: '1', couponId: 'delete' },
  });
  // Fee and value must add up to the displayed total; rounding them independently could be a cent
  // off.
  expect((answer.orderValue + answer.vlServiceFee).toFixed(2)).toBe(totals.total.toFixed(2));
  // Lines without options add no entry. Option 11 is at `selectedOption` 1, and 'A' is the default
  // for a line without an action.
  expect(answer.order.itemsOptions).toEqual([
    {
      originItemId: 5,
      vlDiscount: 9,
      stRefund: 0,
      percCoPaymentPurchase: undefined,
      itemOptionsId: 11,
      tpChange: 'I',
      quantity: 3,
      action: 'A',
    },
  ]);
});

// In the first row the kept line gives (20 - 18) * 3 = 6, and `coupon_value` plays no part. In the
// second, the subsidy is 0, so the checkout's 15 is used.
test.each([
  [
    'a standing coupon takes its part off each unit that is paid',
    { tp_use_coupon: 'B', coupon_value: 10 },
    0,
    6,
  ],
  ['a coupon of the checkout takes off its own amount', { id: 4, tp_use_coupon: 'A' }, 15, 15],
])('%s', (_, coupon_info, coupomValue, discountValue) => {
  const answer = changeAnswer(shownWith({ coupon_info }, { coupomValue }), paid);
  expect(answer.discountValue).toBe(discountValue);
  // 'delete' would drop a coupon that still applies. The standing coupon must avoid it even though
  // `coupomValue` is 0.
  expect(answer.order).not.toHaveProperty('couponId');
});

/**
 * The presence of `data` marks a card, whose `id` is sent as the hash. Without it, the `id` is
 * sent as the payment type.
 */
const card = { id: 'hash', data: {} };
const pix = { id: 16, name: 'Pix' };
const quote = { isManipulate: true };
const problem = { isPrescriptionProblem: true };

// A refused prescription keeps payment type 4 from the order, whatever is chosen now. The last row
// combines both flags: the prescription decides the status, yet the payment chosen is still used.
test.each([
  [
    'a quote by Pix',
    quote,
    pix,
    { st: 13, sub_st: 27, tp_pgto: 16, payment_hash: null, request_workflow_id: 2 },
  ],
  ['a quote by card', quote, card, { st: 2, sub_st: 27, tp_pgto: 3, payment_hash: 'hash' }],
  ['a quote with two steps', { ...quote, twoSteps: 1 }, pix, { sub_st: 23 }],
  ['a refused prescription', problem, card, { st: 1, sub_st: null, tp_pgto: 4, payment_hash: null }],
  [
    'a refused prescription, no payment chosen',
    problem,
    null,
    { tp_pgto: 4, payment_hash: null, request_workflow_id: 1 },
  ],
  [
    'a refused prescription of a compounded medicine',
    { ...problem, ...quote },
    card,
    { st: 24, sub_st: null, tp_pgto: 3 },
  ],
])('%s', (_, use, payment, fields) => {
  const given = { twoSteps: 0, delivery: undefined, settled: { total: 60 }, ...use, payment };
  expect(confirmation(shownWith({ tp_pgto: 4 }), given)).toMatchObject({
    ...fields,
    order_value: 58.49,
    vl_service_fee: 1.51,
    refused_products: [3],
  });
});

test.each([
  ['the coupon chosen with the payment', { couponId: 9, discount: 5 }, 10, 9, 5],
  ['the order’s own coupon if none was chosen', {}, 10, 4, 10],
  ['no coupon if it took nothing off', {}, 0, null, 0],
])('a quote names %s', (_, settled, coupomValue, coupon_id, discount_value) => {
  const shown = shownWith({ coupon_info: { id: 4 } }, { coupomValue });
  const given = { ...quote, twoSteps: 0, payment: pix, delivery: undefined };
  expect(confirmation(shown, { ...given, settled: { total: 60, ...settled } })).toMatchObject({
    coupon_id,
    discount_value,
  });
});
