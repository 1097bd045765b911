import { useStore } from 'react-redux';
import { fetchSections } from '../../services/delivery';
import type { RootState } from '../../store';
import { serveCart } from '../../store/cartRules/deliveryChoice';
import type { PickUpPoint, SavedAddress } from '../../types/addresses';
import type { DeliveryChoice } from '../../types/delivery';

// Decides whether the user is asked to empty the cart for a new delivery place. Places from the lists are checked with
// `isConflict`, new or changed addresses with `changesPartner`; if these find nothing, `useLosesCart` checks both.

/**
 * Whether the cart can't be kept for the new place, because another partner serves it, or the same partner in another state,
 * where prices differ.
 */
export function isConflict(
  current: DeliveryChoice | null,
  { id, pid, uf }: Pick<SavedAddress | PickUpPoint, 'id' | 'pid' | 'uf'>,
): boolean {
  if (!current) return false;
  const isSamePartner = Boolean(pid) && pid === current.pid;
  return !(isSamePartner && (id === current.address_id || uf === current.uf));
}

/** Whether the address that was just saved is served by another partner than the current place. */
export const changesPartner = (current: DeliveryChoice | null, place: DeliveryChoice) =>
  !!current && current.pid !== place.pid;

/**
 * Returns a function that tells whether a place with the same main pharmacy empties the cart all the same, because the cart
 * is from another pharmacy that doesn't deliver there. Only such carts need a request; if it fails, the place is accepted.
 */
export function useLosesCart() {
  const { getState } = useStore<RootState>();
  return (place: DeliveryChoice): false | Promise<boolean> => {
    const { cart, persistedCart } = getState();
    if (!persistedCart.delivery || cart.cart.length === 0 || cart.partner_id === place.pid) return false;
    return fetchSections(place, persistedCart.my_card).then(
      sections => !serveCart(sections, cart),
      () => false,
    );
  };
}
