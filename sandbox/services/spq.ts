import { confirmPix, startPix } from '../pharmacyPix';
import type { Route } from '../routes';

/** Payments by Pix at a pharmacy's counter. */
export const spq: Route[] = [
  ['POST', '/openfinance/pix-start-transaction-payment', startPix],
  ['POST', '/openfinance/pix-send-payment', confirmPix],
];
