import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { showAlert } from '../../../platform/alert';
import { store } from '../../../store';
import { until } from '../../../testing/until';
import { useSavedProducts } from './useSavedProducts';

jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => void) => require('react').useEffect(effect, [effect]),
  useNavigation: () => ({ isFocused: () => true }),
}));

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const products = [1, 2].map(ia => ({ ia, pid: 1, nm: `Produto ${ia}` }));

test('a list that fails to load can be loaded again; a failed deletion keeps the product and shows an alert', async () => {
  const fetchList = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(products);
  const deleteEntry = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue([products[1]]);
  const source = { fetchList, deleteEntry, failure: '' };
  const { result } = renderHook(() => useSavedProducts(source), { wrapper });
  await until(() => result.current.isFailed);
  await act(() => result.current.reload());
  expect(result.current).toMatchObject({ isFailed: false, list: products });

  await act(() => result.current.deleteItem(products[0]));
  expect(result.current.list).toEqual(products);
  expect(showAlert).toHaveBeenCalledTimes(1);
  await act(() => result.current.deleteItem(products[0]));
  expect(result.current.list).toEqual([products[1]]);
});

test('if reloading fails, the list stays, and every attempt shows an alert', async () => {
  const offline = () => Promise.reject(new Error('offline'));
  const fetchList = jest.fn().mockImplementation(offline).mockResolvedValueOnce(products);
  const source = { fetchList, deleteEntry: jest.fn(), failure: '', reloadFailure: 'Verifique sua conexão' };
  const { result } = renderHook(() => useSavedProducts(source), { wrapper });
  await until(() => result.current.list);
  jest.mocked(showAlert).mockClear();
  await act(() => result.current.reload());
  await act(() => result.current.reload());
  expect(jest.mocked(showAlert).mock.calls).toEqual([['Verifique sua conexão'], ['Verifique sua conexão']]);
  expect(result.current).toMatchObject({ isFailed: false, list: products });
});
