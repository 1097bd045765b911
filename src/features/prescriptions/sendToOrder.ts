import {
  deletePrescriptionOrder,
  fetchOrderPrescriptions,
  updatedUserInfo,
} from '../../services/prescriptions';
import { type PrescriptionFault, sendPrescriptions } from '../../services/uploads';
import type { PrescriptionFile } from '../../types/cart';
import type { Numeric } from '../../types/values';
import { type BuyerInfo, toBuyer } from './buyerRules';

type Shipment = {
  requestId: Numeric;
  list: PrescriptionFile[];
  removed: PrescriptionFile[];
  /** Nothing when the order needs no buyer. */
  buyer?: BuyerInfo;
};

/**
 * Puts the new files on an order, and takes the removed ones off only once the order lists the new ones: it must
 * never stand without the prescriptions it had. Answers what went wrong with the files, or whether the buyer's data was saved.
 */
export async function sendToOrder({
  requestId,
  list,
  removed,
  buyer,
}: Shipment): Promise<PrescriptionFault | { isBuyerSaved: boolean }> {
  const isBuyerSaved =
    !buyer ||
    (await updatedUserInfo(requestId, toBuyer(buyer)).then(
      () => true,
      () => false,
    ));
  // An earlier try may have put files on the order although its answer was lost.
  const onOrder = await fetchOrderPrescriptions(requestId).catch(() => null);
  if (onOrder === null) return { genericError: true };
  const missing = list.filter(({ from_api, urlS3 }) => !from_api && !onOrder?.some(({ id }) => id === urlS3));
  const sent = await sendPrescriptions(missing, requestId);
  if (!Array.isArray(sent)) return sent;
  if (missing.length) {
    const now = await fetchOrderPrescriptions(requestId).catch(() => undefined);
    const count = (onOrder?.length ?? 0) + missing.length;
    if (!now || now.length < count) return { genericError: true };
  }

  const ids = removed.flatMap(({ prescription_id }) => prescription_id ?? []);
  // One that can't be deleted shows again with the order's list.
  await Promise.allSettled(ids.map(deletePrescriptionOrder));
  return { isBuyerSaved };
}
