import { getItem } from '../platform/keyValueStore';
import type { Numeric } from '../types/values';
import { ChatApi, MainApi, reading } from './clients';
import { getUserId } from './userData';

/** The room of an order's chat. Fails without an answer. */
export async function fetchChatRoom(pedidoId: Numeric): Promise<string> {
  const email = await getItem('@Saluvia: user_email');
  const { data } = await ChatApi.post(
    '/chatapi',
    {
      usuario: { tipoUsuario: 'CLIENTE_PEDIDO', cliente: { email } },
      channel: { tipo: 'PEDIDO', pedidoId },
    },
    // Safe to repeat: the service returns the same room.
    reading,
  );
  if (!data?.data?.roomId) throw new Error('The reply can’t be read');
  return data.data.roomId;
}

const NOTICE_LENGTH = 280;

/** Asks the services to notify the other side of the chat about a message. */
export async function notifyChat(request_id: Numeric, text: string): Promise<void> {
  const [user_id, name] = await Promise.all([getUserId(), getItem('@Saluvia: user_name')]);
  const msg = text.slice(0, NOTICE_LENGTH);
  await MainApi.post('/user/chat-notificate', { request_id, msg, title: `Saluvia - ${name}`, user_id });
}
