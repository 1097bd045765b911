import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { seedPassword } from '../../../../sandbox/data/accounts';
import { showAlert } from '../../../platform/alert';
import { login, passwordDigest } from '../../../services/signIn';
import { store } from '../../../store';
import { Creators as UserActions } from '../../../store/user';
import { localServices } from '../../../testing/localServices';
import { useChangePassword } from './useChangePassword';

const mockReset = jest.fn();
const mockEndForm = jest.fn();
let mockIsFocused = true;
jest.mock('../../../platform/alert');
jest.mock('../../../utils/useEndFlow', () => ({ useEndFlow: () => mockEndForm }));
jest.mock('../../../utils/useNavigation', () => ({
  useNavigation: () => ({
    reset: mockReset,
    isFocused: () => mockIsFocused,
    getState: () => ({ routeNames: ['Home', 'ChangePassword'] }),
  }),
}));

const services = localServices();
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
  await login('empresa@saluvia.test', passwordDigest(seedPassword));
});

function openForm() {
  const { result } = renderHook(useChangePassword, { wrapper });
  return async (current: string) => {
    await act(async () => {
      result.current.setPassword(current);
      result.current.setNewPassword('nova 123');
      result.current.setConfPassword('nova 123');
    });
    await act(() => result.current.compareCurrentPass());
  };
}

test('a user who must change the password needs the current one, and is asked only once', async () => {
  jest.spyOn(console, 'log').mockReturnValueOnce();
  store.dispatch(UserActions.setUser({ as: 1 }));
  const save = openForm();
  await save('errada');
  expect(showAlert).toHaveBeenLastCalledWith('Info', 'Senha atual incorreta.');
  expect(mockReset).not.toHaveBeenCalled();

  // If `as` were still 1, the home that opens now would ask for a new password again.
  let as: unknown;
  mockReset.mockImplementation(() => {
    as = store.getState().user.as;
  });
  await save(seedPassword);
  expect(showAlert).toHaveBeenLastCalledWith('Info', 'Senha alterada com sucesso!');
  expect(mockReset).toHaveBeenCalledWith({ index: 0, routes: [{ name: 'Home' }] });
  expect(as).toBe(0);

  await login('empresa@saluvia.test', passwordDigest('nova 123'));
  expect(showAlert).toHaveBeenCalledTimes(2);
});

test('a change whose answer was lost is reported as done, and a user who has left the form isn’t moved', async () => {
  services.current.addFault({ service: 'api', path: 'usuario/alterarsenha', late: true, status: 504 });
  mockIsFocused = false;
  await openForm()(seedPassword);
  expect(showAlert).toHaveBeenLastCalledWith('Info', 'Sua senha foi alterada.');
  expect(mockReset).not.toHaveBeenCalled();
  expect(mockEndForm).toHaveBeenCalledTimes(1);
});
