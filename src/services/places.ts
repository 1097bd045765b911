/*
 * Suggests addresses for a typed text and loads the details of the chosen one from Google's places
 * service. A prediction from `findPlaces` is handed back to `fetchPlaceDetails`, which needs its
 * id for the request and its description for the result.
 */
import { getItem } from '../platform/keyValueStore';
import type { PlaceDetails, PlacePrediction } from '../types/addresses';
import { settings } from '../utils/settings';
import { placesClient } from './clients';
import { readList, requireList } from './replies';

/** Adds the hyphen to a postcode, without which the service doesn't find it. */
export const verifyInput = (text: string) => text.replace(/^(\d{5})(?=\d)/, '$1-');

async function lastLocation() {
  const stored = await getItem('last_location');
  // Without a stored location the search is centred on 0,0.
  const { latitude, longitude } = stored ? JSON.parse(stored) : { latitude: 0, longitude: 0 };
  return `${latitude},${longitude}`;
}

/** Places whose address begins with the text. */
export async function findPlaces(text: string): Promise<PlacePrediction[]> {
  // `verifyInput` turns "01310100" into "01310-100", and does so from the sixth digit on; a text
  // that already has the hyphen stays as it is.
  const params = {
    input: verifyInput(text),
    location: await lastLocation(),
    region: 'BR',
    radius: 10000,
    language: 'pt-BR',
    key: settings.GOOGLE_PLACES_KEY,
  };
  return requireList((await placesClient.get('/autocomplete/json', { params })).data?.predictions);
}

/** Fails if the service no longer knows the place. */
export async function fetchPlaceDetails({ place_id, description }: PlacePrediction): Promise<PlaceDetails> {
  const params = {
    place_id,
    language: 'pt-BR',
    fields: 'formatted_address,geometry,address_component',
    key: settings.GOOGLE_PLACES_KEY,
  };
  const { data } = await placesClient.get('/details/json', { params });
  // The service can report a failure in the body of a successful response, so the body's own
  // status goes into the error.
  if (!data?.result?.geometry) throw new Error(`No details: ${data?.status}`);
  const { address_components, ...details } = data.result;
  return { ...details, address_components: readList(address_components), description };
}
