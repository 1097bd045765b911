import type { PickUpPoint, SavedAddress } from '../../../types/addresses';
import type { DeliveryChoice } from '../../../types/delivery';
import type { Numeric } from '../../../types/values';

/** A row of the list of pick-up points or of saved addresses. */
export type ListedPlace = { isPickUp: true; place: PickUpPoint } | { isPickUp: false; place: SavedAddress };

/** Turns a listed place into the delivery choice; an id means that this exam or vaccine is being booked. */
export function deliveryDTO(listed: ListedPlace, examId?: Numeric, vaccineId?: Numeric): DeliveryChoice {
  if (listed.isPickUp) {
    const { nm, id, lat, lng, uf, pid, city_id } = listed.place;
    return { type: 'pickUp', id, local: nm, lat, lng, uf, pid, city_id };
  }
  const { place } = listed;
  return {
    address_id: place.id,
    name: place.contact_name,
    number: place.contact_phone,
    local: place.address_name,
    address: place.address,
    address_cep: place.cep,
    lat: place.lat,
    lng: place.lng,
    uf: place.uf,
    pid: place.pid,
    st_verified_location: place.st_verified_location,
    city_id: place.city_id,
    city_name: place.city_name,
    tx: place.taxa_entrega,
    tx_exam: examId ? place.taxa_exame : null,
    pid_exam: examId ? place.pid_exam : null,
    tx_vaccine: vaccineId ? place.taxa_vacina : null,
    pid_vaccine: vaccineId ? place.pid_vaccine : null,
  };
}
