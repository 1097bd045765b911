import type {
  AddressSaveReply,
  AddressSaveRequest,
  PickUpPoint,
  PositionAddress,
  PostalAddress,
  SavedAddress,
} from '../types/addresses';
import type { DeliveryChoice } from '../types/delivery';
import type { SelectOption } from '../types/forms';
import type { Position, UserRecord } from '../types/user';
import type { Numeric } from '../types/values';
import { settings } from '../utils/settings';
import { DrugstoreApi, MainApi } from './clients';
import { readList, readRecords, readReply, requireList } from './replies';

/** The company's pick-up points, nearest first when the position is known. */
export async function fetchPickUpPoints(
  userId: number,
  clientId: number,
  { lat, lng }: Position = { lat: 0, lng: 0 },
): Promise<PickUpPoint[]> {
  const params = { tp: 'p', pg: 1, tpg: 999999, iu: userId, lat, lng, ic: clientId };
  return readRecords((await MainApi.get('/beneficio/get-stores-from-request-v2', { params })).data);
}

/** The user's saved addresses, with the fees of an exam or a vaccine if its id is given. */
export async function fetchSavedAddresses(
  userId: number,
  examId?: Numeric,
  vaccineId?: Numeric,
): Promise<SavedAddress[]> {
  const visit = examId
    ? { exam_configuration_id: examId }
    : { vaccine_configuration_id: vaccineId || undefined };
  const params = { iu: userId, is: -1, verify_partner_id: 0, ...visit };
  return readRecords((await MainApi.get('/user/address-v2', { params })).data);
}

/** Whether the place is missing among the user's places, since it was deleted on another phone; false if they don't load. */
export async function isDeleted(place: DeliveryChoice, user: UserRecord): Promise<boolean> {
  const isPickUp = place.type === 'pickUp';
  const request = isPickUp ? fetchPickUpPoints(user.id, user.ic) : fetchSavedAddresses(user.id);
  const places = await request.catch(() => undefined);
  return !!places && !places.some(({ id }) => id === (isPickUp ? place.id : place.address_id));
}

/** If the request fails, the address may still be deleted: it counts as deleted if it is no longer listed. */
export async function deleteAddress(userId: number, id: number): Promise<void> {
  try {
    readReply((await MainApi.delete('/user/address', { data: { iu: userId, id } })).data);
  } catch (failure) {
    const left = await fetchSavedAddresses(userId).catch(() => undefined);
    if (!left || left.some(address => address.id === id)) throw failure;
  }
}

/** Returns the address's id, the partner that serves it and its fees, which the reply holds beside `dd`. */
export async function saveAddress(address: AddressSaveRequest): Promise<AddressSaveReply> {
  const { data } = await MainApi.post('/userv2/address-v2', address);
  readReply(data);
  return data;
}

const lookupHeaders = { key: settings.ADDRESS_LOOKUP_KEY };

export async function fetchPositionAddress({ lat, lng }: Position): Promise<PositionAddress | undefined> {
  const request = { params: { lat, lng }, headers: lookupHeaders };
  return readRecords<PositionAddress>((await MainApi.get('/user/end-by-lat-lng', request)).data)[0];
}

/** The address of a postcode (8 digits); `undefined` if the postcode is unknown. */
export async function fetchPostalAddress(cep: string): Promise<PostalAddress | undefined> {
  const request = { params: { cep }, headers: lookupHeaders };
  const { data } = await MainApi.get('/userv2/address-by-postal-code', request);
  return readList<PostalAddress>(data?.dd)[0];
}

/** The cities of a state as options: city id and name. */
export async function fetchCities(uf: string): Promise<SelectOption<number>[]> {
  const { data } = await DrugstoreApi.get('/partner/get-cities-by-uf', { params: { uf } });
  const { cities } = readReply<{ cities?: unknown }>(data);
  return requireList<{ id: number; na_city: string }>(cities).map(({ id, na_city }) => ({
    value: id,
    name: na_city,
  }));
}
