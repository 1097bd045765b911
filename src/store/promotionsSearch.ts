/*
 * Holds the product search of the store that serves the delivery place: its filters, its results
 * and how far loading has come. REQUEST and SEARCH turn `loading` on, and a success or a failure
 * turns it off. Most of the setters merge their payload straight into the state, so the payload's
 * keys have to be the state's field names. Choosing a filter also leaves the list of aisles. RESET
 * forgets the store and the results but keeps the filters.
 */
import type { Sponsor } from '../types/cart';
import type { Corridor } from '../types/catalogue';
import type { DeliveryChoice } from '../types/delivery';
import type { ActionOf } from './actions';

export const Types = {
  REQUEST: 'promotionsSearch/REQUEST',
  SEARCH: 'promotionsSearch/SEARCH',
  STORE: 'promotionsSearch/STORE',
  NOSTORE: 'promotionsSearch/NOSTORE',
  NAMES: 'promotionsSearch/NAMES',
  GET_CATEGORIES: 'promotionsSearch/GET_CATEGORIES',
  CATEGORIES: 'promotionsSearch/CATEGORIES',
  CORRIDOR: 'promotionsSearch/CORRIDOR',
  LOADING: 'promotionsSearch/LOADING',
  LOADSUCCESS: 'promotionsSearch/LOADSUCCESS',
  SUCCESS: 'promotionsSearch/SUCCESS',
  FAILURE: 'promotionsSearch/FAILURE',
  LASTDATE: 'promotionsSearch/LASTDATE',
  LASTNUMBER: 'promotionsSearch/LASTNUMBER',
  SUM: 'promotionsSearch/SUM',
  EXPRESS_DELIVERY: 'promotionsSearch/EXPRESS_DELIVERY',
  BEST_SELLERS: 'promotionsSearch/BEST_SELLERS',
  PROMOTIONS: 'promotionsSearch/PROMOTIONS',
  SEARCH_TERM: 'promotionsSearch/SEARCH_TERM',
  SHOW_AISLES: 'promotionsSearch/SHOW_AISLES',
  RESET: 'promotionsSearch/RESET',
} as const;

type StoreId = number | string | null;

/** Where and what the user searches. */
export interface PromotionsSearchState {
  /** The store that serves the delivery place; null right after the place has changed. */
  store: StoreId;
  /** The place that `store` serves: still the previous one while the store of a new place is loading. */
  storePlace: DeliveryChoice | null;
  /** No store serves the delivery place. */
  noStore: boolean;
  /** Aisle names by aisle id. */
  categories: Record<string, string>;
  selectedCorridor: Corridor | null;
  searchTerm: string;
  /** The search shows the list of aisles instead of its products. */
  showsAisles: boolean;
  /** Filters of the product list, 1 while on. */
  expressDelivery: 0 | 1;
  bestSellers: 0 | 1;
  promotions: 0 | 1;
  searchNames: string[];
  /**
   * Null before the first load and again after RESET, so readers have to check it.
   */
  prom: Record<string, unknown> | null;
  searchData: unknown[];
  lastDate: number;
  lastNumber: number;
  /**
   * The caller passes the finished number; the reducer replaces the old one and adds nothing up.
   */
  sum: number;
  /**
   * One flag for both REQUEST and SEARCH, so LOADSUCCESS as well as SUCCESS turns it off.
   */
  loading: boolean;
  error: string | null;
}

const initialState: PromotionsSearchState = {
  store: '',
  storePlace: null,
  noStore: false,
  categories: {},
  selectedCorridor: null,
  searchTerm: '',
  showsAisles: false,
  expressDelivery: 0,
  bestSellers: 0,
  promotions: 0,
  searchNames: [],
  prom: null,
  searchData: [],
  lastDate: 0,
  lastNumber: 0,
  sum: 0,
  loading: false,
  error: null,
};

export const Creators = {
  getPromotions: (type: unknown, newTreatment: unknown) => ({
    type: Types.REQUEST,
    payload: { type, newTreatment },
  }),
  /** Also loads the store's settings. */
  setStore: (store: StoreId, storePlace: DeliveryChoice | null = null) => ({
    type: Types.STORE,
    payload: { store, storePlace },
  }),
  setNoStores: (noStore: boolean) => ({ type: Types.NOSTORE, payload: { noStore } }),
  setSearchNames: (searchNames: string[]) => ({ type: Types.NAMES, payload: { searchNames } }),
  // The reducer has no case for this action, so the state stays as it is. It carries whole
  // corridors, whereas `setCategories` stores names by aisle id.
  getCategories: (categories: Corridor[]) => ({ type: Types.GET_CATEGORIES, payload: { categories } }),
  setCategories: (categories: Record<string, string>) => ({
    type: Types.CATEGORIES,
    payload: { categories },
  }),
  // Null clears the selection. Like the filters, this also hides the list of aisles.
  setCorridor: (selectedCorridor: Corridor | null) => ({
    type: Types.CORRIDOR,
    payload: { selectedCorridor },
  }),
  setLoading: (loading: boolean) => ({ type: Types.LOADING, payload: { loading } }),
  loadPromotionsSuccess: (prom: Record<string, unknown>) => ({ type: Types.LOADSUCCESS, payload: { prom } }),
  // Fills `searchData`, while `loadPromotionsSuccess` fills `prom`; neither touches the other's
  // field.
  SearchPromotionSuccess: (result: unknown[]) => ({ type: Types.SUCCESS, payload: { result } }),
  searchPromotionFailure: (error: string) => ({ type: Types.FAILURE, payload: { error } }),
  setLastDate: (date: number) => ({ type: Types.LASTDATE, payload: { date } }),
  setLastNumber: (number: number) => ({ type: Types.LASTNUMBER, payload: { number } }),
  setSum: (sum: number) => ({ type: Types.SUM, payload: { sum } }),
  setExpressDelivery: (expressDelivery: 0 | 1) => ({
    type: Types.EXPRESS_DELIVERY,
    payload: { expressDelivery },
  }),
  setBestSellers: (bestSellers: 0 | 1) => ({ type: Types.BEST_SELLERS, payload: { bestSellers } }),
  setPromotions: (promotions: 0 | 1) => ({ type: Types.PROMOTIONS, payload: { promotions } }),
  setSearchTerm: (searchTerm: string) => ({ type: Types.SEARCH_TERM, payload: { searchTerm } }),
  showAisles: (showsAisles: boolean) => ({ type: Types.SHOW_AISLES, payload: { showsAisles } }),
  resetPromotions: () => ({ type: Types.RESET }),
};

/** Action of the cart slice, which holds the sponsor whose products the search shows. */
const SET_SPONSOR = 'cart/SET_SPONSOR';

/**
 * SEARCH has no creator here and the sponsor action belongs to the cart slice, so both shapes are
 * written out for the switch to know their payloads.
 */
type Action =
  | ActionOf<typeof Creators>
  | { type: typeof Types.SEARCH }
  | { type: typeof SET_SPONSOR; payload: { sponsor: Sponsor | null } };

export default function promotionsSearch(
  state: PromotionsSearchState = initialState,
  action: Action,
): PromotionsSearchState {
  switch (action.type) {
    case Types.REQUEST:
    case Types.SEARCH:
      // The former results and the former error stay during loading. The error goes with the next
      // success or RESET.
      return { ...state, loading: true };
    case Types.LOADSUCCESS:
      return { ...state, prom: action.payload.prom, loading: false, error: null };
    case Types.SUCCESS:
      return { ...state, searchData: action.payload.result, loading: false, error: null };
    case Types.FAILURE:
      // Keeps `prom` and `searchData`, so the last good results remain beside the error.
      return { ...state, error: action.payload.error, loading: false };
    case Types.LASTDATE:
      return { ...state, lastDate: action.payload.date };
    case Types.LASTNUMBER:
      return { ...state, lastNumber: action.payload.number };
    case Types.STORE: {
      // Both fields are replaced together: `setStore(8)` without a place also sets `storePlace` to
      // null. After `setNoStores(true)`, `setStore(null, place)` turns `noStore` back to false,
      // and a following `setStore(8, place)` leaves it at that.
      const { store, storePlace } = action.payload;
      // `null` means that the store of a new place is still being looked for: `noStore` isn't known yet.
      return { ...state, store, storePlace, noStore: store === null ? false : state.noStore };
    }
    case Types.NOSTORE:
    case Types.NAMES:
    case Types.CATEGORIES:
    case Types.LOADING:
    case Types.SUM:
    case Types.SHOW_AISLES:
      // The payload of `setSum(12)` is `{ sum: 12 }`, so spreading it replaces just that field. If
      // a payload key and its field had different names, the field would silently keep its old
      // value, as a spread allows extra keys.
      return { ...state, ...action.payload };
    // Switching a filter off counts as well: `setPromotions(0)` also ends with `showsAisles`
    // false.
    case Types.CORRIDOR:
    case Types.EXPRESS_DELIVERY:
    case Types.BEST_SELLERS:
    case Types.PROMOTIONS:
    case Types.SEARCH_TERM:
      // Setting a filter, here or on another screen, shows the products instead of the aisles.
      return { ...state, ...action.payload, showsAisles: false };
    case SET_SPONSOR:
      // Removing the sponsor returns the same state object, so the list of aisles stays open if it
      // was.
      return action.payload.sponsor ? { ...state, showsAisles: false } : state;
    case Types.RESET:
      // Not simply `initialState`: the aisle names, the selected corridor, the search term, the
      // filters, `searchNames` and `showsAisles` have to survive. A new field that depends on the
      // store must be added to this list, or it outlives the store.
      return {
        ...state,
        prom: null,
        error: null,
        loading: false,
        store: '',
        storePlace: null,
        noStore: false,
        searchData: [],
        lastDate: 0,
        lastNumber: 0,
        sum: 0,
      };
    default:
      return state;
  }
}
