import type { DeliveryChoice } from '../types/delivery';

/**
 * Whether two delivery choices are the same place. Compares ids, because a place's record is replaced whenever its fees
 * are refreshed.
 */
export const samePlace = (a: DeliveryChoice | null | undefined, b: DeliveryChoice | null | undefined) =>
  a === b || (!!a && !!b && a.type === b.type && a.id === b.id && a.address_id === b.address_id);
