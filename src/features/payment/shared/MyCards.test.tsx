import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { cardNumbers } from '../../../../sandbox/payments';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import { localServices } from '../../../testing/localServices';
import type { MyCardsProps } from '../cards/useMyCards';
import { MyCards } from './MyCards';

/**
 * Jest moves jest.mock calls above the imports and lets their factories refer to outer variables
 * only if the name starts with "mock". The arrow function reads it later, when it has been
 * assigned.
 */
const mockGoBack = jest.fn();
jest.mock('../../../utils/useNavigation', () => ({
  useNavigation: () => ({ goBack: mockGoBack, isFocused: () => true }),
}));
jest.mock('../../../components/headers/useStatusBar', () => ({ useStatusBar: jest.fn() }));
// With the alert mocked, no dialog appears, and the tests check its arguments instead.
jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('../../../platform/toast');

const services = localServices();
/**
 * Takes every kind of payment; the tests override or omit single flags to narrow the offer.
 */
const pharmacy = { st_pay_app: 1, st_pay_delivery: 1, st_pay_pix: 1 };
/**
 * Reads the store at the time of the call, so each assertion sees the current choice.
 */
const chosen = () => store.getState().persistedCart;

/**
 * Returns once the loading indicator is gone, so that tests can use the synchronous queries right
 * away.
 */
async function show(props: MyCardsProps) {
  render(
    <Provider store={store}>
      <MyCards {...props} />
    </Provider>,
  );
  await waitFor(() => expect(screen.queryByLabelText('Carregando')).toBeNull());
}

/**
 * Overwrites all four fields, so it also serves to correct a form that was filled in before. The
 * expiry is typed as bare digits, without the slash.
 */
const fillIn = (number: string) => {
  fireEvent.changeText(screen.getByLabelText('Número do cartão'), number);
  fireEvent.changeText(screen.getByLabelText('Validade'), '0931');
  fireEvent.changeText(screen.getByLabelText('Código de segurança'), '937');
  fireEvent.changeText(screen.getByLabelText('Nome e sobrenome'), 'Josefa Quintela');
};

/**
 * Looks at the service's own data for user 101, not at the screen, and reduces each card to its
 * last four digits.
 */
const listed = () => services.current.state.cards[101].map(({ data }) => data.display_number?.slice(-4));

// The user id has to be written after the storage is cleared, or it would be erased with the rest.
// Starting with 3 instalments makes it visible whether a choice resets them to 1.
beforeEach(async () => {
  await AsyncStorage.clear();
  await setItem('@Saluvia: user_id', '101');
  jest.clearAllMocks();
  store.dispatch(PersistedCartActions.setCard(null));
  store.dispatch(PersistedCartActions.setDeliveryPayment(null));
  store.dispatch(CartActions.setInstallments(3));
});

// Both cases call back, but only a chosen card is passed to it. The instalments stay at 3, because
// paying by card allows them.
test('the back arrow chooses no card; a press on a card chooses it', async () => {
  const back = jest.fn();
  const onSelectCard = jest.fn();
  await show({ back, onSelectCard, at_cart: true, store: pharmacy });
  fireEvent.press(screen.getByLabelText('Voltar'));
  expect(back.mock.lastCall).toEqual([undefined]);
  expect([chosen().my_card, onSelectCard.mock.calls.length]).toEqual([null, 0]);

  fireEvent.press(screen.getByRole('radio', { name: /1111/ }));
  expect(back.mock.lastCall?.[0]).toMatchObject({ id: 'card-101-1' });
  expect(chosen().my_card).toMatchObject({ id: 'card-101-1' });
  expect(onSelectCard).toHaveBeenCalledTimes(1);
  expect(store.getState().cart.installments).toBe(3);
});

// The last two columns are the expected numbers of cards and of other methods. Every entry is a
// radio button, but only cards have an edit button, so the third row expects 2 edit buttons and 2
// + 4 = 6 radio buttons. The final row shows that the Pix flag by itself brings no entry.
test.each<[string, MyCardsProps, number, number]>([
  ['the account menu', {}, 2, 0],
  ['a booking', { at_cart: false, store: pharmacy }, 2, 0],
  ['a pharmacy that takes everything', { at_cart: true, store: pharmacy }, 2, 4],
  ['a pharmacy that takes no cards here', { at_cart: true, store: { ...pharmacy, st_pay_app: 0 } }, 0, 4],
  ['a pharmacy with Pix alone', { at_cart: true, store: { st_pay_pix: 1 } }, 0, 0],
])('%s offers the right cards and payment methods', async (_, props, cards, methods) => {
  await show(props);
  expect(screen.queryAllByLabelText(/^Alterar cartão/)).toHaveLength(cards);
  expect(screen.queryAllByRole('radio')).toHaveLength(cards + methods);
});

// The fault answers one request with HTML instead of data and is then used up, so the retry
// succeeds.
test('payment methods that could not be loaded can be loaded again', async () => {
  services.current.addFault({ service: 'api', path: 'partner/tp-payment', body: '<html></html>', times: 1 });
  await show({ at_cart: true, store: pharmacy });
  expect(screen.queryByText('Dinheiro')).toBeNull();
  fireEvent.press(screen.getByText('Tentar de novo'));
  expect(await screen.findByText('Dinheiro')).toBeTruthy();
  expect(screen.queryByText('Tentar de novo')).toBeNull();
});

// The typed R$ 112,89 is one cent short of the total of 112.9, so it is refused and Pix stays
// chosen. Without change the total itself is stored as the amount, marked as exact. The two calls
// of back belong to Pix and to the accepted cash; the refused amount adds none.
test('Pix is paid without instalments; the amount of cash must cover the order', async () => {
  const back = jest.fn();
  await show({ back, at_cart: true, store: pharmacy, total: 112.9 });
  fireEvent.press(screen.getByText('Pagar com Pix '));
  expect(chosen().my_card).toMatchObject({ id: 16, name: 'Pix' });
  expect(store.getState().cart).toMatchObject({ installments: 1, interestRate_redux: 0 });

  fireEvent.press(screen.getByText('Dinheiro'));
  fireEvent.changeText(screen.getByLabelText('Troco para quanto?'), 'R$ 112,89');
  fireEvent.press(screen.getByText('Confirmar'));
  expect(showAlert).toHaveBeenCalledWith('Atenção!', 'O valor informado é menor que o valor total do pedido');
  expect(chosen().my_card).toMatchObject({ id: 16 });

  fireEvent.press(screen.getByText('Não preciso de troco'));
  expect(chosen().my_card).toMatchObject({ name: 'Dinheiro', change: 112.9, isExact: true });
  await waitFor(() => expect(back).toHaveBeenCalledTimes(2));
});

// The old card also pays the delivery fee here. When saving fails, both cards remain and the form
// keeps its text. After success, 1111 is gone, 4448 stands at the end of the list, and the
// delivery payment that pointed to the erased card is null. As no back prop is given, the screen
// leaves through goBack.
test('a replaced card is erased only after the new one was saved', async () => {
  const old = services.current.state.cards[101][0];
  store.dispatch(PersistedCartActions.setDeliveryPayment({ tp_pgto: 3, item: old }));
  await show({});
  fireEvent.press(screen.getByLabelText(/Alterar .*1111/));
  fillIn(cardNumbers.invalid);
  fireEvent.press(screen.getByText('Alterar cartão'));
  await screen.findByText('Entendi');
  expect(listed()).toEqual(['1111', '4444']);
  expect(screen.getByLabelText('Código de segurança').props.value).toBe('937');

  fillIn(cardNumbers.good);
  fireEvent.press(screen.getByText('Alterar cartão'));
  await waitFor(() => expect(mockGoBack).toHaveBeenCalledTimes(1));
  expect(listed()).toEqual(['4444', '4448']);
  expect(chosen()).toMatchObject({ my_card: { data: { month: 9 } }, my_delivery_payment: null });
});

// The delay of 300 ms keeps the request open while the user goes back and the screen unmounts. The
// save still completes on the service, so the card shows up on the next visit, but its late answer
// must neither choose the card nor call back a second time.
test('a user who leaves while a card is being saved finds it in the list later, but not chosen', async () => {
  const back = jest.fn();
  const path = { service: 'gateways', path: 'marketplace/customer/payments', method: 'POST' };
  services.current.addFault({ ...path, delayMs: 300 });
  await show({ back });
  fireEvent.press(screen.getByText('Adicionar novo cartão de crédito'));
  fillIn(cardNumbers.good);
  fireEvent.press(screen.getByText('Adicionar cartão'));
  fireEvent.press(await screen.findByLabelText('Voltar'));
  expect(back).toHaveBeenCalledTimes(1);
  screen.unmount();

  await show({ back });
  expect(await screen.findByRole('radio', { name: /4448/ })).toBeTruthy();
  await act(() => services.current.settled());
  expect(listed()).toEqual(['1111', '4444', '4448']);
  expect([chosen().my_card, back.mock.calls.length]).toEqual([null, 1]);
});

// Erasing succeeds while reloading the list fails with status 500. The one remaining radio button
// shows that the screen drops the card without needing a fresh list.
test('an erased card leaves the list even if the list cannot be loaded again', async () => {
  await show({});
  const list = { service: 'gateways', path: 'marketplace/customer/payments/101', method: 'GET' };
  services.current.addFault({ ...list, status: 500 });
  fireEvent.press(screen.getByLabelText(/Apagar .*1111/));
  fireEvent.press(await screen.findByText('Apagar'));
  await waitFor(() => expect(listed()).toEqual(['4444']));
  await act(() => services.current.settled());
  expect(screen.getAllByRole('radio')).toHaveLength(1);
});

// With noPersist the card goes to setSelectedCard alone, and the payroll deduction chosen for the
// order stays in the store.
test('a card chosen for the delivery fee does not change the payment of the order', async () => {
  const setSelectedCard = jest.fn();
  store.dispatch(PersistedCartActions.setCard({ id: 4, name: 'Desconto em Folha' }));
  await show({ noPersist: true, setSelectedCard, back: jest.fn() });
  fireEvent.press(screen.getByRole('radio', { name: /4444/ }));
  expect(setSelectedCard).toHaveBeenCalledWith(expect.objectContaining({ id: 'card-101-2' }));
  expect(chosen().my_card).toMatchObject({ id: 4 });
});

// The refused request returns the typed data in its error text, so the test also covers what the
// app does with a gateway's answer, not just with its own input.
test('what is typed into the card form reaches the gateway only', async () => {
  const echo = { errors: 'Cartão 4000555522221113 de JOSEFA QUINTELA recusado (937, 09/31)' };
  services.current.addFault({ service: 'iugu', path: 'v1/payment_token', status: 422, body: echo });
  const logs = (['log', 'info', 'warn', 'error'] as const).map(kind => jest.spyOn(console, kind));
  const states: unknown[] = [];
  // Records every state in between, since a value that is stored briefly and then removed would
  // not show in the final state.
  const stop = store.subscribe(() => states.push(store.getState()));
  await show({});
  fireEvent.press(screen.getByText('Adicionar novo cartão de crédito'));
  fillIn(cardNumbers.invalid);
  fireEvent.press(screen.getByText('Adicionar cartão'));
  await screen.findByText('Entendi');
  const others = () => services.current.requests.filter(({ service }) => service !== '/iugu');
  // Waits until the error report has been sent; otherwise the check below could pass merely
  // because there was nothing to look at yet.
  await waitFor(() => expect(others().map(({ path }) => path)).toContain('/error'));
  // Typing another number without sending it covers values that exist only in the open form.
  await act(async () => fillIn(cardNumbers.unproven));
  stop();

  const seen = JSON.stringify([
    others(),
    services.current.events,
    states,
    store.getState(),
    logs.map(log => log.mock.calls),
    await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()),
  ]);
  // The optional character between the groups of digits also finds numbers written with a space or
  // dash. The security code is matched only at the start of a quoted string, because 937 alone
  // could be part of an unrelated number.
  expect(seen).not.toMatch(/4000.?5555|2222.?1113|5399.?9900|"937|josefa|quintela|09.31/i);
});
