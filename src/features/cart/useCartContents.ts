import { useAppSelector } from '../../store';
import { cartContents } from './cartContents';
import { mainButtonText } from './checks';

/** What the cart screen draws. */
export function useCartContents(isFirstStep: boolean) {
  const cart = useAppSelector(state => state.cart);
  const persistedCart = useAppSelector(state => state.persistedCart);
  const store = useAppSelector(state => state.store);
  const user = useAppSelector(state => state.user);
  const location = useAppSelector(state => state.location);
  const state = { cart, persistedCart, store, user, location };
  const contents = cartContents(state);
  return { contents, buttonText: mainButtonText({ ...state, totals: contents }, isFirstStep) };
}
