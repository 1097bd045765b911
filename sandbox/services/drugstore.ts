/*
 * Answers requests about prices, cities, special products and refunds, handing all but three of
 * them to handlers in the topic modules. The three answered here read fixed tables and ignore the
 * state, so they give the same answer however often they are asked.
 */
import { listRefundPeople } from '../benefits';
import { answerChange } from '../changes';
import { citiesByState } from '../data/places';
import { treatmentCategories, treatments } from '../data/treatments';
import { enrol, listEnrolments } from '../enrolments';
import { listPeriods, readExtract } from '../extract';
import { chargeFee } from '../orderPayments';
import { competitorPrices } from '../productPage';
import { askRefund, attachReceipt, listRefunds, pendingValueCode, readPixKey } from '../refunds';
import { type Handler, type Route, success } from '../routes';

const listCities: Handler = (_, { query }) => {
  // The code is put in capitals before the lookup, so "sp" finds the same row as "SP". A missing
  // or unknown one gives an empty list, not an error.
  const cities = citiesByState[query.uf?.toUpperCase()] ?? [];
  return success({ cities: cities.map(([id, na_city]) => ({ id, na_city })) });
};

/**
 * The query holds text, so the id is made a number before the strict comparison. Without an id
 * this is NaN, which equals nothing, and the list comes out empty.
 */
const listTreatments: Handler = (_, { query }) =>
  success({ data: treatments.filter(({ category_id }) => category_id === Number(query.category_id)) });

/** Pharmacy prices, cities, special products, the companies' benefit. */
export const drugstore: Route[] = [
  ['GET', '/store/drugstore-prices', competitorPrices],
  ['GET', '/partner/get-cities-by-uf', listCities],
  ['GET', '/partner/special-product-categories', () => success({ data: treatmentCategories })],
  ['GET', '/partner/special-products', listTreatments],
  ['GET', '/partner/special-product-subscription', listEnrolments],
  ['POST', '/partner/special-product-subscription', enrol],
  ['GET', '/store/refund-request-persons', listRefundPeople],
  ['GET', '/store/refund-requests', listRefunds],
  ['POST', '/store/refund-request', askRefund],
  ['PUT', '/store/refund-request', attachReceipt],
  ['POST', '/refund/generate-refund-request-pix', pendingValueCode],
  ['GET', '/store/user-invoice', readExtract],
  ['GET', '/store/user-invoice-periods', listPeriods],
  ['GET', '/store/pix-info', readPixKey],
  ['POST', '/store/generate-request-other-payments', chargeFee],
  ['POST', '/partner/order-request-change', answerChange],
];
