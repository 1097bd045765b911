import type { MedicineSchedule, TreatmentRecord } from '../types/treatments';
import { isOn } from '../utils/amounts';
import { ApiV2 } from './clients';
import { type Dosing, matchReminders, treatmentChanges } from './doseSchedule';
import { reportError } from './errorReport';
import { checkDone, readList, readReply, withLists } from './replies';
import { getUserId } from './userData';

/** The data for a medicine's reminders. The medicine comes from the form or from the service. */
export const dosingOf = (medicine: MedicineSchedule, id = medicine.user_medicine_id): Dosing => ({
  medicine_id: id ?? '',
  medicine_name: medicine.medicine_name,
  continuous: isOn(medicine.continuous_use) ? 1 : 0,
  number_days: Number.parseInt(String(medicine.number_days), 10) || 0,
  days: [
    medicine.use_sunday,
    medicine.use_monday,
    medicine.use_tuesday,
    medicine.use_wednesday,
    medicine.use_thursday,
    medicine.use_friday,
    medicine.use_saturday,
  ].map(day => (isOn(day) ? 1 : 0)),
  arr_hours_range: [medicine.arr_hours_range ?? []].flat().join().split(',').filter(Boolean),
});

/** The user's treatments; `undefined` if they never had one. */
async function getTreatments(userId: string | null): Promise<TreatmentRecord[] | undefined> {
  const { data } = await ApiV2.get('/treatments', { params: { user_id: userId } });
  const reply = readReply<{ treatments?: unknown } | undefined>(data);
  const list = reply?.treatments;
  // Reminders of unlisted medicines are ended, so an unreadable reply must not count as an empty list.
  if (!reply || (list && !Array.isArray(list))) throw new Error('The treatments can’t be read');
  return list
    ? readList<TreatmentRecord>(list)
        .filter(({ medicines }) => Array.isArray(medicines))
        .map(treatment => withLists(treatment, 'medicines'))
    : undefined;
}

/** Loads the user's treatments and updates the reminders to match; `undefined` if they never had one. */
export async function loadTreatments(): Promise<TreatmentRecord[] | undefined> {
  const changesBefore = treatmentChanges();
  const userId = await getUserId();
  const treatments = await getTreatments(userId);
  const medicines = medicinesOf(treatments)
    .filter(({ user_medicine_id }) => user_medicine_id)
    .map(medicine => dosingOf(medicine));
  matchReminders(medicines, changesBefore).catch(cause => reportError('Erro renovar lembretes', cause));
  return treatments;
}

const medicinesOf = (treatments: TreatmentRecord[] = []) => treatments.flatMap(({ medicines }) => medicines);

/** The ids of the treatment's medicines, if all of them are listed now and weren't `known` before. */
function findNew(listed: MedicineSchedule[], known: Set<string>, treatment: TreatmentRecord) {
  const fresh = listed.filter(({ user_medicine_id }) => !known.has(String(user_medicine_id)));
  const ids = treatment.medicines.map(({ medicine_name }) => {
    const place = fresh.findIndex(each => each.medicine_name === medicine_name);
    return place < 0 ? undefined : String(fresh.splice(place, 1)[0].user_medicine_id);
  });
  return ids.every(id => id !== undefined) ? ids : undefined;
}

async function postTreatment(treatment: TreatmentRecord, userId: string | null) {
  const { data } = await ApiV2.post('/treatments', treatment, { params: { user_id: userId } });
  const reply = data?.data ?? data;
  if (String(reply?.success) !== 'true') throw new Error('The treatment was refused');
  return String(reply.medicines_id ?? '')
    .split(',')
    .filter(Boolean);
}

/** Thrown if it isn't known whether the treatment was saved. */
export class Unanswered extends Error {}

/**
 * Returns a function that saves one treatment only once, however often it is called: if an answer was lost, the next
 * call first looks for the treatment on the service. It returns the medicines' ids, in their order. It throws if the
 * treatment wasn't saved, and `Unanswered` if that isn't known.
 */
export function treatmentSaver() {
  let known: Set<string> | undefined;
  return async (treatment: TreatmentRecord): Promise<string[]> => {
    const userId = await getUserId();
    const before = medicinesOf(await getTreatments(userId));
    const found = known && findNew(before, known, treatment);
    if (found) return found;
    const first = known ?? new Set(before.map(({ user_medicine_id }) => String(user_medicine_id)));
    known = first;
    try {
      const ids = await postTreatment(treatment, userId);
      if (ids.length === treatment.medicines.length) return ids;
    } catch {
      // Only the list of treatments tells whether it was saved.
    }
    const now = await getTreatments(userId).catch(({ message }) => {
      throw new Unanswered(message);
    });
    const ids = findNew(medicinesOf(now), first, treatment);
    if (!ids) throw new Error('The treatment wasn’t saved');
    return ids;
  };
}

/** Deletes a treatment, or the single medicine that is listed without one. */
export async function deleteTreatment({ treatment_id, medicines }: TreatmentRecord) {
  const params = treatment_id ? { treatment_id } : { medicine_id: medicines[0]?.user_medicine_id };
  const { data } = await ApiV2.delete('/treatments', { params });
  checkDone(data);
}
