/*
 * Checks the list rules of the search on small products marked by `ia`, so that each expected list
 * is mostly plain numbers. One test filters by price, a table sorts one shared list in several
 * ways, and the last gathers the data for finding related products.
 */
import type { ProductSummary } from '../../../types/catalogue';
import { inPriceOrder, relationsOf, withReadablePrice } from './searchRules';

test('products with an unreadable price are left out, but those without a price stay', () => {
  // `Number` turns null and '' into 0, so they stay, but '12,90' and undefined into NaN. Product 9
  // has a readable `preco` and is dropped for its `pcf` alone.
  const prices = [12.9, '12.90', null, '', '12,90', 'NaN', undefined];
  const products = prices.map((preco, ia) => ({ ia, preco }));
  expect(withReadablePrice([...products, { ia: 9, preco: 1, pcf: 'NaN' }]).map(({ ia }) => ia)).toEqual([
    0, 1, 2, 3,
  ]);
});

const buyer = { consent: true, coupon: null, freeBalance: 50, subsidyInCart: 0 };
const priced: ProductSummary[] = [
  { ia: 1, preco: 12 },
  { ia: 2, preco: 15, product_status_id: 3 },
  { ia: 3, preco: 16 },
  // The company pays R$ 12,00 of it.
  { ia: 4, preco: 18, st_refund: 1, perc_co_payment_purchase: 67, preco_discount: 6 },
  // The laboratory's price applies.
  { ia: 5, preco: 20, json_pbm: [{ q: 1, v: 14 }] },
  { ia: 6, preco: 30, st_lock_buy: 1 },
].map(product => ({ product_status_id: 1, ...product }));

// Products 2 and 6 count as 0, so they come last in both directions, in their given order. Order 3
// has no direction and returns the list untouched.
test.each([
  ['cheapest first', { sortOrder: 1, isTreatment: false }, [4, 1, 5, 3, 2, 6]],
  ['dearest first', { sortOrder: 2, isTreatment: false }, [3, 5, 1, 4, 2, 6]],
  ['by name', { sortOrder: 3, isTreatment: false }, [1, 2, 3, 4, 5, 6]],
  ['cheapest first, where no prices are shown', { sortOrder: 1, isTreatment: true }, [1, 2, 3, 4, 5, 6]],
])('a list sorted %s goes by the prices that it shows', (_, filters, expected) => {
  expect(inPriceOrder(priced, filters, buyer).map(({ ia }) => ia)).toEqual(expected);
});

test('texts that stand for a missing ingredient are not used to find related products', () => {
  const products: ProductSummary[] = ['Dipirona', 'Dipirona', ' NAO DEFINIDO ', 'Não se aplica', ''].map(
    (pa, place) => ({ ia: place + 1, pa, cat_id: place % 2 }),
  );
  // A `cat_id` of 0 is dropped as falsy, which leaves only 1 of the alternating 0 and 1.
  expect(relationsOf(products)).toEqual({
    active_principles: ['Dipirona'],
    cat_ids: [1],
    presentation_ids: [1, 2, 3, 4, 5],
  });
});
