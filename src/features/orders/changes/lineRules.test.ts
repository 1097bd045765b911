/*
 * Checks the rules that group the lines of a changed order and decide which can be answered, along
 * with the order and content of the delivery options. The grouping tests share one list, in which
 * a removed product comes before its replacements.
 */
import type { NegotiationLine } from '../../../types/orders';
import { deliveryOptions } from './deliveryOptions';
import { canAnswer, hasDivider, replacedBy } from './lineRules';

const line = (id: number, tp_change: string, origin_item_id: number): NegotiationLine => ({
  id,
  tp_change,
  origin_item_id,
});
/**
 * Three groups by `origin_item_id`: one replacement for 5, two for 6, and a separate 'A' line for
 * 7.
 */
const list = [
  line(1, 'R', 5),
  line(2, 'I', 5),
  line(3, 'R', 6),
  line(4, 'I', 6),
  line(5, 'I', 6),
  line(6, 'A', 7),
];

test('a divider ends each group of a removed product and its replacements', () => {
  expect(list.map((_, index) => hasDivider(list, index, {}))).toEqual([
    false,
    true,
    false,
    false,
    true,
    true,
  ]);
  expect(list.map((_, index) => hasDivider(list, index, { action_change_id: 3 }))).not.toContain(false);
});

test('each replacement, also a second one, finds the removed product', () => {
  expect([1, 4, 5].map(index => replacedBy(list, index)?.id)).toEqual([1, 3, undefined]);
});

const needsPrescription = { id: 1, tp_change: 'A', st_prescription: 1 };
const problem = { isPrescriptionProblem: true };

// The subsidy must be known to be zero: '0.00' counts, while a missing one doesn't. Options or a
// quote make a line answerable before the subsidy is considered.
test.each([
  ['a line with an option', { id: 1, item_options: [{ id: 1, vl: 1, qtd: 1 }] }, {}, {}, true],
  ['a line without options', { id: 1 }, {}, {}, false],
  ['any line of a quote', { id: 1 }, {}, { isManipulate: true }, true],
  ['a refused prescription', needsPrescription, { vl_partner_refund: '0.00' }, problem, true],
  [
    'a refused prescription that the company subsidises',
    needsPrescription,
    { vl_partner_refund: 12 },
    problem,
    false,
  ],
  ['a refused prescription with an unknown subsidy', needsPrescription, {}, problem, false],
  ['a removed product', { ...needsPrescription, tp_change: 'R' }, { vl_partner_refund: 0 }, problem, false],
])('%s: can be answered %s', (_, item, info, use, expected) => {
  expect(canAnswer(item, info, use)).toBe(expected);
});

test('a quote offers its earliest delivery first; without its own modes, those of the place unchanged', () => {
  // The later date is given first, so the test fails without sorting. ISO dates sort correctly as
  // text.
  const own = [
    { id: 1, dt_delivery: '2027-02-10', nu_value: 0 },
    { id: 2, dt_delivery: '2027-01-31', nu_value: 18.5 },
  ];
  expect(deliveryOptions(own, false)).toMatchObject([
    { id: 2, delivery_fee: 18.5, ds_delivery_time: 'domingo, 31 de janeiro' },
    { id: 1, delivery_fee: 0 },
  ]);
  const [option] = deliveryOptions(
    [{ id: 3, delivery_fee: 9.9, ds_delivery_time: 'Receba em até 2 dias úteis' }],
    false,
  );
  expect(option).toMatchObject({ delivery_fee: 9.9, ds_delivery_time: 'Receba em até 2 dias úteis' });
  // A mode of the place has no date, so none may be made up for it.
  expect(option.dt_delivery).toBeUndefined();
});
