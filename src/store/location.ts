/*
 * Keeps the phone's position together with the progress of reading it. `GET_LOCATION` only marks
 * the start here; the saga bound to it reads the position and puts `ON_SUCCESS` or `ON_FAILURE`,
 * either of which ends the loading.
 */
import type { Position } from '../types/user';
import type { ActionOf } from './actions';

export const Types = {
  GET_LOCATION: 'location/GET_LOCATION',
  ON_SUCCESS: 'location/ON_SUCCESS',
  ON_FAILURE: 'location/ON_FAILURE',
} as const;

export interface LocationState {
  /** The phone's last known position. */
  location: Position | null;
  loading: boolean;
  error: string;
}

const initialState: LocationState = { location: null, loading: false, error: '' };

export const Creators = {
  getUserLocation: () => ({ type: Types.GET_LOCATION }),
  onSuccessUserLocation: (location: Position) => ({ type: Types.ON_SUCCESS, payload: { location } }),
  onErrorUserLocation: (error: string) => ({ type: Types.ON_FAILURE, payload: { error } }),
};

export default function app(
  state: LocationState = initialState,
  action: ActionOf<typeof Creators>,
): LocationState {
  switch (action.type) {
    case Types.GET_LOCATION:
      // Drops the old position at once, so that nobody takes it for the new one during the read.
      // The old error goes too, which is why `ON_SUCCESS` needn't clear it.
      return { ...state, loading: true, location: null, error: '' };
    case Types.ON_SUCCESS:
      return { ...state, loading: false, location: action.payload.location };
    case Types.ON_FAILURE:
      return { ...state, loading: false, location: null, error: action.payload.error };
    default:
      return state;
  }
}
