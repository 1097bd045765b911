/*
 * Remembers which tab of the purchases page is selected, so that other code can choose it by
 * dispatching an action.
 */
import type { ActionOf } from './actions';

export const Types = { SET_INDEX: 'userMyPurchases/SET_INDEX' } as const;

export interface UserMyPurchasesState {
  /** The tab to show on the purchases page. */
  index: number;
  routes: { key: string; title: string }[];
  total: number;
  economy: number;
}

const initialState: UserMyPurchasesState = {
  index: 0,
  routes: [
    { key: 'inProgress', title: 'Em andamento' },
    { key: 'done', title: 'Finalizados' },
  ],
  total: 0,
  economy: 0,
};

export const Creators = {
  // `index` is a position in `routes`: 0 is 'inProgress' and 1 is 'done'. The reducer stores it
  // without checking the range.
  setIndex: (index: number) => ({ type: Types.SET_INDEX, payload: { index } }),
};

export default function userMyPurchases(
  state: UserMyPurchasesState = initialState,
  action: ActionOf<typeof Creators>,
): UserMyPurchasesState {
  return action.type === Types.SET_INDEX ? { ...state, index: action.payload.index } : state;
}
