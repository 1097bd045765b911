import {
  cancelPlan,
  getPlan,
  getSignature,
  listPartners,
  listPlans,
  listRegions,
  listSignatures,
  payPlan,
  signPlan,
} from '../club';
import type { Route } from '../routes';

/** Club plans. */
export const saluclube: Route[] = [
  ['GET', '/partner/states', listRegions],
  ['GET', '/partner/list-config', listPartners],
  ['GET', '/partner/products/:partner', listPlans],
  ['GET', '/partner/product/:plan', getPlan],
  ['POST', '/order', signPlan],
  ['GET', '/order/client-signatures/:user', listSignatures],
  ['GET', '/order/client-signature/:id', getSignature],
  ['PUT', '/order/update-payment/:id', payPlan],
  ['POST', '/order/cancelation', cancelPlan],
];
