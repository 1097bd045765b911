import type { StoreInfo } from '../types/store';
import type { ActionOf } from './actions';

export const Types = {
  GET_STORE_INFO: 'store/GET_STORE_INFO',
  SET_STORE_INFO: 'store/SET_STORE_INFO',
  ERROR_STORE_INFO: 'store/ERROR_STORE_INFO',
} as const;

/** The pharmacy that serves the user now. */
export interface StoreState extends StoreInfo {
  loading: boolean;
  error?: string;
}

const initialState: StoreState = {
  loading: false,
  id: 0,
  tx_min_value: 0,
  tx_max_value: '',
  vl_min_entrega: '',
  tx_juros: [],
  vl_min_purchase: 0,
};

export const Creators = {
  /** `isQuiet`: the cart stays visible while the settings load. */
  fetchStoreInfo: ({ isQuiet = false } = {}) => ({ type: Types.GET_STORE_INFO, isQuiet }),
  setStoreInfo: (store: Partial<StoreInfo>) => ({ type: Types.SET_STORE_INFO, payload: { store } }),
  onErrorStoreInfo: (error: string) => ({ type: Types.ERROR_STORE_INFO, payload: { error } }),
};

/** Sent when a store is chosen; an effect then loads its settings. */
const STORE_CHOSEN = 'promotionsSearch/STORE';

export default function storeInfo(
  state: StoreState = initialState,
  action: ActionOf<typeof Creators> | { type: typeof STORE_CHOSEN },
): StoreState {
  switch (action.type) {
    case Types.GET_STORE_INFO:
      return { ...state, loading: state.loading || !action.isQuiet };
    case STORE_CHOSEN:
      return { ...state, error: undefined };
    case Types.SET_STORE_INFO:
      // Starts from the initial state, so that no balance of the previous pharmacy stays.
      return { ...initialState, ...action.payload.store };
    case Types.ERROR_STORE_INFO:
      return { ...state, error: action.payload.error, loading: false };
    default:
      return state;
  }
}
