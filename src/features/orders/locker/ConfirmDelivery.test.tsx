/*
 * Presses the buttons of the locker question against local test services and checks what is sent,
 * where the user is led and what an alert says. Most tests go through confirm, which renders the
 * question and taps twice, and then through expectLedOn, which checks the shared happy ending.
 * Faults added before the tap make the service slow, silent or refusing. The mocks are shared by
 * the tests, so their calls are cleared before each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { localServices } from '../../../testing/localServices';
import { until } from '../../../testing/until';
import { ConfirmDelivery } from './ConfirmDelivery';

const mockNavigation = { push: jest.fn(), isFocused: () => true };
// Jest moves this call above the imports; the inner arrow function reads mockNavigation only when
// a component renders, by which time it is set.
jest.mock('../../../utils/useNavigation', () => ({ useNavigation: () => mockNavigation }));
jest.mock('../../../platform/alert');

const services = localServices();
const close = jest.fn();
const PATH = 'usuario/order-add-status';
const posted = () => services.current.requests.filter(({ path }) => path === `/${PATH}`);

function ask(next_order_status_id: string) {
  const lockerConfirm = { locker_confirm_button: 'Sim', locker_cancel_button: 'Não', next_order_status_id };
  render(<ConfirmDelivery lockerConfirm={lockerConfirm} purchaseId={5117} close={close} />);
}
async function confirm(next: string) {
  ask(next);
  // Both taps share one act, so the second comes before React has rendered the busy state.
  await act(async () => {
    fireEvent.press(screen.getByLabelText('Sim'));
    // The second tap of a double tap.
    fireEvent.press(screen.getByLabelText('Sim'));
  });
}
const expectLedOn = async () => {
  await until(() => mockNavigation.push.mock.calls.length);
  expect(mockNavigation.push.mock.calls).toEqual([
    ['UserDrugstorsStatus', { purchaseId: 5117, isLockerDone: true }],
  ]);
  expect(close).toHaveBeenCalledTimes(1);
  expect(showAlert).not.toHaveBeenCalled();
};

beforeEach(async () => {
  jest.clearAllMocks();
  // This id comes back as iu in the recorded request.
  await setItem('@Saluvia: user_id', '108');
});

test('a confirmed step is recorded once and shows the order', async () => {
  await confirm('1');
  await expectLedOn();
  expect(posted().map(({ body }) => body)).toEqual([{ iu: '108', id: 5117, st: '1' }]);
});

test('a question that is closed and opened again is still busy while the answer is being sent', async () => {
  services.current.addFault({ service: 'api', path: PATH, delayMs: 100 });
  await confirm('1');
  // The request must have arrived before the unmount, or the second question would have nothing to
  // find under way.
  await until(() => posted().length);
  screen.unmount();
  ask('1');
  expect(screen.queryByText('Não')).toBeNull();
  // The push and the single close come from the first question's confirm, which runs on after its
  // unmount.
  await expectLedOn();
  expect(posted()).toHaveLength(1);
});

test('without a next status nothing is recorded', async () => {
  await confirm('');
  await expectLedOn();
  expect(posted()).toEqual([]);
});

test('a step that was recorded although no answer came counts as done', async () => {
  services.current.addFault({ service: 'api', path: PATH, drop: true, late: true });
  await confirm('1');
  await expectLedOn();
});

test.each([
  ['refused', { body: { st: 1, ms: 'A porta ainda está aberta.' } }, 'A porta ainda está aberta.'],
  ['not recorded', { status: 500 }, 'Ocorreu um erro ao realizar esta operação. Tente novamente.'],
])('if the step is %s the user is told, and can try again', async (_, fault, words) => {
  services.current.addFault({ service: 'api', path: PATH, times: 1, ...fault });
  await confirm('1');
  // The cancel button returns when sending has ended, so the next press is a real second try.
  await until(() => screen.queryByText('Não'));
  expect(showAlert).toHaveBeenCalledWith('Saluvia', words);
  expect(close).not.toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('Sim'));
  await until(() => mockNavigation.push.mock.calls.length);
});
