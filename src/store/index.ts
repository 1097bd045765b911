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
// Saves at once when the user leaves the application, and merges another tab's cart when the user comes back.
AppState.addEventListener('change', state => {
  if (state === 'active') catchUp();
  else persistor.flush();
});
onStoredElsewhere(() => {
  if (AppState.currentState === 'active') catchUp();
});

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<Dispatch<UnknownAction>>();
/** For state that is read only in event handlers: the component isn't drawn again when it changes. */
export const useAppStore = useStore.withTypes<Store<RootState, UnknownAction>>();
