import type { ActionOf } from './actions';

export const Types = { PRESCRIPTION: 'tutorial/prescription' } as const;

export interface TutorialState {
  /** 1 once the user has seen how to leave a prescription in a locker. */
  prescription: number;
}

const initialState: TutorialState = { prescription: 0 };

export const Creators = { seePrescription: () => ({ type: Types.PRESCRIPTION }) };

export default function tutorial(
  state: TutorialState = initialState,
  action: ActionOf<typeof Creators>,
): TutorialState {
  return action.type === Types.PRESCRIPTION ? { ...state, prescription: 1 } : state;
}
