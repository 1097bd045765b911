/*
 * Holds the people for whom a refund can be requested, and the state of loading them.
 * `fetchRefundPeople` turns the loading flag on; `setRefundPeople` or `onErrorRefundPeople` turns
 * it off again.
 */
import type { RefundPerson } from '../types/user';
import type { ActionOf } from './actions';

export const Types = {
  GET_REFUND_PEOPLE: 'refund/GET_REFUND_PEOPLE',
  SET_REFUND_PEOPLE: 'refund/SET_REFUND_PEOPLE',
  ERROR_REFUND_PEOPLE: 'refund/ERROR_REFUND_PEOPLE',
} as const;

export interface RefundState {
  loading_refund_persons: boolean;
  /** The user first, then the dependents. */
  refund_people: RefundPerson[];
  error: string | null;
}

const initialState: RefundState = { loading_refund_persons: false, refund_people: [], error: null };

export const Creators = {
  fetchRefundPeople: () => ({ type: Types.GET_REFUND_PEOPLE }),
  setRefundPeople: (refund_people: RefundPerson[]) => ({
    type: Types.SET_REFUND_PEOPLE,
    payload: { refund_people },
  }),
  onErrorRefundPeople: (error: string) => ({ type: Types.ERROR_REFUND_PEOPLE, payload: { error } }),
};

export default function refund(
  state: RefundState = initialState,
  action: ActionOf<typeof Creators>,
): RefundState {
  switch (action.type) {
    case Types.GET_REFUND_PEOPLE:
      // The known people and the last error stay during a reload, so the list doesn't go empty
      // meanwhile.
      return { ...state, loading_refund_persons: true };
    case Types.SET_REFUND_PEOPLE:
      // Built without spreading the state, because these three fields are all of it. A field added
      // to `RefundState` has to be set here too.
      return {
        refund_people: action.payload.refund_people,
        error: null,
        loading_refund_persons: false,
      };
    case Types.ERROR_REFUND_PEOPLE:
      // Keeps the known people: without them, a purchase for a child would be requested in the employee's name.
      return { ...state, error: action.payload.error, loading_refund_persons: false };
    default:
      return state;
  }
}
