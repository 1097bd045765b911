import {
  confirmPixPayment,
  getSubsidyRequest,
  getSubsidyRequests,
  getTransactionHistory,
  sendPixData,
} from '../../../services/benefits';
import { lookFor, makeChange, type Outcome, runAlone } from '../../../services/changes';
import { changing } from '../../../services/clients';
import { isRefused } from '../../../services/replies';
import type { Numeric } from '../../../types/values';
import { isOn, readAmount, toCents } from '../../../utils/amounts';
import {
  centsOf,
  describeUnanswered,
  digestAmount,
  digestCode,
  forgetUnanswered,
  type PixPayment,
  readUnanswered,
  rememberUnanswered,
  settleUnanswered,
  type UnansweredPix,
} from './unansweredPix';

/** All payments are one matter: while one of them is looked for or confirmed, no other begins. */
export const PIX_MATTER = 'benefit Pix';

/** Something that a payment leaves in the services' lists. The amount may be missing at first. */
type Trace = { name: string; cents?: number };

/** A request that pays gets another status. The payroll gets a new request, and a new entry in the extract. */
async function readTraces(requestId?: number): Promise<Trace[]> {
  if (requestId) {
    const [request] = await getSubsidyRequest(requestId);
    if (!request) throw new Error('The request is not known');
    const isProcessing = isOn(request.is_payment_in_processing);
    return [{ name: isProcessing ? 'processing' : `status ${request.refund_request_status_id}` }];
  }
  const trace = (name: string, amount?: Numeric | null) => ({ name, cents: toCents(readAmount(amount)) });
  const [requests, entries] = await Promise.all([getSubsidyRequests(null), getTransactionHistory()]);
  return [
    ...requests
      .filter(each => isOn(each.is_only_payroll_discount))
      .map(each => trace(`request ${each.refund_request_id}`, each.vl_refund)),
    ...entries
      .filter(each => Number(each.origin_type) === 3)
      .map(each => trace(`entry ${each.id}`, each.value)),
  ];
}

/** Whether there is a new trace that has the payment's amount, or none yet. */
const isMade = (now: Trace[], before: string[], isItsAmount: (cents: number) => boolean) =>
  now.some(({ name, cents }) => !before.includes(name) && (!cents || isItsAmount(cents)));

/**
 * Looks for an unanswered payment until it is found or can't be made any more. Returns 'done' if it has paid the code that
 * is read now, 'earlier' if it has paid another one, and nothing if it wasn't made.
 */
async function lookForPayment(payment: UnansweredPix, code: string): Promise<Outcome | undefined> {
  const { codeDigest, amountDigest, requestId, before, sentAt } = payment;
  if (!before) return undefined;
  const isSameCode = codeDigest === digestCode(code);
  // Only its own code tells the payment's amount. For another code every amount counts: a needless question is better
  // than a second payment.
  const isItsAmount = (cents: number) => !isSameCode || digestAmount(code, cents) === amountDigest;
  const found = await lookFor(sentAt, async () =>
    isMade(await readTraces(requestId), before, isItsAmount) ? 'made' : undefined,
  );
  if (found === 'missing') return undefined;
  if (found === 'unknown') return found;
  await settleUnanswered(codeDigest);
  return isSameCode ? 'done' : 'earlier';
}

/**
 * Looks for all unanswered payments that may have been for the purchase whose code is read. A pharmacy that has seen no
 * money shows another code, and when the payroll pays, nothing else tells two purchases apart.
 */
async function lookForEarlier(code: string, requestId?: number) {
  const mayBeSamePurchase = (payment: UnansweredPix) =>
    payment.codeDigest === digestCode(code) || !payment.requestId || payment.requestId === requestId;
  // The latest first: it knew the traces of those before it.
  for (const payment of (await readUnanswered()).filter(mayBeSamePurchase).reverse()) {
    const outcome = await lookForPayment(payment, code);
    if (outcome) return outcome;
  }
}

/**
 * Asks the service whom and how much a pharmacy's code wants to be paid. Returns an outcome instead if an earlier payment,
 * which may have been for the same purchase, was made, or nobody knows whether it was.
 */
export async function startPayment(code: string, requestId?: number): Promise<PixPayment | Outcome> {
  const earlier = await runAlone(PIX_MATTER, () => lookForEarlier(code, requestId));
  if (earlier) return earlier;

  const paidBy = requestId ? { refund_request_id: requestId } : { st_only_payroll_discount: 1 as const };
  const payment = { code, requestId, transaction: await sendPixData(code, paidBy) };
  const amountDigest = digestAmount(code, centsOf(payment));
  const same = (await readUnanswered()).find(
    each => each.amountDigest === amountDigest && each.requestId === requestId,
  );
  // The service pays a transaction once, however often it is confirmed. With the ids of the first try nothing can be paid
  // twice, even if that one still arrives.
  return same ? { ...payment, transaction: { ...payment.transaction, ...same.ids } } : payment;
}

/** Confirms a payment. Fails when it was not made. */
export const pay = (payment: PixPayment) => runAlone(PIX_MATTER, () => confirm(payment));

async function confirm(payment: PixPayment): Promise<Outcome> {
  const { code, requestId, transaction } = payment;
  const id = transaction.transaction_pix_id;
  let before = (await readUnanswered()).find(({ ids }) => ids.transaction_pix_id === id)?.before;
  let sent: UnansweredPix | undefined;
  try {
    const outcome = await makeChange({
      about: `Pix ${id}`,
      contents: code,
      isFinal: true,
      traces: async () => {
        const now = await readTraces(requestId);
        before ??= now.map(({ name }) => name);
        return isMade(now, before, cents => cents === centsOf(payment)) ? ['paid'] : [];
      },
      send: async () => {
        sent = describeUnanswered(payment, Date.now(), before);
        await rememberUnanswered(sent);
        await confirmPixPayment(transaction);
      },
    });
    if (outcome === 'done') await settleUnanswered(digestCode(code));
    return outcome;
  } catch (cause) {
    if (isRefused(cause)) await forgetUnanswered(digestCode(code));
    // A fault is an answer, and no other one is waited for: the next code that is read costs only one look.
    else if (sent) await rememberUnanswered({ ...sent, sentAt: sent.sentAt - changing.timeout });
    throw cause;
  }
}
