import { latestOrders } from '../home';
import type { Route } from '../routes';

/** Orders and order messages. */
export const scq: Route[] = [
  ['GET', '/get-latest-orders', latestOrders],
  [
    'POST',
    '/prescription',
    (state, { body }) => {
      state.prescriptions.push(body);
      return { success: true };
    },
  ],
];
