/*
 * Checks the rules behind the product card: its offer, status tag, discount colour, price for
 * users without a company, and cleaned-up texts. The tables of offers and statuses list only the
 * fields that differ from one available product.
 */
import { appTheme } from '../../../components/theme';
import type { ProductSummary } from '../../../types/catalogue';
import type { Section } from '../../../types/delivery';
import { cardOffer, discountColor, plainPrice, statusTag, withoutGaps } from './productCardRules';

const product: ProductSummary = { ia: 1, product_status_id: 1, st_compra: 1 };
/**
 * The order matters: the rules read each forecast by both its position and its key, so 'express'
 * is only found at index 2.
 */
const section: Section = {
  id: 1,
  partner_id: 1,
  forecast_info: [
    { available: { msg: 'em 2 dias' } },
    { verify: { msg: 'em 5 dias' } },
    { express: { msg: 'em 3 horas' } },
    { verify_5: { msg: 'em 10 dias' } },
  ],
};

/**
 * Columns: name, changed fields, `stBuy` of the page, what is shown, and whether the product can
 * be added. `stBuy` wins over `st_compra` in both directions, but undefined leaves the product's
 * own value.
 */
const offers: [string, Partial<ProductSummary>, 0 | 1 | undefined, string, boolean][] = [
  ['available', {}, undefined, 'price', true],
  ['to be confirmed', { product_status_id: 2 }, undefined, 'price', true],
  ['at the supplier', { product_status_id: 5 }, undefined, 'price', true],
  ['discontinued', { product_status_id: 3 }, undefined, 'status', false],
  ['unavailable', { product_status_id: 4 }, undefined, 'status', false],
  [
    'out of stock, then unavailable',
    { qt_real_stock: 0, next_product_status_id: 4 },
    undefined,
    'status',
    false,
  ],
  ['locked, though for sale', { st_lock_buy: 1 }, undefined, 'lock', false],
  ['known by its average price only', { preco: null, pc_med: 15.48 }, undefined, 'price', false],
  ['not for sale', { st_compra: 0 }, undefined, 'price', false],
  ['for sale, but not on this page', {}, 0, 'price', false],
  ['not for sale, except on this page', { st_compra: 0 }, 1, 'price', true],
];

test.each(offers)('a product that is %s', (_, fields, stBuy, shows, canAdd) => {
  // The price stands before `fields`, so that the row with only an average price can replace it
  // with null.
  expect(cardOffer({ ...product, preco: 10, ...fields }, stBuy)).toEqual({ shows, canAdd });
});

/**
 * The number is the units in the cart. With a stock of 2, 2 units keep status 1, but 3 move on to
 * the next status: 5 gives 'em 10 dias', and none counts as 2, 'em 5 dias'. A next status of 4 is
 * ignored here, so the express text stays.
 */
const statuses: [string, Partial<ProductSummary>, number | undefined, Section | undefined, string][] = [
  ['available: the quickest delivery', {}, 0, section, 'em 3 horas'],
  ['available, but not for express delivery', { st_delivery_express: 0 }, 0, section, 'em 2 dias'],
  ['out of stock: to be confirmed', { qt_real_stock: 0 }, undefined, section, 'em 5 dias'],
  ['as many in the cart as in stock', { qt_real_stock: 2 }, 2, section, 'em 3 horas'],
  ['more in the cart', { qt_real_stock: 2, next_product_status_id: 5 }, 3, section, 'em 10 dias'],
  ['more in the cart, no successor', { qt_real_stock: 2 }, 3, section, 'em 5 dias'],
  ['more, then unavailable', { qt_real_stock: 2, next_product_status_id: 4 }, 3, section, 'em 3 horas'],
  ['discontinued', { product_status_id: 3 }, 0, section, 'Descontinuado'],
  ['unavailable', { product_status_id: 4 }, 0, undefined, 'Indisponível no momento'],
  ['at the supplier, no forecast', { product_status_id: 5 }, 0, undefined, 'Disponível no fornecedor'],
  ['no forecast', { no_product_status: 'Consulte' }, 0, undefined, 'Consulte'],
];

test.each(statuses)('the status tag of a product: %s', (_, fields, units, at, text) => {
  // Frozen, because products are shared: in strict mode a rule that writes to one would throw.
  const shared = Object.freeze({ ...product, ...fields });
  expect(statusTag(shared, units, at)?.text).toBe(text);
});

test('a discount is purple only if the company pays it', () => {
  const covered = { ...product, st_refund: 1, perc_co_payment_purchase: '50' };
  const color = (item: ProductSummary, buyer: object = {}) =>
    discountColor(item, { usingBeforeCoupon: false, ...buyer });
  expect(color(covered)).toBe(appTheme.purple);
  // Each case breaks just one of the conditions for purple, so each condition is tested by itself.
  for (const other of [
    color({ ...covered, perc_co_payment_purchase: '0' }),
    color({ ...covered, st_refund: 0 }),
    color(covered, { usingBeforeCoupon: true }),
    color(covered, { st_dependent: 1 }),
    color(covered, { refund_limit_reached: true }),
  ]) {
    expect(other).toBe(appTheme.economyGreen);
  }
});

// Only the whole reais are compared: '1.000,00' is read as 1000 and shown, while '0,50' is read as
// 0 and gives 'R$ -'. A price of '-1' counts as missing.
test.each([
  ['1.234,56', '9,00', 'R$ 1.234,56'],
  ['-1', '12,90', 'R$ 12,90'],
  ['-1', '1.000,00', 'R$ 1.000,00'],
  ['-1', '0,50', 'R$ -'],
  ['-1', '-1', 'R$ -'],
  [undefined, undefined, 'R$ -'],
])('for users without a company, price %s and average price %s are shown as %s', (custo, justo, text) => {
  expect(plainPrice({ custo, justo })).toBe(text);
});

// A "-1" is removed only if no digit stands before it and no digit, dot or comma follows. In
// '0,5-1 mg' the 5 protects it. In the second row the control character goes first, then both
// marks, and trimming removes the space left over.
test.each([
  ['-1', ''],
  ['\u001d-1 -1', ''],
  [undefined, ''],
  [null, ''],
  ['Comprimido -1', 'Comprimido'],
  ['0,5-1 mg', '0,5-1 mg'],
  ['5-10 mg', '5-10 mg'],
])('the strength or form %j is shown as %j', (text, shown) => {
  expect(withoutGaps(text)).toBe(shown);
});
