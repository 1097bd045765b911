/*
 * Checks how a changed order is priced: which options get marked as priced by the pharmacy, and
 * what the order then adds up to. The two tables vary one option with two tiers, while the last
 * test uses lines without options.
 */
import type { NegotiationItemOption, NegotiationLine } from '../../types/orders';
import { addUp, markSetPrices } from './changedOrder';

const tiers = [
  { q: 1, v: 10 },
  { q: 3, v: 8 },
];
const option = (fields: Partial<NegotiationItemOption>): NegotiationItemOption => ({
  id: 1,
  vl: 10,
  vl_origin: 12,
  qtd: 1,
  json_pbm: tiers,
  ...fields,
});
const lineOf = (fields: Partial<NegotiationItemOption>): NegotiationLine => ({
  id: 1,
  item_options: [option(fields)],
});

// At quantity 2 the price 7 stays unmarked, because the first tier is passed without being the
// last and the second is not yet reached.
test.each([
  ['the price of its tier', { qtd: 3, vl: 8 }, false],
  ['another price than its tier', { qtd: 3, vl: 7 }, true],
  ['another price than the last tier, above it', { qtd: 4, vl: 9 }, true],
  ['any price between two tiers', { qtd: 2, vl: 7 }, false],
  ['no tiers', { vl: 7, json_pbm: [] }, false],
])('%s: set by the pharmacy %s', (_, fields, isSet) => {
  const [line] = markSetPrices([lineOf(fields)]);
  expect(Boolean(line.item_options?.[0].changedValue)).toBe(isSet);
});

// With consent 3 units cost 3 × 8, but 2 units cost 2 × 12, from `vl_origin`.
test.each([
  ['the tier’s price, with consent', { qtd: 3 }, true, 24],
  ['between two tiers, the price before the discount', { qtd: 2 }, true, 24],
  ['the price before the discount without consent', { qtd: 3 }, false, 36],
  ['a price set by the pharmacy, at any quantity', { qtd: 5, vl: 7, changedValue: true }, true, 35],
])('%s', (_, fields, consent, total) => {
  expect(addUp([lineOf(fields)], null, consent).cartTotal).toBe(total);
});

test('a product that costs less than the employee’s share does not lower the total subsidy', () => {
  const covered = { st_refund: 1, qtd: 3 };
  const lines = [
    { id: 1, vl: 8, preco_discount: 9.9, ...covered },
    { id: 2, vl: 20, preco_discount: '12.00', ...covered },
  ];
  // The first product adds 0 instead of 3 × (8 − 9.9), the second 3 × (20 − 12) = 24.
  expect(addUp(lines, null, true)).toMatchObject({ totalSubsidyValue: 24, cartTotal: 84, hasCoverage: true });
  const standing = { tp_use_coupon: 'B', coupon_value: 10 };
  expect(addUp(lines, standing, true)).toMatchObject({ totalSubsidyValue: 0, cartTotal: 75.6 });
});
