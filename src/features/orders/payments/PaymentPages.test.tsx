/*
 * Opens the real order screen against local services and checks how the payment pages behave when
 * something interrupts them: leaving the page, a refused request, a failed reload or a return to
 * the application. Faults are added at chosen moments between the user's presses, so the order of
 * the lines in a test decides which request is hit. Orders are picked by id, each standing for one
 * payment situation.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { comeBack } from '../../../testing/comeBack';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { until } from '../../../testing/until';
import { UserDrugstorsStatus } from '../UserDrugstorsStatus';

jest.mock('../../../platform/alert');
jest.mock('../../../services/errorReport');

const services = localServices();

// The user id is stored after the clearing, which would otherwise erase it.
beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
  await setItem('@Saluvia: user_id', '108');
});

test('a payment continues when its page is left, and can’t be repeated before the order is reloaded', async () => {
  // Holds the answer back for 300 ms, so that the first screen can be closed while the payment is
  // still running.
  services.current.addFault({ service: 'api', path: 'usuario/order-add-status', late: true, delayMs: 300 });
  const charges = () => services.current.requests.filter(({ path }) => path === '/usuario/order-add-status');
  const params = { purchaseId: 5116 };
  const first = openScreen(UserDrugstorsStatus, { params });
  fireEvent.press(await screen.findByText('Tentar novamente'));
  // Waits for the charge to be sent before the screen goes; otherwise the test could pass without
  // a payment having started.
  await until(() => charges().length);
  first.unmount();

  openScreen(UserDrugstorsStatus, { params });
  await screen.findByLabelText(/Etapa 2 de 4: Pedido confirmado/);
  expect(screen.queryByText('Tentar novamente')).toBeNull();
  expect(charges()).toHaveLength(1);
});

test('an unpaid order isn’t shown if it can’t be loaded again', async () => {
  openScreen(UserDrugstorsStatus, { params: { purchaseId: 5116 } });
  // Added when the screen is already asked for. Its answer refuses the card, which leads to the
  // alert awaited below.
  services.current.addFault({ service: 'apiv2', path: 'users/order-credit-card', body: { success: false } });
  fireEvent.press(await screen.findByText('Tentar novamente'));
  await until(() => jest.mocked(showAlert).mock.calls.length);
  // After a refusal the order can still be paid.
  fireEvent.press(await screen.findByText('Tentar novamente'));
  // From here on, reading the order fails. The page then has to offer a new load in place of a
  // payment whose state is unknown.
  services.current.addFault({ service: 'api', path: 'usuario/order', status: 500 });
  await screen.findByText('Tentar de novo');
  expect(screen.queryByText('Tentar novamente')).toBeNull();
});

// The last column lists the presses that lead to the card list. Pix needs two, because its page
// asks for a confirmation first; the other pages open the list at once.
test.each([
  ['a Pix', 5113, ['Trocar para cartão', 'Alterar para Cartão']],
  ['a failed payment', 5116, ['Trocar cartão de crédito']],
  ['a delivery fee', 5143, ['Trocar cartão de crédito']],
])('a card that is half typed in place of %s stays while the order is updated', async (_, id, buttons) => {
  openScreen(UserDrugstorsStatus, { params: { purchaseId: id } });
  for (const name of buttons) fireEvent.press(await screen.findByText(name));
  fireEvent.press(await screen.findByText(/Adicionar/));
  fireEvent.changeText(await screen.findByLabelText('Número do cartão'), '4111');
  services.current.changeOrder({ id, status_name: 'Em análise' });
  comeBack();
  // The new status on the screen proves that the update has arrived. Without this wait the typed
  // number could be checked too early.
  await screen.findByText('Em análise');
  await act(() => services.current.settled());
  expect(screen.getByDisplayValue('4111')).toBeTruthy();
});

test('a missing payment reloads the order three times, then asks the user; a success resets the count', async () => {
  const charge = services.current.state.charges[5144];
  // Four refusals are used up by the first load and the three reloads after it: 1 + 3 = 4. The
  // alert comes next, with 0 left.
  charge.refusals = 4;
  openScreen(UserDrugstorsStatus, { params: { purchaseId: 5144 } });
  const alerts = jest.mocked(showAlert).mock.calls;
  await until(() => alerts.length);
  expect(charge.refusals).toBe(0);
  // The third argument of the alert holds its buttons. The handler of the first one is kept, to be
  // called twice below.
  const refresh = alerts[0][2]?.[0].onPress;
  await act(async () => refresh?.());
  await screen.findByText(/^Válido até/);

  // Three refusals fit within three reloads if the success above has reset the count. Had it
  // stayed at three, a second alert would appear.
  charge.refusals = 3;
  await act(async () => refresh?.());
  await until(() => !charge.refusals);
  await screen.findByText(/^Válido até/);
  expect(alerts).toHaveLength(1);
});

test('a missing payment can be loaded again if its order couldn’t be reloaded', async () => {
  services.current.state.charges[5144].refusals = 1;
  services.current.addFault({
    service: 'apiv2',
    path: 'partner-v2/order-payment-info',
    delayMs: 200,
    times: 1,
  });
  openScreen(UserDrugstorsStatus, { params: { purchaseId: 5144 } });
  await until(() => services.current.requests.some(({ path }) => path.endsWith('order-payment-info')));
  // The order has been read by now, and the payment's answer is held back for 200 ms. This fault
  // therefore hits the reload and not the opening of the screen.
  services.current.addFault({ service: 'api', path: 'usuario/order', status: 500, times: 1 });
  await until(() => jest.mocked(showAlert).mock.calls.length);
  fireEvent.press(await screen.findByText('Tentar de novo'));
  await screen.findByText(/^Válido até/);
});

test('a new Pix code is shown although its user comes back to the application while it loads', async () => {
  openScreen(UserDrugstorsStatus, { params: { purchaseId: 5141 } });
  const button = await screen.findByText('Gerar Novo Código Pix');
  services.current.addFault({ service: 'api', path: 'usuario/order', delayMs: 300, times: 1 });
  fireEvent.press(button);
  // Opening the screen has read the order once, so a second request shows that the slow reload is
  // under way when the user comes back.
  await until(() => services.current.requests.filter(({ path }) => path === '/usuario/order').length > 1);
  comeBack();
  await screen.findByText(/^Válido até/);
});
