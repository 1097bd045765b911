/*
 * Checks that an answer to an order is sent once, whatever happens to its reply. The hook runs
 * against local fake services: a test plants faults, sends through the hook, then counts the
 * requests and reads the last alert and the navigation. The record of unanswered orders lives in
 * the hook's module, not in the rendered hook, so it outlasts a screen and also passes from one
 * test to the next.
 */
import { act, renderHook } from '@testing-library/react-native';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { localServices } from '../../../testing/localServices';
import { useSendAnswer } from './useSendAnswer';

jest.mock('../../../platform/alert');
/**
 * The "mock" prefix lets the hoisted jest.mock factory below refer to this variable.
 */
const mockNavigation = { isFocused: jest.fn(() => true), navigate: jest.fn(), replace: jest.fn() };
jest.mock('../../../utils/useNavigation', () => ({ useNavigation: () => mockNavigation }));

const services = localServices();
const answer = { service: 'drugstore', path: 'partner/order-request-change' };
const order = { service: 'api', path: 'usuario/order' };
const body = { requestId: 5111, orderValue: 50, order: { userId: '108', stAccept: '1', itemsOptions: [] } };
const answers = () => services.current.requests.filter(({ path }) => path === `/${answer.path}`).length;
/**
 * The text of the last alert, which is its second argument.
 */
const told = () => jest.mocked(showAlert).mock.lastCall?.[1];

const open = (purchaseId = 5111) => renderHook(() => useSendAnswer({ purchaseId })).result;
/**
 * A newly rendered hook has a fresh isBusy, so what still holds back a second answer is the
 * module's record.
 */
const sendFromNewScreen = () => {
  const hook = open();
  return act(() => hook.current.sendChange(body));
};

// Clearing forgets the calls but keeps the implementations, so isFocused still returns true.
beforeEach(async () => {
  jest.clearAllMocks();
  await setItem('@Saluvia: user_id', '108');
});

test('a double tap answers once', async () => {
  const hook = open();
  // Both calls start before a new render, so the isSending state couldn't stop the second one; the
  // ref does.
  await act(() => Promise.all([hook.current.sendChange(body), hook.current.sendChange(body)]));
  expect(answers()).toBe(1);
  expect(told()).toBe('O seu pedido segue com o novo valor.');
  expect(mockNavigation.navigate).toHaveBeenCalledTimes(1);
});

test('an answer that was taken, and whose reply was lost, isn’t sent again', async () => {
  // With "late" the service takes the answer and then replies 504. The hook reads the order, finds
  // it no longer open and goes on without an alert, since the user is still on the screen.
  services.current.addFault({ ...answer, status: 504, late: true });
  await sendFromNewScreen();
  expect(showAlert).not.toHaveBeenCalled();
  expect(mockNavigation.navigate).toHaveBeenCalledWith('UserDrugstorsStatus', { purchaseId: 5111 });
});

test('while nobody can tell what became of it nothing is sent, also from the screen opened anew', async () => {
  services.current.addFault({ ...answer, status: 504, late: true });
  // The two failures cover the read after the lost reply and the read that comes before the second
  // attempt.
  services.current.addFault({ ...order, status: 500, times: 2 });
  await sendFromNewScreen();
  await sendFromNewScreen();
  expect(told()).toMatch('Não sabemos se a sua resposta chegou');
  expect(answers()).toBe(1);
  // Now the order can be read: its change is closed, so the hook shows the order without posting
  // again.
  await sendFromNewScreen();
  expect(answers()).toBe(1);
  expect(mockNavigation.navigate).toHaveBeenCalledTimes(1);
});

test('an answer that never arrived can be sent again', async () => {
  // Without "late" the order stays open. The alert therefore invites another try, which reads the
  // order first and then posts.
  services.current.addFault({ ...answer, status: 500, times: 1 });
  const hook = open();
  await act(() => hook.current.sendChange(body));
  expect(told()).toMatch('Tente novamente');
  await act(() => hook.current.sendChange(body));
  expect(mockNavigation.navigate).toHaveBeenCalledTimes(1);
});

test('a page of the network isn’t taken for a confirmation; whoever left meanwhile is told of one', async () => {
  const hook = open(5129);
  const confirmed = { id: 5129, iu: '108', st: 1, order_value: 20, refused_products: [] };
  // The hook takes a reply without st as accepted, so sendConfirmation itself has to fail on such
  // a page.
  const page = { service: 'api', path: 'usuario/order-add-status', body: '<html>Bem-vindo ao hotel</html>' };
  services.current.addFault({ ...page, times: 1 });
  await act(() => hook.current.sendConfirmed(confirmed));
  expect(told()).toMatch('Não foi possível confirmar seu pedido');
  expect(mockNavigation.replace).not.toHaveBeenCalled();

  // Focus is asked twice: once to decide on the alert, once before the order is shown.
  mockNavigation.isFocused.mockReturnValueOnce(false).mockReturnValueOnce(false);
  await act(() => hook.current.sendConfirmed(confirmed));
  expect(told()).toMatch('A farmácia recebeu a sua resposta');
  expect(mockNavigation.replace).not.toHaveBeenCalled();
});

test('a confirmation that is refused says why; the order is shown only when it no longer waits', async () => {
  const hook = open(5129);
  const confirmed = { id: 5129, iu: '108', st: 1, order_value: 20, refused_products: [] };
  const refusal = {
    service: 'api',
    path: 'usuario/order-add-status',
    body: { st: 1, ms: 'Tente mais tarde.' },
  };
  // The status still waits after this refusal, so the screen stays.
  services.current.addFault({ ...refusal, times: 1 });
  await act(() => hook.current.sendConfirmed(confirmed));
  expect(told()).toBe('Tente mais tarde.');
  expect(mockNavigation.replace).not.toHaveBeenCalled();

  // Status 7 isn't among those that wait for a confirmation, so after the second refusal the hook
  // moves on to the order.
  services.current.changeOrder({ id: 5129, status_id: '7' });
  await act(() => hook.current.sendConfirmed(confirmed));
  expect(told()).toBe('Este pedido já foi confirmado.');
  expect(mockNavigation.replace).toHaveBeenCalledWith('UserDrugstorsStatus', { purchaseId: 5129 });
});

test('while nobody knows whether a quote was paid, no other quote of the same medicine can be', async () => {
  const confirm = { service: 'api', path: 'usuario/order-add-status' };
  services.current.addFault({ ...confirm, status: 504, times: 1 });
  services.current.addFault({ ...order, status: 500, times: 2 });
  const confirmQuote = (purchaseId: number) => {
    // Both quotes share the key 5140 of their parent, so the lost answer of 9001 holds back 9002.
    const { current } = renderHook(() => useSendAnswer({ purchaseId, parent_request_id: 5140 })).result;
    return act(() => current.sendConfirmed({ id: purchaseId, iu: '108', st: 2, order_value: 20 }));
  };
  await confirmQuote(9001);
  await confirmQuote(9002);
  expect(told()).toMatch('Não sabemos se a sua resposta chegou');
  // The record for 5140 remains "lost" after this, so a later test with that order would begin
  // with a read.
  expect(services.current.requests.filter(({ path }) => path === `/${confirm.path}`)).toHaveLength(1);
});
