import { isAxiosError } from 'axios';
import type { ItemLimit, OrderReply } from '../../../services/orders';
import { isRefused, readList } from '../../../services/replies';
import { isOff, isOn } from '../../../utils/amounts';

/** What the orders service said of an order. */
export type OrderAnswer =
  | { is: 'made'; id: number; isStoreClosed: boolean }
  /** The service had an order with this mark already, and made no other one. */
  | { is: 'known' }
  | {
      /**
       * refused: there is no order.
       * unclear: there may be one, because the answer doesn't tell.
       * lost: there may be one, because no answer came.
       */
      is: 'refused' | 'unclear' | 'lost';
      /** For the buyer. */
      title: string;
      text: string;
      /** The reply names an order without a valid number. */
      hasBadId?: boolean;
      /** The failure of the request. */
      cause?: unknown;
    };

const orderFailed = 'Ocorreu um erro ao realizar o pedido. Tente novamente.';
const orderUnknown =
  'Tivemos um problema ao receber a confirmação de envio do seu pedido. Verifique sua lista de pedidos.';

export function readAnswer({ success, data, errors, message }: OrderReply): OrderAnswer {
  if (Array.isArray(errors) && errors[0]?.error === 'Pedido duplicado') return { is: 'known' };
  const id = Number.parseInt(String(data?.requestId), 10);
  if (id > 0) return { is: 'made', id, isStoreClosed: isOff(data?.store_open) };
  const reason = readReason(errors);
  const description = readDescription(message);
  const said = data ? description || reason : reason || description;
  // Without a reason, `success: false` proves nothing: the order may exist.
  if (id === 0 || (!data && reason) || (success === false && said)) {
    return { is: 'refused', title: data ? 'Saluvia' : 'Erro', text: said || orderFailed };
  }
  // This may not come from the service at all, but from the sign-in page of a hotel's network.
  if (!data) return { is: 'unclear', title: 'Saluvia', text: orderUnknown };
  const text = 'Ocorreu um erro durante o envio do pedido. Verifique sua lista de pedidos.';
  return { is: 'unclear', title: 'Saluvia', text, hasBadId: true };
}

const readDescription = (message: OrderReply['message']) =>
  typeof message?.description === 'string' ? message.description : '';

/** Why the service refuses the order, or `undefined` if it gives no reason. */
function readReason(errors: OrderReply['errors']): string | undefined {
  const [first, rule] = Array.isArray(errors) ? [errors[0], undefined] : [errors, errors?.rule];
  if (typeof first?.error !== 'string' || !first.error) return undefined;
  if (first.error.trim() !== 'Limite de itens cobertos excedido') return first.error;
  const exceeded = readList<ItemLimit>(rule).filter(each => isOn(each.exceeded_limit));
  const limits = exceeded.map(({ nm, quantity_limit }) => `${nm} - limite: ${quantity_limit}`);
  return ['Limite mensal excedido para os seguintes itens:', ...limits].join('\n\n');
}

export function readFailure(cause: unknown): OrderAnswer {
  const response = isAxiosError<OrderReply>(cause) ? cause.response : undefined;
  if (isRefused(cause)) {
    const text = readDescription(response?.data?.message) || orderFailed;
    return { is: 'refused', title: 'Saluvia', text, cause };
  }
  const isLost = isAxiosError(cause) && (!response || response.status === 504);
  return { is: isLost ? 'lost' : 'unclear', title: 'Saluvia', text: orderUnknown, cause };
}
