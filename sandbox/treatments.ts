import type { MedicineSchedule, TreatmentRecord } from '../src/types/treatments';
import { type Handler, Reply, success } from './routes';
import { nextId } from './state';

export type SavedTreatment = TreatmentRecord & { user_id: number };

/** Ids of medicines start here, far from those of reminders, which count from 0. */
const FIRST_MEDICINE = 900_000;

/** A medicine as the list holds it: missing values are the text "null", and the times of day one text. */
const listed = (medicine: MedicineSchedule): MedicineSchedule => ({
  ...medicine,
  number_days: medicine.number_days ?? 'null',
  notes: medicine.notes || 'null',
  arr_hours_range: String(medicine.arr_hours_range),
});

/** Lists a user's treatments; `null` in place of an empty list. */
export const listTreatments: Handler = ({ treatments }, { query }) => {
  const own = treatments.filter(({ user_id }) => user_id === Number(query.user_id));
  const list = own.map(({ medicines, ...treatment }) => ({ ...treatment, medicines: medicines.map(listed) }));
  return success({ treatments: list.length > 0 ? list : null });
};

export const saveTreatment: Handler = (state, { query, body }) => {
  if (!body.medicines?.length) return new Reply(400);
  const medicines = body.medicines.map((medicine: MedicineSchedule) => ({
    ...medicine,
    user_medicine_id: FIRST_MEDICINE + nextId(state),
  }));
  state.treatments.push({
    user_id: Number(query.user_id),
    // A medicine on its own belongs to no treatment.
    treatment_id: body.treatment_name ? nextId(state) : null,
    treatment_name: body.treatment_name,
    medicines,
  });
  const ids = medicines.map(({ user_medicine_id }: MedicineSchedule) => user_medicine_id).join();
  const saved = { success: 'true', medicines_id: ids };
  return { ...saved, data: saved };
};

export const removeTreatment: Handler = (state, { query }) => {
  const isMeant = ({ treatment_id, medicines }: SavedTreatment) =>
    query.treatment_id
      ? String(treatment_id) === query.treatment_id
      : medicines.some(({ user_medicine_id }) => String(user_medicine_id) === query.medicine_id);
  if (!state.treatments.some(isMeant)) return new Reply(404);
  state.treatments = state.treatments.filter(treatment => !isMeant(treatment));
  return success();
};
