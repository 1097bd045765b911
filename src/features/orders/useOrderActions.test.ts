import { act, renderHook } from '@testing-library/react-native';
import { useEffect as mockEffect } from 'react';
import { showAlert } from '../../platform/alert';
import { changeOrderStatus, fetchOrder, refuseOrderChange } from '../../services/orders';
import { Refusal } from '../../services/replies';
import type { NegotiationParams } from '../../types/navigation';
import type { Order } from '../../types/orders';
import { useOrderActions } from './useOrderActions';

jest.mock('../../services/orders');
jest.mock('../../services/errorReport');
jest.mock('../../platform/alert');
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => () => void) => mockEffect(effect, [effect]),
}));

const mockNavigation = {
  navigate: jest.fn(),
  replace: jest.fn(),
  goBack: jest.fn(),
  getState: () => ({ routeNames: mockRoutes }),
};
let mockRoutes = ['UserMyPurchases'];
jest.mock('../../utils/useNavigation', () => ({ useNavigation: () => mockNavigation }));

const found = (order: Partial<Order>) =>
  jest.mocked(fetchOrder).mockResolvedValue([{ id: 5, status_id: '18', st_ret: 1, ...order }]);
const open = async (params = {}) => {
  const hook = renderHook(() => useOrderActions({ purchaseId: 5, ...params }));
  await act(async () => {});
  return hook;
};
const opened = () => mockNavigation.navigate.mock.calls.map(([name]) => name);

beforeEach(() => {
  jest.clearAllMocks();
  mockRoutes = ['UserMyPurchases'];
});

test('while a change is being refused no load opens it again; the load after it may', async () => {
  found({ is_editing: 1 });
  const { result } = await open();
  expect(opened()).toEqual(['Negotiation']);

  let answer = (_: object) => {};
  jest.mocked(refuseOrderChange).mockReturnValue(new Promise(resolve => (answer = resolve)));
  const { onCancel } = mockNavigation.navigate.mock.calls[0][1] as NegotiationParams;
  act(() => void onCancel?.([{ id: 79, nm_action_message: 'Outro motivo' }], 'Caro'));
  await act(() => result.current.load());
  expect(opened()).toEqual(['Negotiation']);

  await act(async () => answer({ success: false, message: { title: 'Ops', description: 'Tarde demais' } }));
  expect(refuseOrderChange).toHaveBeenCalledWith(5, [{ id: 79, tx_note: 'Caro' }], 'Caro');
  expect(showAlert).toHaveBeenCalledWith('Ops', 'Tarde demais');
  expect(opened()).toEqual(['Negotiation', 'Negotiation']);
  expect(result.current.busy).toBeUndefined();
});

test('a receipt that is refused says why; one without an answer is looked up first', async () => {
  found({});
  const { result } = await open();
  jest.mocked(changeOrderStatus).mockRejectedValueOnce(new Refusal('O pedido ainda não saiu.'));
  await act(() => result.current.onPressConfirm());
  expect(showAlert).toHaveBeenLastCalledWith('Saluvia', 'O pedido ainda não saiu.');

  jest.mocked(changeOrderStatus).mockRejectedValue(new Error());
  found({ st_ret: 0 });
  await act(() => result.current.onPressConfirm());
  expect(showAlert).toHaveBeenCalledTimes(1);
});

const locker = { st_other_lockers: 1, st_show_locker: '1', locker_delivery_info: 'normal' };

test('the locker opens once by itself, and not for who comes from there', async () => {
  found(locker);
  const { result, unmount } = await open();
  await act(() => result.current.load());
  expect(mockNavigation.navigate.mock.calls).toEqual([
    ['LockerInstructions', { purchaseId: 5, deliveryType: 'normal_info' }],
  ]);
  unmount();
  await open({ isLockerDone: true });
  expect(opened()).toHaveLength(1);
});

test('in the home’s stack it first moves to the tab of the orders', async () => {
  mockRoutes = ['Home'];
  found({ status_id: '25', request_workflow_id: 2 });
  await open();
  expect(mockNavigation.navigate.mock.calls).toEqual([
    ['Orders', { screen: 'UserDrugstorsStatus', params: { purchaseId: 5 }, initial: false }],
  ]);
  expect(mockNavigation.goBack).toHaveBeenCalled();
  expect(mockNavigation.replace).not.toHaveBeenCalled();
});
