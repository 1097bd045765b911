import type { Coupon } from '../types/coupons';
import { ApiV2, SvqApi } from './clients';
import { readList, readReply, requireList } from './replies';
import { getUserId } from './userData';

/** Without gifts the service sends an empty list in place of their record. */
const withGifts = (coupon: Coupon): Coupon => ({
  ...coupon,
  brindes: { prod: readList(coupon.brindes?.prod) },
});

/**
 * Returns an empty list for a reply without `data`, and `undefined` for `data` without `coupons`. Throws on an empty
 * reply or a web page, such as the sign-in page of a hotel's network.
 */
export function readCoupons(reply: unknown): Coupon[] | undefined {
  if (typeof reply !== 'object' || reply === null) throw new Error('The reply can’t be read');
  const { success, data } = reply as { success?: boolean; data?: { coupons?: unknown } | null };
  if (success === false) readReply(reply);
  return data && !data.coupons ? undefined : readList<Coupon>(data?.coupons).map(withGifts);
}

/** Coupons for consultations (C), exams (E) or vaccines (I). */
export async function fetchBookingCoupons(userId: string, destination: 'C' | 'E' | 'I'): Promise<Coupon[]> {
  const { data } = await ApiV2.get(`coupons/active/${encodeURIComponent(userId)}/${destination}/1`);
  return requireList<Coupon>(readReply<{ coupons?: unknown }>(data)?.coupons).map(withGifts);
}

type CouponQuery = { isActive: boolean; destination?: string; partnerId?: number };

/** A user's coupons, either active, or used and expired, for one destination letter or for all. */
export async function fetchCoupons({ isActive, destination, partnerId }: CouponQuery) {
  const pieces = [await getUserId(), destination || 'all', 1, partnerId ?? ''].map(piece =>
    encodeURIComponent(String(piece)),
  );
  return readCoupons((await SvqApi.get([isActive ? 'active' : 'unactive', ...pieces].join('/'))).data);
}
