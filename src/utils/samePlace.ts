import type { DeliveryChoice } from '../types/delivery';

/**
 * Whether two delivery choices are the same place. Its record is replaced whenever the fees are refreshed, so
 * comparing records would take every refresh for a new place.
 */
export const samePlace = (a: DeliveryChoice | null | undefined, b: DeliveryChoice | null | undefined) =>
  a === b || (!!a && !!b && a.type === b.type && a.id === b.id && a.address_id === b.address_id);
