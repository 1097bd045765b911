/*
 * Holds a changed order, the user's answers to its lines and the totals that follow from them. The
 * reducer only stores results: `GET_PURCHASE` clears the slice, `SAVE_INFO` fills it,
 * `UPDATE_LIST` replaces the lines and `SET_TOTAL` the totals. Actions for a single line change
 * nothing here; sagas turn them into a new list.
 */
import type { NegotiationInfo, NegotiationLine } from '../types/orders';
import type { StoreInfo } from '../types/store';
import type { Numeric } from '../types/values';
import type { ActionOf } from './actions';

export const Types = {
  GET_PURCHASE: 'negotiation/GET_PURCHASE',
  SAVE_INFO: 'negotiation/SAVE_INFO',
  LOAD_FAILED: 'negotiation/LOAD_FAILED',
  UPDATE_LIST: 'negotiation/UPDATE_LIST',
  SET_TOTAL: 'negotiation/SET_TOTAL',
  ON_ADD: 'negotiation/ON_ADD',
  ON_SUBSTRACT: 'negotiation/ON_SUBSTRACT',
  SET_SELECTED_OPTION: 'negotiation/SET_SELECTED_OPTION',
  SET_ACTION: 'negotiation/SET_ACTION',
} as const;

/** Totals of the lines that are neither removed nor refused. */
export interface NegotiationTotals {
  cartTotal: number;
  totalValidProducts: number;
  totalSubsidyValue: number;
  hasCoverage: boolean;
}

/** An order that the pharmacy has changed, while the user answers. */
export interface NegotiationState extends NegotiationTotals {
  /** Id of the order that was last opened. */
  purchaseId: Numeric | null;
  /**
   * Null until the order has loaded, and still null after a failed load.
   */
  info: NegotiationInfo | null;
  list: NegotiationLine[];
  store: StoreInfo | null;
  /** Flips with every update of the list. */
  updateList: boolean;
  loading: boolean;
  hasFailed: boolean;
}

const initialState: NegotiationState = {
  purchaseId: null,
  info: null,
  list: [],
  store: null,
  cartTotal: 0,
  totalValidProducts: 0,
  totalSubsidyValue: 0,
  hasCoverage: false,
  updateList: false,
  loading: false,
  hasFailed: false,
};

export const Creators = {
  getPurchase: (purchaseId: Numeric) => ({ type: Types.GET_PURCHASE, payload: { purchaseId } }),
  setPurchaseInfo: ({ store, info, list }: Pick<NegotiationState, 'store' | 'info' | 'list'>) => ({
    type: Types.SAVE_INFO,
    payload: { store, info, list },
  }),
  onLoadFailed: () => ({ type: Types.LOAD_FAILED }),
  updateList: (list: NegotiationLine[]) => ({ type: Types.UPDATE_LIST, payload: { list } }),
  // Carries the list along with the totals, so that both change in one step. `SET_TOTAL` starts no
  // saga; sending the list by `UPDATE_LIST` instead would start the calculation again without end.
  setTotalPrice: (totals: NegotiationTotals & { list: NegotiationLine[] }) => ({
    type: Types.SET_TOTAL,
    payload: totals,
  }),
  onAdd: (index: number) => ({ type: Types.ON_ADD, payload: { index } }),
  onSubstract: (index: number) => ({ type: Types.ON_SUBSTRACT, payload: { index } }),
  setSelectedOption: (index: number, option: number) => ({
    type: Types.SET_SELECTED_OPTION,
    payload: { index, option },
  }),
  /** A accepts the line, R refuses it. */
  setAction: (index: number, userAction: 'A' | 'R') => ({
    type: Types.SET_ACTION,
    payload: { index, userAction },
  }),
};

export default function negotiation(
  state: NegotiationState = initialState,
  action: ActionOf<typeof Creators>,
): NegotiationState {
  switch (action.type) {
    case Types.GET_PURCHASE:
      // Starts from `initialState` rather than `state`, so that lines, totals and a failure of the
      // order opened before don't appear under the new id.
      return { ...initialState, purchaseId: action.payload.purchaseId, loading: true };
    case Types.SAVE_INFO:
      return { ...state, ...action.payload, loading: false };
    case Types.LOAD_FAILED:
      // `purchaseId` stays, so it's still known which order failed to load.
      return { ...state, loading: false, hasFailed: true };
    case Types.UPDATE_LIST:
      return { ...state, list: action.payload.list, updateList: !state.updateList };
    case Types.SET_TOTAL:
      return { ...state, ...action.payload };
    default:
      // `ON_ADD`, `ON_SUBSTRACT`, `SET_SELECTED_OPTION` and `SET_ACTION` end here as well: the
      // state stays the same object until their sagas put `UPDATE_LIST`.
      return state;
  }
}
