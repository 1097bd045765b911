/*
 * Runs the profile screen against local services with a signed-in test account. The tests cover a
 * failed load with a retry, an account without a CPF, and a save that is overtaken by signing out.
 * Faults added to the services make a request fail or arrive late.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { digest } from '../../../../sandbox/credentials';
import { seedPassword } from '../../../../sandbox/data/accounts';
import { findAccount } from '../../../../sandbox/state';
import { getAllKeys } from '../../../platform/keyValueStore';
import { login } from '../../../services/signIn';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { until } from '../../../testing/until';
import { MyProfile } from './MyProfile';

const services = localServices();
/** Opens the profile beside `SelectCompany`, as the onboarding does for an account without a company. */
const open = () => openScreen(MyProfile, { others: ['SelectCompany'] });

beforeEach(async () => {
  // Clearing first means that a test starts with no more on the device than its own login leaves
  // there.
  await AsyncStorage.clear();
  await login('publico@saluvia.test', digest(seedPassword));
});

test('a profile that could not be loaded can neither be edited nor saved, but signing out works', async () => {
  jest.spyOn(console, 'log').mockReturnValueOnce();
  // Fails a single time, so the first load shows the notice and the retry below gets the real
  // data.
  services.current.addFault({ service: 'api', path: 'usuario/getuser', times: 1 });
  open();
  const retry = await screen.findByText('Tentar de novo');
  expect(screen.queryByText('Salvar')).toBeNull();
  expect(screen.queryByText('Alterar senha')).toBeNull();
  expect(screen.getByText('Sair do aplicativo')).toBeVisible();

  fireEvent.press(retry);
  expect(await screen.findByDisplayValue('Marina Campos Rocha')).toBeVisible();
  expect(screen.getByDisplayValue('728.461.935-09')).toBeEnabled();
});

test('a user without a CPF is sent to the choice of a company', async () => {
  const account = findAccount(services.current.state, 104);
  // Emptied before the screen opens, because the profile is fetched on opening.
  if (account) account.record.cp = '';
  open();
  expect(await screen.findByText('Continuar')).toBeVisible();
  expect(screen.queryByText('Salvar')).toBeNull();
});

test('a save whose response arrives after the sign-out stores nothing on the device', async () => {
  const reply = { st: 0, dd: [{ up: '/marina.jpg' }] };
  // The delay of 300 ms leaves time to sign out while the save is still waiting for its reply.
  services.current.addFault({ service: 'api', path: 'usuario/alterar', body: reply, delayMs: 300, times: 1 });
  open();
  fireEvent.press(await screen.findByText('Salvar'));
  // Without this wait the sign-out could come before the request has left, and the test would no
  // longer cover a late response.
  await until(() => services.current.requests.some(({ method }) => method === 'PUT'));
  fireEvent.press(screen.getByText('Sair do aplicativo'));
  // Lets the delayed reply arrive before the check; otherwise the storage might be empty merely
  // because nothing had come back yet.
  await act(() => services.current.settled());
  expect(await getAllKeys()).toEqual([]);
});
