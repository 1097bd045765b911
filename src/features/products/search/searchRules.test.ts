import type { ProductSummary } from '../../../types/catalogue';
import { relationsOf, withReadablePrice } from './searchRules';

test('products with an unreadable price are left out, but those without a price stay', () => {
  const prices = [12.9, '12.90', null, '', '12,90', 'NaN', undefined];
  const products = prices.map((preco, ia) => ({ ia, preco }));
  expect(withReadablePrice([...products, { ia: 9, preco: 1, pcf: 'NaN' }]).map(({ ia }) => ia)).toEqual([
    0, 1, 2, 3,
  ]);
});

test('texts that stand for a missing ingredient are not used to find related products', () => {
  const products: ProductSummary[] = ['Dipirona', 'Dipirona', ' NAO DEFINIDO ', 'Não se aplica', ''].map(
    (pa, place) => ({ ia: place + 1, pa, cat_id: place % 2 }),
  );
  expect(relationsOf(products)).toEqual({
    active_principles: ['Dipirona'],
    cat_ids: [1],
    presentation_ids: [1, 2, 3, 4, 5],
  });
});
