/*
 * Plays the benefit's side of refunds and pharmacy purchases, including the passing of time. No
 * timer runs: `refundsOf` moves a user's refunds on whenever they are read, so handlers that
 * depend on a current status read through it. A refund's `status` and `movedAt` decide its next
 * step, and `moveRefund` sets both together. Approved values are added to the subsidy balance that
 * orders also draw on. The last functions write and read the Pix codes used for payments.
 */
import type { RefundRequest } from '../src/types/benefits';
import { benefitOf } from './benefits';
import { type Refund, statusNames } from './data/refunds';
import { failure, type Handler, success } from './routes';
import { findAccount, nextId, type State } from './state';

/** Time until a refund moves on. The benefit's real team takes hours. */
const STEP_MS = 8000;
const DAY_MS = 86_400_000;

/**
 * Rounds after each sum, since floating-point amounts drift: 0.1 + 0.2 gives 0.30000000000000004,
 * which becomes 0.3.
 */
export const cents = (value: number) => Math.round(value * 100) / 100;
export const written = (date?: Date) => date?.toLocaleDateString('pt-BR');

/**
 * Changes the refund in place and restarts its waiting time. It returns the same object, so a
 * caller can set another field on the result.
 */
export const moveRefund = (refund: Refund, status: number) =>
  Object.assign(refund, { status, movedAt: Date.now() });

/**
 * The date counts in status 6 alone; a refund that has moved further keeps `expires` but no longer
 * expires.
 */
const isExpired = ({ status, expires }: Refund) =>
  status === 6 && !!expires && expires.getTime() < Date.now();

/** Moves a refund on once it has been in its status for `STEP_MS`, in place of the benefit's team. */
function moveOn(state: State, refund: Refund) {
  // The wait for a payment runs on its own clock, `pendingCodeAt`, and is checked first because
  // the check of `movedAt` below may return early.
  if (refund.pendingCodeAt && Date.now() - refund.pendingCodeAt > STEP_MS) {
    Object.assign(refund, { status: 2, pending: 0, pendingCodeAt: undefined, note: undefined });
    const record = findAccount(state, refund.user_id)?.record;
    // The account may point to another refund by now, so the pointer is cleared just when it names
    // this one.
    if (record?.refund_request_invalidate_id === refund.id) record.refund_request_invalidate_id = 0;
  }
  // A refund without `movedAt` stays in its status, which lets sample data stand still.
  if (!refund.movedAt || Date.now() - refund.movedAt < STEP_MS) return;
  // One call takes at most one of these steps, as each restarts the wait. A purchase left unread
  // for an hour goes from 5 to 6 at the next read, and its two days start then.
  if (refund.status === 5) moveRefund(refund, 6).expires = new Date(Date.now() + 2 * DAY_MS);
  else if (refund.status === 1) {
    moveRefund(refund, 2);
    // A purchase gets no value here and takes nothing from the subsidy.
    if (refund.type === 2) return;
    // The team reads the value from the invoice.
    refund.value = 42.9;
    // With 100.00 already used, the refund of 42.90 brings the subsidy to 142.90. No limit is
    // checked here.
    const benefit = benefitOf(state, refund.user_id);
    benefit.subsidyUsed = cents(benefit.subsidyUsed + refund.value);
  } else if (refund.status === 2 && refund.isPayroll) moveRefund(refund, 4);
}

/** A user's requests, the latest first. */
export function refundsOf(state: State, userId: unknown): Refund[] {
  // `filter` makes a new array, so the sort below leaves the order of `state.refunds` alone.
  const own = state.refunds.filter(({ user_id }) => user_id === Number(userId));
  for (const refund of own) moveOn(state, refund);
  return own.sort((a, b) => b.created.getTime() - a.created.getTime());
}

/** Fields of the benefit's settings that tell of an unfinished purchase at a pharmacy. */
export function purchaseInProgress(state: State, userId: unknown) {
  // Requires `isLive`, which `askRefund` sets, so other records don't block a new request.
  // Statuses 2 and 7 and an expired purchase count as finished.
  const refund = refundsOf(state, userId).find(
    each =>
      each.isLive && each.type === 2 && !each.isPayroll && !isExpired(each) && ![2, 7].includes(each.status),
  );
  return {
    st_buy_in_store_in_progress: refund ? 1 : 0,
    st_buy_in_store_waiting_approval: refund?.status === 5 ? 1 : 0,
    refund_request_id_buy_in_store: refund?.id ?? 0,
  } as const;
}

/**
 * Absent values become 0, `null` or an empty list, so the application finds each field. The
 * exception is `invalidate_reasons_messages`, which is left out when a prescription has no
 * reasons.
 */
const recordOf = (refund: Refund): RefundRequest => ({
  refund_request_id: refund.id,
  refund_request_type_id: refund.type,
  nm_refund_request_type: refund.isPayroll
    ? 'Desconto em folha'
    : refund.type === 1
      ? 'Reembolso'
      : 'Compra na farmácia',
  refund_request_status_id: refund.status,
  refund_request_status_name: statusNames[refund.status],
  refund_request_created_f: written(refund.created),
  vl_refund: refund.value ?? 0,
  vl_return: refund.pending ?? 0,
  dt_expiration_f: written(refund.expires) ?? null,
  st_expirated: isExpired(refund) ? 1 : 0,
  is_payment_in_processing: refund.isInProcessing ? 1 : 0,
  is_only_payroll_discount: refund.isPayroll ? 1 : 0,
  tx_note: refund.note ?? null,
  prescriptions: refund.prescriptions.map(({ url, type, reasons }) => ({
    prescription_url: url,
    tp_prescription: type,
    ...(reasons && { invalidate_reasons_messages: reasons }),
  })),
  receipt_url: refund.receipt?.url ?? null,
  tp_receipt: refund.receipt?.type ?? null,
  document_url: refund.document?.url ?? null,
  tp_document: refund.document?.type ?? null,
  eans: refund.items ?? [],
  refund_request_return_eans: refund.returned ?? [],
  status_refund_messages: refund.messages ?? [],
});

/** Reads an option of a query: one that wasn't chosen comes as the text "null". */
const given = (value?: string) => (value && value !== 'null' ? Number(value) : undefined);

export const listRefunds: Handler = (state, { query }) => {
  const id = given(query.refund_request_id);
  // An id takes precedence over `st_active`, so a single refund is found in whatever status it is.
  const isWanted = (refund: Refund) =>
    id ? refund.id === id : !given(query.st_active) || [1, 5, 6, 8, 9, 11].includes(refund.status);
  const found = refundsOf(state, query.user_id).filter(isWanted);
  // Without `per_page` the end of the slice is `undefined`, which returns the whole list.
  return success({ data: found.slice(0, given(query.per_page)).map(recordOf) });
};

/**
 * Yields an empty list for a missing text, broken JSON, a value that is no array or an entry
 * without `url`. One bad entry thus rejects all the files, and the callers need to test just the
 * length.
 */
const readFiles = (text: unknown): Refund['prescriptions'] => {
  try {
    const files = JSON.parse(String(text));
    return Array.isArray(files) && files.every(({ url }) => url) ? files : [];
  } catch {
    return [];
  }
};

export const askRefund: Handler = (state, { body }) => {
  const account = findAccount(state, body.user_id);
  if (!account?.record.employee_id) return failure('O seu benefício não inclui este serviço.');
  const prescriptions = readFiles(body.prescriptions_urls);
  // The comparison is strict and bodies keep their JSON types, so a text "2" would not count as a
  // purchase.
  const isPurchase = body.refund_request_type_id === 2;
  if (!prescriptions.length || !body.recipient_employee_id) {
    return failure('Envie a receita e escolha para quem é o medicamento.', 'Solicitação incompleta');
  }
  // Blocks both kinds of request. It also stops a repeated purchase, because the first one is
  // already in status 5.
  if (purchaseInProgress(state, body.user_id).st_buy_in_store_in_progress) {
    return failure('Conclua a compra em andamento antes de fazer outra solicitação.', 'Compra em andamento');
  }
  if (!isPurchase && !(body.receipt_url && body.document_url && body.pix_key)) {
    return failure('Envie a nota fiscal, o documento e a chave Pix.', 'Solicitação incompleta');
  }
  // A browser may send a request a second time by itself when the connection breaks before the response.
  if (
    !isPurchase &&
    refundsOf(state, body.user_id).some(({ receipt }) => receipt?.url === body.receipt_url)
  ) {
    // The repeat gets the answer of the first request but stores nothing; the address of the
    // receipt identifies the refund.
    return success();
  }
  // Nothing is stored before this point, so a refused request leaves no trace. A purchase starts
  // at 5 and goes to 6; a refund starts at 1 and goes to 2.
  const refund: Refund = {
    id: nextId(state),
    user_id: Number(body.user_id),
    type: isPurchase ? 2 : 1,
    status: isPurchase ? 5 : 1,
    created: new Date(),
    movedAt: Date.now(),
    isLive: true,
    prescriptions,
  };
  if (!isPurchase) {
    refund.receipt = { url: body.receipt_url, type: body.receipt_type };
    refund.document = { url: body.document_url, type: body.document_type };
    // Keeps one key per user: a new refund replaces the key of the last one, and `readPixKey`
    // returns it.
    state.pixKeys[refund.user_id] = {
      nm_bank_client: body.bank_client_name,
      nm_bank: body.bank_name,
      pix_key: body.pix_key,
      tp_pix_key: body.pix_key_type,
    };
  }
  state.refunds.push(refund);
  return success();
};

export const attachReceipt: Handler = (state, { body }) => {
  const refund = refundsOf(state, body.update_user_id).find(
    ({ id }) => id === Number(body.refund_request_id),
  );
  // `refundsOf` has just moved the refund on, so this tests its current status. Accepting the
  // receipt sends it back to 1 and through the team's check again.
  if (!refund || ![8, 9].includes(refund.status)) {
    return failure('Esta solicitação não espera por uma nota fiscal.', 'Nota fiscal não enviada');
  }
  refund.receipt = { url: body.receipt_url, type: body.receipt_type };
  moveRefund(refund, 1);
  return success();
};

/** Returns a Pix code for the value to pay back, which counts as paid some seconds later. */
export const pendingValueCode: Handler = (state, { body }) => {
  const refund = state.refunds.find(({ id }) => id === Number(body.refund_request_id));
  if (refund?.status !== 11) return failure('Esta solicitação não tem valor pendente.');
  // Starts the wait that `moveOn` checks; asking for another code starts it anew.
  refund.pendingCodeAt = Date.now();
  return success({ emv: pixCode(refund.pending ?? 0, 'SALUVIA', `PENDENTE${refund.id}`) });
};

export const readPixKey: Handler = (state, { query }) => success(state.pixKeys[Number(query.user_id)] ?? {});

/**
 * Writes id, two-digit length and text: `field('53', '986')` gives "5303986". A text must stay
 * under 100 characters, or its length would take three digits and `readPixCode` would lose its
 * place.
 */
const field = (id: string, text: string) => `${id}${String(text.length).padStart(2, '0')}${text}`;

/** Returns a Pix code as pharmacies show it: in the standard format, but with fixed check digits. */
export const pixCode = (value: number, payee: string, reference: string) =>
  [
    field('00', '01'),
    field('26', field('00', 'br.gov.bcb.pix') + field('01', 'caixa@farmacia.test')),
    field('52', '0000'),
    field('53', '986'),
    field('54', value.toFixed(2)),
    field('58', 'BR'),
    field('59', payee),
    field('60', 'SAO PAULO'),
    field('62', field('05', reference)),
    field('63', 'A1B2'),
  ].join('');

/** Returns the fields of a Pix code by their ids; `{}` if the text is no Pix code. */
export function readPixCode(code: string): Record<string, string> {
  const fields: Record<string, string> = {};
  for (let at = 0; at < code.length; ) {
    const length = Number(code.slice(at + 2, at + 4));
    // Rejects a length that is zero or no number. It also rejects one such as "-4", with which
    // `at` would stay in place and the loop would not end.
    if (!(length > 0)) return {};
    fields[code.slice(at, at + 2)] = code.slice(at + 4, at + 4 + length);
    // Skips two digits of id, two of length and the text: "000201" stores "01" under "00" and goes
    // on at 6. Nested fields, as in "26", stay one text.
    at += 4 + length;
  }
  return fields['00'] === '01' ? fields : {};
}
