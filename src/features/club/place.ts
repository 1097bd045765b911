import type { ClubPlace } from '../../services/club';
import type { SaluClubeState } from '../../store/saluClube';
import type { ClubPlan } from '../../types/club';
import type { DeliveryChoice } from '../../types/delivery';

/** The place whose plans are offered: the one chosen on the club's screens, or else the delivery place. */
export function resolveClubLocation(delivery: DeliveryChoice | null, chosen: SaluClubeState): ClubPlace {
  const { my_uf, my_city } = chosen;
  // The choice counts only once it includes a city.
  if (my_uf && my_city) return { uf: my_uf.value, cityId: my_city.value };
  return { uf: delivery?.uf, cityId: delivery?.city_id };
}

/** "Campinas-SP", or the state alone. */
export const locationInfo = ({ nameCity, uf }: Pick<ClubPlan, 'nameCity' | 'uf'>) =>
  [nameCity, uf].filter(Boolean).join('-');

/** An order's fields for the delivery place: an address, or the store of a pick-up point. */
export const orderPlace = (delivery: DeliveryChoice | null) =>
  delivery?.type === 'pickUp' ? { store_id: delivery.id } : { address_id: delivery?.address_id };
