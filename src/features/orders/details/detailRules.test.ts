/*
 * Tests the rules for an order's details: cost rows and total, coupon prices, the date that
 * counts, and when an order can be negotiated. The orders hold just the fields that a case needs.
 */
import type { Order } from '../../../types/orders';
import {
  canNegotiate,
  deliveryDate,
  prescriptionDate,
  priceOf,
  totalOf,
  totalText,
  valueRows,
} from './detailRules';

/**
 * Drops rows with an empty value, as `PriceRow` hides amounts of 0, and keeps label and value for
 * a short comparison.
 */
const rows = (order: Partial<Order>) =>
  valueRows({ id: 1, ...order })
    .filter(({ value }) => value)
    .map(({ label, value }) => [label, value]);

test('the amounts of an order', () => {
  expect(rows({ delivery_fee: '9.90', vl_service_fee: '2.5', change_to: 0, nm_tp_pg: 'PIX' })).toEqual([
    ['Taxa de entrega', 9.9],
    ['Taxa de serviço', 2.5],
    ['Pagamento', 'PIX'],
  ]);
  // A coupon without a discount amount is a gift, so a text stands in its row instead of 0.
  expect(rows({ coupon_id: 3, tp_use_coupon: 'A', discount_value: '0' })).toEqual([
    ['Cupom utilizado', 'Brinde'],
  ]);
  // Coupon 'B' is already part of the item prices, so its 5 must not show up as a row as well.
  expect(rows({ coupon_id: 3, tp_use_coupon: 'B', discount_value: 5 })).toEqual([]);
  // The amounts are sent as texts, which must be added, not concatenated.
  expect(totalOf({ id: 1, vl_total: '10.50', vl_service_fee: '1.99' })).toBeCloseTo(12.49);
  expect(totalText({ vl_total: '10.50', vl_service_fee: '1.99' })).toBe('R$ 12,49');
  expect(totalText({ vl_total: null, vl_service_fee: '1.99' })).toBe('R$ -');
});

test('a coupon for everything lowers each price', () => {
  const item = { id: 1, qtd: 1, value: '10.00' };
  // 15% off 10.00 leaves 8.50.
  expect(priceOf(item, { id: 1, tp_use_coupon: 'B', coupon_value: '15' })).toBe(8.5);
  expect(priceOf(item, { id: 1, tp_use_coupon: 'A', coupon_value: '15' })).toBe(10);
});

test('the latest information about a date counts, in any date format', () => {
  const expected = { id: 1, ds_delivery_date: '10/05/2027', dt_delivered: '11/05/2027 às 10h' };
  expect(deliveryDate(expected)?.date).toBe('11/05/2027 às 10h');
  expect(deliveryDate({ ...expected, new_dt_delivery: '2027-05-14' })).toMatchObject({
    text: 'Nova previsão de entrega',
    date: '14/05/2027',
  });
  expect(prescriptionDate({ id: 1, prescription_recall_date: '2027-05-14' })?.date).toBe('14/05/2027');
  expect(prescriptionDate({ id: 1, prescription_recall_date: '14/05/2027' })?.date).toBe('14/05/2027');
});

// The lists hold the `st_prescription` of the items, 1 for an item that needs a prescription.
test.each([
  [[], false],
  [[1], false],
  [[0], true],
  [[1, 1], true],
  [[1, 0], true],
])('an order whose items need prescriptions %j can be changed: %s', (needs, can) => {
  const itens = needs.map((st_prescription, id) => ({ id, qtd: 1, st_prescription }));
  expect(canNegotiate({ id: 1, itens })).toBe(can);
});
