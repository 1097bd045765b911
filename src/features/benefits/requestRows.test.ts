/*
 * Checks how a request from the service becomes a row: its texts, buttons, notes, files and icon.
 * One helper fills in an ordinary approved request, so that a case names just the fields that
 * matter to it; a second one converts this single request and takes the row that results.
 */
import { appTheme } from '../../components/theme';
import type { RefundRequest } from '../../types/benefits';
import { requestToExtractDTO } from './requestRows';

/**
 * `fields` is spread last so that it replaces the defaults. A case that gives no status is
 * therefore approved, with an amount of 12.50.
 */
const request = (fields: Partial<RefundRequest>): RefundRequest => ({
  refund_request_id: 1,
  refund_request_type_id: 2,
  nm_refund_request_type: 'Compra na farmácia',
  refund_request_status_id: 2,
  refund_request_status_name: 'Nome',
  prescriptions: [],
  vl_refund: '12.50',
  ...fields,
});
const row = (fields: Partial<RefundRequest>) => requestToExtractDTO([request(fields)])[0];

const soon = 'Em até 2 horas úteis';
const authorised = { refund_request_status_id: 6, dt_expiration_f: '03/02/2027' };

// Statuses come as numbers and as strings, and both have to work. The table also fixes which rule
// wins: a payment in processing takes the buttons and the expiry from an authorised request, but
// leaves status 8 its button. Status 12 has no name in the code and falls back to the name and the
// amount.
test.each<[Partial<RefundRequest>, status: string, substatus: string | undefined, buttons: string[]]>([
  [{ refund_request_status_id: 1 }, 'Nome', soon, []],
  [{ refund_request_status_id: 2 }, 'Nome', 'R$ 12,50', []],
  [{ refund_request_status_id: 2, vl_refund: 0 }, 'Nome', undefined, []],
  [{ refund_request_status_id: '5' }, 'Nome', soon, []],
  [authorised, 'Nome', 'Expira em 03/02/2027', ['Ler QR Code', 'Medicamentos']],
  [{ refund_request_status_id: '6' }, 'Nome', 'R$ 12,50', ['Ler QR Code', 'Medicamentos']],
  [{ ...authorised, st_expirated: 1 }, 'Expirado', undefined, []],
  [{ ...authorised, is_payment_in_processing: 1 }, 'Pagamento em processamento', undefined, []],
  [{ refund_request_status_id: 8 }, 'Nome', 'R$ 12,50', ['Enviar Nota Fiscal']],
  [
    { refund_request_status_id: 8, is_payment_in_processing: true },
    'Pagamento em processamento',
    undefined,
    ['Enviar Nota Fiscal'],
  ],
  [{ refund_request_status_id: 9 }, 'Nome', 'R$ 12,50', ['Enviar Nota Fiscal']],
  [{ refund_request_status_id: 11 }, 'Nome', 'R$ 12,50', []],
  [{ refund_request_status_id: 12 }, 'Nome', 'R$ 12,50', []],
])('%j shows "%s"', (fields, status, substatus, buttons) => {
  const { buttons: offered, ...shown } = row(fields);
  expect(shown).toMatchObject({ status });
  // Passes for undefined whether the key is absent, as for "Expirado", or present without a value,
  // as for an amount of 0.
  expect(shown.substatus).toBe(substatus);
  expect(offered.map(({ label }) => label)).toEqual(buttons);
});

test('a refused prescription shows every reason, in the order of the files', () => {
  const prescriptions = [
    { prescription_url: 'a', tp_prescription: 1, invalidate_reasons_messages: [{ tx_note: 'Sem data' }] },
    { prescription_url: 'b', tp_prescription: 2 },
    {
      prescription_url: 'c',
      tp_prescription: 2,
      invalidate_reasons_messages: [{ tx_note: '', nm_action_message: 'Ilegível' }],
    },
  ];
  // The request's own note comes first. File b has no reasons and adds nothing; in file c the
  // empty `tx_note` gives way to `nm_action_message`.
  expect(row({ refund_request_status_id: 7, tx_note: 'Envie outra', prescriptions }).note).toEqual([
    'Envie outra',
    'Sem data',
    'Ilegível',
  ]);
  // Without a note or files the result is an empty list, not undefined.
  expect(row({ refund_request_status_id: '7' }).note).toEqual([]);
});

test('only medicines with an amount are listed to be paid back, and only in that status', () => {
  const refund_request_return_eans = [
    { nu_ean: 1, vl_return: '0.00' },
    { nu_ean: 2, vl_return: '31.90' },
  ];
  // The text '0.00' is truthy, so this holds only if the amount is read as a number before it is
  // compared.
  expect(row({ refund_request_status_id: '11', refund_request_return_eans }).eans_invalidated).toEqual([
    { nu_ean: 2, vl_return: '31.90' },
  ]);
  // The default status is 2, so the key is left out although there are medicines.
  expect(row({ refund_request_return_eans })).not.toHaveProperty('eans_invalidated');
});

test('a digital invoice has its code as `url`, and a payroll request its own type', () => {
  expect(row({ receipt_url: '3527', tp_receipt: '3' }).files).toMatchObject([
    { label: 'Nota Fiscal', url: '3527' },
  ]);
  // An invoice of another type keeps its address among the `items`; only the group's own `url` is
  // missing.
  expect(row({ receipt_url: 'https://x/nota.pdf', tp_receipt: 1 }).files[0].url).toBeUndefined();
  expect(row({ is_only_payroll_discount: 1 })).toMatchObject({ type: 'payroll_discount', icon: 'pix' });
  expect(row({ refund_request_type_id: 1 })).toMatchObject({ icon: 'replay', statusColor: appTheme.pix });
});
