import { createContext, useContext } from 'react';
import type { CartContents } from './cartContents';

/** `obs` is the buyer's note to the pharmacy. */
type Value = CartContents & { obs: string; setObs: (note: string) => void };

/** The cart's contents, for the blocks of the cart screen's two steps. */
export const CartContext = createContext<Value | null>(null);

export function useCartContext(): Value {
  const value = useContext(CartContext);
  if (!value) throw new Error('Only the cart screen holds these blocks');
  return value;
}
