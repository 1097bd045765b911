import { applyMiddleware, compose, legacy_createStore, type UnknownAction } from 'redux';
import { type PersistConfig, persistReducer, persistStore, type Storage } from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2';
import createSagaMiddleware from 'redux-saga';
import { effects } from './effects';
import { freeze } from './freeze';
import { type RootState, rootReducer } from './rootReducer';

/** The slices that survive a restart. */
const persisted: (keyof RootState)[] = ['persistedCart', 'cart', 'user', 'refund', 'location', 'store'];

/** Redux DevTools, where a browser has them. */
const inspected = (): typeof compose =>
  // biome-ignore lint/suspicious/noExplicitAny: the extension's own global
  (globalThis as any).__REDUX_DEVTOOLS_EXTENSION_COMPOSE__?.({ name: 'Saluvia' }) ?? compose;

export function createStore(storage: Storage) {
  const config: PersistConfig<RootState> = {
    key: 'saluvia',
    keyPrefix: '',
    storage,
    whitelist: persisted,
    // Of the saved form. A field that an older version didn't save keeps its initial value.
    version: 1,
    stateReconciler: autoMergeLevel2,
    // However slow the phone: with a limit it would go on empty and write that over the record.
    timeout: 0,
    // Milliseconds. A tap shows its answer before the whole cart is written.
    throttle: 100,
  };
  const restored = persistReducer<RootState, UnknownAction>(config, rootReducer);
  const reducer: typeof restored = __DEV__ ? (state, action) => freeze(restored(state, action)) : restored;

  const sagas = createSagaMiddleware();
  const enhance = __DEV__ ? inspected() : compose;
  const store = legacy_createStore(reducer, enhance(applyMiddleware(sagas)));
  sagas.run(effects);
  return { store, persistor: persistStore(store) };
}
