/*
 * Checks the booking of a vaccine over HTTP against a running sandbox, from the free hours through
 * booking and refusal to cancelling. One server serves the whole file and its state is reset
 * before each test, so the counts below start from the seeds.
 */
import axios from 'axios';
import { type Sandbox, startSandbox } from './server';

let sandbox: Sandbox;

beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());
beforeEach(() => sandbox.reset());

const path = '/apiv2/partner-v2/vaccine-schedule-appointment';
/**
 * Axios throws on an error status by default, so the refusals tested below have to arrive as
 * normal answers with success false.
 */
const call = async (method: string, url: string, data?: unknown) =>
  (await axios({ url: sandbox.url + url, method, data })).data;

/** Dates and hours of the flu vaccine that still have a vacancy at the first clinic. */
async function vacancies(): Promise<string[]> {
  const query = 'vaccine_id=1&lat=-23.5535&lng=-46.6546&user_id=101';
  const { data } = await call('GET', `/apiv2/partner-v2/vaccines-schedule?${query}`);
  return data.vaccines[0].data[0].available_times.map(({ dt_time }: { dt_time: string }) => dt_time);
}

const book = (dt_time: string, nm_patient = 'Helena', payment_hash = 'card-101-1') =>
  call('POST', path, { vaccine_configuration_id: 6, iu: '101', dt_time, nm_patient, payment_hash });

test('a booking takes one vacancy of its hour, once for each patient, until it is cancelled', async () => {
  const before = await vacancies();
  const [first] = before;
  const { success, data } = await book(first);
  expect(success).toBe(true);
  expect(data.notifications.length).toBeGreaterThan(0);
  // Compares the whole list, so the booking must take exactly one entry and leave the others in
  // their order.
  expect(await vacancies()).toEqual(before.slice(1));

  expect(await book(first)).toMatchObject({ success: false, message: { description: /já está agendado/ } });
  // Differs from the next call only in its payment_hash, so the refusal is due to that and not to
  // the patient or the hour.
  expect(await book(first, 'Bruno', 'pix')).toMatchObject({ success: false });
  expect(await book(first, 'Bruno')).toMatchObject({ success: true });

  // A third booking is among the seeds.
  const list = async () => (await call('GET', `${path}?user_id=101`)).data.schedules;
  const id = data.vaccine_scheduled_appointment_id;
  // The seed, Helena's and Bruno's: the two refused attempts must not have left a booking behind.
  expect(await list()).toHaveLength(3);
  await call('DELETE', path, { vaccine_scheduled_appointment_id: id, usuario_id: '101' });
  expect(await list()).toHaveLength(2);
  // One fewer than at the start, because Bruno's booking still holds its vacancy while Helena's is
  // free again.
  expect(await vacancies()).toHaveLength(before.length - 1);
});
