import type { Banner } from '../../../types/home';

/** Leaves out the banner about coupons for users with a standing coupon ("B"), who can't use other coupons. */
export const bannersToShow = (banners: Banner[], couponUse: string | undefined) =>
  couponUse === 'B' ? banners.filter(({ action }) => !action?.includes('coupons')) : banners;
