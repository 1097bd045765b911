import type { Banner } from '../../../types/home';

/** Who buys with a standing coupon ("B") can't use another one, so the banner about coupons would lead nowhere. */
export const bannersToShow = (banners: Banner[], couponUse: string | undefined) =>
  couponUse === 'B' ? banners.filter(({ action }) => !action?.includes('coupons')) : banners;
