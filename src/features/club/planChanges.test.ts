/*
 * Checks that sign-ups, payments and cancellations take effect once, whatever happens to their
 * responses. Faults make the local services refuse a request, lose it, or carry it out without an
 * answer; the tests then compare the outcomes with the plans and requests the services recorded.
 * `signPlans` reports failures for each pet, while `payPlan` and `cancelPlan` throw.
 */
import type { Fault } from '../../../sandbox/control';
import { setItem } from '../../platform/keyValueStore';
import { changing } from '../../services/clients';
import { localServices } from '../../testing/localServices';
import type { ClubOrderRequest } from '../../types/club';
import { cancelPlan, newSignUp, payPlan, signPlans } from './planChanges';

const services = localServices();
/** Each test has a new user, because orders without a response are remembered for their user. */
let userId = 1000;
/**
 * The card's id must match the one that `beforeEach` saves for the same user.
 */
const order = (id: number, name: string) => ({
  id,
  name,
  order: {
    user_id: userId,
    payment_hash_id: `card-${userId}`,
    product_id: 31,
    vl_total: '39.90',
    uf: 'SP',
    pets: [{ name, plan_id: 'PV-LEVE' }],
  } as unknown as ClubOrderRequest,
});
const pets = () => [order(0, 'Rex'), order(1, 'Mia')];

const fail = (fault: Omit<Fault, 'service'>) => services.current.addFault({ service: 'saluclube', ...fault });
const signed = () =>
  services.current.state.signatures
    .filter(({ user_id }) => user_id === userId)
    .map(({ petName }) => petName)
    .sort();
/**
 * A signing without an outcome has a cause instead and is listed as "refused". Sorting is needed
 * because either of two simultaneous orders may meet the fault.
 */
const outcomes = async (signing: ReturnType<typeof signPlans>) => {
  const found = await signing;
  return found === 'running' ? found : found.map(({ outcome }) => outcome ?? 'refused').sort();
};

/**
 * A short limit keeps the tests with lost responses quick. It is restored because `changing` is a
 * shared object.
 */
const limit = jest.replaceProperty(changing, 'timeout', 300);
afterAll(() => limit.restore());
beforeEach(async () => {
  userId++;
  const { cards } = services.current.state;
  cards[userId] = [{ ...cards[101][0], id: `card-${userId}` }];
  await setItem('@Saluvia: user_id', String(userId));
});

// The last two cases look the same to the sender, as no answer comes. They are told apart by the
// list of plans: a new plan for the pet means "done", none means "unknown".
it.each<[string, Omit<Fault, 'service' | 'path'>, string]>([
  ['is refused', { body: { success: false } }, 'refused'],
  ['never arrives', { drop: true }, 'unknown'],
  ['is done, but its answer is lost', { late: true, drop: true }, 'done'],
])('signs each pet once when an order %s', async (_, fault, outcome) => {
  // All three attempts share one `signUp`, whose `signed` set leaves out the pets that already
  // have their plan.
  const signUp = newSignUp();
  fail({ path: '/order', method: 'POST', times: 1, ...fault });
  expect(await outcomes(signPlans(signUp, pets()))).toEqual(['done', outcome].sort());
  // However often the button is pressed, only missing plans are ordered.
  expect(await outcomes(signPlans(signUp, pets()))).toEqual(outcome === 'done' ? [] : ['done']);
  expect(await outcomes(signPlans(signUp, pets()))).toEqual([]);
  expect(signed()).toEqual(['Mia', 'Rex']);
});

// The first call isn't awaited, so it still occupies `SIGN_UP` when the second form tries, and
// `runAlone` answers "running".
it('sends nothing for a second form while the orders of the first are under way', async () => {
  const first = signPlans(newSignUp(), pets());
  expect(await outcomes(signPlans(newSignUp(), pets()))).toBe('running');
  await first;
  expect(signed()).toEqual(['Mia', 'Rex']);
});

// Both names become the same plain name, so the second order waits for the first. Sent together,
// one new plan could be taken as the trace of either order.
it('signs one plan for each of two pets with the same name, even if a response is lost', async () => {
  fail({ path: '/order', method: 'POST', times: 1, late: true, drop: true });
  await signPlans(newSignUp(), [order(0, 'Rex'), order(1, 'rex ')]);
  expect(signed()).toEqual(['Rex', 'rex ']);
});

// The plan is added by hand, as if the order had got through after all. `signUp` remembers the
// name "Rx", so the renamed pet is still looked up under both names and isn't ordered again.
it('recognises an order that arrived late as the pet’s plan, even if the pet was renamed since', async () => {
  const signUp = newSignUp();
  fail({ path: '/order', method: 'POST', times: 1, drop: true });
  expect(await outcomes(signPlans(signUp, [order(0, 'Rx')]))).toEqual(['unknown']);
  const { signatures } = services.current.state;
  signatures.push({ ...signatures[0], id: 9999, user_id: userId, petName: 'Rx' });
  expect(await outcomes(signPlans(signUp, [order(0, 'Rex')]))).toEqual(['earlier']);
  expect(signed()).toEqual(['Rx']);
});

// Each change reads the list for its traces before it sends anything, so an unreadable list stops
// all of them. The last check confirms that nothing but GET requests went out.
it('charges and cancels nothing if the list of plans can’t be read', async () => {
  fail({ path: `/order/client-signatures/${userId}`, body: {} });
  expect(await outcomes(signPlans(newSignUp(), pets()))).toEqual(['refused', 'refused']);
  await expect(payPlan(userId, 702, 'card')).rejects.toThrow();
  await expect(cancelPlan(userId, 702, '')).rejects.toThrow();
  expect(services.current.requests.filter(({ method }) => method !== 'GET')).toEqual([]);
});

it('pays and cancels a plan only once, even if responses are lost, and throws if it is refused', async () => {
  const owner = 101;
  // Replaces the new user from `beforeEach`, since plan 702 belongs to user 101.
  await setItem('@Saluvia: user_id', String(owner));
  const pay = () => payPlan(owner, 702, 'card-101-2');
  const sent = (method: string) => services.current.requests.filter(each => each.method === method).length;
  fail({ path: '/order/update-payment/702', late: true, drop: true, times: 1 });
  // The second call comes while the first is under way. The later one finds the plan paid, so a
  // single PUT is sent in all.
  expect(await Promise.all([pay(), pay()])).toEqual(['done', 'running']);
  expect(await pay()).toBe('done');
  expect(sent('PUT')).toBe(1);

  fail({ path: '/order/cancelation', body: { success: false }, times: 1 });
  await expect(cancelPlan(owner, 702, '')).rejects.toThrow();
  fail({ path: '/order/cancelation', late: true, drop: true, times: 1 });
  expect(await cancelPlan(owner, 702, '')).toMatchObject({ outcome: 'done' });
  expect(await cancelPlan(owner, 702, '')).toMatchObject({ outcome: 'done' });
  // One POST was refused and one lost its answer. The last call sent none, because the plan was
  // gone from the list.
  expect(sent('POST')).toBe(2);
  expect(services.current.state.signatures.map(({ id }) => id)).toEqual([701]);
});
