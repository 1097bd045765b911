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

/** Pays a plan whose payment failed, unless that has happened meanwhile, by a try whose answer was lost. */
export async function paySignature(userId: Numeric, id: Numeric, card: string | number) {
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
