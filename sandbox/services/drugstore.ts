import { citiesByState } from '../data/places';
import { type Route, success } from '../routes';

/** Pharmacy prices, cities, special products. */
export const drugstore: Route[] = [
  [
    'GET',
    '/partner/get-cities-by-uf',
    (_, { query }) => {
      const cities = citiesByState[query.uf?.toUpperCase()] ?? [];
      return success({ cities: cities.map(([id, na_city]) => ({ id, na_city })) });
    },
  ],
];
