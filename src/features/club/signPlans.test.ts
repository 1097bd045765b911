/*
 * Runs the sign-up, payment and cancellation calls against local services in which a test can make
 * single requests fail, hang or lose their answer. Each test adds its faults first, then calls the
 * functions, and then reads the services' state or request log to see what really happened there.
 * The common thread is that a repeated or simultaneous call must not sign, pay or cancel twice,
 * and that an unknown result must be reported as a failure.
 */
import type { Fault } from '../../../sandbox/control';
import { setItem } from '../../platform/keyValueStore';
import { localServices } from '../../testing/localServices';
import type { ClubOrderRequest } from '../../types/club';
import { findArrived, newSignUp, signPlans, waitForOtherForm } from './signPlans';
import { cancelSignature, giveUpSignature, paySignature } from './terms/changePlan';

const services = localServices();
const userId = 101;
/**
 * The name stands twice: the outer one is compared with the petName of signed plans, the inner one
 * goes out with the order. The cast is needed because only some of the request's fields are filled
 * in.
 */
const order = (id: number, name: string) => ({
  id,
  name,
  order: {
    user_id: userId,
    payment_hash_id: 'card-101-1',
    product_id: 31,
    vl_total: '39.90',
    uf: 'SP',
    pets: [{ name, plan_id: 'PV-LEVE' }],
  } as unknown as ClubOrderRequest,
});
const pets = [order(0, 'Rex'), order(1, 'Mia')];

const fail = (fault: Omit<Fault, 'service'>) => services.current.addFault({ service: 'saluclube', ...fault });
/**
 * Sorted because the orders go out together, so the sequence in which they are stored isn't fixed.
 */
const signed = () =>
  services.current.state.signatures
    .filter(({ user_id, id }) => user_id === userId && Number(id) > 9000)
    .map(({ petName }) => petName)
    .sort();

beforeEach(() => setItem('@Saluvia: user_id', String(userId)));

// The last column counts the pets still without a plan after the first try; its text is not
// compared. With a lost answer the count is 0, because signPlans reads the list again and finds
// the new plan there.
it.each<[string, Omit<Fault, 'service' | 'path'>, string[]]>([
  ['is refused', { body: { success: false } }, ['one']],
  ['never arrives', { drop: true }, ['one']],
  ['is done, but its answer is lost', { late: true, drop: true }, []],
])('signs each pet once when an order %s', async (_, fault, missing) => {
  const signUp = newSignUp();
  fail({ path: '/order', method: 'POST', times: 1, ...fault });
  expect(await signPlans(signUp, userId, pets)).toHaveLength(missing.length);
  // The same signUp must be used again: its accepted pets are skipped, so only the pet that failed
  // is ordered anew.
  expect(await signPlans(signUp, userId, pets)).toEqual([]);
  expect(signed()).toEqual(['Mia', 'Rex']);
});

it('waits for orders under way, and sends none of them twice', async () => {
  const signUp = newSignUp();
  // The second call waits for the first through signUp.running. By then both pets are accepted,
  // and it has nothing left to send.
  await Promise.all([signPlans(signUp, userId, pets), signPlans(signUp, userId, pets)]);
  expect(signed()).toEqual(['Mia', 'Rex']);
});

it('lets a second form wait for the orders of one that was left', async () => {
  const signUp = newSignUp();
  // Not awaited on purpose: signPlans notes the run before it returns, so the checks below find it
  // under way.
  const run = signPlans(signUp, userId, pets);
  // A form doesn't count its own orders as another's, and user 102 has none, so both answers are
  // false.
  expect(await waitForOtherForm(signUp, userId)).toBe(false);
  expect(await waitForOtherForm(newSignUp(), 102)).toBe(false);
  expect(await waitForOtherForm(newSignUp(), userId)).toBe(true);
  expect(signed()).toEqual(['Mia', 'Rex']);
  await run;
  // Once the run has ended, signUp.running is cleared and there is nothing to wait for.
  expect(await waitForOtherForm(newSignUp(), userId)).toBe(false);
});

it('takes a plan for one pet only, when two share a name', () => {
  const signUp = {
    accepted: new Map([[0, 'Rex']]),
    unanswered: new Map([[1, 'Rex ']]),
    before: new Set(['1']),
  };
  const plan = (id: number) => ({ id, petName: 'REX', productName: '', uf: 'SP' });
  // Plan 1 was there before, and plan 2 goes to the accepted pet 0, so nothing is left for pet 1.
  // Only a third plan proves that the order of pet 1 arrived. All the names compare as 'rex'.
  expect(findArrived(signUp, [plan(1), plan(2)])).toEqual([]);
  expect(findArrived(signUp, [plan(1), plan(2), plan(3)])).toEqual([[1, 'Rex ']]);
});

it('charges nobody, and cancels nothing, on a list of plans that can’t be read', async () => {
  const list = { path: `/order/client-signatures/${userId}`, body: {} };
  // The list is read before the first order of a sign-up, so a failure here stops everything
  // before an order is sent.
  fail({ ...list, times: 1 });
  await expect(signPlans(newSignUp(), userId, pets)).rejects.toThrow();
  expect(signed()).toEqual([]);

  // Neither fault has a limit: the cancellation gets no answer and the list can't settle what
  // became of it, so the call has to fail.
  fail({ path: '/order/cancelation', drop: true });
  fail(list);
  await expect(cancelSignature(userId, 701, '')).rejects.toThrow();
});

it('knows a payment and a cancellation whose answers were lost, and tells a refusal', async () => {
  fail({ path: '/order/update-payment/702', late: true, drop: true, times: 1 });
  await paySignature(userId, 702, 'card-101-2');
  await paySignature(userId, 702, 'card-101-2');
  const paid = services.current.requests.filter(({ method }) => method === 'PUT');
  // The first payment was made although its answer was lost, so the second call must not send
  // another PUT.
  expect(paid).toHaveLength(1);

  fail({ path: '/order/cancelation', body: { success: false }, times: 1 });
  // A refusal is a clear answer and rejects, while the lost answer below resolves because the plan
  // is gone from the list.
  await expect(cancelSignature(userId, 702, '')).rejects.toThrow();
  fail({ path: '/order/cancelation', late: true, drop: true, times: 1 });
  await cancelSignature(userId, 702, '');
  expect(services.current.state.signatures.map(({ id }) => id)).toEqual([701]);
});

it('pays and replaces a plan once, also for who comes back while it takes long', async () => {
  // The delay keeps the first payment open long enough for the second call to start beside it.
  fail({ path: '/order/update-payment/702', method: 'PUT', delayMs: 100, times: 1 });
  await Promise.all([paySignature(userId, 702, 'card-101-2'), paySignature(userId, 702, 'card-101-2')]);
  expect(services.current.requests.filter(({ method }) => method === 'PUT')).toHaveLength(1);

  fail({ path: '/order/cancelation', body: { success: false }, times: 1 });
  await expect(giveUpSignature(userId, 702, '')).rejects.toThrow();
  const tries = [giveUpSignature(userId, 702, ''), giveUpSignature(userId, 702, '')];
  // allSettled shows both results in the order of the calls: the first gives the plan up, and the
  // second is turned away. Promise.all would only show the rejection.
  expect((await Promise.allSettled(tries)).map(({ status }) => status)).toEqual(['fulfilled', 'rejected']);
});
