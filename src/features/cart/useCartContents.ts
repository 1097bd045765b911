/*
 * Reads four slices of the state and passes them to `cartContents` together, so a change in one
 * refreshes the result.
 */
import { useAppSelector } from '../../store';
import { cartContents } from './cartContents';

export function useCartContents() {
  const cart = useAppSelector(state => state.cart);
  const persistedCart = useAppSelector(state => state.persistedCart);
  const store = useAppSelector(state => state.store);
  const user = useAppSelector(state => state.user);
  return cartContents({ cart, persistedCart, store, user });
}
