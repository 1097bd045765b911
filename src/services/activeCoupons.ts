import type { Coupon } from '../types/coupons';
import { ApiV2, SvqApi } from './clients';

const path = (...pieces: (string | number)[]) => `active/${pieces.map(encodeURIComponent).join('/')}`;

/** Coupons for products of a partner. */
export async function fetchProductCoupons(userId: string, partnerId: number | undefined): Promise<Coupon[]> {
  const { data } = await SvqApi.get(path(userId, 'V', 1, partnerId ?? ''));
  return data.data?.coupons ?? [];
}

/** Coupons for consultations (C), exams (E) or vaccines (I). */
export async function fetchBookingCoupons(userId: string, destination: 'C' | 'E' | 'I'): Promise<Coupon[]> {
  return (await ApiV2.get(`coupons/${path(userId, destination, 1)}`)).data.data.coupons;
}
