/*
 * Runs the payment requests without a screen, against local services, and checks three things:
 * what was written, which status the order ends in and what the user was told. Faults make a step
 * be refused, fail or lose its answer. The cases show that an order is charged at most once and
 * that a lost answer isn't reported as a failure when the change took effect.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Fault } from '../../../../sandbox/control';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { fetchPaymentInfo } from '../../../services/orderPayments';
import { readOrder } from '../../../services/orders';
import { localServices } from '../../../testing/localServices';
import {
  cancelWithReasons,
  otherPaymentRequests,
  pixPaymentRequests,
  problemPaymentRequests,
} from './paymentRequests';

jest.mock('../../../platform/alert');
jest.mock('../../../services/errorReport');

const services = localServices();
const CARD = 'card-108-2';
const FAILED = 'Ocorreu um erro ao realizar esta operação. Tente novamente.';

beforeEach(async () => {
  // Mock calls are cleared because `told` reads all alerts recorded so far; those of an earlier
  // test would be counted too.
  jest.clearAllMocks();
  await AsyncStorage.clear();
  await setItem('@Saluvia: user_id', '108');
});

const order = readOrder;
const statusOf = async (id: number) => (await order(id)).status_id;
const fail = (fault: Fault) => services.current.addFault(fault);
/**
 * The requests that change something, in the order they were sent. Reads are left out, so the
 * expectations don't depend on how often an order is looked up, and so are requests to `/error`.
 */
const writes = () =>
  services.current.requests
    .filter(({ method, path }) => method !== 'GET' && path !== '/error')
    .map(({ path, body }) => [path, body]);
/**
 * The text is the second argument of each alert; the title before it is skipped.
 */
const told = () => jest.mocked(showAlert).mock.calls.map(([, text]) => text);

test('an order and its delivery fee are paid by different requests, each in two steps', async () => {
  await expect(problemPaymentRequests.creditCardPayment(await order(5116), CARD)).resolves.toBe('done');
  const fee = await fetchPaymentInfo(5143);
  await expect(otherPaymentRequests.creditCardPayment(fee, CARD)).resolves.toBe('done');

  // The order of the entries is part of the check: for the order as for the fee, the card's
  // request has to come before the one that completes the payment. The fee is addressed by its own
  // id, 51430, beside that of its order, 5143.
  expect(writes()).toEqual([
    ['/users/order-credit-card', { request_id: 5116, credit_card_id: CARD, user_id: '108' }],
    ['/usuario/order-add-status', { iu: '108', id: 5116, st: 2 }],
    [
      '/partner-v2/other-payment-credit-card',
      { other_payment_id: 51430, request_id: 5143, credit_card_id: CARD, user_id: '108' },
    ],
    ['/store/generate-request-other-payments', { request_id: 5143 }],
  ]);
  expect([await statusOf(5116), await statusOf(5143)]).toEqual(['2', '2']);
  expect(told()).toEqual([]);
});

test('an order whose payment failed gets a new Pix code', async () => {
  await expect(problemPaymentRequests.pixPayment(await order(5116))).resolves.toBe('done');
  expect(await statusOf(5116)).toBe('13');
  expect(await fetchPaymentInfo(5116)).toMatchObject({ brand_tp_payment_id: 16 });
});

/**
 * The two steps of paying an order by card. A fault names its path without the leading slash that
 * recorded requests have.
 */
const first = { service: 'apiv2', path: 'users/order-credit-card' };
const second = { service: 'api', path: 'usuario/order-add-status' };
const no = { success: false, message: { description: 'Cartão recusado' } };

// A refused first step leaves one write, because the second isn't sent. If the second step is
// refused or fails, there are two writes and the status stays at 16. If just its answer is lost,
// the payment counts: the status is 2 and no alert appears.
test.each<[what: string, fault: Fault, requests: number, status: string, words: string[]]>([
  ['the first step is refused', { ...first, body: no }, 1, '16', ['Cartão recusado']],
  ['the second step is refused', { ...second, body: { st: 1, ms: 'Sem saldo' } }, 2, '16', ['Sem saldo']],
  ['the second step is refused without a reason', { ...second, body: { st: 1 } }, 2, '16', [FAILED]],
  ['the second step fails', { ...second, status: 500 }, 2, '16', [FAILED]],
  ['only the answer to the second step is lost', { ...second, late: true, drop: true }, 2, '2', []],
])('a payment by card, when %s', async (_, fault, requests, status, words) => {
  fail(fault);
  const failed = await order(5116);
  await problemPaymentRequests.creditCardPayment(failed, CARD);
  expect(writes()).toHaveLength(requests);
  expect([await statusOf(5116), told()]).toEqual([status, words]);
});

test.each([
  ['a card', problemPaymentRequests.creditCardPayment],
  ['Pix', problemPaymentRequests.pixPayment],
  ['the payroll', problemPaymentRequests.payrollDeductionPayment],
])('an order that was paid meanwhile isn’t paid again by %s', async (_, pay) => {
  // Read before the status changes, so `failed` still looks unpaid. The requests can't rely on the
  // order they are given and must notice the payment by themselves.
  const failed = await order(5116);
  services.current.changeOrder({ id: 5116, status_id: '2' });
  await pay(failed, CARD);
  expect(writes()).toEqual([]);
});

test('an expired code is replaced, also when the answer is lost', async () => {
  const old = await fetchPaymentInfo(5141);
  // The new code is made although its answer is dropped. The request still has to end as done, and
  // the codes before and after must differ.
  fail({ service: 'api', path: 'partner/generate-pix-request', late: true, drop: true });
  await expect(pixPaymentRequests.reinviteCode(old)).resolves.toBe('done');
  expect((await fetchPaymentInfo(5141)).ds_gateway_charge_id).not.toBe(old.ds_gateway_charge_id);
  expect(told()).toEqual([]);
});

test('cancelling sends the reasons in the chosen order, with the note on "Outro motivo" only', async () => {
  // 79 stands before 72 on purpose: sorting by id would swap them and the comparison below would
  // fail.
  const ids = [
    { id: 79, nm_action_message: 'Outro motivo' },
    { id: 72, nm_action_message: 'Não preciso mais do produto' },
  ];
  await cancelWithReasons({ ids, note: 'Mudei de médico', purchaseId: 5113 });
  // The note goes to reason 79 alone; the other reason carries an explicit null.
  const messages = [
    { id: 79, tx_note: 'Mudei de médico' },
    { id: 72, tx_note: null },
  ];
  expect(writes()).toEqual([
    ['/user/order', { iu: '108', actions_messages: { user_id: 108, messages }, id: 5113 }],
  ]);
  expect(told()).toEqual(['Pedido cancelado com sucesso!']);

  await problemPaymentRequests.cancelOrder(await order(5116));
  // Index 1 is the second cancellation. This way of cancelling sends a fixed note in place of a
  // list of reasons.
  expect(writes()[1]).toEqual(['/user/order', { iu: '108', note: 'Problema no pagamento', id: 5116 }]);
  expect([await statusOf(5113), await statusOf(5116)]).toEqual(['7', '7']);

  // A second try finds the order cancelled, and says so.
  await problemPaymentRequests.cancelOrder(await order(5116));
  // Three cancellations have been asked for, but the last one sends nothing, which leaves two
  // writes. Each of the three told the user something, hence three alerts.
  expect(writes()).toHaveLength(2);
  expect(told()).toHaveLength(3);
});
