/*
 * Runs useOrderActions against mocked services, alerts and navigation, and checks which screens it
 * opens and what it tells the user. A test sets the order with found, renders the hook with open,
 * and then reads the calls recorded on the mocks. Calling found again midway plays the part of a
 * change on the server. Recorded calls, focus and route names are shared between the tests, so
 * beforeEach restores them.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useEffect as mockEffect } from 'react';
import { showAlert } from '../../platform/alert';
import { refuseOrderChange } from '../../services/orderChanges';
import { changeOrderStatus, fetchOrder, readOrder } from '../../services/orders';
import { Refusal } from '../../services/replies';
import { endSession } from '../../services/session';
import { store } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import type { NegotiationParams } from '../../types/navigation';
import type { Order } from '../../types/orders';
import { useOrderActions } from './useOrderActions';

jest.mock('../../services/orders');
jest.mock('../../services/orderChanges');
jest.mock('../../services/errorReport');
jest.mock('../../platform/alert');
// Jest lifts this call above the imports, and its factory may only use outer variables whose names
// begin with "mock". That is why useEffect is imported as mockEffect.
jest.mock('@react-navigation/native', () => ({
  useIsFocused: () => true,
  // There is no navigator to give focus, so the callback runs as a plain effect, again whenever
  // its identity changes.
  useFocusEffect: (effect: () => () => void) => mockEffect(effect, [effect]),
  useRoute: () => ({}),
}));

/**
 * One object for all renders, so that calls made through any render are recorded in the same
 * place.
 */
const mockNavigation = {
  navigate: jest.fn(),
  replace: jest.fn(),
  goBack: jest.fn(),
  isFocused: jest.fn(() => true),
  // Reads mockRoutes at call time, so a test can move the screen to another stack by assigning the
  // variable before it renders.
  getState: () => ({ routeNames: mockRoutes }),
};
let mockRoutes = ['UserMyPurchases'];
jest.mock('../../utils/useNavigation', () => ({ useNavigation: () => mockNavigation }));

/**
 * Both ways of reading an order give the same answer, and the fields passed in override the
 * defaults.
 */
function found(fields: Partial<Order>) {
  const read = async (): Promise<Order> => ({ id: 5, status_id: '18', st_ret: 1, ...fields });
  jest.mocked(fetchOrder).mockImplementation(read);
  jest.mocked(readOrder).mockImplementation(read);
}
/**
 * The empty async act lets the first load settle, so the screens that the order opens by itself
 * are already recorded when this returns.
 */
const open = async (params = {}) => {
  const hook = renderHook(() => useOrderActions({ purchaseId: 5, ...params }));
  await act(async () => {});
  return hook;
};
/**
 * Lists navigate calls only; replace and goBack have to be checked separately.
 */
const opened = () => mockNavigation.navigate.mock.calls.map(([name]) => name);

// Clearing the mocks drops their recorded calls but keeps their return values, so a focus set to
// false would otherwise leak into the next test.
beforeEach(() => {
  jest.clearAllMocks();
  endSession();
  mockNavigation.isFocused.mockReturnValue(true);
  mockRoutes = ['UserMyPurchases'];
});

test('a change doesn’t reopen while its refusal is being sent, but does if that fails', async () => {
  found({ is_editing: 1 });
  // A link passes the id as a text.
  const { result } = await open({ purchaseId: '5' });
  expect(opened()).toEqual(['Negotiation']);

  // The promise's executor runs at once and puts its reject function here, so the test decides
  // when the request fails.
  let refuse = (_: Error) => {};
  jest.mocked(refuseOrderChange).mockReturnValue(new Promise((_, reject) => (refuse = reject)));
  const { onCancel } = mockNavigation.navigate.mock.calls[0][1] as NegotiationParams;
  // The promise is dropped with void, because act would otherwise wait for a request that is still
  // held open.
  await act(async () => void onCancel?.([{ id: 79, nm_action_message: 'Outro motivo' }], 'Caro'));
  expect(result.current.busy).toBe('Rejeitando edição do pedido...');
  // The order read here still has is_editing 1; only the running change keeps the screen from
  // opening again.
  await act(() => result.current.load());
  expect(opened()).toEqual(['Negotiation']);

  await act(async () => refuse(new Refusal('Tarde demais', 'Ops')));
  expect(refuseOrderChange).toHaveBeenCalledWith(5, [{ id: 79, tx_note: 'Caro' }], 'Caro');
  expect(showAlert).toHaveBeenCalledWith('Ops', 'Tarde demais');
  expect(opened()).toEqual(['Negotiation', 'Negotiation']);
  expect(result.current.busy).toBeUndefined();

  // The change opens by itself only twice.
  await act(() => result.current.load());
  // The count of openings went from 1 to 2 with the failed refusal, so this third chance adds
  // nothing.
  expect(opened()).toHaveLength(2);
});

test('a change that was accepted in another tab is not reported as refused', async () => {
  found({ is_editing: 1 });
  await open();
  const { onCancel } = mockNavigation.navigate.mock.calls[0][1] as NegotiationParams;
  // The screen opened with the change still pending; from here on every read shows it as answered.
  found({ is_editing: 0 });
  await act(async () => void onCancel?.([], ''));
  expect(refuseOrderChange).not.toHaveBeenCalled();
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toMatch('já tinha sido respondida');
});

test('a refused receipt shows the reason; a recorded one is never reported as failed', async () => {
  found({});
  const { result } = await open();
  // Rejects one call only. This Refusal has no title, so the alert falls back to "Saluvia".
  jest.mocked(changeOrderStatus).mockRejectedValueOnce(new Refusal('O pedido ainda não saiu.'));
  await act(() => result.current.onPressConfirm());
  expect(showAlert).toHaveBeenLastCalledWith('Saluvia', 'O pedido ainda não saiu.');

  jest.mocked(changeOrderStatus).mockImplementation(async () => {
    // The order turns to received before the request throws, so only reading it again can reveal
    // that the receipt was recorded.
    found({ st_ret: 0 });
    throw new Error('The reply can’t be read');
  });
  // A user who has left the screen meanwhile is told, too.
  mockNavigation.isFocused.mockReturnValue(false);
  await act(() => result.current.onPressConfirm());
  expect(showAlert).toHaveBeenLastCalledWith('Saluvia', 'O pedido #5 foi marcado como recebido.');
});

/**
 * One flag is a number and the other a text, and both must count as on. The hook appends "_info"
 * to the delivery type, which gives "normal_info".
 */
const locker = { st_other_lockers: 1, st_show_locker: '1', locker_delivery_info: 'normal' };

test('the locker’s instructions open by themselves once, and not after a return from them', async () => {
  found(locker);
  const { result, unmount } = await open();
  await act(() => result.current.load());
  expect(mockNavigation.navigate.mock.calls).toEqual([
    ['LockerInstructions', { purchaseId: 5, deliveryType: 'normal_info' }],
  ]);
  // Unmounting discards the hook's own memory of the opening, so in the next render only
  // isLockerDone can prevent a second one.
  unmount();
  await open({ isLockerDone: true });
  expect(opened()).toHaveLength(1);
});

test('an order opened in the home’s stack first moves to the orders’ tab', async () => {
  mockRoutes = ['Home'];
  found({ status_id: '25', request_workflow_id: 2 });
  await open();
  // toEqual ignores undefined properties, so the isLockerDone that is passed along without a value
  // doesn't matter.
  expect(mockNavigation.navigate.mock.calls).toEqual([
    ['Orders', { screen: 'UserDrugstorsStatus', params: { purchaseId: 5 }, initial: false }],
  ]);
  expect(mockNavigation.goBack).toHaveBeenCalled();
  expect(mockNavigation.replace).not.toHaveBeenCalled();
});

test('an order is repeated at its own pharmacy, not at the one in view', async () => {
  const sections = [
    { id: 1, name: 'Farmácia', partner_id: 1, request_type_id: 1 },
    { id: 4, name: 'Especiais', partner_id: 9, request_type_id: 4 },
  ];
  store.dispatch(CartActions.setSections(sections));
  store.dispatch(CartActions.setSection(0));
  found({ st_ret: 0, request_type_id: 4 });
  const { result, unmount } = await open();
  act(() => result.current.onPressFooter());
  // This is a position in the list, not an id: the order's type 4 belongs to the second section,
  // at index 1.
  expect(store.getState().cart.sectionIndex).toBe(1);
  expect(mockNavigation.navigate).toHaveBeenLastCalledWith('Cart', { orderNow: 5 });
  // Clears the 3000 ms timer that orderAgain started, which would otherwise outlive the test.
  unmount();
});
