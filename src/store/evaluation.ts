/*
 * Keeps a counter that grows by one with `ADD_COUNTER` and returns to zero with `RESET_COUNTER`.
 * Neither action changes `openEvaluation` or `gotLocation`.
 */
import type { ActionOf } from './actions';

export const Types = {
  ADD_COUNTER: 'evaluation/ADD_COUNTER',
  RESET_COUNTER: 'evaluation/RESET_COUNTER',
} as const;

export interface EvaluationState {
  /** How often the home was loaded since the user was last invited to rate the application. */
  counter: number;
  openEvaluation: boolean;
  gotLocation: boolean;
}

const initialState: EvaluationState = { counter: 0, openEvaluation: true, gotLocation: false };

export const Creators = {
  addCounter: () => ({ type: Types.ADD_COUNTER }),
  resetCounter: () => ({ type: Types.RESET_COUNTER }),
};

export default function evaluation(
  state: EvaluationState = initialState,
  action: ActionOf<typeof Creators>,
): EvaluationState {
  switch (action.type) {
    case Types.ADD_COUNTER:
      return { ...state, counter: state.counter + 1 };
    case Types.RESET_COUNTER:
      // Resets the counter alone: returning `initialState` would also overwrite the two flags,
      // which may differ from their defaults in a state restored from storage.
      return { ...state, counter: 0 };
    default:
      return state;
  }
}
