import { deleteCard, listCards, openAccount, saveCard } from '../payments';
import type { Route } from '../routes';

/** The marketplace's payment service. */
export const gateways: Route[] = [
  ['GET', '/marketplace/customer/payments/:user', listCards],
  ['DELETE', '/marketplace/customer/payments/:user/:card', deleteCard],
  ['POST', '/marketplace/customer', openAccount],
  ['POST', '/marketplace/customer/payments', saveCard],
];
