import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Fault } from '../../../../sandbox/control';
import { pixCode } from '../../../../sandbox/refunds';
import { setItem } from '../../../platform/keyValueStore';
import { sendPixData } from '../../../services/benefits';
import { changing } from '../../../services/clients';
import { endSession } from '../../../services/session';
import { removeUserData } from '../../../services/userData';
import { localServices } from '../../../testing/localServices';
import { type PixPayment, pay, settleEarlier } from './pixPayments';

const services = localServices();
// So long a payment without an answer is looked for.
changing.timeout = 1000;
const code = pixCode(62.5, 'FARMACIA', 'CX1');
/** The pharmacy has seen no money. */
const nextCode = pixCode(62.5, 'FARMACIA', 'CX2');
const payments = 'openfinance/pix-send-payment';
const requestLists = 'store/refund-requests';

beforeEach(async () => {
  await AsyncStorage.clear();
  await setItem('@Saluvia: user_id', '112');
});

const spent = () => services.current.state.benefits[7012];
const requestRoad = async (): Promise<PixPayment> => ({
  code,
  requestId: 6106,
  transaction: await sendPixData(code, { refund_request_id: 6106 }),
});
const payrollRoad = async (text = code): Promise<PixPayment> => ({
  code: text,
  transaction: await sendPixData(text, { st_only_payroll_discount: 1 }),
});

test.each([
  ['the subsidy', requestRoad],
  ['the payroll', payrollRoad],
])('a payment from %s whose answer is lost counts as made', async (_, start) => {
  const payment = await start();
  services.current.addFault({ service: 'spq', path: payments, late: true, status: 504, times: 1 });
  await expect(pay(payment)).resolves.toBe('done');
  await expect(settleEarlier(code, payment.requestId)).resolves.toBeUndefined();
});

test.each([
  ['the subsidy', requestRoad],
  ['the payroll', payrollRoad],
])('a code that %s may have paid starts no second payment', async (_, start) => {
  const payment = await start();
  services.current.addFault({ service: 'spq', path: payments, late: true, drop: true, times: 1 });
  // The first read is the one before the payment.
  services.current.addFault({ service: 'drugstore', path: requestLists, delayMs: 1, times: 1 });
  services.current.addFault({ service: 'drugstore', path: requestLists, times: 3 });
  await expect(pay(payment)).resolves.toBe('unknown');
  await expect(settleEarlier(code, payment.requestId)).resolves.toBe('unknown');
  await expect(settleEarlier(code, payment.requestId)).resolves.toMatchObject({ isPaid: true });
});

test('a payment that never arrived is confirmed again, not begun anew', async () => {
  const payment = await requestRoad();
  services.current.addFault({ service: 'spq', path: payments, drop: true, times: 1 });
  await expect(pay(payment)).resolves.toBe('unknown');
  await expect(settleEarlier(code, 6106)).resolves.toMatchObject({
    isPaid: false,
    transaction: payment.transaction,
  });
  await expect(pay(payment)).resolves.toBe('done');
  expect(spent().subsidyUsed).toBe(150.3);
});

test('a refused payment leaves the code free', async () => {
  const payment = await requestRoad();
  spent().subsidyUsed = 600;
  await expect(pay(payment)).rejects.toThrow('O seu saldo não é suficiente para esta compra.');
  await expect(settleEarlier(code, 6106)).resolves.toBeUndefined();
});

const signOutAndIn = async () => {
  endSession();
  await removeUserData();
  await setItem('@Saluvia: user_id', '112');
};

test.each<[string, Partial<Fault>, (() => unknown) | undefined]>([
  ['after a fault', { afterMs: 30 }, undefined],
  ['while the application is started anew', { drop: true, afterMs: 400 }, endSession],
  ['while its user signs out and in again', { drop: true, afterMs: 400 }, signOutAndIn],
])(
  'a payment by the payroll that is made %s is told for the pharmacy’s next code',
  async (_, fault, leave) => {
    const payment = await payrollRoad();
    services.current.addFault({ service: 'spq', path: payments, times: 1, ...fault });
    const paying = pay(payment).catch(() => 'failed');
    await new Promise(done => setTimeout(done, 100));
    if (leave) await leave();
    else expect(await paying).toBe('failed');

    await expect(settleEarlier(nextCode)).resolves.toMatchObject({ isPaid: true, ...payment });
    // Another purchase of that amount is free now.
    await expect(settleEarlier(nextCode)).resolves.toBeUndefined();
    expect(spent().payrollUsed).toBe(62.5);
  },
);

test('what was paid with the next code isn’t taken for the first one later on', async () => {
  services.current.addFault({ service: 'spq', path: payments, drop: true, times: 1 });
  await expect(pay(await payrollRoad())).resolves.toBe('unknown');
  await expect(settleEarlier(nextCode)).resolves.toBeUndefined();
  await expect(pay(await payrollRoad(nextCode))).resolves.toBe('done');
  await expect(settleEarlier(pixCode(10, 'MERCADO', 'CX3'))).resolves.toBeUndefined();
});

test('another purchase paid by the payroll doesn’t pass for one that was not made', async () => {
  const payment = await payrollRoad();
  services.current.addFault({ service: 'spq', path: payments, drop: true, times: 1 });
  await expect(pay(payment)).resolves.toBe('unknown');
  await expect(pay(await payrollRoad(pixCode(30, 'FARMACIA', 'CX3')))).resolves.toBe('done');
  await expect(settleEarlier(code)).resolves.toMatchObject({ transaction: payment.transaction });
});
