/*
 * Checks the status rules by running each of them over a whole range of statuses and comparing the
 * ones that pass. This also catches a status that a rule accepts by mistake. Pix announcements and
 * footer buttons, which depend on other fields, have tests of their own.
 */
import type { Order } from '../../../types/orders';
import { canCancel, footerOf, namesStatus, showsFooterButton, waitingOf } from './statusRules';

/**
 * The fields are spread last, so they can replace the status: the footer row with status 9
 * overrides the 18 given below.
 */
const order = (status_id: string | 0, fields: Partial<Order> = {}): Order => ({
  id: 1,
  status_id,
  ...fields,
});
const ids = Array.from({ length: 31 }, (_, index) => String(index + 1));
/**
 * Tries the number 0 and the text "0" separately, since only the number means registering. That is
 * why the lists below contain 0 without '0'.
 */
const passing = (rule: (order: Order) => unknown, fields?: Partial<Order>) =>
  ([0, '0', ...ids] as const).filter(id => rule(order(id, fields)));

test('each status has its page, its footer and its way to cancel', () => {
  expect(passing(waitingOf)).toEqual([0, '1', '24', '25', '28']);
  expect(passing(namesStatus)).toEqual([0, '1', '9', '13', '16', '17', '24', '25', '26', '28']);
  const withoutFooter = ['13', '16', '23', '24', '25', '26', '27'];
  expect(passing(showsFooterButton, { st_show_footer: 1 })).toEqual(
    [0, '0', ...ids].filter(id => !withoutFooter.includes(String(id))),
  );
  expect(passing(showsFooterButton)).toEqual([]);
  // A pending change shows the button for status 25, which is otherwise excluded, and without
  // st_show_footer.
  expect(passing(showsFooterButton, { is_editing: 1 })).toContain('25');
  expect(passing(canCancel, { status_st: '1' })).toEqual(['1']);
  const putOff = { new_dt_delivery: '2027-05-10' };
  expect(passing(canCancel, putOff)).toEqual(['2', '20', '21', '22', '23', '27']);
  // A pending change also outweighs both reasons that allow cancelling.
  expect(passing(canCancel, { ...putOff, status_st: '1', is_editing: 1 })).toEqual([]);
});

test('announces the Pix code only until it is available', () => {
  const pix = { nm_tp_pg: 'PIX' };
  expect(waitingOf(order('1', pix))?.pix).toBe(false);
  expect(waitingOf(order('1', { ...pix, st_start_message_pix_bankslip: 1 }))?.pix).toBe(true);
  // Only status 1 gets the pix field, so it is missing here, not false.
  expect(waitingOf(order('28', { ...pix, st_start_message_pix_bankslip: 1 }))?.pix).toBeUndefined();
});

test.each<[Partial<Order>, string, string]>([
  // The action matches the label, even if a chat is open.
  [{ is_editing: 1, st_chat_delivery: 1, st_ret: 1 }, 'negotiate', 'Verificar alteração'],
  [{ st_chat_delivery: 1, txt_chat_button: 'Conversar', st_ret: 1 }, 'chat', 'Conversar'],
  [{ st_chat_delivery: 1, status_id: '9', st_ret: 1 }, 'close', 'Já recebi o meu pedido'],
  [{ st_ret: '1', tp_req: 'P' }, 'close', 'Já retirei o meu pedido'],
  [{ st_ret: 0 }, 'orderAgain', 'Pedir de novo'],
  [{ st_ret: 0, request_workflow_id: 2 }, 'compound', 'Pedir de novo'],
])('%j offers to %s', (fields, action, label) => {
  expect(footerOf(order('18', fields))).toEqual({ action, label });
});
