// Users make changes that must happen only once while the services fail at random: answers are lost before or after the
// change is made, users press twice, restart the application, or sign out meanwhile and return after another user.
// `npm run faults` does the same with more requests.

import type { Fault } from '../../sandbox/control';
import { treatments } from '../../sandbox/data/treatments';
import { pixCode } from '../../sandbox/refunds';
import { pay, startPayment } from '../features/benefits/pharmacy/pixPayments';
import { pixKeyTypes } from '../features/benefits/reimbursement/payoutRules';
import { useSubmission } from '../features/benefits/reimbursement/useSubmission';
import { book } from '../features/bookings/checkout/book';
import { newSignUp, signPlans } from '../features/club/planChanges';
import { cancelOrder } from '../features/orders/shared/cancelOrder';
import { sendAddress } from '../features/places/addressWizard/sendAddress';
import { enrol } from '../features/treatments/enrolment';
import { showAlert } from '../platform/alert';
import { setItem } from '../platform/keyValueStore';
import { chance, oneOf } from '../testing/dice';
import { localServices } from '../testing/localServices';
import { openScreen } from '../testing/openScreen';
import { fetchOffers } from './bookings';
import { changing } from './clients';
import { endSession } from './session';

jest.mock('../platform/alert');
// Gives each file's address in base64 as its content, so no file has to exist on the disk.
jest.mock('../platform/files', () => ({ readBase64: async (address: string) => btoa(address) }));

const services = localServices();
const count = Number(process.env.PURCHASES ?? 24);

const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

type Matter = {
  to: Pick<Fault, 'service' | 'path' | 'method'>;
  /** Returns a function that presses the button and resolves to whether the user is told that the change was made. */
  begin: (userId: number) => Promise<Press>;
  /** How many times the services made the change for this user. */
  made: (userId: number) => number;
  /** A new try looks for the change after a server error, too, so the service may make it after that error. */
  mayComeLate?: boolean;
};
const state = () => services.current.state;
/**
 * Either outcome ends the pressing, so by then the services must hold the change exactly once.
 */
const isDone = (outcome: unknown) => outcome === 'done' || outcome === 'earlier';
const ofUser = <Each extends { user_id: number }>(
  list: Each[],
  userId: number,
  test: (each: Each) => unknown = () => true,
) => list.filter(each => each.user_id === userId && test(each)).length;
/**
 * Searches all the words of each alert since the last `signIn`, so an alert caused by an earlier
 * press still counts.
 */
const isTold = (text: RegExp) => jest.mocked(showAlert).mock.calls.some(words => text.test(words.join(' ')));

type Press = () => Promise<boolean>;

/** Presses the button of the reimbursement's form. */
let submit: () => unknown = () => undefined;
/**
 * A hook runs only inside a component, so this one draws nothing and hands the handler of its
 * latest render to `submit`.
 */
function Form() {
  submit = useSubmission(reimbursement).handleSubmit;
  return null;
}
let reimbursement: Parameters<typeof useSubmission>[0];

/**
 * Copies the first account for a new employee. The payroll limit leaves room for a repeated
 * payment: two of 62.50 make 125 of 900, so the limit alone wouldn't hide a second one.
 */
const employ = (userId: number) => {
  const [account] = state().accounts;
  state().accounts.push({ ...account, record: { ...account.record, id: userId, employee_id: userId } });
  state().benefits[userId] = { subsidyLimit: 0, subsidyUsed: 0, payrollLimit: 900, payrollUsed: 0 };
};

/**
 * `begin` prepares the user's data and returns the press, which may run many times, even twice at
 * once. What must stay the same between presses therefore belongs outside the returned function.
 */
const matters: Record<string, Matter> = {
  exam: {
    to: { service: 'apiv2', path: 'partner/exam-schedule-appointment', method: 'POST' },
    begin: async userId => {
      // Frees all hours, since there are only a few.
      state().healthBookings = [];
      const { list } = await fetchOffers('exam', 1, { lat: -23.55, lng: -46.65 });
      return async () => {
        // Each press may choose another hour.
        const { dt_time, offerId } = oneOf(oneOf(oneOf(list).days).available_times);
        const request = { dt_time, payment_hash: `card-${userId}` } as never;
        return isDone(await book({ kind: 'exam', offerId, request }));
      };
    },
    made: userId => ofUser(state().healthBookings, userId),
    mayComeLate: true,
  },
  plan: {
    to: { service: 'saluclube', path: 'order', method: 'POST' },
    begin: async userId => {
      const order = {
        user_id: userId,
        payment_hash_id: `card-${userId}`,
        product_id: 31,
        vl_total: '39.90',
        uf: 'SP',
        pets: [{ name: 'Rex', plan_id: 'PV-LEVE' }],
      } as never;
      return async () => {
        const signed = await signPlans(newSignUp(), [{ id: 0, name: 'Rex', order }]);
        // `running` says nothing about the outcome, so it counts as not told and the test presses
        // again.
        return signed !== 'running' && isDone(signed[0].outcome);
      };
    },
    made: userId => ofUser(state().signatures, userId),
    mayComeLate: true,
  },
  enrolment: {
    to: { service: 'drugstore', path: 'partner/special-product-subscription', method: 'POST' },
    begin: async userId => async () =>
      isDone((await enrol({ user_id: userId, product_id: treatments[0].id })).outcome),
    made: userId => ofUser(state().enrolments, userId),
  },
  address: {
    to: { service: 'api', path: 'userv2/address-v2', method: 'POST' },
    begin: async userId => {
      const address = { id: null, iu: userId, address: 'Rua Augusta', address_cep: '01305-000', uf: 'SP' };
      return async () => Boolean(await sendAddress(address as never));
    },
    made: userId => ofUser(state().addresses, userId),
  },
  cancellation: {
    to: { service: 'api', path: 'user/order', method: 'DELETE' },
    begin: async userId => {
      const [order] = state().orders;
      const id = ++state().lastId;
      // The user gets an order of their own under an unused id, reset to a status that `made`
      // doesn't count.
      state().orders.push({ ...order, id, user_id: userId, status_id: '1', movedAt: undefined });
      return async () => {
        await cancelOrder({ ids: [], purchaseId: id });
        return isTold(/cancelado com sucesso/);
      };
    },
    // A cancelled order stays in the list, so the change shows in its status and not in the number
    // of orders.
    made: userId => ofUser(state().orders, userId, ({ status_id }) => status_id === '7'),
    mayComeLate: true,
  },
  'Pix at a pharmacy': {
    to: { service: 'spq', path: 'openfinance/pix-send-payment', method: 'POST' },
    begin: async userId => {
      employ(userId);
      let codes = 0;
      return async () => {
        // Until it is paid, the pharmacy shows a new code each time.
        const code = pixCode(62.5, 'FARMACIA', `${userId} ${++codes}`);
        const payment = await startPayment(code);
        // `startPayment` may already answer with an outcome, a string; only a payment object goes
        // on to `pay`.
        return isDone(typeof payment === 'string' ? payment : await pay(payment));
      };
    },
    made: userId => ofUser(state().pharmacyPix, userId, ({ isPaid }) => isPaid),
    mayComeLate: true,
  },
  reimbursement: {
    to: { service: 'drugstore', path: 'store/refund-request', method: 'POST' },
    begin: async userId => {
      employ(userId);
      reimbursement = {
        employee: { employee_id: userId, user_name: 'Olívia', user_id: null },
        invoice: { id: 'nota' },
        prescriptions: [{ id: 'receita' }],
        documents: [{ id: 'rg' }],
        userData: {
          bank_client_name: 'Beatriz',
          bank_name: 'Banco Azul',
          pix_key: '(11) 98999-0011',
          pix_key_type: pixKeyTypes[2],
        },
      };
      // Each press renders the form anew, which sets `submit` before it is called. The form reads
      // `reimbursement`, so that must be assigned first.
      return async () => {
        openScreen(Form, { others: ['SubsidyMain'] });
        // Allows updates outside `act`: this test doesn't check what the form shows.
        Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
        await submit();
        // The second text counts too: it tells the user that an earlier request exists, so no
        // further press is needed.
        return isTold(/Reembolso solicitado|solicitação anterior/);
      };
    },
    made: userId => ofUser(state().refunds, userId),
    mayComeLate: true,
  },
};

/**
 * A delay of 30 ms stays within the timeout of 250 ms set below, so the answer still arrives. One
 * of 400 ms exceeds it: the client gives up although the change is made.
 */
const faults: Partial<Fault>[] = [
  { drop: true },
  { drop: true, late: true },
  { status: 504 },
  { status: 504, late: true },
  { status: 500 },
  { status: 500, late: true },
  { body: '<html>Wi-Fi</html>' },
  { body: {}, late: true },
  { delayMs: 30 },
  { delayMs: 400, late: true },
];

const lateFault: Partial<Fault> = { afterMs: 10 };
/** Reading an error message or restarting the application takes longer than the delay of `lateFault`. */
const readOrRestart = () => pause(25);

/**
 * Ends the old session before the next user's id is stored, so that requests still under way
 * belong to the old one. Clearing the alerts keeps what one user was told from counting for
 * another.
 */
async function signIn(userId: number) {
  endSession();
  jest.mocked(showAlert).mockClear();
  await setItem('@Saluvia: user_id', String(userId));
}

/**
 * The clients read `changing.timeout` at each request, so the shorter limit also holds for clients
 * that exist already.
 */
const limit = jest.replaceProperty(changing, 'timeout', 250);
afterAll(() => limit.restore());

let userId = 20_000;
test(`${count} changes are made once each, and never for another user`, async () => {
  const faulty: object[] = [];
  const { cards } = state();
  for (let round = 0; round < count; round++) {
    const name = oneOf(Object.keys(matters));
    const { to, begin, made, mayComeLate } = matters[name];
    const [person, next] = [++userId, ++userId];
    // The next user gets a card as well, so a change made under the wrong user wouldn't fail
    // merely for want of one.
    for (const id of [person, next]) cards[id] = [{ ...cards[101][0], id: `card-${id}` }];
    await signIn(person);
    const press = await begin(person);
    // Faults left over from the last round would strike this one if it draws the same matter. The
    // new ones are added only after `begin`, whose own requests shouldn't meet them.
    services.current.clearFaults();
    // Draws 0 to 3 faults: a chance of 0.8 gives 3.2, hence 3. Listed twice, `lateFault` makes up
    // 2 of 12 draws where a change may come late; other matters never get it.
    const strikes = Array.from({ length: Math.floor(chance() * 4) }, () =>
      oneOf(mayComeLate ? [...faults, lateFault, lateFault] : faults),
    );
    for (const strike of strikes) services.current.addFault({ ...to, times: 1, ...strike });

    let isKnown = false;
    let failure: unknown;
    // Never rejects, so a press that nobody awaits can't fail the test by itself. Once the user is
    // told, a later press that reports nothing doesn't undo it.
    const pressOnce = () =>
      press().then(
        known => {
          isKnown ||= known;
        },
        cause => {
          failure = cause;
        },
      );
    // Each fault strikes once and there are at most three, so 30 turns without success mean that
    // the change can't recover.
    for (let presses = 0; !isKnown; presses++) {
      if (presses === 30) throw new Error(`${name} fails for ever: ${failure}`);
      // Below 0.15 another user signs in between, up to 0.3 the same user restarts, up to 0.5 the
      // button is pressed twice, and otherwise once.
      const manner = chance();
      const pressing = pressOnce();
      if (manner < 0.3) {
        // The press goes on during this pause of up to 60 ms, so the restart may interrupt it at
        // any stage, or come after its answer.
        await pause(chance() * 60);
        if (isKnown) break;
        // Restarts the application; in half of the cases another user signs in before.
        if (manner < 0.15) await signIn(next);
        await signIn(person);
      } else {
        // The second press starts while the first is under way. Only the first is awaited, so the
        // second may still run in the next turn.
        if (manner < 0.5) pressOnce();
        await pressing;
      }
      await readOrRestart();
    }
    // Both ids are new in each round, so the counts start at 0. The next user pressed nothing and
    // must have no change.
    if (made(person) !== 1 || made(next) !== 0) {
      // Collects the failures with their faults instead of stopping at the first, so that one run
      // shows them all.
      faulty.push({ name, made: made(person), next: made(next), strikes });
    }
  }
  expect(faulty).toEqual([]);
}, 600_000);
