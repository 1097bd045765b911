import { applyMiddleware, compose, legacy_createStore, type UnknownAction } from 'redux';
import { type PersistConfig, persistReducer, persistStore, REHYDRATE, type Storage } from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2';
import createSagaMiddleware from 'redux-saga';
import { samePlace } from '../utils/samePlace';
import { Creators as AppActions } from './app';
import { Creators as CartActions } from './cart';
import { effects } from './effects';
import { freeze } from './freeze';
import { changesOf, mergeFiles, readRecord } from './otherTabs';
import { Creators as PersistedCartActions } from './persistedCart';
import { Creators as DraftActions } from './prescriptionDrafts';
import { type RootState, rootReducer } from './rootReducer';

/** The slices that survive a restart. */
const persisted: (keyof RootState)[] = [
  'persistedCart',
  'cart',
  'user',
  'refund',
  'location',
  'store',
  'appointments',
];

/** The saved slices as one text, to tell whether any has changed. */
const contentsOf = (state: RootState) => JSON.stringify(persisted.map(slice => state[slice]));

/** Connects the Redux DevTools, if the browser has them. */
const inspected = (): typeof compose =>
  // biome-ignore lint/suspicious/noExplicitAny: the extension's own global
  (globalThis as any).__REDUX_DEVTOOLS_EXTENSION_COMPOSE__?.({ name: 'Saluvia' }) ?? compose;

export function createStore(storage: Storage & { isShared?: boolean }) {
  /** The record as this tab last read or wrote it. */
  let known: string | null = null;
  /** The contents that this tab last saved or merged; undefined while it may have changes of its own to save. */
  let settled: string | undefined;
  const shared: Storage = {
    ...storage,
    getItem: async key => {
      known = await storage.getItem(key);
      return known;
    },
    setItem: async (key, value) => {
      if (await catchUp()) return persistor.flush();
      // The record holds each slice as JSON, so this gives the same text as `contentsOf`.
      const record = JSON.parse(value);
      const contents = `[${persisted.map(slice => record[slice])}]`;
      // A tab sees the writes of others late. If it saved what it has only merged, it could undo a newer one.
      if (contents === settled) return;
      const before = known;
      known = value;
      settled = contents;
      try {
        await storage.setItem(key, value);
      } catch (cause) {
        // The storage is full and keeps the old record, which mustn't be taken for another tab's change.
        known = before;
        settled = undefined;
        throw cause;
      }
    },
  };
  const config: PersistConfig<RootState> = {
    key: 'saluvia',
    keyPrefix: '',
    storage: storage.isShared ? shared : storage,
    whitelist: persisted,
    // Version of the record's format. Fields that an older record lacks keep their initial value.
    version: 1,
    stateReconciler: autoMergeLevel2,
    // No timeout: after one, a slow phone would start with an empty state and save that over the record.
    timeout: 0,
    // Milliseconds. Delays saving, so that the result of a tap is drawn before the whole cart is written.
    throttle: 100,
  };
  const restored = persistReducer<RootState, UnknownAction>(config, rootReducer);
  const reducer: typeof restored = __DEV__ ? (state, action) => freeze(restored(state, action)) : restored;

  const sagas = createSagaMiddleware();
  const enhance = __DEV__ ? inspected() : compose;
  const store = legacy_createStore(reducer, enhance(applyMiddleware(sagas)));
  sagas.run(effects);
  const persistor = persistStore(store);

  /** Merges the purchase data that another tab has changed; returns whether there were any. */
  const catchUp = async () => {
    const before = known;
    if (!storage.isShared || !persistor.getState().bootstrapped) return false;
    const stored = await storage.getItem(config.key);
    if (stored === before) return false;
    known = stored;
    const { user, persistedCart, cart } = store.getState();
    const [was, is] = [readRecord(before), readRecord(stored)];
    const payload = changesOf(was, is, user.id);
    if (!payload) return false;
    const hasOwnChanges = contentsOf(store.getState()) !== settled;
    store.dispatch({ type: REHYDRATE, key: config.key, payload });
    const draft = store.getState().prescriptionDrafts.cart;
    if (draft) {
      store.dispatch(DraftActions.changeDraft('cart', { ...draft, list: mergeFiles(draft.list, was, is) }));
    }
    // The other tab may show another pharmacy's products.
    store.dispatch(CartActions.setSection(cart.sectionIndex));
    const { delivery } = store.getState().persistedCart;
    if (!samePlace(persistedCart.delivery, delivery)) {
      store.dispatch(PersistedCartActions.setDelivery(delivery));
      store.dispatch(AppActions.placeChosen());
    }
    settled = hasOwnChanges ? undefined : contentsOf(store.getState());
    return true;
  };
  return { store, persistor, catchUp };
}
