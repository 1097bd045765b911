import { md5 } from 'js-md5';
import { getItem, setItem } from '../../../platform/keyValueStore';
import { getUserId } from '../../../services/userData';
import type { PixTransaction } from '../../../types/benefits';
import { readAmount, toCents } from '../../../utils/amounts';

/** The payment of a pharmacy's code, from the subsidy by the request `requestId`, or else from the payroll. */
export type PixPayment = { code: string; requestId?: number; transaction: PixTransaction };

/**
 * A payment that was confirmed, but got no response. It is stored until its outcome is known, even after a sign-out,
 * because a user who signs in again at the counter might pay twice. It contains no code, amount or pharmacy, because the
 * phone's next user could read them.
 */
export type UnansweredPix = {
  codeDigest: string;
  amountDigest: string;
  /** The ids by which the service recognises the payment. Missing once it has refused them: the next try needs new ones. */
  ids?: Pick<PixTransaction, 'transaction_pix_id' | 'transaction_identification' | 'end_to_end_id'>;
  requestId?: number;
  /** Names of the traces that existed before the payment. Without them the payment can't be looked for. */
  before?: string[];
  sentAt: number;
};

export const digestCode = (code: string) => md5(code);

/** Includes the code, because the digest of an amount alone could be found by trying all amounts. */
export const digestAmount = (code: string, cents: number) => md5(`${cents} ${code}`);

export const centsOf = ({ transaction }: PixPayment) => toCents(readAmount(transaction.vl_pix));

export function describeUnanswered(payment: PixPayment, sentAt: number, before?: string[]): UnansweredPix {
  const { code, requestId, transaction } = payment;
  const { transaction_pix_id, transaction_identification, end_to_end_id } = transaction;
  return {
    codeDigest: digestCode(code),
    amountDigest: digestAmount(code, centsOf(payment)),
    ids: { transaction_pix_id, transaction_identification, end_to_end_id },
    requestId,
    sentAt,
    before,
  };
}

const MONTH_MS = 30 * 86_400_000;

const ownKey = async () => `unanswered_pix: ${await getUserId()}`;
const write = async (payments: UnansweredPix[]) => setItem(await ownKey(), JSON.stringify(payments));

/** The whole payment, as earlier versions stored it. Remove this a month after the last phone has been updated. */
type FormerNote = PixPayment & { before: string[]; sentAt: number };

/** Drops `before` for the payroll: it lists only traces of one amount, so any other payment would pass for this one. */
const withoutTexts = (note: FormerNote) =>
  describeUnanswered(note, note.sentAt, note.requestId ? note.before : undefined);

/** The signed-in user's unanswered payments, the latest last. */
export async function readUnanswered(): Promise<UnansweredPix[]> {
  const stored: (UnansweredPix | FormerNote)[] = JSON.parse((await getItem(await ownKey())) ?? '[]');
  const payments = stored
    .filter(({ sentAt }) => Date.now() - sentAt < MONTH_MS)
    .map(each => ('transaction' in each ? withoutTexts(each) : each));
  if (stored.some(each => 'transaction' in each)) await write(payments);
  return payments;
}

export const forgetUnanswered = async (codeDigest: string) =>
  write((await readUnanswered()).filter(each => each.codeDigest !== codeDigest));

export async function rememberUnanswered(payment: UnansweredPix) {
  const others = (await readUnanswered()).filter(each => each.codeDigest !== payment.codeDigest);
  await write([...others, payment]);
}

/**
 * Forgets a payment that was made. Its trace could be taken for that of any other payment from the payroll, or from the
 * same request, so those are no longer looked for, and are continued only when their own code is read again.
 */
export async function settleUnanswered(codeDigest: string) {
  const payments = await readUnanswered();
  const made = payments.find(each => each.codeDigest === codeDigest);
  const hasSameTrace = ({ requestId }: UnansweredPix) => !requestId || requestId === made?.requestId;
  const others = payments.filter(each => each !== made);
  await write(others.map(each => (hasSameTrace(each) ? { ...each, before: undefined } : each)));
}
