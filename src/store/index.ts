import { AppState } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Dispatch, Store, UnknownAction } from 'redux';
import * as fileStore from '../platform/fileStore';
import { onStoredElsewhere } from '../platform/keyValueStore';
import { connectStore } from '../services/storeLink';
import { createStore } from './createStore';
import type { RootState } from './rootReducer';

export type { RootState } from './rootReducer';

export const { store, persistor, catchUp } = createStore(fileStore);
connectStore(store);
// Whoever leaves or reloads right after a tap finds it saved, and whoever comes from another tab finds its cart.
AppState.addEventListener('change', state => {
  if (state === 'active') catchUp();
  else persistor.flush();
});
onStoredElsewhere(() => {
  if (AppState.currentState === 'active') catchUp();
});

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<Dispatch<UnknownAction>>();
/** For what is only read when something is pressed: nothing is drawn again for its changes. */
export const useAppStore = useStore.withTypes<Store<RootState, UnknownAction>>();
