/*
 * Passes purchases to `orderRequest` and checks the body it makes for the orders service.
 * `purchase` and `line` supply a complete order, of which a test replaces only what it is about.
 * The lines travel inside the body as JSON text in `itens`, so `itemsOf` parses them before they
 * are compared. Most special cases are rows of one table, which names both the expected fields and
 * those that must be absent.
 */
import type { CartItem } from '../../../types/cart';
import type { Purchase } from '../../../types/checkout';
import { orderRequest } from './orderRequest';

const line = (fields: Partial<CartItem> = {}): CartItem => {
  // One `realValue` sets all three prices, so they agree unless a test overrides one. With
  // `usedValue: 10` alone, the line keeps a `realValue` of 12.5.
  const price = fields.realValue ?? 12.5;
  return {
    id: 1,
    ia: 7,
    ean: '789',
    nm: 'Losartana',
    qtd: 1,
    vl: price,
    realValue: price,
    usedValue: price,
    ...fields,
  };
};
const subsidised = { st_refund: 1, using_st_refund: 1, st_coverage: 1, perc_co_payment_purchase: '50' };
const card = { id: 'pm_1', data: {} };

/**
 * Replaces whole top-level fields and merges nothing inside them: a test that passes its own
 * `user` loses the `employee_id` given here.
 */
const purchase = (fields: Partial<Purchase> = {}): Purchase => ({
  cart: [line()],
  user: { employee_id: 7001 },
  store: { id: 501 },
  delivery: {
    address_id: 3001,
    local: 'Casa',
    address: 'Rua Augusta, 1508',
    address_cep: '01304-001',
    name: 'Helena',
    number: '(11) 98765-4321',
  },
  deliveryType: { id: 21, partner_id: 1, distribution_center_id: 11, delivery_fee: 10 },
  availability: { 21: { dt_delivery: '2027-01-03', dt_delivery_post: '2027-01-04', nu_day_sending_time: 2 } },
  payment: card,
  totalPrice: 100,
  tax: 3,
  juros: 0,
  parc: 1,
  fee_percent: 0,
  request_type_id: 1,
  ...fields,
});

const itemsOf = (fields: Partial<Purchase>) => JSON.parse(orderRequest(purchase(fields)).itens);

test('an order delivered to an address', () => {
  const { itens, ...body } = orderRequest(purchase({ obs: 'Portão azul', checkLab: true }));
  expect(JSON.parse(itens)).toEqual([
    {
      id: 7,
      ean: '789',
      qtd: 1,
      employee_id: 7001,
      vl: '12,5',
      vl_item: 12.5,
      vl_total: 12.5,
      vl_subsidy: 0,
      vl_discount: '12,5',
      vl_net: '12.50',
      st_personal: 0,
      st_brinde: 0,
      st_coverage: 0,
    },
  ]);
  // The postal code and telephone number are reduced to their digits, and the service fee is sent
  // apart from the total: 100 - 3 = 97.
  expect(body).toMatchObject({
    tp_req: 'D',
    is: 501,
    address_id: 3001,
    address_cep: '01304001',
    ctphone: '11987654321',
    tp_pgto: 3,
    payment_hash: 'pm_1',
    delivery_fee: 10,
    vl_service_fee: 3,
    vl_total: 97,
    client_note: 'Portão azul',
    st_allow_laboratory_change: 1,
    pid: 1,
    dp_id: 21,
    dc_id: 11,
    delivery_date: '2027-01-03',
    expected_delivery: '2027-01-04',
    nu_day_sending_time: 2,
    ds_buyer_name: null,
  });
  // `toMatchObject` ignores additional fields, so absence has to be checked separately.
  for (const absent of ['parc', 'coupon_id', 'discount_value', 'other_payments', 'nu_day_sc', 'change_to']) {
    expect(body).not.toHaveProperty(absent);
  }
});

test('the subsidy is spent line by line, after its part for the delivery', () => {
  // One such line asks (30 - 20) × 2 = 20 of the subsidy.
  const asksTwenty = line({ ...subsidised, realValue: 30, preco_discount: 20, qtd: 2 });
  // Without a co-payment percentage the company pays nothing of this line.
  const uncounted = line({ ...subsidised, perc_co_payment_purchase: 0, preco_discount: 1 });
  const cart = [asksTwenty, uncounted, asksTwenty, asksTwenty, line()];
  // The delivery takes 8 of the 38, which leaves 30 for the lines in their order: 20 for the
  // first, the last 10 for the third and nothing for the fourth. A line without a subsidy has the
  // number 0 instead of a text.
  const items = itemsOf({ cart, subsidyValue: 38, vl_delivery_fee_refund: 8 });
  expect(items.map((item: { vl_subsidy: string }) => item.vl_subsidy)).toEqual([
    '20.00',
    '0.00',
    '10.00',
    '0.00',
    0,
  ]);
  // Two units of 30 less the 10 that was left make 50.
  expect(items[2]).toMatchObject({ vl_net: '50.00', vl_discount: '20', st_coverage: 1 });
});

const coupon = (coupon_type: string, tp_use_coupon = 'A') => ({ id: 801, coupon_type, tp_use_coupon });
/**
 * The cart of `purchase` holds one line of 12.5, so a minimum of 12.5 or less makes the delivery
 * free. Reaching it exactly is enough.
 */
const freeFrom = (minimum: number) => ({
  ...purchase().deliveryType,
  id: 21,
  vl_min_amount_free_shipping: minimum,
});
/**
 * Installments raise the delivery fee as well, from 10 to 10.6, and the fraction 0.02 is sent as 2
 * percent. A purchase paid in cash ignores these values although they are still set.
 */
const inThree = { parc: 3, fee_percent: 0.02, juros: 6 };
const payroll = { id: 4, name: 'Desconto em Folha' };
const cash = { id: 1, name: 'Dinheiro', change: 150 };
/**
 * The order goes on the payroll, but this buyer's delivery fee doesn't, so the card pays those 10
 * as a separate entry in `other_payments`.
 */
const apart = {
  payment: payroll,
  user: { st_not_payroll_disc_deliv_fee: 1 },
  deliveryPaymentSelected: { tp_pgto: 3, item: card },
};

// Each row gives its name, the changed fields, a part of the expected body and the names that it
// mustn't contain. A fee of 0 is sent as an empty text while the minimum of 13 isn't reached, but
// as 0 once it is. The standing coupon's discount comes from the line itself: (12.5 - 10) × 2 = 5.
// An amount off is added to what was saved already: 5 + 20 = 25.
test.each<[what: string, fields: Partial<Purchase>, body: object, absent?: string[]]>([
  ['card in three installments', inThree, { delivery_fee: 10.6, parc: 3, perc_parc_fee: 2, vl_parc_fee: 6 }],
  [
    'card in three installments, with free delivery',
    { ...inThree, deliveryType: freeFrom(12.5) },
    {
      delivery_fee: 0,
      vl_min_amount_free_shipping: 12.5,
    },
  ],
  [
    'a delivery without a fee',
    { deliveryType: { id: 21, delivery_fee: 0, vl_min_amount_free_shipping: 13 } },
    { delivery_fee: '' },
    ['vl_min_amount_free_shipping'],
  ],
  [
    'a delivery without a fee, whose minimum for a free delivery is reached',
    { deliveryType: { id: 21, delivery_fee: 0, vl_min_amount_free_shipping: 12.5 } },
    { delivery_fee: 0, vl_min_amount_free_shipping: 12.5 },
  ],
  [
    'cash, chosen after a card in three installments',
    { ...inThree, payment: cash },
    { tp_pgto: 1, change_to: 150, delivery_fee: 10 },
    ['parc', 'payment_hash'],
  ],
  [
    'the company pays the delivery',
    {
      deliveryType: { id: 21, delivery_fee: 0, vl_company_delivery_fee: 10 },
    },
    { delivery_fee: 0, vl_company_delivery_fee: 10 },
  ],
  [
    'to a pick-up point',
    { delivery: { type: 'pickUp', id: 601 } },
    { tp_req: 'P', is: 601, address: '', ctphone: '' },
    ['address_id'],
  ],
  [
    'nothing to pay',
    { payment: null, totalPrice: 0, tax: 0 },
    { vl_total: 0, vl_service_fee: 0 },
    ['tp_pgto'],
  ],
  [
    'an amount off',
    { coupon: coupon('V'), coupomValue: 20, total_economy: 5 },
    {
      coupon_id: 801,
      discount_value: 20,
      total_economy: 25,
    },
    ['vl_partner_refund'],
  ],
  [
    'a coupon worth more than the order',
    { coupon: coupon('V'), coupomValue: 50, totalPrice: 0, tax: 1.5 },
    { vl_total: 0, vl_service_fee: 0 },
  ],
  ['a coupon that took nothing off is not spent', { coupon: coupon('V'), coupomValue: 0 }, {}, ['coupon_id']],
  [
    'waived delivery beside a subsidy',
    { coupon: coupon('E'), coupomValue: 5, subsidyValue: 30 },
    {
      coupon_id: 801,
      discount_value: 5,
      vl_partner_refund: 30,
    },
  ],
  ['a subsidy alone', { subsidyValue: 30 }, { discount_value: 30, vl_partner_refund: 30 }, ['coupon_id']],
  [
    'a standing coupon',
    { cart: [line({ qtd: 2, usedValue: 10 })], coupon: coupon('P', 'B'), subsidyValue: 30 },
    {
      coupon_id: 801,
      discount_value: 5,
    },
    ['vl_partner_refund'],
  ],
  [
    'an order repeated every month',
    { isScheduled: true, scheduledDay: 5, scheduledPeriod: 0 },
    { nu_day_sc: 5, nu_months_sc: 0 },
  ],
  [
    'a delivery fee paid separately from the payroll discount',
    apart,
    {
      other_payments: [{ id: 1, value: 10, tp_pgto: 3, payment_hash: 'pm_1', note: 'Entrega' }],
    },
  ],
  [
    'a free delivery is not paid separately',
    { ...apart, deliveryType: freeFrom(10) },
    {},
    ['other_payments'],
  ],
  [
    'a compounded medicine',
    {
      request_type: 'manipulado',
      prescriptions: { list: [{ id: 'a', urlS3: 'http://a', st_digital_pdf: 1 }], ds_buyer_name: 'Helena' },
    },
    {
      request_type_id: 7,
      tp_pgto: 13,
      ds_buyer_name: null,
      prescriptions: [{ file_url: 'http://a', st_digital_pdf: 1 }],
    },
    ['payment_hash'],
  ],
])('%s', (_what, fields, expected, absent = []) => {
  const body = orderRequest(purchase(fields));
  expect(body).toMatchObject(expected);
  for (const name of absent) expect(body).not.toHaveProperty(name);
});

test('gifts follow the lines', () => {
  const gift = { ia: 1080, ean: '1', quantity: 1, vl: '4.50' };
  // A gift coupon is sent although its value is zero, unlike the coupon in the table that took
  // nothing off.
  const gifts = { coupon: coupon('B'), coupomValue: '0.00', presentProducts: [gift] };
  // The gift's `quantity` becomes `qtd`, and its price gets a decimal comma.
  expect(itemsOf(gifts)[1]).toEqual({ id: 1080, ean: '1', qtd: 1, vl: '4,50', st_personal: 1, st_brinde: 1 });
  expect(orderRequest(purchase(gifts))).toMatchObject({ coupon_id: 801 });
});

test('a prescription that was never uploaded stops the order', () => {
  // The file has an `id` but no `urlS3`. `buy` relies on this throw: `makeRequest` catches it,
  // tells the buyer and sends nothing.
  expect(() => orderRequest(purchase({ prescriptions: { list: [{ id: 'photo.jpg' }] } }))).toThrow();
});
