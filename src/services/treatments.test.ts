/*
 * Checks that a treatment is saved exactly once whatever happens to the answer, and that loading
 * fails on an unreadable reply but skips single bad entries. Faults added to the local service
 * lose, spoil or refuse replies, and `loadTreatments` then shows what the service really holds.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { getItem, setItem } from '../platform/keyValueStore';
import { localServices } from '../testing/localServices';
import type { TreatmentRecord } from '../types/treatments';
import { ApiV2 } from './clients';
import { loadTreatments, treatmentSaver, Unanswered } from './treatments';

const services = localServices();
const medicine = {
  medicine_name: 'Losartana',
  continuous_use: 0,
  number_days: '3',
  hours_range: 12,
  arr_hours_range: ['08:00:00', '20:00:00'],
} as TreatmentRecord['medicines'][0];
const treatment = { treatment_name: 'Pressão', medicines: [medicine, { ...medicine, medicine_name: 'AAS' }] };
const saving = { service: 'apiv2', path: 'treatments', method: 'POST', times: 1 };

beforeEach(async () => {
  await AsyncStorage.clear();
  await setItem('@Saluvia: user_id', '101');
});

// The last column is the number of calls needed. With `late` the service has already stored the
// treatment, so one call finds it in the list; without it the first call throws and the second
// posts again.
test.each([
  ['answered', [], 1],
  ['whose answer was lost', [{ ...saving, late: true }], 1],
  ['whose answer is nonsense', [{ ...saving, status: 200, body: '<html>', late: true }], 1],
  ['that never arrived, tried again', [saving], 2],
  ['refused, tried again', [{ ...saving, status: 200, body: { success: 'false' } }], 2],
])('a treatment %s is saved once', async (_, faults, tries) => {
  // An identical treatment exists beforehand, so names alone can't identify the new medicines: the
  // ids returned must be those of the second treatment.
  await treatmentSaver()(treatment);
  for (const fault of faults) services.current.addFault({ ...fault });
  const save = treatmentSaver();
  // The retry must use the same `save`, whose closure remembers the ids known before the first
  // try.
  const ids = tries === 1 ? await save(treatment) : await save(treatment).catch(() => save(treatment));
  const listed = await loadTreatments();
  expect(listed).toHaveLength(2);
  expect(listed?.[1].medicines.map(({ user_medicine_id }) => String(user_medicine_id))).toEqual(ids);
});

test('a saved treatment whose answer and list were lost is found by the next try', async () => {
  const save = treatmentSaver();
  services.current.addFault({ ...saving, late: true });
  const ask = ApiV2.get.bind(ApiV2);
  // The first `get` lists the treatments before the post and succeeds; the second, which looks for
  // the lost answer's treatment, fails.
  jest.spyOn(ApiV2, 'get').mockImplementationOnce(ask).mockRejectedValueOnce(new Error('no connection'));
  await expect(save(treatment)).rejects.toThrow(Unanswered);
  // The ids known from the first try are an empty set, so both listed medicines count as new and
  // are returned without another post.
  expect(await save(treatment)).toHaveLength(2);
  expect(await loadTreatments()).toHaveLength(1);
});

test.each([
  ['no data', { success: true }],
  ['an invalid list', { success: true, data: { treatments: 'erro' } }],
])('a reply with %s ends no reminders', async (_, body) => {
  await treatmentSaver()(treatment);
  const stored = JSON.stringify([{ id: '900001', continuos: 0, schedules: ['0'] }]);
  await setItem('@Saluvia: my_schedule_treatments', stored);
  services.current.addFault({ service: 'apiv2', path: 'treatments', method: 'GET', status: 200, body });
  await expect(loadTreatments()).rejects.toThrow();
  // Loading throws before `matchReminders` is reached, so the stored reminders stay unchanged.
  expect(await getItem('@Saluvia: my_schedule_treatments')).toBe(stored);
});

test('a bad entry hides no other treatment', async () => {
  const treatments = [
    null,
    { medicines: 'erro' },
    { medicines: [null, { ...medicine, user_medicine_id: 1 }] },
  ];
  services.current.addFault({
    service: 'apiv2',
    path: 'treatments',
    body: { success: true, data: { treatments } },
  });
  expect(await loadTreatments()).toMatchObject([{ medicines: [{ user_medicine_id: 1 }] }]);
});
