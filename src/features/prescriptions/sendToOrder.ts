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
  /** Undefined if the order doesn't need the buyer's data. */
  buyer?: BuyerInfo;
};

/**
 * Adds the new files to an order. Deletes the removed ones only after the order lists the new ones, so that it is never
 * without prescriptions. Returns what went wrong with the files, or whether the buyer's data was saved.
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
  // An earlier try may have added files to the order although its response was lost.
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
  // A file that can't be deleted appears again when the order's files are loaded.
  await Promise.allSettled(ids.map(deletePrescriptionOrder));
  return { isBuyerSaved };
}
