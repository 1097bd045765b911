/*
 * Checks which prices the product page shows for given price fields, and the link in the text for
 * sharing. One base product is spread into each price case with a few fields replaced, so a row
 * names just what matters to it.
 */
import type { ProductDetail } from '../../../types/catalogue';
import { informedPrice, statePrice, strickenPrice } from './pagePrices';
import { shareText } from './shareText';

/**
 * The pharmacy's own price, custo, is 12,00 and equals the shownPrice used below, so only amounts
 * above 12 can be struck through.
 */
const product: ProductDetail = {
  id: 123,
  nm: 'Dorfim',
  ap: '20 comprimidos',
  custo: '12,00',
  justo: '13,00',
};

// pc is tried before pmc, so the first row gives 1.234,50 although pmc holds 2.000,00. In the last
// row bestPrice is 0 and justo is unknown, which rules out a struck price even with pc at 15,90.
test.each<[string, Partial<ProductDetail>, string | undefined]>([
  ['the highest price', { pc: '1.234,50', pmc: '2.000,00' }, 'R$ 1.234,50'],
  ['the second price if the first is the pharmacy’s own', { pc: '12,00', pmc: '15,90' }, 'R$ 15,90'],
  ['the second price if the first is missing', { pc: '-1', pmc: '15,90' }, 'R$ 15,90'],
  ['nothing without a higher price', { pc: '11,00', pmc: '0,00' }, undefined],
  ['nothing beside a discount', { pc: '15,90', vl_economy: 5 }, undefined],
  ['nothing if no price of other pharmacies is known', { pc: '15,90', justo: '-1' }, undefined],
])('strikes through %s', (_, prices, expected) => {
  expect(strickenPrice({ ...product, ...prices }, { bestPrice: 0, shownPrice: 12 })).toBe(expected);
});

// The rows walk down the fallback order: nearby price, average, maximum, then none. In the third,
// pc is 0,00 and pmc takes its place.
test.each<[Partial<ProductDetail>, number, string, number]>([
  [{}, 9.9, 'Melhor preço ao redor: ', 9.9],
  [{}, 0, 'Preço médio: ', 13],
  [{ justo: '-1', pc: '0,00', pmc: '55,90' }, 0, 'Preço máximo: ', 55.9],
  [{ justo: '0,00' }, 0, 'Preço indisponível! ', 0],
])(
  'users who cannot buy: product %p with best price %p nearby shows "%s"',
  (prices, bestPrice, label, price) => {
    expect(informedPrice({ ...product, ...prices }, bestPrice)).toMatchObject({ label, price });
  },
);

test('the best price in the state is left out if it is already shown or unknown', () => {
  // vl_min may be a number or a string, and this price is written without a space after R$.
  expect(statePrice({ ...product, vl_min: 1234.5 }, 10)).toBe('R$1.234,50');
  expect(statePrice({ ...product, vl_min: '10' }, 10)).toBeUndefined();
  expect(statePrice({ ...product, vl_min: '0' }, 10)).toBeUndefined();
});

test('the link of a shared product contains the type of its pharmacy section', () => {
  // A section type of 4 is appended to the id as 123_4; a type of 0 adds nothing.
  expect(shareText(product, 4)).toMatch(/\n {6}Dorfim\n {6}20 comprimidos\n\n {6}http.*&vl=123_4\n/);
  expect(shareText(product, 0)).toMatch(/&vl=123\n/);
});
