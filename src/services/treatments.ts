import type { MedicineSchedule, TreatmentRecord } from '../types/treatments';
import { isOn } from '../utils/amounts';
import { ApiV2 } from './clients';
import { type Dosing, matchReminders, treatmentChanges } from './doseSchedule';
import { reportError } from './errorReport';
import { checkDone, readList, readReply, withLists } from './replies';
import { getUserId } from './userData';

/** What a medicine's reminders are made from, whether it was just composed or comes from the service. */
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

/** The user's treatments; nothing when they never had one. */
async function getTreatments(userId: string | null): Promise<TreatmentRecord[] | undefined> {
  const { data } = await ApiV2.get('/treatments', { params: { user_id: userId } });
  const reply = readReply<{ treatments?: unknown } | undefined>(data);
  const list = reply?.treatments;
  // Whatever isn't listed falls silent, so nonsense must not pass for an empty list.
  if (!reply || (list && !Array.isArray(list))) throw new Error('The treatments can’t be read');
  return list
    ? readList<TreatmentRecord>(list)
        .filter(({ medicines }) => Array.isArray(medicines))
        .map(treatment => withLists(treatment, 'medicines'))
    : undefined;
}

/** The user's treatments, whose reminders then follow the list; nothing when they never had one. */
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

/** The ids of a treatment's medicines among those that are new on the service; nothing when one isn't there. */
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

/** Nobody knows whether the treatment was saved. */
export class Unanswered extends Error {}

/**
 * A way to save one treatment, once however often it is tried: a try whose answer was lost may have been done, and
 * the next one looks before it sends anything. Answers the medicines' ids, in their order; fails when it wasn't
 * saved, or nobody knows.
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
      // Only the list tells whether it was done.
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
