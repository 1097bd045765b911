import type { images } from '../../../components/images';
import type { Order } from '../../../types/orders';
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

const waiting: Record<string, Waiting> = {
  1: {
    animation: 'cart_animation',
    title: 'Aguarde o seu pedido ser confirmado pela Saluvia, esse processo pode levar algum tempo...',
  },
  24: { animation: 'doctor_prescription', title: 'A sua receita foi enviada para a nossa equipe' },
  25: {
    animation: 'compounded_prescription_analysis',
    title:
      'A sua receita está sendo analisada pela nossa equipe.\n\nEm breve você receberá o orçamento do seu pedido.',
  },
  28: {
    animation: 'time',
    title: 'Consultando fornecedor',
    description: 'Tivemos que solicitar um de seus itens em nosso fornecedor.',
  },
};

/** Only the number 0 says so; the text "0" is a status like any other. */
export const isRegistering = ({ status_id }: Order) => status_id === 0;

export function waitingOf(order: Order): Waiting | undefined {
  if (isRegistering(order)) return registering;
  const found = waiting[String(order.status_id)];
  const isUnpaidPix = order.nm_tp_pg === 'PIX' && isOn(order.st_start_message_pix_bankslip);
  return found && order.status_id === '1' ? { ...found, pix: isUnpaidPix } : found;
}

const hasStatus = ({ status_id }: Order, ...ids: string[]) => ids.includes(String(status_id));

/** A payment is still to come, or has failed. */
export const awaitsPayment = (order: Order) => hasStatus(order, '13', '16');

/** A quote, or what is left without a refused prescription, waits for the user's yes. */
export const awaitsConfirmation = (order: Order) => hasStatus(order, '25', '26', '29');

/** The details name the status on the other pages. */
export const namesStatus = (order: Order) =>
  Boolean(waitingOf(order)) || hasStatus(order, '9', '13', '16', '17', '26');

export const isCompoundedOrder = ({ request_workflow_id }: Order) => Number(request_workflow_id) === 2;

/** The quotes of a compounded medicine wait for a choice. */
export const hasQuotes = (order: Order) => hasStatus(order, '25') && isCompoundedOrder(order);

/** Cancelling is open until the order is confirmed, and again once its delivery is put off. */
export function canCancel(order: Order): boolean {
  if (isOn(order.is_editing)) return false;
  if (hasStatus(order, '1') && String(order.status_st) === '1') return true;
  return Boolean(order.new_dt_delivery) && hasStatus(order, '2', '20', '21', '22', '23', '27');
}

export function showsFooterButton({ st_show_footer, status_id, is_editing }: Order): boolean {
  // The way back to a change that waits for an answer.
  if (isOn(is_editing)) return true;
  const id = Number.parseInt(String(status_id), 10);
  return isOn(st_show_footer) && (id > 27 || (id < 24 && ![13, 16, 23].includes(id)));
}

export const hasReceipt = (order: Order) =>
  !['req_enviado', 'aguardando_pgto', 'em_negociacao'].includes(order.status_code ?? '') &&
  !isCompoundedOrder(order);

export const canBeShared = ({ request_type_id }: Order) => Number(request_type_id) !== 7;

export type FooterAction = 'negotiate' | 'chat' | 'close' | 'compound' | 'orderAgain';

/** What the user can do next with an order, and in which words. */
export function footerOf(order: Order): { action: FooterAction; label: string } {
  if (isOn(order.is_editing)) return { action: 'negotiate', label: 'Verificar alteração' };
  if (isOn(order.st_chat_delivery) && !hasStatus(order, '9')) {
    return { action: 'chat', label: order.txt_chat_button || 'Abrir conversa' };
  }
  if (isOn(order.st_ret)) {
    const label = order.tp_req === 'P' ? 'Já retirei o meu pedido' : 'Já recebi o meu pedido';
    return { action: 'close', label };
  }
  return { action: isCompoundedOrder(order) ? 'compound' : 'orderAgain', label: 'Pedir de novo' };
}
