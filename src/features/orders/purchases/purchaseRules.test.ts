/*
 * Checks the label for an order in progress and the shortening of its status note.
 */
import { progressLabel, shortNote } from './purchaseRules';

// Status "11" shows that `is_editing` counts only for a placed order. In the fourth row Pix wins
// over `st_other_payments`.
test.each([
  [{ status_id: '18' }, 'Acompanhar'],
  [{ status_id: '1', is_editing: 1 }, 'Verificar alteração'],
  [{ status_id: '11', is_editing: 1 }, 'Acompanhar'],
  [{ status_id: '13', brand_tp_payment_id: 16, st_other_payments: 1 }, 'Pagar com Pix'],
  [{ status_id: '13', brand_tp_payment_id: 3, st_other_payments: 1 }, 'Pagar Taxa de Entrega'],
  [{ status_id: '13', brand_tp_payment_id: 3 }, 'Pagar Boleto'],
])('%j: %s', (order, label) => {
  expect(progressLabel({ id: 1, ...order })).toBe(label);
});

test('a note is cut after its first line', () => {
  expect(shortNote({ id: 1, status_note: 'Um<br>Dois' })).toBe('Um...');
  expect(shortNote({ id: 1, status_note: 'Um' })).toBe('Um');
  // Without a note, a standard text stands in.
  expect(shortNote({ id: 1 })).toContain('sendo registrado');
});
