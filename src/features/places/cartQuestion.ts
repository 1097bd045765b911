import { useStore } from 'react-redux';
import { fetchSections } from '../../services/delivery';
import type { RootState } from '../../store';
import { serveCart } from '../../store/cartRules/deliveryChoice';
import type { DeliveryChoice } from '../../types/delivery';

// Decides whether the user is asked to empty the cart for a new delivery place. `isConflict` compares it with the cart's
// place; if it finds nothing, `useLosesCart` checks the cart's pharmacy.

/** The place whose prices the cart has: without a current place, the one that the pharmacies were loaded for. */
export const placeOfCart = ({ persistedCart, cart }: RootState) =>
  persistedCart.delivery ?? cart.sectionsPlace;

/**
 * Whether the cart can't be kept for the new place, because another partner serves it, or the same partner in another state,
 * where prices differ.
 */
export const isConflict = (
  current: DeliveryChoice | null,
  { pid, uf }: Pick<DeliveryChoice, 'pid' | 'uf'>,
): boolean => !!current && !(pid && pid === current.pid && uf === current.uf);

/**
 * Returns a function that tells whether a place with the same main pharmacy empties the cart all the same, because the cart
 * is from another pharmacy that doesn't deliver there. Only such carts need a request; if it fails, the place is accepted.
 */
export function useLosesCart() {
  const { getState } = useStore<RootState>();
  return (place: DeliveryChoice): false | Promise<boolean> => {
    const { cart, persistedCart } = getState();
    if (cart.cart.length === 0 || cart.partner_id === place.pid) return false;
    return fetchSections(place, persistedCart.my_card).then(
      sections => !serveCart(sections, cart),
      () => false,
    );
  };
}
