import { type Route, success } from '../routes';

/** Rooms of the chats about orders. Their messages come from another service, which the sandbox lacks. */
export const chat: Route[] = [
  ['POST', '/chatapi', (_, { body }) => success({ roomId: `pedido-${body.channel.pedidoId}` })],
];
