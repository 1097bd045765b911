import { createContext, useContext } from 'react';
import type { CartContents } from './cartContents';

/** `obs` is the buyer's note to the pharmacy. */
type Value = CartContents & { obs: string; setObs: (note: string) => void };

/** What the cart screen tells the blocks of its two steps. */
export const CartContext = createContext<Value | null>(null);

export function useCartContext(): Value {
  const value = useContext(CartContext);
  if (!value) throw new Error('Only the cart screen holds these blocks');
  return value;
}
