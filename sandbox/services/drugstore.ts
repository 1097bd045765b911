import { listRefundPeople } from '../benefits';
import { answerChange } from '../changes';
import { citiesByState } from '../data/places';
import { treatmentCategories, treatments } from '../data/treatments';
import { chargeFee } from '../orderPayments';
import { competitorPrices } from '../productPage';
import { type Handler, type Route, success } from '../routes';

const listCities: Handler = (_, { query }) => {
  const cities = citiesByState[query.uf?.toUpperCase()] ?? [];
  return success({ cities: cities.map(([id, na_city]) => ({ id, na_city })) });
};

const listTreatments: Handler = (_, { query }) =>
  success({ data: treatments.filter(({ category_id }) => category_id === Number(query.category_id)) });

/** Pharmacy prices, cities, special products. */
export const drugstore: Route[] = [
  ['GET', '/store/drugstore-prices', competitorPrices],
  ['GET', '/partner/get-cities-by-uf', listCities],
  ['GET', '/partner/special-product-categories', () => success({ data: treatmentCategories })],
  ['GET', '/partner/special-products', listTreatments],
  ['GET', '/store/refund-request-persons', listRefundPeople],
  ['POST', '/store/generate-request-other-payments', chargeFee],
  ['POST', '/partner/order-request-change', answerChange],
];
