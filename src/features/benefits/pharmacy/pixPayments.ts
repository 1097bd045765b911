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

/** All payments run under this name, so that only one at a time is looked for or confirmed. */
export const PIX_MATTER = 'benefit Pix';

/** The texts don't name an earlier payment's amount, which isn't stored: the wallet, which opens next, shows it. */
export const madeTexts = {
  done: 'O pagamento deste código já foi feito.',
  earlier:
    'O seu pagamento anterior, que estava sem confirmação, já foi feito. Confira o valor na sua carteira. Se o código que você leu é de outra compra, leia-o de novo.',
};

/** A record in the services that shows that a payment was made. Its amount may be missing at first. */
type Trace = { name: string; cents?: number };

/** A payment for a request changes the request's status. One from the payroll adds a request and an entry in the extract. */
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

/** Whether there is a new trace with the payment's amount, or without any amount yet. */
const isMade = (now: Trace[], before: string[], isItsAmount: (cents: number) => boolean) =>
  now.some(({ name, cents }) => !before.includes(name) && (!cents || isItsAmount(cents)));

/**
 * Looks for an unanswered payment until it is found or can't be made any more. Returns 'done' if it has paid `code`,
 * 'earlier' if it has paid another code, 'unknown' if the services can't tell, and undefined if it wasn't made.
 */
async function lookForPayment(payment: UnansweredPix, code: string): Promise<Outcome | undefined> {
  const { codeDigest, amountDigest, requestId, before, sentAt } = payment;
  if (!before) return undefined;
  const isSameCode = codeDigest === digestCode(code);
  // The payment's amount can be checked only with its own code. For another code every amount counts, because a needless
  // notice is better than a second payment.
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
 * Looks for unanswered payments other than `ownId` that may have been for the same purchase. Their code may be another
 * one, because a pharmacy that got no money shows a new code, and the user may then choose the payroll instead of the
 * subsidy. Only two different requests surely are two purchases.
 */
async function lookForEarlier(code: string, requestId?: number, ownId?: Numeric) {
  const mayBeSamePurchase = ({ codeDigest, ids, ...payment }: UnansweredPix) =>
    (!ownId || ids?.transaction_pix_id !== ownId) &&
    (codeDigest === digestCode(code) || !payment.requestId || !requestId || payment.requestId === requestId);
  // The latest first, because its `before` contains the traces of the earlier ones.
  for (const payment of (await readUnanswered()).filter(mayBeSamePurchase).reverse()) {
    const outcome = await lookForPayment(payment, code);
    if (outcome) return outcome;
  }
}

/**
 * Asks the service for the payee and the amount of a pharmacy's code. Returns an outcome instead if an earlier payment,
 * which may have been for the same purchase, was made or may have been made.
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
  // The service pays a transaction once, however often it is confirmed. A new try therefore uses the ids of the first
  // one, so that nothing is paid twice even if the first one still arrives.
  return same ? { ...payment, transaction: { ...payment.transaction, ...same.ids } } : payment;
}

/**
 * Confirms a payment. Looks for earlier ones once more, because another tab may have confirmed one since `startPayment`.
 * Throws if the payment is refused, and after an error response, when it may still be made.
 */
export const pay = (payment: PixPayment) =>
  runAlone(PIX_MATTER, async () => {
    const { code, requestId, transaction } = payment;
    return (await lookForEarlier(code, requestId, transaction.transaction_pix_id)) ?? confirm(payment);
  });

async function confirm(payment: PixPayment): Promise<Outcome> {
  const { code, requestId, transaction } = payment;
  const id = transaction.transaction_pix_id;
  const earlier = (await readUnanswered()).find(({ codeDigest }) => codeDigest === digestCode(code));
  let before = earlier?.ids?.transaction_pix_id === id ? earlier?.before : undefined;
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
    // The reason of a refusal may be that the earlier try succeeded, so that one is still looked for.
    if (isRefused(cause) && earlier) await rememberUnanswered({ ...earlier, ids: undefined });
    else if (isRefused(cause)) await forgetUnanswered(digestCode(code));
    // No other response can come after an error: with an older `sentAt`, the next search looks once instead of waiting.
    else if (sent) await rememberUnanswered({ ...sent, sentAt: sent.sentAt - changing.timeout });
    throw cause;
  }
}
