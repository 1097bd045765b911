import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { useEffect as mockEffect } from 'react';
import { Provider } from 'react-redux';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { store } from '../../../store';
import { localServices } from '../../../testing/localServices';
import { until } from '../../../testing/until';
import type { Order } from '../../../types/orders';
import { PaymentPages } from './PaymentPages';
import { usePaymentInfo } from './usePaymentInfo';

jest.mock('../../../platform/alert');
jest.mock('../../../services/errorReport');
jest.mock('../../../utils/useNavigation', () => ({ useNavigation: () => ({ goBack: jest.fn() }) }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: (effect: () => () => void) => mockEffect(effect, [effect]),
}));

const services = localServices();
const failedOrder: Order = { id: 5116, status_id: '16', next_status_id: 2, vl_total: '40.80' };

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
  await setItem('@Saluvia: user_id', '108');
});

const open = (onRefresh: () => Promise<unknown>) =>
  render(
    <Provider store={store}>
      <PaymentPages order={failedOrder} heading={null} refreshing={false} onRefresh={onRefresh}>
        {null}
      </PaymentPages>
    </Provider>,
  );
const charges = () => services.current.requests.filter(({ path }) => path === '/usuario/order-add-status');

test('a payment under way goes on when its page is left, and nobody pays again until the order was read', async () => {
  services.current.addFault({ service: 'api', path: 'usuario/order-add-status', late: true, delayMs: 300 });
  const first = open(async () => undefined);
  fireEvent.press(await screen.findByText('Tentar novamente'));
  await until(() => charges().length);
  first.unmount();

  const reload = jest.fn(async () => undefined);
  open(reload);
  await until(() => reload.mock.calls.length);
  // The reload brought no new order.
  await screen.findByText('Tentar de novo');
  expect(screen.queryByText('Tentar novamente')).toBeNull();
  expect(charges()).toHaveLength(1);
});

test('a payment that isn’t known yet reloads the order three times, then asks; one success forgets them', async () => {
  const numberOfRefreshes = { current: 0 };
  const onRefresh = jest.fn();
  const ask = async (isAnswered: () => unknown) => {
    const { unmount, result } = renderHook(() => usePaymentInfo(5144, onRefresh, numberOfRefreshes));
    await until(isAnswered);
    unmount();
    return result.current;
  };
  services.current.state.charges[5144].refusals = 4;
  for (const times of [1, 2, 3]) await ask(() => onRefresh.mock.calls.length === times);
  expect(showAlert).not.toHaveBeenCalled();
  await ask(() => jest.mocked(showAlert).mock.calls.length);
  expect(onRefresh).toHaveBeenCalledTimes(3);
  await ask(() => numberOfRefreshes.current === 0);
});
