import type { Coupon } from '../../types/coupons';

/** What a coupon is for: products, exams, vaccines (I) or consultations. */
export type Destination = 'V' | 'E' | 'I' | 'C';

type Held = Record<Destination, Coupon | null>;

const destinationOf = ({ coupon_destination }: Coupon): Destination =>
  coupon_destination === 'V' || coupon_destination === 'E' || coupon_destination === 'I'
    ? coupon_destination
    : 'C';

const keyOf = ({ coupon_hash, id }: Coupon) => coupon_hash ?? id;

/**
 * Which coupons the carts get: the first one for each destination, unless a standing percentage (type B) follows.
 * What the user has chosen stays, "no coupon" too, as long as it is still active.
 */
export function chooseCoupons(active: Coupon[], held: Held) {
  const chosen = new Map<Destination, Coupon>();
  for (const coupon of active) {
    const destination = destinationOf(coupon);
    const own = held[destination];
    const isKept = own && (own.no_coupon || active.some(each => keyOf(each) === keyOf(own)));
    if (!isKept && (!chosen.has(destination) || coupon.tp_use_coupon === 'B')) {
      chosen.set(destination, coupon);
    }
  }
  return chosen;
}

/** Whose coupon goes when the user has no active one any more. "No coupon" is a choice and stays. */
export const couponsGone = (held: Held) =>
  (Object.keys(held) as Destination[]).filter(
    destination => held[destination] && !held[destination].no_coupon,
  );

/** Coupons with a banner of their own, and standing percentages, need no notice. */
export const deservesNotice = (coupons: Coupon[]) =>
  coupons.some(({ banner_url, tp_use_coupon }) => !banner_url && tp_use_coupon !== 'B');
