import type { images } from '../../../components/images';
import { type Order, OrderStatus } from '../../../types/orders';
import { isOn } from '../../../utils/amounts';

/** What a page says while the user can only wait. */
export type Waiting = {
  animation: Extract<
    keyof typeof images,
    'shipment' | 'cart_animation' | 'doctor_prescription' | 'compounded_prescription_analysis' | 'time'
  >;
  title: string;
  description?: string;
  /** Adds that the Pix code comes later. */
  pix?: boolean;
};

const registering: Waiting = {
  animation: 'shipment',
  title: 'Aguarde enquanto registramos o seu pedido',
};

const waiting: Record<number, Waiting> = {
  [OrderStatus.placed]: {
    animation: 'cart_animation',
    title: 'Aguarde o seu pedido ser confirmado pela Saluvia, esse processo pode levar algum tempo...',
  },
  [OrderStatus.prescriptionSent]: {
    animation: 'doctor_prescription',
    title: 'A sua receita foi enviada para a nossa equipe',
  },
  [OrderStatus.prescriptionInReview]: {
    animation: 'compounded_prescription_analysis',
    title:
      'A sua receita está sendo analisada pela nossa equipe.\n\nEm breve você receberá o orçamento do seu pedido.',
  },
  [OrderStatus.asksSupplier]: {
    animation: 'time',
    title: 'Consultando fornecedor',
    description: 'Tivemos que solicitar um de seus itens em nosso fornecedor.',
  },
};

export const hasStatus = ({ status_id }: Pick<Order, 'status_id'>, ...statuses: number[]) =>
  statuses.includes(Number(status_id));

/** Only the number 0 means that the order is being registered; the text "0" is a status like any other. */
export const isRegistering = ({ status_id }: Order) => status_id === OrderStatus.registering;

export function waitingOf(order: Order): Waiting | undefined {
  if (isRegistering(order)) return registering;
  const found = waiting[Number(order.status_id)];
  const isUnpaidPix = order.nm_tp_pg === 'PIX' && isOn(order.st_start_message_pix_bankslip);
  return found && hasStatus(order, OrderStatus.placed) ? { ...found, pix: isUnpaidPix } : found;
}

/** Whether the payment is pending or has failed. */
export const awaitsPayment = (order: Order) =>
  hasStatus(order, OrderStatus.awaitsPayment, OrderStatus.paymentFailed);

/** Whether a quote, or an order with a refused prescription, awaits the user's confirmation. */
export const awaitsConfirmation = (order: Order) =>
  hasStatus(order, OrderStatus.prescriptionInReview, OrderStatus.quoteReady, OrderStatus.prescriptionProblem);

/** Whether the step bar names the status. On the other pages the details do. */
export const namesStatus = (order: Order) =>
  Boolean(waitingOf(order)) ||
  awaitsPayment(order) ||
  hasStatus(order, OrderStatus.inLocker, OrderStatus.awaitsDeposit, OrderStatus.quoteReady);

export const isCompoundedOrder = ({ request_workflow_id }: Order) => Number(request_workflow_id) === 2;

/** Whether the user has to choose one of the quotes for a compounded medicine. */
export const hasQuotes = (order: Order) =>
  hasStatus(order, OrderStatus.prescriptionInReview) && isCompoundedOrder(order);

/** Whether the order is confirmed, but not yet on its way. */
export const isInPreparation = (order: Pick<Order, 'status_id'>) =>
  hasStatus(
    order,
    OrderStatus.confirmed,
    OrderStatus.picking,
    OrderStatus.packed,
    OrderStatus.readyToShip,
    OrderStatus.awaitsCollection,
    OrderStatus.compounding,
  );

/** An order can be cancelled until it is confirmed, and again once its delivery is postponed. */
export function canCancel(order: Order): boolean {
  if (isOn(order.is_editing)) return false;
  if (hasStatus(order, OrderStatus.placed) && String(order.status_st) === '1') return true;
  return Boolean(order.new_dt_delivery) && isInPreparation(order);
}

/** While the pharmacy's change awaits an answer, the button that opens it is always shown. */
export const showsFooterButton = (order: Order) =>
  isOn(order.is_editing) ||
  (isOn(order.st_show_footer) &&
    !awaitsPayment(order) &&
    !hasStatus(
      order,
      OrderStatus.awaitsCollection,
      OrderStatus.prescriptionSent,
      OrderStatus.prescriptionInReview,
      OrderStatus.quoteReady,
      OrderStatus.compounding,
    ));

export const hasReceipt = (order: Order) =>
  !['req_enviado', 'aguardando_pgto', 'em_negociacao'].includes(order.status_code ?? '') &&
  !isCompoundedOrder(order);

export const canBeShared = ({ request_type_id }: Order) => Number(request_type_id) !== 7;

export type FooterAction = 'negotiate' | 'chat' | 'close' | 'compound' | 'orderAgain';

/** The action and the label of the footer button. */
export function footerOf(order: Order): { action: FooterAction; label: string } {
  if (isOn(order.is_editing)) return { action: 'negotiate', label: 'Verificar alteração' };
  if (isOn(order.st_chat_delivery) && !hasStatus(order, OrderStatus.inLocker)) {
    return { action: 'chat', label: order.txt_chat_button || 'Abrir conversa' };
  }
  if (isOn(order.st_ret)) {
    const label = order.tp_req === 'P' ? 'Já retirei o meu pedido' : 'Já recebi o meu pedido';
    return { action: 'close', label };
  }
  return { action: isCompoundedOrder(order) ? 'compound' : 'orderAgain', label: 'Pedir de novo' };
}
