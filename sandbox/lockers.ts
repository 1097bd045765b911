/*
 * Describes the next thing a user has to do at a locker for a given order. The order's
 * `locker_delivery_info` selects one of three fixed operations, whose steps are returned with
 * codes made from the order. Nothing is changed here: the answer names the status that follows,
 * and moving the order there takes a separate request.
 */
import type { Order } from './data/orders';
import { type Handler, Reply } from './routes';

type Operation = { title: string; question: string; nextStatus: string; steps: string[] };

/** What is done at a locker, by the order's `locker_delivery_info`. */
const operations: Record<string, Operation> = {
  normal: {
    title: 'Retire o seu pedido',
    question: 'Você já retirou o seu pedido?',
    nextStatus: '5',
    steps: [
      'Vá até o locker e toque em [b]Retirar[b]',
      '<qr_code>',
      'Aproxime o código do leitor: a porta abre sozinha',
      'Retire o pedido e feche a porta',
    ],
  },
  prescription: {
    title: 'Deposite a sua receita',
    question: 'Você já deixou a receita no locker?',
    nextStatus: '1',
    steps: ['Vá até o locker e toque em [b]Depositar[b]', '<qr_code>', 'Deixe a receita e feche a porta'],
  },
  reverse: {
    title: 'Deposite os itens da devolução',
    question: 'Você já deixou os itens no locker?',
    nextStatus: '19',
    steps: ['Vá até o locker e toque em [b]Devolver[b]', '<qr_code>', 'Deixe os itens e feche a porta'],
  },
};

/**
 * Order 12 with `normal` gives `LOCKER:12:normal` and `L12`. The first code includes the
 * operation, so it differs between a pick-up and a return of the same order.
 */
const codesOf = ({ id, locker_delivery_info }: Order) => ({
  ds_code_qr_code: `LOCKER:${id}:${locker_delivery_info}`,
  ds_qr_code: `L${id}`,
});

/** Returns the code and steps of an order's next locker operation, whichever the request names. */
export const findShipment: Handler = (state, { params }) => {
  const order = state.orders.find(({ id }) => id === Number(params.order));
  // An order that is missing, or has no locker operation, finds nothing here and ends in the 404
  // below.
  const operation = operations[order?.locker_delivery_info ?? ''];
  if (!order || !operation) return new Reply(404);
  const { title, question, nextStatus, steps } = operation;
  // The key inside `delivery_info` varies with the operation, as in `normal_info` or
  // `reverse_info`, so its reader has to know which one applies.
  return {
    data: {
      title,
      delivery_info: { [`${order.locker_delivery_info}_info`]: { ...codesOf(order), steps } },
      locker_confirm_text_button: 'Já terminei',
      locker_confirm_desc: question,
      locker_confirm_button: 'Sim, já terminei',
      locker_cancel_button: 'Ainda não',
      next_order_status_id: nextStatus,
    },
  };
};
