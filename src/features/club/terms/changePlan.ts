import { cancelClubPlan, fetchSignatures, payClubPlan } from '../../../services/club';
import { isRefused } from '../../../services/replies';
import type { Numeric } from '../../../types/values';

const findSignature = async (userId: Numeric, id: Numeric) =>
  (await fetchSignatures(userId)).find(signature => String(signature.id) === String(id));

/** Cancels a signed plan and answers what the service says about it. A plan that is gone is cancelled. */
export async function cancelSignature(userId: Numeric, id: Numeric, reason: string) {
  try {
    return await cancelClubPlan(userId, id, reason);
  } catch (cause) {
    let isGone = false;
    try {
      isGone = !(await findSignature(userId, id));
    } catch {
      // Nothing is known of it.
    }
    if (!isGone) throw cause;
  }
}

/** Plans that were given up for another one, or are just now. */
const givenUp = new Set<string>();

/**
 * Cancels a plan that another one replaces. That works once only: who leaves while it takes long, and comes back,
 * would end with two new plans.
 */
export async function giveUpSignature(userId: Numeric, id: Numeric, reason: string) {
  const key = String(id);
  if (givenUp.has(key)) throw new Error('The plan is replaced already');
  givenUp.add(key);
  try {
    await cancelSignature(userId, id, reason);
  } catch (cause) {
    givenUp.delete(key);
    throw cause;
  }
}

/** The last payment of each plan. */
const payments = new Map<string, Promise<void>>();

/**
 * Pays a plan whose payment failed, unless that has happened meanwhile: by a try whose answer was lost, or by one that
 * was still under way when its screen was left.
 */
export function paySignature(userId: Numeric, id: Numeric, card: string | number) {
  const earlier = payments.get(String(id))?.catch(() => undefined);
  const payment = Promise.resolve(earlier).then(() => pay(userId, id, card));
  payments.set(String(id), payment);
  return payment;
}

async function pay(userId: Numeric, id: Numeric, card: string | number) {
  const isPaid = async () => {
    const signature = await findSignature(userId, id);
    return Boolean(signature) && !signature?.reasonPaymentError;
  };
  if (await isPaid()) return;
  try {
    await payClubPlan(id, card);
  } catch (cause) {
    if (isRefused(cause) || !(await isPaid())) throw cause;
  }
}
