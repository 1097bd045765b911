import { call, put, select, spawn } from 'redux-saga/effects';
import { setItem } from '../platform/keyValueStore';
import { fetchDeliveringStore, fetchStoreInfo } from '../services/pharmacyStores';
import { getUserDataFromServer, getUserId } from '../services/userData';
import type { StoreInfo } from '../types/store';
import { isOn } from '../utils/amounts';
import { samePlace } from '../utils/samePlace';
import { Creators as CartActions } from './cart';
import { isRuledOut, offersInstallments } from './cartRules/payment';
import { Creators as PersistedCartActions } from './persistedCart';
import { Creators as SearchActions } from './promotionsSearch';
import type { RootState } from './rootReducer';
import { Creators as StoreActions } from './store';

/** Finds the store that serves the delivery place, or notes that none does. */
export function* getStore() {
  const userId: string | null = yield call(getUserId);
  const { persistedCart, cart }: RootState = yield select();
  const place = persistedCart.delivery;
  if (!userId || !Number.parseInt(userId, 10) || !place) return;
  if (place.type === 'pickUp') {
    yield put(SearchActions.setStore(place.id ?? null, place));
    yield call(setItem, '@Saluvia: id_store', String(place.id));
    return;
  }
  let store: number | undefined;
  try {
    store = yield call(fetchDeliveringStore, userId, cart.sections[0]?.partner_id || 0, place);
  } catch {
    // A failed request counts as no store.
  }
  const now: RootState = yield select();
  // The user has chosen another place; this effect runs again once the sections of that place have arrived.
  if (!samePlace(now.persistedCart.delivery, place)) return;
  if (!store) {
    yield put(SearchActions.setNoStores(true));
    return;
  }
  yield call(setItem, '@Saluvia: id_store', String(store));
  yield put(SearchActions.setNoStores(false));
  yield put(SearchActions.setStore(store, place));
}

const chosenStore = (state: RootState) => state.promotionsSearch.store;

/** Loads the settings and benefit balances of the chosen store, and forgets a payment that they rule out. */
export function* getStoreInfo() {
  const storeId: ReturnType<typeof chosenStore> = yield select(chosenStore);
  try {
    const store: StoreInfo = yield call(fetchStoreInfo, storeId);
    // Two action types start this effect, so a newer run doesn't always cancel the older one.
    const now: RootState = yield select();
    if (chosenStore(now) !== storeId) return;
    yield put(StoreActions.setStoreInfo(store));
    // The user has paid back what they owed, or owes something new. The cart reads that from their record.
    const owed = (id: unknown) => Number(id) || 0;
    if (owed(store.refund_request_invalidate_id) !== owed(now.user.refund_request_invalidate_id)) {
      yield spawn(getUserDataFromServer);
    }
    // Once for each purchase and pharmacy, because the buyer may choose otherwise.
    const defaultOf = [now.cart.cartNumber, store.id].join();
    if (now.persistedCart.checkLabDefaultOf !== defaultOf) {
      yield put(PersistedCartActions.setCheckLab(isOn(store.st_accept_laboratory_change), defaultOf));
    }
    if (isRuledOut(now.persistedCart.my_card, store)) yield put(PersistedCartActions.setCard(null));
    if (!offersInstallments(store, now.cart)) {
      yield put(CartActions.setInstallments(0));
      yield put(CartActions.setInterestRate(0));
    }
  } catch (cause) {
    yield put(StoreActions.onErrorStoreInfo((cause as Error).message));
  }
}
