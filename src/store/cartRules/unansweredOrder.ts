import type { CartItem } from '../../types/cart';
import type { Units } from './cartLine';

/** Products and quantities: carts with the same ones are the same purchase. */
export const contentsOf = (lines: Units[]) =>
  lines
    .map(({ ia, qtd }) => `${qtd}x${ia}`)
    .sort()
    .join(' ');

/** The products and quantities that such a text names. */
export const unitsIn = (contents: string): Units[] =>
  contents.split(' ').map(part => {
    const [qtd, ia] = part.split('x').map(Number);
    return { ia, qtd };
  });

/**
 * An order of these lines that was sent and never answered: it may exist. Whoever sends the lines again uses the same
 * mark, by which the orders service knows it.
 */
export const unansweredOrder = <Sent>(cart: { cart: CartItem[]; sentOrders: Record<string, Sent> }) =>
  cart.sentOrders[contentsOf(cart.cart)] as Sent | undefined;
