import { useStore } from 'react-redux';
import { fetchSections } from '../../services/delivery';
import type { RootState } from '../../store';
import { serveCart } from '../../store/cartRules/deliveryChoice';
import type { PickUpPoint, SavedAddress } from '../../types/addresses';
import type { DeliveryChoice } from '../../types/delivery';

// When a new place asks whether the cart may be emptied. A place from the lists asks by `isConflict`, a new or
// changed address by its partner alone; then the service is asked about both with `useLosesCart`.

/**
 * Whether the cart's products can't come along to the new place: another partner serves it, or the same one in
 * another state, where prices differ.
 */
export function isConflict(
  current: DeliveryChoice | null,
  { id, pid, uf }: Pick<SavedAddress | PickUpPoint, 'id' | 'pid' | 'uf'>,
): boolean {
  if (!current) return false;
  const isSamePartner = Boolean(pid) && pid === current.pid;
  return !(isSamePartner && (id === current.address_id || uf === current.uf));
}

/** Whether another partner serves the address that was just saved. */
export const changesPartner = (current: DeliveryChoice | null, place: DeliveryChoice) =>
  !!current && current.pid !== place.pid;

/**
 * Tells whether a place with the same main pharmacy would still empty the cart: products of a second pharmacy
 * can't go everywhere where the first one delivers. Only then the service has to be asked; while it doesn't
 * answer, nothing speaks against the place.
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
