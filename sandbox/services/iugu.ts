import { checkToken, createToken } from '../payments';
import type { Route } from '../routes';

/** The card gateway. */
export const iugu: Route[] = [
  ['POST', '/v1/payment_token', createToken],
  ['POST', '/v1/zero_auth', checkToken],
];
