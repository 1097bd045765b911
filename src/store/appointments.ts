/*
 * Keeps three independent lists of booking notices. The creators all carry their list in the same
 * payload field, so the action's type alone decides which one the reducer replaces. Nothing is
 * merged: a caller that adds one entry must pass the earlier ones too.
 */
import type { BookingNoticeEntry } from '../types/health';
import type { ActionOf } from './actions';

export const Types = {
  SET_APPOINTMENTS: 'card/SET_APPOINTMENTS',
  SET_EXAM_APPOINTMENTS: 'card/SET_EXAM_APPOINTMENTS',
  SET_VACCINE_APPOINTMENTS: 'card/SET_VACCINE_APPOINTMENTS',
} as const;

export interface AppointmentsState {
  /** Online consultations with notices scheduled on the phone; the other two lists hold exams and vaccines. */
  list: BookingNoticeEntry[];
  exam_list: BookingNoticeEntry[];
  vaccine_list: BookingNoticeEntry[];
}

const initialState: AppointmentsState = { list: [], exam_list: [], vaccine_list: [] };

export const Creators = {
  setAppointments: (list: BookingNoticeEntry[]) => ({ type: Types.SET_APPOINTMENTS, payload: { list } }),
  setExamAppointments: (list: BookingNoticeEntry[]) => ({
    type: Types.SET_EXAM_APPOINTMENTS,
    payload: { list },
  }),
  setVaccineAppointments: (list: BookingNoticeEntry[]) => ({
    type: Types.SET_VACCINE_APPOINTMENTS,
    payload: { list },
  }),
};

export default function appointments(
  state: AppointmentsState = initialState,
  action: ActionOf<typeof Creators>,
): AppointmentsState {
  switch (action.type) {
    case Types.SET_APPOINTMENTS:
      return { ...state, list: action.payload.list };
    case Types.SET_EXAM_APPOINTMENTS:
      // Assigned by name, since the payload calls its field `list` here too; spreading it into the
      // state, as some reducers do, would overwrite the consultations.
      return { ...state, exam_list: action.payload.list };
    case Types.SET_VACCINE_APPOINTMENTS:
      return { ...state, vaccine_list: action.payload.list };
    default:
      return state;
  }
}
