/*
 * Loads data through the services while the replies contain bad entries, and checks that the
 * results hold records only. An interceptor on each client passes the replies through `spoil`;
 * each row of the table then calls a service function, and `count` walks through what it returns.
 * A row has to produce at least one list of records, so a function that drops everything fails
 * too. The stored user is shared state, so rows that depend on a certain user set it through `as`
 * just before they load.
 */
import type { AxiosResponse } from 'axios';
import { ean } from '../../sandbox/catalogue';
import { accessToken } from '../../sandbox/credentials';
import { products } from '../../sandbox/data/products';
import { setItem } from '../platform/keyValueStore';
import { localServices } from '../testing/localServices';
import type { UserRecord } from '../types/user';
import { fetchBookingCoupons, fetchCoupons } from './activeCoupons';
import { fetchCities, fetchPickUpPoints, fetchSavedAddresses } from './addresses';
import { getBanners } from './banners';
import {
  getRefundDependents,
  getSubsidyRequests,
  getTransactionHistory,
  getTransactionIntervals,
} from './benefits';
import {
  fetchBookings,
  fetchHealthItems,
  fetchOffers,
  fetchProfessional,
  fetchProfessionals,
  fetchSpecialities,
} from './bookings';
import * as clients from './clients';
import { fetchClubPartners, fetchClubPlans, fetchClubRegions, fetchSignatures } from './club';
import { getCompanyActivationTypes } from './companies';
import { getDrugstoresPrices } from './competitorPrices';
import { fetchCompoundedDelivery, fetchSections } from './delivery';
import { getDependents } from './family';
import { fetchFeatureNews } from './featureNews';
import { fetchDiseases } from './health';
import { getFaqQuestions } from './help';
import { fetchActiveCoupons, fetchHomeProducts, fetchMainMenu } from './home';
import { getBula } from './leaflets';
import { getMemberCard } from './memberCard';
import { fetchHowItWorks, fetchPartnerStores, findEmployee } from './membership';
import { fetchChangedOrder, getCompoundedPartners } from './orderChanges';
import {
  fetchCancelReasons,
  fetchItemsToBuyAgain,
  fetchPurchaseList,
  getLastOrders,
  readOrder,
} from './orders';
import { searchCompanies } from './partnerLeads';
import { fetchPaymentMethods, fetchSavedCards } from './payments';
import { fetchStoreInfo } from './pharmacyStores';
import { fetchTracking } from './postalTracking';
import { fetchOrderPrescriptions } from './prescriptions';
import { fetchGenerics, fetchNearbyPrices } from './priceCommunity';
import { fetchRelateds, listGroup, type SearchFilters, searchProducts, suggestNames } from './productSearch';
import { fetchByBarcode, fetchPresentation } from './products';
import { fetchGenericEquivalents, fetchRelatedProducts } from './relatedProducts';
import { fetchFavorites, saveFavorite } from './savedProducts';
import { getSchedules } from './scheduledPurchases';
import { getSpecialProductsByCategory } from './specialProducts';
import { getUserDataFromServer } from './userData';

localServices();

/**
 * Arrays pass as records too, so a list of lists is spoilt and counted like a list of objects.
 */
const isRecord = (value: unknown) => typeof value === 'object' && value !== null;

/** Adds entries that aren't records to every list of records. */
function spoil(value: unknown): unknown {
  // Bad entries go to both ends, so code that looks only at the first entry meets one as well: `[{
  // a: 1 }]` becomes `[null, { a: 1 }, 'x']`. An empty list, or one of plain values such as `[1,
  // 2]`, stays as it is, because there a text or a number may be a proper entry.
  if (Array.isArray(value)) return value.some(isRecord) ? [null, ...value.map(spoil), 'x'] : value;
  return isRecord(value)
    ? Object.fromEntries(Object.entries(value as object).map(([key, field]) => [key, spoil(field)]))
    : value;
}

/** How many lists of records there are, and how many of them hold something else. */
function count(value: unknown): [lists: number, spoilt: number] {
  // Adds up the pairs of all nested values, then the value's own. For `{ a: [{}, null], b: [1] }`
  // the result is `[1, 1]`: `a` is a list of records that holds something else, and `b` isn't a
  // list of records.
  if (!isRecord(value)) return [0, 0];
  const inner = Object.values(value as object).map(count);
  // A list without a single record isn't counted at all, neither as a list nor as spoilt. If a
  // function returns nothing but such lists, the first number stays 0 and the test fails on that.
  const isList = Array.isArray(value) && value.some(isRecord);
  return inner.reduce<[number, number]>(
    ([lists, spoilt], [more, bad]) => [lists + more, spoilt + bad],
    [Number(isList), Number(isList && !value.every(isRecord))],
  );
}

// Runs once for the whole table: interceptors add up, so registering them before each test would
// spoil the replies again and again.
beforeAll(async () => {
  for (const client of Object.values(clients)) {
    // The module also exports values that aren't clients, such as the request options `reading`.
    if (!('interceptors' in client)) continue;
    // Replaces only the body and keeps the status and headers. Interceptors for responses run in
    // the order they were added, so those a client already has still see the body unspoilt. Failed
    // requests pass by unchanged, as no handler for errors is given.
    client.interceptors.response.use((reply: AxiosResponse) => ({ ...reply, data: spoil(reply.data) }));
  }
  await setItem('@Saluvia: access_token', accessToken({ id: 101 }));
  await setItem('@Saluvia: user_id', '101');
  await setItem('@Saluvia: user_ic', '10');
});

const delivery = { address_id: 3001, uf: 'SP', lat: -23.5535, lng: -46.6546, pid: 1 };
/**
 * `never` fits every parameter type, so this one object can stand for the different section types
 * that the functions ask for, with only the fields given here.
 */
const section = { id: 1, partner_id: 1, request_type_id: 1 } as never;
const user = { id: 101, ic: 10 } as UserRecord;
const asker = { delivery, section, user };
const filters: SearchFilters = {
  term: 'paracetamol',
  aisleId: null,
  sponsorId: null,
  sortOrder: 0,
  express: 0,
  bestSellers: 0,
  promotions: 0,
  isTreatment: false,
};

/**
 * Wraps a loader so that the user is stored when the test runs, not when the table is built. It
 * changes the user's id and company only; the access token is left alone.
 */
const as = (userId: string) => (load: () => Promise<unknown>) => async () => {
  await setItem('@Saluvia: user_id', userId);
  await setItem('@Saluvia: user_ic', '10');
  return load();
};
/** User 112 has used their benefit, and 108 has an order in each status. */
const asEmployee = as('112');
const asBuyer = as('108');

// The rows hold functions, so nothing is requested before a row's own test. Some rows first
// prepare what they need: a favourite is saved before the favourites are loaded, a professional's
// id is taken from the list of professionals, and the tracking code comes from order 5118. Where a
// row falls back to `[]`, a missing result doesn't pass unnoticed, because an empty list counts as
// no list.
test.each<[string, () => Promise<unknown>]>([
  ['the main menu', () => fetchMainMenu(101, { delivery, sections: [section] }, 601)],
  ['the home’s products', () => fetchHomeProducts(user, { delivery, sections: [section] })],
  ['banners', () => getBanners([1])],
  ['the last orders', () => getLastOrders()],
  ['active coupons', () => fetchActiveCoupons(101)],
  ['news', () => fetchFeatureNews('userv2/messages-modal?id=2')],
  ['a search', () => searchProducts(asker, filters)],
  [
    'a search without a company',
    () => setItem('@Saluvia: user_ic', '0').then(() => searchProducts(asker, filters)),
  ],
  ['names', () => suggestNames(asker, null, 'para')],
  ['aisles', () => listGroup(1, 1)],
  [
    'products that go with a result',
    () => fetchRelateds(asker, filters, { cat_ids: [1], active_principles: [], presentation_ids: [] }),
  ],
  ['a presentation', async () => (await fetchPresentation(1001, 1, delivery)).data],
  ['a bar code', () => fetchByBarcode(ean(products[0]), 1, delivery)],
  ['equivalents', () => fetchGenericEquivalents(1001, asker, {})],
  ['a category', () => fetchRelatedProducts('products-by-category', 1001, 1, 'SP')],
  ['generics', () => fetchGenerics('SP', 1001)],
  ['prices around', () => fetchNearbyPrices(1001, delivery)],
  ['a leaflet', () => getBula(1001)],
  ['specialities', fetchSpecialities],
  ['professionals', () => fetchProfessionals(1)],
  [
    'a professional’s hours',
    async () => fetchProfessional((await fetchProfessionals(1)).days[0].data[0].health_professional_id),
  ],
  ['exams', () => fetchHealthItems('exam', delivery)],
  ['laboratories', () => fetchOffers('exam', 1, delivery)],
  ['booked vaccines', () => fetchBookings('vaccine')],
  ['chronic diseases', fetchDiseases],
  ['the club’s partners', () => fetchClubPartners({ uf: 'SP' })],
  ['the club’s places', fetchClubRegions],
  ['the club’s plans', () => fetchClubPlans(1, { uf: 'SP' })],
  ['signed plans', () => fetchSignatures(101)],
  ['favourites', () => saveFavorite(1001, true, {}, 1).then(fetchFavorites)],
  ['scheduled purchases', getSchedules],
  ['questions', getFaqQuestions],
  ['free treatments', () => getSpecialProductsByCategory(1)],
  ['companies', getCompanyActivationTypes],
  ['partner companies', searchCompanies],
  ['ways to pay a subscription', () => findEmployee('217.384.956-55')],
  ['partner stores', () => fetchPartnerStores(1, delivery)],
  ['pick-up points', () => fetchPickUpPoints(101, 10)],
  ['the family', asEmployee(getDependents)],
  ['the member card', asEmployee(getMemberCard)],
  ['people with a subsidy', asEmployee(getRefundDependents)],
  ['requests to the benefit', asEmployee(() => getSubsidyRequests(null))],
  ['the extract', asEmployee(getTransactionHistory)],
  ['the extract’s months', asEmployee(getTransactionIntervals)],
  ['the list of orders', asBuyer(() => fetchPurchaseList('A'))],
  ['an order', asBuyer(() => readOrder(5129))],
  ['reasons to cancel', asBuyer(fetchCancelReasons)],
  ['what is bought again', asBuyer(() => fetchItemsToBuyAgain(5106, 1, 'SP'))],
  ['a changed order', asBuyer(() => fetchChangedOrder(5111))],
  ['quotes', asBuyer(() => getCompoundedPartners({ id: 5126 }))],
  ['an order’s prescriptions', asBuyer(() => fetchOrderPrescriptions(5129))],
  [
    'an order’s way by post',
    asBuyer(async () => fetchTracking((await readOrder(5118)).ds_tracking_code ?? '')),
  ],
  [
    'ways of delivery',
    // `forecast_info` keeps bad entries, since each position in it has its own meaning.
    asBuyer(async () => (await fetchSections(delivery, null)).map(({ forecast_info, ...each }) => each)),
  ],
  ['ways to get a compounded medicine', asBuyer(async () => (await fetchCompoundedDelivery(delivery)) ?? [])],
  ['addresses', as('101')(() => fetchSavedAddresses(101))],
  ['ways to pay', asBuyer(() => fetchPaymentMethods(601))],
  ['a pharmacy’s settings', asBuyer(() => fetchStoreInfo(601))],
  ['cards', as('101')(fetchSavedCards)],
  ['coupons', as('101')(() => fetchCoupons({ isActive: true }))],
  ['coupons for exams', as('101')(() => fetchBookingCoupons('101', 'E'))],
  ['prices elsewhere', () => getDrugstoresPrices(ean(products[0]), 'SP')],
  ['steps to a subscription', fetchHowItWorks],
  ['the user', as('101')(async () => (await getUserDataFromServer())?.dd)],
  ['cities', () => fetchCities('SP')],
])('one bad entry hides none of %s', async (_, load) => {
  // A service function that stumbles over a bad entry rejects here, which fails the row before
  // anything is counted.
  const [lists, spoilt] = count(await load());
  // Guards the next check, which an empty result would meet without proving anything.
  expect(lists).toBeGreaterThan(0);
  expect(spoilt).toBe(0);
});
