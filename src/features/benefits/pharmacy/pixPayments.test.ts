import { pixCode } from '../../../../sandbox/refunds';
import { setItem } from '../../../platform/keyValueStore';
import { sendPixData } from '../../../services/benefits';
import { changing } from '../../../services/clients';
import { localServices } from '../../../testing/localServices';
import { type PixPayment, pay, settleEarlier } from './pixPayments';

const services = localServices();
// So long a payment without an answer is looked for.
changing.timeout = 2000;
const code = pixCode(62.5, 'FARMACIA', 'CX1');
const payments = 'openfinance/pix-send-payment';
const requestLists = 'store/refund-requests';

beforeEach(async () => {
  await setItem('@Saluvia: user_id', '112');
  await setItem('@Saluvia: unanswered_pix', '[]');
});

const spent = () => services.current.state.benefits[7012];
const requestRoad = async (): Promise<PixPayment> => ({
  code,
  requestId: 6106,
  transaction: await sendPixData(code, { refund_request_id: 6106 }),
});
const payrollRoad = async (): Promise<PixPayment> => ({
  code,
  transaction: await sendPixData(code, { st_only_payroll_discount: 1 }),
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
  await expect(settleEarlier(code, payment.requestId)).resolves.toBe('paid');
});

test('a payment that never arrived is confirmed again, not begun anew', async () => {
  const payment = await requestRoad();
  services.current.addFault({ service: 'spq', path: payments, drop: true, times: 1 });
  await expect(pay(payment)).resolves.toBe('unknown');
  await expect(settleEarlier(code, 6106)).resolves.toMatchObject({ transaction: payment.transaction });
  await expect(pay(payment)).resolves.toBe('done');
  expect(spent().subsidyUsed).toBe(150.3);
});

test('a refused payment leaves the code free', async () => {
  const payment = await requestRoad();
  spent().subsidyUsed = 600;
  await expect(pay(payment)).rejects.toThrow('O seu saldo não é suficiente para esta compra.');
  await expect(settleEarlier(code, 6106)).resolves.toBeUndefined();
});

test('another purchase paid by the payroll doesn’t pass for one that was not made', async () => {
  const payment = await payrollRoad();
  services.current.addFault({ service: 'spq', path: payments, drop: true, times: 1 });
  await expect(pay(payment)).resolves.toBe('unknown');
  const other = pixCode(30, 'FARMACIA', 'CX2');
  const transaction = await sendPixData(other, { st_only_payroll_discount: 1 });
  await expect(pay({ code: other, transaction })).resolves.toBe('done');
  await expect(settleEarlier(code)).resolves.toMatchObject({ transaction: payment.transaction });
});
