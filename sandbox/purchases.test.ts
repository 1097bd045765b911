/*
 * Places orders through a running sandbox server and checks the place, delivery day and money that
 * result. One server serves all the tests and is reset before each, so no test should count on
 * another's orders. Requests go over HTTP, while stored orders and balances are mostly read
 * straight from `sandbox.state`.
 */
import axios from 'axios';
import { priceOf, valueRows } from '../src/features/orders/details/detailRules';
import { type Order, seedOrders } from './data/orders';
import { recordOf, totalOf } from './orders';
import { type Sandbox, startSandbox } from './server';

let sandbox: Sandbox;

beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());
beforeEach(() => sandbox.reset());

const address = { tp_req: 'D', address: 'Rua Barata Ribeiro, 370', address_cep: '22011001' };

async function place(order: object) {
  // `order` is spread last, so its fields replace the defaults: `tp_req: 'P'` turns the delivery
  // into a pick-up.
  const whole = { iu: 101, itens: '[{"id":1001,"qtd":1}]', ...address, ...order };
  const { data } = await axios.post(`${sandbox.url}/scq/pedido`, whole);
  // Takes the stored order and not the response, so that a test can watch later requests change
  // it. A refusal with `requestId` 0 finds no order and ends in the error below.
  const placed = sandbox.state.orders.find(({ id }) => id === data.data.requestId);
  if (!placed) throw new Error(JSON.stringify(data));
  return placed;
}

test.each([
  ['an address', address, { end: address.address, full_address: 'Rua Barata Ribeiro, 370, 22011-001' }],
  [
    'a pick-up point',
    { tp_req: 'P', is: 603 },
    { store: 'Grupo Vale Sereno - Rio', end: expect.stringContaining('Avenida Rio Branco, 156') },
  ],
])('an order to %s keeps the place and the day that its buyer chose', async (_, chosen, kept) => {
  const { id } = await place({ expected_delivery: '2027-02-28', ...chosen });
  const { dd } = (await axios.get(`${sandbox.url}/api/usuario/order`, { params: { iu: 101, id } })).data;
  // `new Date('2027-02-28')` is midnight UTC, still 27 February in Brazil; the expected text
  // catches such a shift.
  expect(dd[0]).toMatchObject({ ...kept, ds_delivery_date: '28/02/2027' });
});

/**
 * A row whose label is missing here counts as 0, so a new fee or discount needs its own entry.
 */
const signs: Record<string, number> = {
  'Taxa de entrega': 1,
  'Taxa de serviço': 1,
  'Cupom utilizado': -1,
  'Valor subsidiado': -1,
};

/** Adds up what an order's page shows above its total. */
function sumOf(order: Order) {
  const record = recordOf(order);
  const amounts = [
    ...(record.itens ?? []).map(line => priceOf(line, record)),
    ...valueRows(record).map(({ label, value }) => (signs[label] ? signs[label] * Number(value) : 0)),
  ];
  return amounts.reduce((sum, amount) => sum + amount, 0);
}

test('the lines, fees and discounts of an order add up to its total', async () => {
  // The discount equals the price of the gifts, 12.90 + 2 × 5.95 = 24.80, so the two cancel out in
  // the sum.
  const coupon = { coupon_id: 808, discount_value: '24.80' };
  const gifts = [
    { id: 1030, qtd: 1, vl: '12,90', st_brinde: 1 },
    { id: 1040, qtd: 2, vl: '5,95', st_brinde: 1 },
  ];
  // Three units have a laboratory discount of 40 %.
  const itens = JSON.stringify([{ id: 1017, qtd: 3, vl: '37,2' }, ...gifts]);
  const bought = await place({ itens, ...coupon, vl_total: 121.5, vl_service_fee: 2.23, delivery_fee: 9.9 });
  for (const order of [...seedOrders(), bought]) {
    // The id stands on both sides so that a failure names its order; `closeTo` allows for
    // floating-point sums.
    expect([order.id, sumOf(order)]).toEqual([order.id, expect.closeTo(totalOf(order))]);
  }
});

test('an unpaid order that moves from installments to the payroll costs no interest, and returns its price when cancelled', async () => {
  // R$ 100,00 of products in six installments at 1.99 %.
  const amounts = { vl_total: 123.22, vl_service_fee: 2.04, delivery_fee: 11.08 };
  // Six times 1.99 % of 111.90 (products 100.00, delivery 9.90, service 2.00) is 13.36, hence the
  // total of 125.26.
  const interest = { parc: 6, perc_parc_fee: 1.99, vl_parc_fee: 13.36 };
  const card = { tp_pgto: 3, payment_hash: 'card-101-1' };
  const order = await place({ ...card, ...amounts, ...interest });
  sandbox.changeOrder({ id: order.id, status_id: '16' });
  const benefit = sandbox.state.benefits[7001];
  const change = async () => {
    const body = { user_id: 101, request_id: order.id, brand_tp_payment_id: 4 };
    await axios.put(`${sandbox.url}/apiv2/partner-v2/change-order-tp-payment`, body);
    return [order.brand_tp_payment_id, totalOf(order), benefit.payrollUsed];
  };
  benefit.payrollUsed = 388.11;
  // The payroll would reach 388.11 + 111.90 = 500.01, one cent too much, so the order has to stay
  // as it was.
  expect(await change()).toEqual([3, 125.26, 388.11]);
  benefit.payrollUsed = 388.1;
  // One cent less used makes it exactly 500.00, which is still accepted.
  expect(await change()).toEqual([4, 111.9, 500]);
  expect(order).toMatchObject({ vl_service_fee: 2, delivery_fee: 9.9, qtd_installment: 1 });

  await axios.delete(`${sandbox.url}/api/user/order`, { data: { iu: 101, id: order.id } });
  expect(benefit.payrollUsed).toBe(388.1);
});
