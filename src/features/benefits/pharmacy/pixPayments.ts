import { getItem, setItem } from '../../../platform/keyValueStore';
import {
  confirmPixPayment,
  getSubsidyRequest,
  getSubsidyRequests,
  getTransactionHistory,
} from '../../../services/benefits';
import { lookFor, makeChange, type Outcome, runAlone } from '../../../services/changes';
import { changing } from '../../../services/clients';
import { isRefused } from '../../../services/replies';
import { getUserId } from '../../../services/userData';
import type { PixTransaction } from '../../../types/benefits';
import type { Numeric } from '../../../types/values';
import { isOn, readAmount, toCents } from '../../../utils/amounts';

/** A pharmacy's code that is being paid, by a request or else by the payroll. */
export type PixPayment = { code: string; requestId?: number; transaction: PixTransaction };

/**
 * What the services knew before a payment was confirmed, kept until an answer comes, also over a restart: as long as
 * nobody knows whether it was paid, no second payment is started for the same purchase.
 */
type Unanswered = PixPayment & { before: string[]; sentAt: number };

/** A sign-out leaves it alone: whoever signs in again at the counter would pay twice. Nobody else's payments are read. */
const ownKey = async () => `unanswered_pix: ${await getUserId()}`;

const MONTH_MS = 30 * 86_400_000;

async function readUnanswered(): Promise<Unanswered[]> {
  const all: Unanswered[] = JSON.parse((await getItem(await ownKey())) ?? '[]');
  return all.filter(({ sentAt }) => Date.now() - sentAt < MONTH_MS);
}
const write = async (payments: Unanswered[]) => setItem(await ownKey(), JSON.stringify(payments));

const forget = async (isOver: (payment: PixPayment) => boolean) =>
  write((await readUnanswered()).filter(each => !isOver(each)));
const isOf = (code: string) => (payment: PixPayment) => payment.code === code;
const remember = async (payment: Unanswered) =>
  write([...(await readUnanswered()).filter(each => each.code !== payment.code), payment]);

const centsOf = ({ transaction }: PixPayment) => toCents(readAmount(transaction.vl_pix));

/** What was paid leaves the trace of any payment by the payroll of that amount, and would be taken for each of them. */
const settle = (paid: PixPayment) =>
  forget(each => each.code === paid.code || (!each.requestId && centsOf(each) === centsOf(paid)));

/** What a payment leaves behind: its request's new status, or for the payroll a request or an entry of its own. */
async function readTraces(payment: PixPayment): Promise<string[]> {
  if (payment.requestId) {
    const [request] = await getSubsidyRequest(payment.requestId);
    if (!request) throw new Error('The request is not known');
    return [
      isOn(request.is_payment_in_processing) ? 'processing' : `status ${request.refund_request_status_id}`,
    ];
  }
  // Another purchase must not pass for this one. What has no amount yet may be it.
  const mayBeIt = (amount: Numeric | null | undefined) =>
    !readAmount(amount) || toCents(readAmount(amount)) === centsOf(payment);
  const [requests, entries] = await Promise.all([getSubsidyRequests(null), getTransactionHistory()]);
  return [
    ...requests
      .filter(each => isOn(each.is_only_payroll_discount) && mayBeIt(each.vl_refund))
      .map(({ refund_request_id }) => `request ${refund_request_id}`),
    ...entries
      .filter(each => Number(each.origin_type) === 3 && mayBeIt(each.value))
      .map(({ id }) => `entry ${id}`),
  ];
}

const isPaid = (now: string[], before: string[]) => now.some(trace => !before.includes(trace));

/** Everything about these payments: while one of them is being settled no other is begun. */
export const PIX_MATTER = 'benefit Pix';

/** Confirms a payment. Fails when it was not made. */
export const pay = (payment: PixPayment) => runAlone(PIX_MATTER, () => confirm(payment));

async function confirm(payment: PixPayment): Promise<Outcome> {
  let before = (await readUnanswered()).find(isOf(payment.code))?.before;
  let sent: Unanswered | undefined;
  try {
    const outcome = await makeChange({
      about: `Pix ${payment.transaction.transaction_pix_id}`,
      contents: payment.code,
      isFinal: true,
      traces: async () => {
        const now = await readTraces(payment);
        before ??= now;
        return isPaid(now, before) ? ['paid'] : [];
      },
      send: async () => {
        sent = { ...payment, before: before ?? [], sentAt: Date.now() };
        await remember(sent);
        await confirmPixPayment(payment.transaction);
      },
    });
    if (outcome === 'done') await settle(payment);
    return outcome;
  } catch (cause) {
    if (isRefused(cause)) await forget(isOf(payment.code));
    // After a fault no answer is waited for: another code that is read costs one look.
    else if (sent) await remember({ ...sent, sentAt: sent.sentAt - changing.timeout });
    throw cause;
  }
}

/**
 * Looks for a payment without an answer that may have been for the same purchase: a pharmacy that has seen no money shows
 * another code, and by the payroll nothing else tells two purchases apart. One of this very code that wasn't made is
 * given back, too: confirmed again it is paid once, a new one might be a second.
 */
export const settleEarlier = (code: string, requestId?: number) =>
  runAlone(PIX_MATTER, async (): Promise<'unknown' | (PixPayment & { isPaid: boolean }) | undefined> => {
    const mayBeIt = (each: PixPayment) =>
      each.code === code || !each.requestId || each.requestId === requestId;
    // The latest first: it knew the traces of those before it.
    const earlier = (await readUnanswered()).filter(mayBeIt).reverse();
    for (const payment of earlier) {
      const found = await lookFor(payment.code === code ? 0 : payment.sentAt, async () =>
        isPaid(await readTraces(payment), payment.before) ? 'paid' : undefined,
      );
      if (found === 'unknown') return found;
      if (found === 'missing') continue;
      await settle(payment);
      return { ...payment, isPaid: true };
    }
    const same = earlier.find(isOf(code));
    return same && { ...same, isPaid: false };
  });
