import { getItem, setItem } from '../../../platform/keyValueStore';
import {
  confirmPixPayment,
  getSubsidyRequest,
  getSubsidyRequests,
  getTransactionHistory,
} from '../../../services/benefits';
import { makeChange, type Outcome, runAlone } from '../../../services/changes';
import { Refusal } from '../../../services/replies';
import type { PixTransaction } from '../../../types/benefits';
import type { Numeric } from '../../../types/values';
import { isOn, readAmount, toCents } from '../../../utils/amounts';

/** A pharmacy's code that is being paid, by a request or else by the payroll. */
export type PixPayment = { code: string; requestId?: number; transaction: PixTransaction };

/**
 * What the services knew before a payment was confirmed, kept until an answer comes, also over a restart: as long as
 * nobody knows whether a code was paid, no second payment is started for it.
 */
type Unanswered = PixPayment & { before: string[] };

/** Signing out erases it with the other keys of this name. */
const KEY = '@Saluvia: unanswered_pix';

const readUnanswered = async (): Promise<Unanswered[]> => JSON.parse((await getItem(KEY)) ?? '[]');

const forget = async ({ code }: Pick<PixPayment, 'code'>) => {
  const others = (await readUnanswered()).filter(each => each.code !== code);
  await setItem(KEY, JSON.stringify(others));
  return others;
};
const remember = async (payment: Unanswered) =>
  setItem(KEY, JSON.stringify([...(await forget(payment)), payment]));

/** What a payment leaves behind: its request's new status, or for the payroll a request or an entry of its own. */
async function readTraces({ requestId, transaction }: PixPayment): Promise<string[]> {
  if (requestId) {
    const [request] = await getSubsidyRequest(requestId);
    if (!request) throw new Error('The request is not known');
    return [
      isOn(request.is_payment_in_processing) ? 'processing' : `status ${request.refund_request_status_id}`,
    ];
  }
  // Another purchase must not pass for this one. What has no amount yet may be it.
  const mayBeIt = (amount: Numeric | null | undefined) =>
    !readAmount(amount) || toCents(readAmount(amount)) === toCents(readAmount(transaction.vl_pix));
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
  let before = (await readUnanswered()).find(({ code }) => code === payment.code)?.before;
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
        await remember({ ...payment, before: before ?? [] });
        await confirmPixPayment(payment.transaction);
      },
    });
    if (outcome === 'done') await forget(payment);
    return outcome;
  } catch (cause) {
    if (cause instanceof Refusal) await forget(payment);
    throw cause;
  }
}

/**
 * What became of a payment of this code, or by this request, that got no answer. One that wasn't made is given back:
 * confirmed again it is paid once, a new one for the same code might be a second.
 */
export const settleEarlier = (code: string, requestId?: number) =>
  runAlone(PIX_MATTER, async (): Promise<'paid' | 'unknown' | PixPayment | undefined> => {
    const earlier = (await readUnanswered()).find(
      each => each.code === code || (requestId !== undefined && each.requestId === requestId),
    );
    if (!earlier) return undefined;
    const traces = await readTraces(earlier).catch(() => undefined);
    if (!traces) return 'unknown';
    if (!isPaid(traces, earlier.before)) return earlier.code === code ? earlier : undefined;
    await forget(earlier);
    return 'paid';
  });
