/*
 * Runs `startPayment` and `pay` against local services whose faults lose, delay or refuse
 * requests, and checks that no purchase is paid twice and that none is held up needlessly. A test
 * usually starts a payment, adds a fault for the next matching request, pays, and then reads the
 * same or the next code again. What the application remembers in between is kept in the storage,
 * which is cleared before each test, while `endSession` makes it forget what it holds in memory.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Fault } from '../../../../sandbox/control';
import { pixCode } from '../../../../sandbox/refunds';
import { getItem, setItem } from '../../../platform/keyValueStore';
import { confirmPixPayment, sendPixData } from '../../../services/benefits';
import { changing } from '../../../services/clients';
import { endSession } from '../../../services/session';
import { removeUserData } from '../../../services/userData';
import { localServices } from '../../../testing/localServices';
import { pay, startPayment } from './pixPayments';
import { describeUnanswered, type PixPayment } from './unansweredPix';

const services = localServices();
// How long a payment without a response is looked for.
changing.timeout = 1000;
/**
 * Differs from `nextCode` only in the last argument, so the amount can't tell the two payments
 * apart.
 */
const code = pixCode(62.5, 'FARMACIA', 'CX1');
/** The code that the pharmacy shows next if it got no money. */
const nextCode = pixCode(62.5, 'FARMACIA', 'CX2');
const payments = 'openfinance/pix-send-payment';
const starts = 'openfinance/pix-start-transaction-payment';
const requestLists = 'store/refund-requests';

/**
 * Unanswered payments are stored under a key with this id, so each user has a separate list.
 */
const signIn = (id: number) => setItem('@Saluvia: user_id', String(id));

beforeEach(async () => {
  await AsyncStorage.clear();
  await signIn(112);
});

const spent = () => services.current.state.benefits[7012];
/** The transactions that the application has confirmed. */
const confirmed = () =>
  services.current.requests
    .filter(({ path }) => path === `/${payments}`)
    .map(({ body }) => body.transaction_pix_id);

/**
 * `startPayment` returns a string if an earlier payment stands in the way; throwing it makes the
 * outcome visible in the failed test.
 */
async function start(text: string, requestId?: number): Promise<PixPayment> {
  const payment = await startPayment(text, requestId);
  if (typeof payment === 'string') throw new Error(payment);
  return payment;
}

/** Confirms a payment that never reaches the service. */
async function lose(payment: PixPayment) {
  services.current.addFault({ service: 'spq', path: payments, drop: true, times: 1 });
  expect(await pay(payment)).toBe('unknown');
}

/**
 * The request id decides where traces are looked for: with one, in the status of that request;
 * without one, in the payroll's requests and the entries of the extract.
 */
const sources: [string, number | undefined][] = [
  ['the subsidy', 6106],
  ['the payroll', undefined],
];

test.each(sources)('a payment from %s whose response is lost counts as made', async (_, requestId) => {
  const payment = await start(code, requestId);
  // The service makes the payment but answers 504, so only its traces can show that it was made.
  services.current.addFault({ service: 'spq', path: payments, late: true, status: 504, times: 1 });
  await expect(pay(payment)).resolves.toBe('done');
  // Another purchase can be paid.
  await expect(start(nextCode)).resolves.toMatchObject({ code: nextCode });
});

test.each(sources)('a code that %s may have paid starts no second payment', async (_, requestId) => {
  const payment = await start(code, requestId);
  services.current.addFault({ service: 'spq', path: payments, late: true, drop: true, times: 1 });
  // The list of requests loads before the payment is sent, and fails to load right afterwards.
  services.current.addFault({ service: 'drugstore', path: requestLists, delayMs: 1, times: 1 });
  // The failures last through `pay` and the first `startPayment`, which therefore can't tell. The
  // next search can read the list again and finds the payment.
  services.current.addFault({ service: 'drugstore', path: requestLists, times: 3 });
  await expect(pay(payment)).resolves.toBe('unknown');
  await expect(startPayment(code, requestId)).resolves.toBe('unknown');
  await expect(startPayment(code, requestId)).resolves.toBe('done');
});

test.each(sources)(
  'a payment from %s that never arrived shows its payee again, and is confirmed again, not replaced',
  async (_, requestId) => {
    const first = await start(code, requestId);
    await lose(first);
    const again = await start(code, requestId);
    // The search finds nothing but keeps the stored record, whose ids the new try takes over.
    expect(again).toEqual(first);
    await expect(pay(again)).resolves.toBe('done');
    const id = first.transaction.transaction_pix_id;
    // The lost confirmation is counted too. Both carry the same id, so the service pays only once
    // even if the first still arrives.
    expect(confirmed()).toEqual([id, id]);
    // The 62.50 is added once to one source only: 87.80 + 62.50 = 150.30 for the subsidy, or 43.20
    // + 62.50 = 105.70 for the payroll.
    expect([spent().subsidyUsed, spent().payrollUsed]).toEqual(requestId ? [150.3, 43.2] : [87.8, 105.7]);
  },
);

test('after a refused payment its code can be paid again', async () => {
  const payment = await start(code, 6106);
  // Leaves too little of the subsidy for the payment, so that the service refuses it.
  spent().subsidyUsed = 600;
  await expect(pay(payment)).rejects.toThrow('O seu saldo não é suficiente para esta compra.');
  spent().subsidyUsed = 0;
  const { transaction } = await start(code, 6106);
  // A refusal without an earlier try deletes the record, so there are no ids to take over.
  expect(transaction.transaction_pix_id).not.toBe(payment.transaction.transaction_pix_id);
});

test('a payment that was under way when further tries were refused is still looked for', async () => {
  const payment = await start(code);
  await lose(payment);
  const refusal = { success: false, message: { description: 'O pagamento expirou.' } };
  services.current.addFault({ service: 'spq', path: payments, body: refusal, times: 1 });
  // Answers with a refusal too, but the payment is made 50 ms later, like a former try that
  // arrives late.
  services.current.addFault({ service: 'spq', path: payments, body: refusal, afterMs: 50, times: 1 });
  await expect(pay(payment)).rejects.toThrow('O pagamento expirou.');
  await expect(pay(payment)).rejects.toThrow('O pagamento expirou.');
  // The service refused the ids of this payment, so the next one gets new ids.
  const { transaction } = await start(nextCode);
  expect(transaction.transaction_pix_id).not.toBe(payment.transaction.transaction_pix_id);
  await new Promise(done => setTimeout(done, 100));
  // Found because the refusals kept the first try's record, including the traces from before it.
  await expect(startPayment(code)).resolves.toBe('done');
});

/** Lets the pharmacy's code ask for another amount than before. */
async function changeAmount() {
  // The real answer is fetched before the fault is added; otherwise this call would use up the
  // fault meant for the next start.
  const data = { ...(await sendPixData(code, { st_only_payroll_discount: 1 })), vl_pix: '70.00' };
  services.current.addFault({ service: 'spq', path: starts, body: { success: true, data }, times: 1 });
  return data;
}

test.each([
  ['asks for another amount', changeAmount, undefined],
  ['is paid from the subsidy instead', () => undefined, 6106],
])('a code that now %s is a new payment', async (_, change, requestId) => {
  const first = await start(code);
  await lose(first);
  const changed = await change();
  const { transaction } = await start(code, requestId);
  // Without a changed amount this compares with an empty object, which any transaction matches;
  // the ids below then decide.
  expect(transaction).toMatchObject(changed ?? {});
  expect(transaction.transaction_pix_id).not.toBe(first.transaction.transaction_pix_id);
});

test('a code that asks for another amount waits for the former payment, which may still be made', async () => {
  const first = await start(code);
  // The payment is made after 500 ms, within the 1000 ms for which it is looked for, but its
  // response never comes.
  services.current.addFault({ service: 'spq', path: payments, drop: true, afterMs: 500, times: 1 });
  void pay(first);
  await new Promise(done => setTimeout(done, 100));
  endSession();
  await changeAmount();
  // The traces are compared with the amount of the former payment, not with the 70.00 that the
  // code asks for now.
  await expect(startPayment(code)).resolves.toBe('done');
});

const signOut = async () => {
  endSession();
  await removeUserData();
};
const signOutAndIn = async () => {
  await signOut();
  await signIn(112);
};

// The last column is what the user does while the payment is under way; without it the error
// response is awaited.
test.each<[string, Partial<Fault>, (() => unknown) | undefined]>([
  ['after an error response', { afterMs: 30 }, undefined],
  ['while the application restarts', { drop: true, afterMs: 400 }, endSession],
  ['while the user signs out and in again', { drop: true, afterMs: 400 }, signOutAndIn],
])(
  'a payment from the payroll that is made %s is found when the pharmacy’s next code is read',
  async (_, fault, leave) => {
    const payment = await start(code);
    services.current.addFault({ service: 'spq', path: payments, times: 1, ...fault });
    const paying = pay(payment).catch(() => 'failed');
    // Longer than the 30 ms of the first case and shorter than the 400 ms of the others, whose
    // payments are thus made only after the session has ended.
    await new Promise(done => setTimeout(done, 100));
    if (leave) await leave();
    else expect(await paying).toBe('failed');

    await expect(startPayment(nextCode)).resolves.toBe('earlier');
    // The next purchase of the same amount can be paid now.
    await expect(start(nextCode)).resolves.toMatchObject({ code: nextCode });
    // 43.20 + 62.50: only the first code was paid, since the next one was merely started.
    expect(spent().payrollUsed).toBe(105.7);
  },
);

test('after a sign-out the phone stores neither amount nor payee, and the next user needn’t wait', async () => {
  services.current.addFault({ service: 'spq', path: payments, drop: true, times: 1 });
  void pay(await start(code));
  await new Promise(done => setTimeout(done, 100));
  await signOut();
  const stored = JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));
  // Makes sure that a record is there at all; without one the next check would prove nothing.
  expect(stored).toContain('unanswered_pix');
  // The `\D` keeps digits within a longer number, such as 6251, from being taken for the amount.
  expect(stored).not.toMatch(/farmacia|62.?50?\D|12345-6|000190|Banco/i);

  await signIn(113);
  // Half of `changing.timeout`: if the next user had to wait for the former user's payment, this
  // would win the race and its text would fail the match.
  const waited = new Promise(done => setTimeout(done, 500, 'waited'));
  expect(await Promise.race([start(nextCode), waited])).toMatchObject({ code: nextCode });
});

test('the digest of an amount also depends on the code, so that trying all amounts doesn’t reveal it', async () => {
  const payment = await start(code);
  const digests = [code, nextCode].map(
    each => describeUnanswered({ ...payment, code: each }, 0).amountDigest,
  );
  expect(digests[0]).not.toBe(digests[1]);
});

test.each(sources)(
  'a payment from %s that an earlier version has stored isn’t made twice',
  async (_, requestId) => {
    const payment = await start(code, requestId);
    // The whole payment, with code and payee, instead of digests. Its `sentAt` is already past the
    // time limit, so the search needn't wait.
    const former = { ...payment, before: ['status 6'], sentAt: Date.now() - changing.timeout };
    await setItem('unanswered_pix: 112', JSON.stringify([former]));
    // The payroll has other payments already, which must not be taken for this one.
    await expect(start(nextCode, requestId)).resolves.toMatchObject({ code: nextCode });
    expect(await getItem('unanswered_pix: 112')).not.toContain('FARMACIA');
    await expect(start(code, requestId)).resolves.toEqual(payment);
    // Bypasses `pay`, so the service has the payment while the stored record still counts as
    // unanswered.
    await confirmPixPayment(payment.transaction);
    // The changed status of the request shows the payment from the subsidy. For the payroll the
    // search finds none, and it is the service that refuses the code.
    await expect(startPayment(code, requestId).catch(refusal => refusal.message)).resolves.toBe(
      requestId ? 'done' : 'Este QR Code já foi pago.',
    );
  },
);

test.each([
  ['the same code', code, 'done'],
  ['the pharmacy’s next code', nextCode, 'earlier'],
])('a payment of %s that two tabs have started is made once', async (_, text, outcome) => {
  const first = await start(code);
  // Both are started before either is confirmed, so only the search in `pay` can notice the other
  // one.
  const second = await start(text);
  services.current.addFault({ service: 'spq', path: payments, drop: true, afterMs: 400, times: 1 });
  void pay(first);
  await new Promise(done => setTimeout(done, 100));
  // Makes this tab forget the first payment, as if another tab had made it.
  endSession();
  await expect(pay(second)).resolves.toBe(outcome);
  // The second payment was never sent, whichever code it had.
  expect(confirmed()).toEqual([first.transaction.transaction_pix_id]);
});

test('a payment from the subsidy is also looked for before the payroll pays the next code', async () => {
  const payment = await start(code, 6106);
  services.current.addFault({ service: 'spq', path: payments, afterMs: 30, times: 1 });
  await expect(pay(payment)).rejects.toThrow();
  await new Promise(done => setTimeout(done, 100));
  // The first payment has a request and this one has none, so they may be the same purchase and
  // the first is looked for.
  await expect(startPayment(nextCode)).resolves.toBe('earlier');
});

test('a request that was paid by its second code holds up no payment from the payroll', async () => {
  // This record stays unanswered while the next code changes the status of the same request.
  await lose(await start(code, 6106));
  await expect(pay(await start(nextCode, 6106))).resolves.toBe('done');
  await expect(start(pixCode(10, 'MERCADO', 'CX3'))).resolves.toMatchObject({ requestId: undefined });
});

test('the payment of the next code isn’t taken for that of the first one later', async () => {
  await lose(await start(code));
  await expect(pay(await start(nextCode))).resolves.toBe('done');
  // The second payment left traces that are new to the first one's record too, yet they mustn't
  // yield 'earlier' here.
  await expect(start(pixCode(10, 'MERCADO', 'CX3'))).resolves.toMatchObject({ requestId: undefined });
});

// With 30 the amounts differ; with 62.5 they are equal, so the amount alone can't show whose trace
// it is.
test.each([30, 62.5])(
  'another purchase of R$ %d isn’t taken for a payment that was not made',
  async amount => {
    const first = await start(code);
    await lose(first);
    await expect(pay(await start(pixCode(amount, 'FARMACIA', 'CX3')))).resolves.toBe('done');
    const again = await start(code);
    expect(again).toEqual(first);
    await expect(pay(again)).resolves.toBe('done');
    // The payroll pays both purchases once: 43.20 + 62.50 + 30 = 135.70, or 168.20 with the second
    // amount.
    expect(spent().payrollUsed).toBe(105.7 + amount);
  },
);
