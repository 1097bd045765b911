/*
 * Keeps the state and the city chosen for the club, each null until it is chosen. The setters work
 * independently, so a new UF leaves the city as it is.
 */
import type { ClubCityOption, ClubStateOption } from '../types/club';
import type { ActionOf } from './actions';

/**
 * The prefix is `saluClub`, whereas the slice is called `saluClube` in the root state.
 */
export const Types = {
  SET_UF: 'saluClub/SET_UF',
  SET_CITY: 'saluClub/SET_CITY',
  RESET: 'saluClub/RESET',
} as const;

/** The place chosen on the club's screens. */
export interface SaluClubeState {
  my_uf: ClubStateOption | null;
  my_city: ClubCityOption | null;
}

const initialState: SaluClubeState = { my_uf: null, my_city: null };

export const Creators = {
  setSaluClubUF: (uf: ClubStateOption | null) => ({ type: Types.SET_UF, payload: { uf } }),
  setSaluClubCity: (city: ClubCityOption | null) => ({ type: Types.SET_CITY, payload: { city } }),
  resetSaluClub: () => ({ type: Types.RESET }),
};

export default function saluClube(
  state: SaluClubeState = initialState,
  action: ActionOf<typeof Creators>,
): SaluClubeState {
  switch (action.type) {
    case Types.SET_UF:
      return { ...state, my_uf: action.payload.uf };
    case Types.SET_CITY:
      return { ...state, my_city: action.payload.city };
    case Types.RESET:
      // Returns the same object each time, so a second reset in a row changes no reference.
      return initialState;
    default:
      return state;
  }
}
