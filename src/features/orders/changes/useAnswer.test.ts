/*
 * Runs the hook against the local services, with alerts and navigation mocked, to check that an
 * order is answered once and the user is told the real outcome. Faults added to a service imitate
 * failed, lost or meaningless replies. The tests then count the requests by path and look at the
 * last alert and the navigation calls.
 */
import { act, renderHook } from '@testing-library/react-native';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { localServices } from '../../../testing/localServices';
import { until } from '../../../testing/until';
import type { NegotiationParams } from '../../../types/navigation';
import { useAnswer } from './useAnswer';

jest.mock('../../../platform/alert');
/**
 * The name must start with `mock`: Jest hoists `jest.mock` above the imports and rejects other
 * outside variables in its factory.
 */
const mockNavigation = { isFocused: jest.fn(() => true), navigate: jest.fn(), replace: jest.fn() };
jest.mock('../../../utils/useNavigation', () => ({ useNavigation: () => mockNavigation }));

const services = localServices();
const answer = { service: 'drugstore', path: 'partner/order-request-change' };
const confirm = { service: 'api', path: 'usuario/order-add-status' };
const body = { requestId: 5111, orderValue: 50, order: { userId: '108', stAccept: '1', itemsOptions: [] } };
const sent = ({ path }: typeof answer) =>
  services.current.requests.filter(request => request.path === `/${path}`).length;
/**
 * The text of the last alert, or undefined if none was shown since the mocks were cleared.
 */
const told = () => jest.mocked(showAlert).mock.lastCall?.[1];

const open = (params: NegotiationParams = { purchaseId: 5111 }) => renderHook(() => useAnswer(params)).result;

beforeEach(async () => {
  jest.clearAllMocks();
  // Clearing the mocks forgets their calls but keeps return values, so a `false` set by an earlier
  // test would remain.
  mockNavigation.isFocused.mockReturnValue(true);
  await setItem('@Saluvia: user_id', '108');
});

test('a change is answered once, even from two pages, and both then open the order', async () => {
  const [page, other] = [open(), open()];
  // Both pages send before either has a result, as with two open screens of one order.
  await act(() => Promise.all([page.current.sendChange(body), other.current.sendChange(body)]));
  expect(told()).toBe('O seu pedido segue com o novo valor.');
  // Each send navigates at most once, so a third call has to come from the wait that notices the
  // order was answered.
  await until(() => mockNavigation.navigate.mock.calls.length > 2);
  expect(mockNavigation.navigate).toHaveBeenLastCalledWith('UserDrugstorsStatus', { purchaseId: 5111 });
  await act(() => other.current.sendChange(body));
  expect(sent(answer)).toBe(1);
});

test('an answer that was recorded, but whose reply was lost, isn’t sent again', async () => {
  // The answer takes effect although the caller gets an error. No reply means no message to show,
  // and the page still has focus, so the order just opens.
  services.current.addFault({ ...answer, status: 504, late: true });
  const page = open();
  await act(() => page.current.sendChange(body));
  expect(showAlert).not.toHaveBeenCalled();
  expect(mockNavigation.navigate).toHaveBeenCalled();
  expect(sent(answer)).toBe(1);
});

test('an answer that never arrived can be sent again', async () => {
  // The fault is used up by the first attempt, so the same page can succeed on the second.
  services.current.addFault({ ...answer, status: 500, times: 1 });
  const page = open();
  await act(() => page.current.sendChange(body));
  expect(told()).toMatch('Tente novamente');
  expect(mockNavigation.navigate).not.toHaveBeenCalled();
  await act(() => page.current.sendChange(body));
  expect(mockNavigation.navigate).toHaveBeenCalled();
});

test('a confirmation is reported only if the pharmacy has it, also after the page was left', async () => {
  const page = open({ purchaseId: 5129, isPrescriptionProblem: true });
  const confirmed = { id: 5129, iu: '108', st: 1, order_value: 20, refused_products: [] };
  // Neither reply proves that the pharmacy has the confirmation: a web page from a hotel network,
  // and an empty object. Both must end in the failure text.
  for (const body of ['<html>Bem-vindo ao hotel</html>', {}]) {
    jest.mocked(showAlert).mockClear();
    services.current.addFault({ ...confirm, body, times: 1 });
    await act(() => page.current.sendConfirmed(confirmed));
    expect(told()).toMatch('Não foi possível confirmar seu pedido');
  }
  // A refusal with its own text shows that text in place of the general one.
  services.current.addFault({ ...confirm, body: { st: 1, ms: 'Tente mais tarde.' }, times: 1 });
  await act(() => page.current.sendConfirmed(confirmed));
  expect(told()).toBe('Tente mais tarde.');
  expect(mockNavigation.replace).not.toHaveBeenCalled();

  // With the page left, success is told by an alert, and the screen the user is now on must not be
  // replaced.
  mockNavigation.isFocused.mockReturnValue(false);
  await act(() => page.current.sendConfirmed(confirmed));
  expect(told()).toMatch('A sua resposta foi recebida');
  expect(mockNavigation.replace).not.toHaveBeenCalled();
});

test('only one of the quotes for a medicine is confirmed', async () => {
  // Two quotes with different ids share the parent 5140, which is what ties their answers
  // together.
  const [page, other] = [9001, 9002].map(purchaseId =>
    open({ purchaseId, parent_request_id: 5140, isManipulate: true }),
  );
  const confirmed = { id: 5140, iu: '108', st: 13, tp_pgto: 16, order_value: 20, refused_products: [] };
  await act(() =>
    Promise.all([page.current.sendConfirmed(confirmed), other.current.sendConfirmed(confirmed)]),
  );
  // The different `id` in the body must not make this count as a new answer to the same order.
  await act(() => other.current.sendConfirmed({ ...confirmed, id: 9002 }));
  expect(sent(confirm)).toBe(1);
  // The requesting order is opened, not quote 9001 or 9002.
  expect(mockNavigation.replace).toHaveBeenLastCalledWith('UserDrugstorsStatus', { purchaseId: 5140 });
});
