/*
 * Turns the requests that the service returns into the rows that the app shows. Each request is
 * converted by itself: its status is read as a number, which then decides the texts, colour and
 * buttons, the kind of note and whether medicines to be paid back are listed. The files are
 * grouped without regard to the status. Nothing is kept between calls, so a changed request has to
 * be converted again.
 */
import { appTheme } from '../../components/theme';
import type { FileGroup, RefundRequest, RequestRow, RowButton } from '../../types/benefits';
import { isOn, readAmount } from '../../utils/amounts';
import { formatMoney } from '../../utils/formatMoney';

/**
 * The statuses that have a name here, not all that can occur: `colors` also knows 3 and 10.
 */
export const RefundRequestStatus = {
  evaluatingInvoice: 1,
  approved: 2,
  paid: 4,
  evaluatingPrescription: 5,
  authorised: 6,
  prescriptionRefused: 7,
  awaitingInvoice: 8,
  invoiceRefused: 9,
  toPayBack: 11,
} as const;

/**
 * A status without an entry, such as 12, gives undefined, and the row then has no colour of its
 * own.
 */
const colors: Record<number, string> = {
  1: appTheme.gray48,
  2: appTheme.pix,
  3: appTheme.redOrange,
  4: appTheme.blue,
  5: appTheme.gray48,
  6: appTheme.pix,
  7: appTheme.redOrange,
  8: appTheme.pix,
  9: appTheme.redOrange,
  10: appTheme.redOrange,
  11: appTheme.redOrange,
};

const readCode: RowButton = { label: 'Ler QR Code', opens: 'BuyOnStoreReadPixQRCode', color: appTheme.pix };
const medicines: RowButton = { label: 'Medicamentos', opens: 'SubsidyDetails', notShow: true };
const sendInvoice: RowButton = { label: 'Enviar Nota Fiscal', opens: 'BuyOnStoreSendReceipt' };

/** The rows of requests, in their order. */
export const requestToExtractDTO = (requests: RefundRequest[] = []): RequestRow[] => requests.map(toRow);

function toRow(request: RefundRequest): RequestRow {
  // The status may be 6 or '6', and the strict comparisons that follow need a number. One that
  // can't be read becomes NaN, which equals no status, so the row shows just the name and the
  // amount.
  const status = Number.parseInt(String(request.refund_request_status_id), 10);
  return {
    id: request.refund_request_id,
    name: request.nm_refund_request_type,
    description: request.refund_request_created_f,
    statusId: request.refund_request_status_id,
    icon: Number(request.refund_request_type_id) === 1 ? 'replay' : 'pix',
    type: isOn(request.is_only_payroll_discount) ? 'payroll_discount' : request.refund_request_type_id,
    note: status === RefundRequestStatus.prescriptionRefused ? refusalNotes(request) : request.tx_note,
    vl_return: request.vl_return,
    isBeingPaid: isOn(request.is_payment_in_processing),
    eans: request.refund_request_eans ?? request.eans,
    ...(status === RefundRequestStatus.toPayBack && {
      eans_invalidated: request.refund_request_return_eans?.filter(
        ({ vl_return }) => readAmount(vl_return) > 0,
      ),
    }),
    files: filesOf(request),
    motivesList: request.status_refund_messages,
    ...lookOf(request, status),
  };
}

type Look = Pick<RequestRow, 'status' | 'statusColor' | 'substatus' | 'substatusColor' | 'buttons'>;

/** The texts, colours and buttons of the row for the request's status. */
function lookOf(request: RefundRequest, status: number): Look {
  // The checks below run in order of priority. An authorised request that has expired while its
  // payment is in processing shows "Pagamento em processamento".
  const { authorised, awaitingInvoice, invoiceRefused, evaluatingInvoice, evaluatingPrescription } =
    RefundRequestStatus;
  // Set before the early returns, so that an invoice can still be sent during the processing. The
  // buttons of an authorised request are added after them and so disappear during the processing
  // and after the expiry.
  const buttons: RowButton[] = status === awaitingInvoice || status === invoiceRefused ? [sendInvoice] : [];
  if (isOn(request.is_payment_in_processing)) {
    return { status: 'Pagamento em processamento', statusColor: appTheme.sunglow, buttons };
  }
  // The expiry counts only while the request is authorised; in other statuses the flag has no
  // effect.
  if (status === authorised && isOn(request.st_expirated)) {
    return { status: 'Expirado', statusColor: appTheme.redOrange, buttons };
  }
  // '12.50' becomes "R$ 12,50". The number 0 is falsy and leaves the line out.
  const look: Look = {
    status: request.refund_request_status_name,
    statusColor: colors[status],
    substatus: request.vl_refund ? formatMoney(readAmount(request.vl_refund)) : undefined,
    buttons: status === authorised ? [readCode, medicines] : buttons,
  };
  // Replaces the amount, if there was one, with the time that the evaluation takes.
  if (status === evaluatingInvoice || status === evaluatingPrescription) {
    look.substatus = 'Em até 2 horas úteis';
  }
  // Also replaces the amount. Without a date the amount stays, so the status '6' with 12.50 still
  // shows "R$ 12,50".
  if (status === authorised && request.dt_expiration_f) {
    look.substatus = `Expira em ${request.dt_expiration_f}`;
    look.substatusColor = appTheme.redOrange;
  }
  return look;
}

/**
 * Uses `||` so that an empty `tx_note` gives way to `nm_action_message` too. The filter then drops
 * reasons that have neither text.
 */
const refusalNotes = ({ tx_note, prescriptions = [] }: RefundRequest) =>
  [
    tx_note,
    ...prescriptions
      .flatMap(({ invalidate_reasons_messages }) => invalidate_reasons_messages ?? [])
      .map(reason => reason.tx_note || reason.nm_action_message),
  ].filter((text): text is string => Boolean(text));

/**
 * The value of `tp_receipt` for an invoice that is known by its code. It is compared through
 * `Number`, since '3' occurs as well as 3.
 */
const DIGITAL_INVOICE = 3;

/**
 * The groups keep a fixed order: prescriptions, invoice, document. A kind without files gets no
 * group, so no label stands above an empty list.
 */
function filesOf(request: RefundRequest): FileGroup[] {
  const { prescriptions = [], receipt_url, tp_receipt, document_url, tp_document } = request;
  const groups: FileGroup[] = [];
  if (prescriptions.length) {
    const items = prescriptions.map(({ prescription_url, tp_prescription }) => ({
      url: prescription_url,
      type: tp_prescription,
    }));
    groups.push({ label: 'Receitas', items });
  }
  if (receipt_url) {
    groups.push({
      label: 'Nota Fiscal',
      items: [{ url: receipt_url, type: tp_receipt ?? '' }],
      url: Number(tp_receipt) === DIGITAL_INVOICE ? receipt_url : undefined,
    });
  }
  if (document_url)
    groups.push({ label: 'Documento', items: [{ url: document_url, type: tp_document ?? '' }] });
  return groups;
}
