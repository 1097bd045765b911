/*
 * Keeps the signed-in user's record, which may arrive in parts: every action except the reset
 * merges its payload over the fields already there. Only the reset removes fields.
 */
import type { UserRecord } from '../types/user';
import type { ActionOf } from './actions';

export const Types = {
  SET_UF: 'user/SET_UF',
  SET_BIRTH_DATE: 'user/SET_BIRTH_DATE',
  SET_USER: 'user/SET_USER',
  RESET_USER: 'user/RESET_USER',
} as const;

export interface UserState extends UserRecord {
  birthDate: string;
  created: boolean;
}

const initialState: UserState = { id: 0, ic: 0, uf: '', birthDate: '', created: false };

export const Creators = {
  setUf: (uf: string) => ({ type: Types.SET_UF, payload: { uf } }),
  setBirthDate: (birthDate: string) => ({ type: Types.SET_BIRTH_DATE, payload: { birthDate } }),
  setUser: (user: Partial<UserRecord>) => ({ type: Types.SET_USER, payload: { user } }),
  resetUser: () => ({ type: Types.RESET_USER }),
};

export default function user(state: UserState = initialState, action: ActionOf<typeof Creators>): UserState {
  switch (action.type) {
    // Both payloads name their field as the state does, so one spread serves the two actions.
    case Types.SET_UF:
    case Types.SET_BIRTH_DATE:
      return { ...state, ...action.payload };
    case Types.SET_USER: {
      // Drops the password's digest, which the server also sends: this slice is saved on the device.
      const { ps, ...record } = action.payload.user as Partial<UserRecord> & { ps?: string };
      // With `{ id: 1, uf: 'DF' }` stored, `{ nm: 'Ana' }` adds the name and keeps the rest. A
      // field that is present but undefined does overwrite the old value.
      return { ...state, ...record };
    }
    case Types.RESET_USER:
      return { ...initialState };
    default:
      return state;
  }
}
