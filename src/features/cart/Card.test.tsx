/*
 * Runs the whole cart screen with the real store and local replies of the services, while the
 * alert, the navigation and the position are replaced. Before each test the screen is brought to
 * the open confirmation of an order for one line of Paracetamol, paid by Pix. From there a test
 * presses, changes the store or makes a service fail. It reads the outcome from the texts on the
 * screen, the store's state and the requests sent to `/pedido`. The store outlives each test,
 * which is why the preparation sets cart, user, delivery and payment anew.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { showAlert } from '../../platform/alert';
import { setItem } from '../../platform/keyValueStore';
import { store } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { Creators as PersistedCartActions } from '../../store/persistedCart';
import { Creators as RefundActions } from '../../store/refund';
import { Creators as StoreActions } from '../../store/store';
import { Creators as UserActions } from '../../store/user';
import { localServices } from '../../testing/localServices';
import type { ScreenProps } from '../../types/navigation';
import { Card } from './Card';

jest.mock('../../platform/alert');
// Jest moves these mocks above the imports, so the factory has to load the module with `require`
// itself instead of using an imported name.
jest.mock('../../platform/fileStore', () => require('../../platform/fileStore.web'));
jest.mock('../../utils/useNavigation', () => ({ useNavigation: () => ({}) }));
jest.mock('../../components/headers/useStatusBar', () => ({ useStatusBar: () => undefined }));
jest.mock('../../services/position', () => ({ geoLocation: async () => ({}), request: async () => '' }));

// Replies of the services change the screen at any time, also between two steps of a test.
beforeAll(() => void Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }));

const services = localServices();
/**
 * A function, because the list grows while a test waits: each call reads the requests made so far.
 */
const posts = () => services.current.requests.filter(({ path }) => path === '/pedido');
/**
 * `isFocused` has to answer true, or the screen wouldn't close itself when its cart is emptied.
 */
const navigation = { navigate: jest.fn(), goBack: jest.fn(), isFocused: () => true };
const props = { navigation, route: { params: undefined } } as unknown as ScreenProps<'Card'>;

const openCart = () =>
  render(
    <Provider store={store}>
      <Card {...props} />
    </Provider>,
  );

/** Opens the confirmation of a dependent's order: dependents aren't asked for whom the products are. */
beforeEach(async () => {
  // The tests check how often these two were called, so calls from an earlier test must not
  // remain.
  navigation.navigate.mockClear();
  navigation.goBack.mockClear();
  await setItem('@Saluvia: user_id', '101');
  await setItem('@Saluvia: user_nt', '(11) 98765-4321');
  store.dispatch(CartActions.resetCart());
  store.dispatch(UserActions.setUser({ id: 101, st_dependent: 1 }));
  store.dispatch(PersistedCartActions.setDelivery({ address_id: 3001, uf: 'SP', lat: -23.5, lng: -46.6 }));
  store.dispatch(PersistedCartActions.setCard({ id: 16, name: 'Pix' }));
  // The screen isn't open yet: the sections arrive in the store as a result of the dispatches
  // above. The cart is filled only when they are there.
  await waitFor(() => expect(store.getState().cart.sections).not.toEqual([]));
  store.dispatch(
    CartActions.setCart({
      cart: [{ id: 1, ia: 1001, nm: 'Paracetamol', qtd: 1, vl: 12.9, st_personal: true }],
    }),
  );
  openCart();
  // “Próximo” is the main button of step one and “Fazer pedido” that of step two, which leads to
  // the confirmation.
  fireEvent.press(await screen.findByText('Próximo'));
  fireEvent.press(await screen.findByText('Fazer pedido'));
  await screen.findByText('Confirmar');
});

test('a double tap makes one order, whose screen opens in place of the emptied cart', async () => {
  const button = screen.getByText('Confirmar');
  // Nothing is awaited between the two presses, so the second comes before the first order can
  // have been answered.
  fireEvent.press(button);
  fireEvent.press(button);
  await waitFor(() => expect(navigation.navigate).toHaveBeenCalled());
  expect(posts()).toHaveLength(1);
  expect(store.getState().cart.cart).toEqual([]);
  expect(navigation.navigate.mock.calls).toEqual([
    ['Orders', expect.objectContaining({ screen: 'UserDrugstorsStatus' })],
  ]);
  // The count of lines went from 1 to 0, which otherwise closes the cart. During an order it must
  // not, or the order's screen would be left again.
  expect(navigation.goBack).not.toHaveBeenCalled();
  // The search shows its prices with the coupon for the next purchase.
  await waitFor(() => expect(store.getState().cart.coupon).toMatchObject({ id: 801 }));
});

test('an order that has changed since it was confirmed has to be confirmed again', async () => {
  fireEvent.press(screen.getByText('Confirmar'));
  // Pix is replaced by cash right after the press, before the order has gone out.
  store.dispatch(PersistedCartActions.setCard({ id: 1, name: 'Dinheiro' }));
  // The old confirmation has to vanish first. Without this wait the next line would find the old
  // button and prove nothing.
  await waitFor(() => expect(screen.queryByText('Confirmar')).toBeNull());
  await screen.findByText('Confirmar', {}, { timeout: 3000 });
  expect(posts()).toEqual([]);
  fireEvent.press(screen.getByText('Confirmar'));
  await waitFor(() => expect(posts()).toHaveLength(1));
});

test('a prescription that a line needs only since step one is asked for in step one, before the order is sent', async () => {
  const line = { id: 1, ia: 1001, nm: 'Paracetamol', qtd: 1, vl: 12.9, st_personal: true };
  // Replaces the line of the preparation by the same product, now with a compulsory prescription,
  // although step one has already been passed.
  store.dispatch(CartActions.setCart({ cart: [{ ...line, st_receita_obrigatoria: 1 }] }));
  fireEvent.press(screen.getByText('Confirmar'));
  const lacking = expect.stringContaining('exige retenção de receita');
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Saluvia', lacking, expect.any(Array)));
  // The alert is a mock and draws no buttons, so the test takes them from the last call and
  // presses the first one by hand.
  const [, , buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
  buttons?.[0].onPress?.();
  expect(await screen.findByText('Próximo')).toBeTruthy();
  expect(await screen.findByText('Receitas')).toBeTruthy();
  expect(posts()).toEqual([]);
});

test('the cart loads the family members again if loading them has failed before', async () => {
  store.dispatch(RefundActions.onErrorRefundPeople('Network Error'));
  // The error was put into the store while the cart was open. It is opened a second time because
  // opening is what has to start the loading.
  screen.unmount();
  openCart();
  await waitFor(() =>
    expect(store.getState().refund).toMatchObject({ error: null, loading_refund_persons: false }),
  );
  expect(store.getState().refund.refund_people).not.toEqual([]);
});

test('after a refused order the buyer is still at the payment, and an emptied cart closes', async () => {
  const refusal = { data: { requestId: 0 }, message: { description: 'Sem estoque' } };
  services.current.addFault({ service: 'scq', path: 'pedido', body: refusal });
  fireEvent.press(screen.getByText('Confirmar'));
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Saluvia', 'Sem estoque'));
  // Step two is back in view with its header, so the refusal hasn't thrown the buyer back to step
  // one.
  expect(await screen.findByText('Fazer pedido')).toBeTruthy();
  expect(screen.getByText('Pagamento')).toBeTruthy();
  expect(screen.getByLabelText('Voltar')).toBeTruthy();
  // No order is running now, so the fall from 1 line to 0 closes the screen, exactly once.
  act(() => fireEvent.press(screen.getByText('Limpar')));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test('after a refused order the balance and the coupon are loaded again while the cart stays in view', async () => {
  // The balance 1 and the coupon 1 differ from the 180 and 801 that the services return, so the
  // later values can only come from a new load.
  store.dispatch(StoreActions.setStoreInfo({ ...store.getState().store, vl_refund_free: 1 }));
  store.dispatch(CartActions.setCoupon({ id: 1 }));
  const refusal = { data: { requestId: 0 }, message: { description: 'Seu saldo não é suficiente' } };
  services.current.addFault({ service: 'scq', path: 'pedido', body: refusal });
  // The delay of a second leaves time to see the cart in view while the balance is still 1.
  services.current.addFault({ service: 'api', path: 'partner/store-info', delayMs: 1000 });
  fireEvent.press(screen.getByText('Confirmar'));
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Saluvia', 'Seu saldo não é suficiente'));
  await screen.findByText('Fazer pedido');
  expect(store.getState().store.vl_refund_free).toBe(1);
  const latest = { store: { vl_refund_free: 180 }, cart: { coupon: { id: 801 } } };
  await waitFor(() => expect(store.getState()).toMatchObject(latest), { timeout: 4000 });
});

test.each([
  ['ways of delivery', { service: 'apiv2', path: 'partner-v2/sections', status: 500 }],
  ['fees and balances', { service: 'api', path: 'partner/store-info', body: '<html>' }],
])(
  'when the %s of a new place can’t be loaded, nothing can be ordered with those of the previous place',
  async (_, fault) => {
    // The fault strikes once, so the retry below gets a proper reply.
    services.current.addFault({ ...fault, times: 1 });
    store.dispatch(PersistedCartActions.setDelivery({ type: 'pickUp', id: 602, local: 'Fábrica', uf: 'SP' }));
    const retry = await screen.findByText('Tentar de novo');
    expect(screen.queryByText('Fazer pedido')).toBeNull();
    fireEvent.press(retry);
    await screen.findByText('Fazer pedido');
    const { cart, promotionsSearch } = store.getState();
    // Both values belong to the new place: picking up costs no delivery fee, and the search now
    // uses the store 602 chosen above.
    expect([cart.deliveryType?.delivery_fee, promotionsSearch.store]).toEqual([0, 602]);
  },
);
