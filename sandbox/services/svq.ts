import { listActiveCoupons, listPastCoupons } from '../coupons';
import type { Route } from '../routes';

/** Coupons. */
export const svq: Route[] = [
  ['GET', '/active/:user/:destination/1/:partner?', listActiveCoupons],
  ['GET', '/unactive/:user/:destination/1/:partner?', listPastCoupons],
];
