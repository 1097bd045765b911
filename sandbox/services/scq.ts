import { listOrderMessages } from '../cancellation';
import { listQuestions, voteAnswer } from '../faq';
import { latestOrders } from '../home';
import { linkPrescription } from '../prescriptions';
import { placeOrder } from '../purchases';
import type { Route } from '../routes';

/** Orders and order messages. */
export const scq: Route[] = [
  ['POST', '/pedido', placeOrder],
  ['GET', '/get-latest-orders', latestOrders],
  ['GET', '/get-order-messages', listOrderMessages],
  ['POST', '/prescription', linkPrescription],
  ['GET', '/faq', listQuestions],
  ['POST', '/useful-faq', voteAnswer],
];
