/*
 * Lists a buyer's reasons for cancelling and carries out the cancellation. `cancelOrder` changes
 * nothing until the order has passed its checks; then it sets status 7, hands the order to
 * `giveBack` and notes where a Pix refund goes.
 */
import { findOrder, isFinished, moveOrder } from './orders';
import { giveBack } from './purchases';
import { done, type Handler, success } from './routes';

/** Reasons for which a buyer cancels an order. */
const cancelReasons = [
  { id: 71, nm_action_message: 'Comprei em outro lugar' },
  { id: 72, nm_action_message: 'Não preciso mais do produto' },
  { id: 73, nm_action_message: 'O prazo de entrega é muito longo' },
  { id: 74, nm_action_message: 'Quero mudar os produtos do pedido' },
  { id: 79, nm_action_message: 'Outro motivo' },
];

/**
 * Status 7 is the one `cancelOrder` sets. Other statuses or askers get an empty list, still as a
 * success.
 */
export const listOrderMessages: Handler = (_, { query }) =>
  success(Number(query.status_id) === 7 && query.tp_action_message === 'client' ? cancelReasons : []);

export const cancelOrder: Handler = (state, { body }) => {
  const order = findOrder(state, body.iu, body.id);
  // A finished order stops here, before anything is given back for it.
  if (!order || isFinished(order)) return { st: -1, ms: '', dd: null };
  moveOrder(order, '7');
  giveBack(state, order);
  Object.assign(order, {
    ds_pix_refund_key: body.pix_refund_key,
    nm_holder_pix_refund_key: body.nm_holder_pix_refund_key,
  });
  return done(null, 'Pedido cancelado com sucesso!');
};
