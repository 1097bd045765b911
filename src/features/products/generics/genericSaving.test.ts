/*
 * Runs `genericSaving` over a table of cases, each with a reference product, its generics and the
 * expected saving. All cases share one buyer, and most of the products come from a small factory
 * that sets a price and lets a case override other fields.
 */
import type { ProductDetail, ProductSummary } from '../../../types/catalogue';
import { genericSaving } from './genericSaving';

/**
 * The generics all get the same `ia`, so the cases identify the cheapest one by its position.
 */
const generic = (preco: number | null, more = {}): ProductSummary => ({
  ia: 1,
  preco,
  product_status_id: 1,
  ...more,
});
const reference = generic(30);
const buyer = { consent: false, coupon: null, freeBalance: 100, subsidyInCart: 0 };
const none = { discount: 0, bestPrice: 0, index: 0 };

// In the second case the first three can't be bought or have no price, so 20 wins at index 3, and
// 30 - 20 = 10.
test.each<[string, ProductSummary | ProductDetail, ProductSummary[], object]>([
  [
    'the first of several cheapest generics',
    reference,
    [generic(20), generic(10), generic(10)],
    { bestPrice: 10, index: 1 },
  ],
  [
    'the cheapest generic that can be bought',
    reference,
    [generic(5, { product_status_id: 4 }), generic(6, { st_lock_buy: 1 }), generic(null), generic(20)],
    { discount: 10, bestPrice: 20, index: 3 },
  ],
  [
    'a product of the product page, whose price is Brazilian text',
    { id: 9, custo: '1.234,56', product_status_id: 1 },
    [generic(1000)],
    { discount: expect.closeTo(234.56) },
  ],
  ['nothing if no generic is cheaper', reference, [generic(30), generic(40)], none],
  [
    'nothing for a product that is no longer sold',
    generic(30, { product_status_id: 3 }),
    [generic(10)],
    none,
  ],
  [
    'nothing if a subsidy makes the reference product cheaper',
    generic(30, { st_refund: 1, perc_co_payment_purchase: 50, preco_discount: 15 }),
    [generic(20)],
    none,
  ],
  ['nothing without generics', reference, [], none],
])('compares %s', (_, product, generics, expected) => {
  // Compares just the fields a case lists, so the first one can leave out `discount`.
  expect(genericSaving(product, generics, buyer)).toMatchObject(expected);
});
