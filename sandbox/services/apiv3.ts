import { companyConfig, validateEmployee } from '../accounts';
import { readLeaflet } from '../productPage';
import type { Route } from '../routes';

/** Partner companies' settings, leaflets. */
export const apiv3: Route[] = [
  ['GET', '/company/config-integration/:name', companyConfig],
  ['POST', '/company/valid-user', validateEmployee],
  ['GET', '/medicine/bula/:id', readLeaflet],
];
