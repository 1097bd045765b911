/*
 * Imitates a places search over a fixed table of streets. The autocomplete turns typed text into
 * at most five predictions, whose `place_id` carries all that the details request needs, so
 * nothing is stored between the two.
 */
import { type Street, streets } from '../data/places';
import type { Route } from '../routes';

/** Places autocomplete and details. A place's id is its street's position in the table and the house number. */
export const places: Route[] = [
  [
    'GET',
    '/autocomplete/json',
    (_, { query }) => ({ status: 'OK', predictions: predict(query.input ?? '') }),
  ],
  [
    'GET',
    '/details/json',
    (_, { query }) => {
      // "12-340" is house 340 in the street at position 12; "12-" has no house number.
      const [index, number] = (query.place_id ?? '').split('-');
      const street = streets[Number(index)];
      return street ? { status: 'OK', result: details(street, number) } : { status: 'NOT_FOUND' };
    },
  ],
];

/**
 * NFD splits "ã" into "a" and a combining mark, which is then dropped: "São" becomes "sao".
 */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

function predict(input: string) {
  const isPostcode = /^\d{5}-?\d/.test(input);
  // Digits at the end are the house number: "Rua Augusta, 120" gives "120" and leaves the words
  // "rua" and "augusta".
  const number = isPostcode ? '' : (/\d+\s*$/.exec(input)?.[0].trim() ?? '');
  const words = plain(number ? input.replace(/[\s,]*\d+\s*$/, '') : input)
    .split(/[\s,]+/)
    .filter(Boolean);
  // The position is noted before filtering, because the id must point into the full table.
  return streets
    .map((street, index) => ({ street, index }))
    .filter(({ street }) => {
      if (isPostcode) return street.postcode.startsWith(input);
      const text = plain(`${street.name} ${street.district} ${street.city}`);
      // `every` is true for an empty list, so without the length check blank input would match all
      // streets.
      return words.length > 0 && words.every(word => text.includes(word));
    })
    .slice(0, 5)
    .map(({ street, index }) => ({
      place_id: `${index}-${number}`,
      description: describe(street, number),
      structured_formatting: {
        main_text: number ? `${street.name}, ${number}` : street.name,
        secondary_text: `${street.district}, ${street.city} - ${street.uf}, Brasil`,
      },
    }));
}

const describe = ({ name, district, city, uf }: Street, number: string) =>
  `${number ? `${name}, ${number}` : name} - ${district}, ${city} - ${uf}, Brasil`;

function details(street: Street, number: string) {
  // The short name repeats the long one unless given, as for "Brasil" and "BR".
  const component = (type: string, long_name: string, short_name = long_name) => ({
    types: [type, 'political'],
    long_name,
    short_name,
  });
  return {
    formatted_address: describe(street, number),
    geometry: { location: { lat: street.lat, lng: street.lng } },
    address_components: [
      ...(number ? [component('street_number', number)] : []),
      component('route', street.name),
      component('administrative_area_level_4', street.district),
      component('administrative_area_level_2', street.city),
      component('administrative_area_level_1', street.uf, street.uf),
      component('country', 'Brasil', 'BR'),
      component('postal_code', street.postcode),
    ],
  };
}
