/*
 * Drives the sign-in form against local services and the app's own store: a sign-in without a push
 * token, failed answers, and an e-mail left in storage. The tests share the store and the
 * key-value storage, so each one starts with both cleared. `enter` fills the form and presses the
 * button, and the tests then wait for the store or the fields to change.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { digest } from '../../../../sandbox/credentials';
import { seedPassword } from '../../../../sandbox/data/accounts';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import * as pushMessaging from '../../../platform/pushMessaging';
import { store } from '../../../store';
import { Creators as UserActions } from '../../../store/user';
import { localServices } from '../../../testing/localServices';
import { SignIn } from './SignIn';

jest.mock('../../../platform/alert');
jest.mock('../../../utils/useNavigation', () => ({ useNavigation: () => ({ navigate: jest.fn() }) }));

const services = localServices();
const button = () => screen.getByRole('button', { name: 'Entrar' });
/**
 * Looks the button up on every call, so that `waitFor` sees the latest render.
 */
const isBusy = () => button().props.accessibilityState.busy;

function enter(email: string) {
  fireEvent.changeText(screen.getByPlaceholderText('E-mail'), email);
  fireEvent.changeText(screen.getByPlaceholderText('Senha'), seedPassword);
  fireEvent.press(button());
}

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
  store.dispatch(UserActions.resetUser());
});
// Puts back the functions that the tests spy on, such as `console.log`.
afterEach(() => jest.restoreAllMocks());

test('a phone without a push token can sign in', async () => {
  jest.spyOn(pushMessaging, 'getDeviceToken').mockRejectedValue(new Error('No push service'));
  render(<SignIn />);
  enter('empresa@saluvia.test');
  await waitFor(() => expect(store.getState().user.id).toBe(101));
  // The password is emptied only after `enter()` has resolved, so this shows that the whole
  // sign-in ran, not just that the user arrived.
  await waitFor(() => expect(screen.getByPlaceholderText('Senha').props.value).toBe(''));
});

test.each([
  ['login', { status: 500 }],
  ['login', { body: {} }],
  ['usuario/getuser', { status: 500 }],
])(
  'when %s answers %j, an alert says so, the button works again, the form stays filled and no secret is logged',
  async (path, fault) => {
    const log = jest.spyOn(console, 'log').mockReturnValue();
    // The first row gives { service: 'api', path: 'login', status: 500 }.
    services.current.addFault({ service: 'api', path, ...fault });
    render(<SignIn />);
    enter('empresa@saluvia.test');
    // Without this check, the wait below could pass before the sign-in had begun.
    expect(isBusy()).toBe(true);
    await waitFor(() => expect(isBusy()).toBe(false));
    expect(screen.getByPlaceholderText('E-mail').props.value).toBe('empresa@saluvia.test');
    expect(showAlert).toHaveBeenCalledWith('Saluvia', expect.stringContaining('sem conexão'));
    // With nothing logged, the next check would pass on an empty list.
    expect(log).toHaveBeenCalled();
    // The default depth of `inspect` would cut off a digest nested deep in a logged error.
    expect(require('node:util').inspect(log.mock.calls, { depth: 9 })).not.toContain(digest(seedPassword));
  },
);

test('an e-mail stored for the sign-in fills the field once', async () => {
  await setItem('newEmailWithCpf', 'antigo@exemplo.com');
  const { unmount } = render(<SignIn />);
  await waitFor(() => expect(screen.getByPlaceholderText('E-mail').props.value).toBe('antigo@exemplo.com'));
  unmount();
  render(<SignIn />);
  await waitFor(async () => expect(await AsyncStorage.getItem('newEmailWithCpf')).toBeNull());
  expect(screen.getByPlaceholderText('E-mail').props.value).toBe('');
});
