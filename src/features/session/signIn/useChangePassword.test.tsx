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
jest.mock('../../../platform/alert');
jest.mock('../../../utils/useNavigation', () => ({
  useNavigation: () => ({ reset: mockReset, getState: () => ({ routeNames: ['Home', 'ChangePassword'] }) }),
}));

localServices();
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('a user who has to change the password does so once, with the right current one', async () => {
  await AsyncStorage.clear();
  await login('empresa@saluvia.test', passwordDigest(seedPassword));
  store.dispatch(UserActions.setUser({ as: 1 }));
  const { result } = renderHook(useChangePassword, { wrapper });
  const save = async (current: string) => {
    await act(async () => {
      result.current.setPassword(current);
      result.current.setNewPassword('nova 123');
      result.current.setConfPassword('nova 123');
    });
    await act(() => result.current.compareCurrentPass());
  };

  await save('errada');
  expect(showAlert).toHaveBeenLastCalledWith('Info', 'Senha atual incorreta.');
  expect(mockReset).not.toHaveBeenCalled();

  // With 1, the home that opens now would ask again.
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
