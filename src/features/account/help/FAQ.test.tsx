/*
 * Runs the help screen against local services, for one account that gets the questions and one
 * that gets the message form. Faults added to the services make single requests fail, and the
 * mocked alert shows when the user has been told.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';
import { digest } from '../../../../sandbox/credentials';
import { seedPassword } from '../../../../sandbox/data/accounts';
import { showAlert } from '../../../platform/alert';
import { login } from '../../../services/signIn';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { until } from '../../../testing/until';
import { FAQ } from './FAQ';

jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));

const services = localServices();

async function open(email: string) {
  // The login must finish first, since the screen depends on the account.
  await login(email, digest(seedPassword));
  openScreen(FAQ);
}

beforeEach(async () => {
  // The tests count alert calls, so earlier calls must not carry over.
  jest.clearAllMocks();
  await AsyncStorage.clear();
});

test('a vote is still shown when its answer is reopened; a vote that could not be sent is not', async () => {
  await open('empresa@saluvia.test');
  const question = await screen.findByText('Como envio a minha receita?');
  // The first press closes the open answer and the second opens it again.
  const reopen = () => {
    fireEvent.press(question);
    fireEvent.press(question);
  };
  fireEvent.press(question);
  expect(screen.getByLabelText('Não foi útil')).toBeChecked();
  fireEvent.press(screen.getByLabelText('Foi útil'));
  // Waits until the vote has reached the services before the answer is reopened.
  await until(() => services.current.state.votes[101][31] === 1);
  reopen();
  expect(screen.getByLabelText('Foi útil')).toBeChecked();

  services.current.addFault({ service: 'scq', path: 'useful-faq', times: 1 });
  fireEvent.press(screen.getByLabelText('Não foi útil'));
  await until(() => jest.mocked(showAlert).mock.calls.length > 0);
  reopen();
  // After the failed vote neither button is checked: not the new choice, nor the earlier one.
  expect(screen.getByLabelText('Foi útil')).not.toBeChecked();
  expect(screen.getByLabelText('Não foi útil')).not.toBeChecked();
});

test('a message that could not be sent stays in its field', async () => {
  await open('semempresa@saluvia.test');
  const message = await screen.findByLabelText('Como podemos ajudá-lo ?');
  // This account never asks for the questions.
  expect(services.current.requests.some(({ path }) => path === '/faq')).toBe(false);
  fireEvent.press(screen.getByText('Enviar'));
  // Pressing "Enviar" with an empty field sends nothing.
  expect(services.current.requests.some(({ path }) => path === '/usuario/ajuda')).toBe(false);

  fireEvent.changeText(message, 'Meu pedido não chegou.');
  services.current.addFault({ service: 'api', path: 'usuario/ajuda', times: 1 });
  fireEvent.press(screen.getByText('Enviar'));
  await until(() => jest.mocked(showAlert).mock.calls.length === 1);
  expect(message).toHaveDisplayValue('Meu pedido não chegou.');

  // The fault was set for one request, so the same text goes through now.
  fireEvent.press(await screen.findByText('Enviar'));
  // Two calls, as the alert about the failure still counts.
  await until(() => jest.mocked(showAlert).mock.calls.length === 2);
  expect(showAlert).toHaveBeenLastCalledWith('Info', expect.stringContaining('enviada com sucesso'));
  expect(message).toHaveDisplayValue('');
});
