import { companyConfig, validateEmployee } from '../accounts';
import type { Route } from '../routes';

/** Partner companies' settings. */
export const apiv3: Route[] = [
  ['GET', '/company/config-integration/:name', companyConfig],
  ['POST', '/company/valid-user', validateEmployee],
];
