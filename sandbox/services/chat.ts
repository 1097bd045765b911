import { type Route, success } from '../routes';

/** Rooms of the chats about orders. The messages are another service's, which nothing plays here. */
export const chat: Route[] = [
  ['POST', '/chatapi', (_, { body }) => success({ roomId: `pedido-${body.channel.pedidoId}` })],
];
