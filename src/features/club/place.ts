import type { ClubPlace } from '../../services/club';
import type { SaluClubeState } from '../../store/saluClube';
import type { DeliveryChoice } from '../../types/delivery';

/** Whose plans are offered: at the place chosen on the club's screens, or else where deliveries go. */
export function resolveClubLocation(delivery: DeliveryChoice | null, chosen: SaluClubeState): ClubPlace {
  const { my_uf, my_city } = chosen;
  // A state alone names no place.
  if (my_uf && my_city) return { uf: my_uf.value, cityId: my_city.value };
  return { uf: delivery?.uf, cityId: delivery?.city_id };
}

/** "Campinas-SP", or the state alone. */
export const locationInfo = ({ nameCity, uf }: { nameCity?: string; uf: string }) =>
  nameCity ? `${nameCity}-${uf}` : uf;

/** What an order says of the place: an address, or the store of a pick-up point. */
export const orderPlace = (delivery: DeliveryChoice | null) =>
  delivery?.type === 'pickUp' ? { store_id: delivery.id } : { address_id: delivery?.address_id };
