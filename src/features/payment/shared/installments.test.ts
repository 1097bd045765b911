/*
 * Checks the amounts worked out for each row of a rate table, and which rows are offered.
 */
import { installmentsDTO } from './installments';

/**
 * The fee comes as a text or as a number, and both have to give the same rate.
 */
const rates = [
  { qtd_parc: 1, fee_perc: 0 },
  { qtd_parc: 2, fee_perc: '1.99' },
  { qtd_parc: 3, fee_perc: 1.99 },
];

// Interest is simple: 100 + 100 × 0.0199 × 2 = 103.98, or 51.99 each. A third of 105.97 stays
// unrounded.
test('each installment carries its interest', () => {
  expect(installmentsDTO(rates, 100, 5)).toEqual([
    { total: 100, value: 100, installmentsQuantity: 1, interestRate: 0 },
    { total: 103.98, value: 51.99, installmentsQuantity: 2, interestRate: 0.0199 },
    { total: 105.97, value: 105.97 / 3, installmentsQuantity: 3, interestRate: 0.0199 },
  ]);
});

// A null count turns into 0 and is dropped, as dividing by it gives no usable amount.
test.each([
  ['instalments below the minimum are left out', rates, 100, 40, [1, 2]],
  ['instalments of exactly the minimum are left out', rates, 100, 51.99, [1]],
  ['the first option is offered even below the minimum', rates, 10, 40, [1]],
  ['without a minimum only the first option is offered', rates, 100, undefined, [1]],
  ['a missing count is no choice', [rates[0], { ...rates[1], qtd_parc: null as never }], 100, 5, [1]],
  ['without a table nothing is offered', undefined, 100, 5, []],
])('%s', (_, table, value, minimum, counts) => {
  const options = installmentsDTO(table, value, minimum);
  expect(options.map(option => option.installmentsQuantity)).toEqual(counts);
});
