/*
 * Flips whether balances are shown, starting with true. Two toggles cancel each other out, so a
 * caller that needs a certain value must look at the current one first.
 */
import type { ActionOf } from './actions';

export const Types = { TOGGLE_SHOW_BALANCE: 'card/TOGGLE_SHOW_BALANCE' } as const;

export interface BalanceState {
  /** The wallet shows its balances instead of hiding them. */
  showBalance: boolean;
}

const initialState: BalanceState = { showBalance: true };

export const Creators = { toggleShowBalance: () => ({ type: Types.TOGGLE_SHOW_BALANCE }) };

export default function balance(
  state: BalanceState = initialState,
  action: ActionOf<typeof Creators>,
): BalanceState {
  return action.type === Types.TOGGLE_SHOW_BALANCE ? { ...state, showBalance: !state.showBalance } : state;
}
