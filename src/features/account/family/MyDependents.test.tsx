/*
 * Runs the family screen with a real sign-in against local services, with only the alert replaced.
 * Faults that strike once make a request fail and let its repetition succeed, so each test sees
 * both outcomes.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { digest } from '../../../../sandbox/credentials';
import { seedPassword } from '../../../../sandbox/data/accounts';
import { showAlert } from '../../../platform/alert';
import { login } from '../../../services/signIn';
import { store } from '../../../store';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { until } from '../../../testing/until';
import { MyDependents } from './MyDependents';

// No dialog opens; the recorded arguments let `deleteFirst` press a button of the alert itself.
jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));

const services = localServices();

async function deleteFirst() {
  fireEvent.press((await screen.findAllByLabelText('apagar familiar'))[0]);
  // The third argument of `showAlert` holds the buttons, and the second of them confirms the
  // deletion. `act` lets the updates that follow settle.
  await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[1].onPress?.());
}

// Old alert calls must go, or `lastCall` could come from an earlier test. Storage is cleared
// before the sign-in, so nothing that `login` stores is lost.
beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
  await login('familiacheia@saluvia.test', digest(seedPassword));
});

test('a list that could not be loaded is not shown as an empty one', async () => {
  // Set before the screen opens, so that the first load meets the fault and the retry doesn't.
  services.current.addFault({ service: 'b2b', path: 'employees/list-dependent/110', times: 1 });
  openScreen(MyDependents);
  fireEvent.press(await screen.findByText('Tentar de novo'));
  expect(await screen.findByText('Limite máximo excedido')).toBeVisible();
  expect(screen.getAllByText('Inativo')).toHaveLength(1);
});

test('a failed deletion shows an alert; a successful one frees a place, and updates the people to choose from for refunds', async () => {
  openScreen(MyDependents);
  services.current.addFault({ service: 'b2b', path: 'employees/delete-dependent/7905', times: 1 });
  await deleteFirst();
  // The limit label still standing shows that the failed deletion left the list full.
  expect(await screen.findByText('Limite máximo excedido')).toBeVisible();
  expect(showAlert).toHaveBeenLastCalledWith('Saluvia', expect.stringContaining('sem conexão'));

  await deleteFirst();
  expect(await screen.findByText('Adicionar mais familiares')).toBeVisible();
  // The people for refunds live in the store, apart from the list on screen, so their update is
  // awaited separately.
  await until(() => store.getState().refund.refund_people.length === 5);
});
