/*
 * Tests what a press on a product card does: open the product or add it to the cart. The real
 * store is used, while navigation and the two service clients are replaced, so the tests can see
 * which partner was asked and where the app would go. The store is shared, so the setup before
 * each test resets the cart and the place.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import * as alerts from '../../../platform/alert';
import { ApiV2, MainApi } from '../../../services/clients';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as PlaceActions } from '../../../store/persistedCart';
import { ProductCard } from './ProductCard';

/**
 * The name has to start with "mock": Jest moves `jest.mock` above the other code and lets its
 * factory use outside variables just with that prefix.
 */
const mockNavigation = { navigate: jest.fn(), replace: jest.fn(), isFocused: () => true };
jest.mock('../../../utils/useNavigation', () => ({ useNavigation: () => mockNavigation }));

const item = { ia: 7001, nome_medicamento: 'Dorfim', preco: 20, product_status_id: 1, st_compra: 1 };
const offers = [{ id: 7001, nm: 'Dorfim' }];
/**
 * Collects the parameters of the lookups, in order, so a test can check their `pid`.
 */
let lookups: { pid: number }[];

const show = (props: { atHome?: boolean; partnerId?: number }) =>
  render(
    <Provider store={store}>
      <ProductCard item={item} {...props} />
    </Provider>,
  );
/**
 * Waits 20 ms inside `act`, so that the faked answers arrive and React applies the updates before
 * the checks.
 */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 20)));

beforeEach(() => {
  jest.clearAllMocks();
  lookups = [];
  // Answers each request with the same product, without a network.
  MainApi.defaults.adapter = async config => {
    lookups.push(config.params);
    return { data: { dd: offers }, status: 200, statusText: '', headers: {}, config };
  };
  // Never loads the place's sections, because each test sets its own.
  ApiV2.defaults.adapter = () => new Promise(() => undefined);
  store.dispatch(CartActions.resetCart());
  // Partner 3 belongs to the place and serves as the fallback while the cart has no sections.
  store.dispatch(PlaceActions.setDelivery({ address_id: 5, uf: 'SP', pid: 3 }));
});

test("on the home, a product opens in the search tab, priced by the first section's partner or else the place's", async () => {
  show({ atHome: true });
  fireEvent.press(screen.getByText('Dorfim'));
  await settle();
  // The card stays mounted while the sections arrive, so the second press shows that it uses the
  // new state.
  act(() => void store.dispatch(CartActions.setSections([{ id: 1, partner_id: 8, request_type_id: 2 }])));
  fireEvent.press(screen.getByText('Dorfim'));
  await settle();
  // The first lookup falls back to the place's partner 3; the second uses the first section's
  // partner 8.
  expect(lookups.map(({ pid }) => pid)).toEqual([3, 8]);
  // Between the two calls just the request type changes, from undefined to 2; `partner_id` stays 3
  // in both.
  const params = { medicine: offers, tags: undefined, fromProm: 1, partner_id: 3 };
  expect(mockNavigation.navigate.mock.calls).toEqual([
    ['Search', { screen: 'Description', initial: false, params: { ...params, request_type_id: undefined } }],
    ['Search', { screen: 'Description', initial: false, params: { ...params, request_type_id: 2 } }],
  ]);
});

test('on a product page, another product replaces the page; a product that fails to load shows an alert', async () => {
  show({});
  fireEvent.press(screen.getByText('Dorfim'));
  await settle();
  expect(mockNavigation.replace).toHaveBeenCalledWith(
    'Description',
    expect.objectContaining({ medicine: offers, request_type_id: 0 }),
  );

  const tell = jest.spyOn(alerts, 'showAlert').mockImplementation();
  // Replaces the working answer from the setup after one successful press, so the same card meets
  // a failure.
  MainApi.defaults.adapter = () => Promise.reject(new Error('offline'));
  fireEvent.press(screen.getByText('Dorfim'));
  await settle();
  // Still the one call from the first press: the failed load must not navigate.
  expect(mockNavigation.replace).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(tell).toHaveBeenCalledWith('Saluvia', 'Ocorreu um erro ao carregar produto'));
});

test('the add button buys from the partner whose price is shown, and is hidden if that partner does not deliver', async () => {
  // Two sections are needed here: partner 9 is at index 1, so a purchase from the first section
  // would be noticed.
  store.dispatch(
    CartActions.setSections([
      { id: 1, partner_id: 8 },
      { id: 2, partner_id: 9 },
    ]),
  );
  const card = show({ partnerId: 9 });
  fireEvent.press(screen.getByLabelText('Adicionar Dorfim ao carrinho'));
  await settle();
  expect(store.getState().cart).toMatchObject({ sectionIndex: 1, cart: [{ ia: 7001 }] });
  card.unmount();
  // No section has partner 10, so the card has nobody to buy from.
  show({ partnerId: 10 });
  expect(screen.queryByLabelText('Adicionar Dorfim ao carrinho')).toBeNull();
});

test('the add button adds one unit to the cart without opening the product', async () => {
  store.dispatch(CartActions.setSections([{ id: 1, partner_id: 8 }]));
  show({ atHome: true });
  fireEvent.press(screen.getByLabelText('Adicionar Dorfim ao carrinho'));
  await settle();
  // The array must match in length too, so a second entry would fail the test.
  expect(store.getState().cart.cart).toMatchObject([{ ia: 7001, qtd: 1 }]);
  // The button lies on the card, so its press must not count as a press on the card.
  expect(mockNavigation.navigate).not.toHaveBeenCalled();
});
