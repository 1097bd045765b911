import type { AxiosResponse } from 'axios';
import type {
  InvoicePeriod,
  NewPharmacyPurchase,
  NewReimbursement,
  PixInfo,
  PixTransaction,
  RefundRequest,
  TransactionEntry,
} from '../types/benefits';
import type { RefundPerson } from '../types/user';
import type { Numeric } from '../types/values';
import { readAmount } from '../utils/amounts';
import { DrugstoreApi, SpqApi } from './clients';
import { reportError } from './errorReport';
import { Refusal, readReply, requireList, withLists } from './replies';
import { getUserId } from './userData';

// The benefit of the user's company. All functions here throw a `Refusal` with the service's reason, or report and
// throw any other failure. A change without an answer may still have been made: send it with `makeChange` (changes.ts).

async function reported<Value>(report: string, request: () => Promise<Value>): Promise<Value> {
  try {
    return await request();
  } catch (cause) {
    if (!(cause instanceof Refusal)) reportError(report, cause);
    throw cause;
  }
}

/** Reads the reply to a GET, which may lack the field `success`. */
function readData({ data }: AxiosResponse): unknown {
  if (data?.data === undefined) return readReply(data);
  return readReply({ success: true, ...data });
}

const readPage = <Entry>(reply: AxiosResponse) =>
  requireList<Entry>((readData(reply) as { data?: unknown } | null)?.data);

const readRequest = (request: RefundRequest): RefundRequest => {
  const { prescriptions, ...rest } = withLists(
    request,
    'prescriptions',
    'refund_request_eans',
    'eans',
    'refund_request_return_eans',
    'status_refund_messages',
  );
  return {
    ...rest,
    prescriptions: prescriptions?.map(each => withLists(each, 'invalidate_reasons_messages')),
  };
};

const listRequests = (filter: object) =>
  reported('Erro em listar reembolsos', async () => {
    const params = { version: 2, user_id: await getUserId(), ...filter };
    const reply = await DrugstoreApi.get('store/refund-requests', { params });
    return readPage<RefundRequest>(reply).map(readRequest);
  });

/** A list with the request of this id; empty if the service doesn't know it. */
export const getSubsidyRequest = (id: Numeric) => listRequests({ refund_request_id: id });

/** The latest first. `active`: `null` for both active and ended requests; `pageSize`: `null` for all at once. */
export const getSubsidyRequests = (active: 0 | 1 | null = 1, pageSize: number | null = null) =>
  // The service wants the text "null".
  listRequests({ st_active: String(active), per_page: String(pageSize) });

/** The people whose purchases the company subsidises: the user first, so the list is never empty. */
export const getRefundDependents = () =>
  reported('Erro em dependentes', async () => {
    const params = { user_id: await getUserId() };
    return requireList<RefundPerson>(
      readData(await DrugstoreApi.get('store/refund-request-persons', { params })),
    );
  });

/** The transactions of a month; without one, the service chooses the current month. */
export const getTransactionHistory = (month?: Numeric, year?: Numeric) =>
  reported('Erro ao pegar histórico de transações', async () => {
    const params = { user_id: await getUserId(), nu_month: month || undefined, nu_year: year || undefined };
    return readPage<TransactionEntry>(await DrugstoreApi.get('store/user-invoice', { params }));
  });

export const getTransactionIntervals = () =>
  reported('Erro ao pegar intervalos de transações', async () => {
    const params = { user_id: await getUserId() };
    return requireList<InvoicePeriod>(
      readData(await DrugstoreApi.get('store/user-invoice-periods', { params })),
    );
  });

/** The Pix key for the user's refunds; an empty object if they have saved none. */
export const getPixInfo = () =>
  reported('Erro ao pegar informações de pix', async () => {
    const params = { user_id: await getUserId() };
    return (readData(await DrugstoreApi.get('store/pix-info', { params })) ?? {}) as PixInfo;
  });

export const sendRefundData = (request: NewPharmacyPurchase | NewReimbursement) =>
  reported('Erro ao solicitar o reembolso', async () => {
    const userId = await getUserId();
    // The service expects the id as a number for a purchase, and as a text for a reimbursement.
    const user_id = 'refund_request_type_id' in request ? Number(userId) : userId;
    const body = { user_id, ...request };
    readReply((await DrugstoreApi.post('store/refund-request', body)).data);
  });

/**
 * Adds the invoice to a purchase, for the services to compare with its prescription. `receipt_type` is 1 for a PDF, 2
 * for a picture.
 */
export const putReceiptOnRequest = (receipt: {
  refund_request_id: number;
  receipt_url: string;
  receipt_type: 1 | 2;
}) =>
  reported('Erro ao pegar detalhes da transação', async () => {
    const body = { ...receipt, status_id: 1, update_user_id: await getUserId() };
    readReply((await DrugstoreApi.put('store/refund-request', body)).data);
  });

/** A Pix code for what the user has to pay back. */
export const getPendingValueCode = (refund_request_id: number) =>
  reported('Erro ao gerar código pix do valor pendente', async () => {
    const { data } = await DrugstoreApi.post('refund/generate-refund-request-pix', { refund_request_id });
    const code = readReply<{ emv?: string } | null>(data)?.emv;
    if (!code) throw new Error('The reply holds no code');
    return code;
  });

/** A Pix is paid either by an approved purchase request or by payroll discount alone. */
export type PaidBy = { refund_request_id: number } | { st_only_payroll_discount: 1 };

/** Looks up what a pharmacy's Pix code asks for; fails without an amount. Nothing is paid until it is confirmed. */
export const sendPixData = (emv: string, paidBy: PaidBy) =>
  reported('Erro ao enviar informações de pix', async () => {
    const body = { emv, transaction_type_id: 1, user_id: Number(await getUserId()), ...paidBy };
    const { data } = await SpqApi.post('/openfinance/pix-start-transaction-payment', body);
    const transaction = readReply<PixTransaction | null>(data);
    if (!transaction?.transaction_pix_id || !readAmount(transaction.vl_pix))
      throw new Error('The reply holds no payment');
    return transaction;
  });

/** Pays a Pix. The service pays each transaction only once, however often it is confirmed. */
export const confirmPixPayment = (transaction: PixTransaction) =>
  reported('Erro ao confirmar pagamento pix', async () => {
    const { transaction_pix_id, transaction_identification, end_to_end_id, vl_pix } = transaction;
    const body = { transaction_pix_id, transaction_identification, end_to_end_id, vl_pix };
    readReply((await SpqApi.post('/openfinance/pix-send-payment', body)).data);
  });
