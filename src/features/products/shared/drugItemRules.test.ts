/*
 * Checks which offer and button a product gets in a list, and when it is marked as the cheapest.
 * Each row changes a few fields of one product that can be bought.
 */
import type { ProductSummary } from '../../../types/catalogue';
import { cardButton, cardOffer, isCheapest } from './drugItemRules';

const product: ProductSummary = { ia: 1, preco: 10, st_compra: 1, product_status_id: 1 };

type Shown = [offer: string, button: string | undefined];

// Selling out only takes the price away if the next status is 4; without a next status the product
// keeps its price and its add button.
test.each<[string, Partial<ProductSummary>, Shown]>([
  ['available', {}, ['price', 'add']],
  ['sold out, unavailable from now on', { qt_real_stock: 0, next_product_status_id: 4 }, ['none', 'remind']],
  ['sold out, without a next status', { qt_real_stock: 0 }, ['price', 'add']],
  ['discontinued', { product_status_id: 3 }, ['none', 'alternatives']],
  ['not for sale here', { st_compra: 0 }, ['price', undefined]],
  ['locked', { st_lock_buy: 1 }, ['lock', undefined]],
  [
    'without a price except an average one, which the cart can’t charge',
    { preco: null, pc_med: 9 },
    ['price', undefined],
  ],
])('a product that is %s', (_, fields, shown) => {
  const item = { ...product, ...fields };
  expect([cardOffer(item, {}), cardButton(item, {})]).toEqual(shown);
  // In a treatment list no row may show a price or a button. The offer is compared with 'price'
  // only, because the locked row still gives 'lock' and the others 'none'.
  expect([
    cardOffer(item, { isTreatment: true }) === 'price',
    cardButton(item, { isTreatment: true }),
  ]).toEqual([false, undefined]);
});

// The last case has no price and no lowest price, which must not count as a match.
test('a product with the lowest price is recognised in any number format, but not if it is locked', () => {
  const place = { lowestPrice: 1234.5 };
  expect(isCheapest({ ...product, preco: '1234.50' }, place)).toBe(true);
  expect(isCheapest({ ...product, preco: 1234.5, st_lock_buy: 1 }, place)).toBe(false);
  expect(isCheapest({ ...product, preco: null }, { lowestPrice: false })).toBe(false);
});
