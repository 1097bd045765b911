import { md5 } from 'js-md5';
import { getItem, setItem } from '../../../platform/keyValueStore';
import { getUserId } from '../../../services/userData';
import type { PixTransaction } from '../../../types/benefits';
import { readAmount, toCents } from '../../../utils/amounts';

/** A pharmacy's code that is being paid, by a request or else by the payroll. */
export type PixPayment = { code: string; requestId?: number; transaction: PixTransaction };

/**
 * A payment that was confirmed, and whose answer is missing. It is stored until somebody knows whether it was made, also
 * after a sign-out: its user may sign in again at the counter, and would pay twice. The next user of the phone could read
 * it there, so it names no code, amount or pharmacy.
 */
export type UnansweredPix = {
  codeDigest: string;
  amountDigest: string;
  /** What the service recognises the payment by. */
  ids: Pick<PixTransaction, 'transaction_pix_id' | 'transaction_identification' | 'end_to_end_id'>;
  requestId?: number;
  /** Names of the traces that are older than the payment. Without them it can't be looked for. */
  before?: string[];
  sentAt: number;
};

export const digestCode = (code: string) => md5(code);

/** Holds the code, too: whoever finds the digest of a mere amount could try all amounts. */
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

/** Earlier versions stored the whole payment. This can go a month after no phone has them any more. */
type FormerNote = PixPayment & { before: string[]; sentAt: number };

/** By the payroll, `before` held only traces of the payment's own amount: any other payment would pass for it now. */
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
 * Forgets a payment that was made. Its trace would pass for that of every other payment by the payroll, so those are no
 * longer looked for: only their own code still brings them back.
 */
export async function settleUnanswered(codeDigest: string) {
  const others = (await readUnanswered()).filter(each => each.codeDigest !== codeDigest);
  await write(others.map(each => (each.requestId ? each : { ...each, before: undefined })));
}
