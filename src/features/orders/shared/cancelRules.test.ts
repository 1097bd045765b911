/*
 * Checks the rules of the cancellation form without any screen: what is still missing, how reasons
 * are ticked, and when a refund is offered.
 */
import { lackOf, offersRefund, toggleReason } from './cancelRules';

const other = { id: 79, nm_action_message: 'Outro motivo' };
const late = { id: 73, nm_action_message: 'O prazo de entrega é muito longo' };

test.each([
  ['nothing ticked', { ticked: [], note: '' }, /selecionar pelo menos um motivo/],
  ['another reason without a note', { ticked: [late, other], note: '' }, /digitar o motivo/],
  [
    'a refund without its key',
    { ticked: [late], note: '', refund: { pixKey: '', holderName: 'Ana' } },
    /chave pix/,
  ],
  ['a blank note', { ticked: [other], note: ' ' }, undefined],
])('%s', (_, answer, message) => {
  // The note ' ' passes, since `lackOf` only asks for a string that isn't empty.
  if (message) expect(lackOf(answer)).toMatch(message);
  else expect(lackOf(answer)).toBeUndefined();
});

// `other` comes first although its id is higher, which shows that nothing is sorted.
test('reasons are kept in the order in which they were ticked', () => {
  const ticked = toggleReason(toggleReason([], other), late);
  expect(ticked).toEqual([other, late]);
  expect(toggleReason(ticked, other)).toEqual([late]);
});

test.each([
  ['paid by Pix, in preparation and postponed', {}, true],
  ['not yet in preparation', { status_id: '1' }, false],
  ['paid by card', { brand_tp_payment_id: 3 }, false],
  ['on time', { new_dt_delivery: null }, false],
])('an order that is %s offers a refund: %s', (_, changes, offered) => {
  // This order meets all three conditions. Each row changes one field, so a `false` can be traced
  // to that condition alone.
  const order = { new_dt_delivery: '2027-01-10', brand_tp_payment_id: '16', status_id: '21' };
  expect(offersRefund({ ...order, ...changes })).toBe(offered);
});
