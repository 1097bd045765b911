/*
 * Renders the payment block on the real Redux store, from which it reads the chosen card, the cart
 * and the user, while the amounts come in as props. The mocked list of cards only records its
 * props, so a test can close the list or report a choice by calling them. Fake timers then drive
 * the wait between that choice and the instalments.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import { Creators as UserActions } from '../../../store/user';
import type { SavedCard } from '../../../types/payment';
import type { MyCardsProps } from '../cards/useMyCards';
import { InstallmentsSelector } from './InstallmentsSelector';
import { PaymentSection } from './PaymentSection';

/** Props of the list of cards, which is mocked here because it has its own tests. */
let mockCards: MyCardsProps = {};
// Jest hoists this call above the imports, so the factory has to load `View` itself, and it may
// use the outer `mockCards` only because that name begins with `mock`.
jest.mock('./MyCards', () => {
  const { View } = jest.requireActual('react-native');
  return {
    MyCards: (props: MyCardsProps) => {
      mockCards = props;
      return <View testID="ways of paying" />;
    },
  };
});

const card: SavedCard = { id: 'a', data: { brand: 'MASTER', display_number: 'XXXX-XXXX-XXXX-1111' } };
const payroll = { id: 4, name: 'Desconto em Folha' };
const rates = [1, 2, 3].map(qtd_parc => ({ qtd_parc, fee_perc: 1.99 }));
/**
 * The minimum is a text, which the block reads as 50, so an offer of instalments needs a total of
 * at least 100.
 */
const pharmacy = { vl_min_parcela: '50.00', tx_juros: rates, limit_discount: 55, value_used: 0 };
const chosen = () => store.getState().persistedCart.my_card;

const show = (props: Parameters<typeof PaymentSection>[0]) =>
  render(
    <Provider store={store}>
      <PaymentSection {...props} />
    </Provider>,
  );

// All tests share one store, so whatever a test leaves in the cart, the chosen payment or the user
// has to be undone before the next.
beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(CartActions.resetCart());
  store.dispatch(PersistedCartActions.setCard(card));
  store.dispatch(UserActions.resetUser());
});
afterEach(() => jest.useRealTimers());

test('cash has to cover the price without the interest of a card', () => {
  const order = { total: 119.64, totalWithFee: 119.64, totalForInstallment: 112.9 };
  const open = jest.fn();
  const { rerender } = show({ ...order, store: pharmacy, chooseCard: open });
  // `chooseCard` received the function that shows the list; calling it with true mounts the mock,
  // which fills `mockCards`.
  act(() => open.mock.lastCall[0](true));
  expect(mockCards).toMatchObject({ total: 112.9, at_cart: true, store: pharmacy });

  rerender(
    <Provider store={store}>
      <PaymentSection {...order} totalForInstallment={-5} store={pharmacy} chooseCard={open} />
    </Provider>,
  );
  expect(mockCards.total).toBe(0);
  expect(open).toHaveBeenCalledTimes(1);
});

test.each([
  ['open if the total covers two minimum instalments', 100, true],
  ['stay closed if it does not', 99.99, false],
])('after a card was chosen, the instalments %s', (_, total, isOpen) => {
  const onOffer = jest.fn();
  show({ store: pharmacy, total, totalWithFee: total, totalForInstallment: total, onOffer });
  fireEvent.press(screen.getByText('XXXX-1111'));
  act(() => {
    mockCards.back?.(card);
    mockCards.onSelectCard?.();
  });
  // 650 ms is still short of the 700 ms wait, and the next 100 pass it. Half of 99.99 is 49.995,
  // below the minimum of 50, so that offer ends without a window.
  act(() => void jest.advanceTimersByTime(650));
  expect(screen.queryByText('Em quantas vezes?')).toBeNull();
  act(() => void jest.advanceTimersByTime(100));
  expect(Boolean(screen.queryByText('Em quantas vezes?'))).toBe(isOpen);
  // `onOffer(false)`, which lets other windows open again, comes only after the instalments have closed.
  expect(onOffer).toHaveBeenCalledTimes(isOpen ? 1 : 2);
  if (isOpen) fireEvent.press(screen.getByText('1x '));
  expect(onOffer.mock.calls).toEqual([[true], [false]]);
});

test('a warning appears if the amount of cash no longer covers the order', () => {
  store.dispatch(PersistedCartActions.setCard({ id: 1, name: 'Dinheiro', change: 50 }));
  const { rerender } = show({ store: pharmacy, total: 50 });
  const warning = 'O valor informado é menor que o valor total do pedido';
  expect(screen.queryByText(warning)).toBeNull();
  rerender(
    <Provider store={store}>
      <PaymentSection store={pharmacy} total={50.01} />
    </Provider>,
  );
  expect(screen.getByText(warning)).toBeTruthy();
});

test('the payroll balance need not cover a delivery fee that is paid separately', () => {
  store.dispatch(PersistedCartActions.setCard(payroll));
  store.dispatch(CartActions.setDeliveryType({ id: 1, delivery_fee: 8 }));
  // `totalForInstallment` marks the order as the cart's; without it the delivery type would be
  // ignored. 50 plus the subsidy of 10 is 60, above the limit of 55; less the fee of 8 it is 52,
  // which fits.
  const order = { total: 50, totalWithFee: 50, totalForInstallment: 50, subsidyValue: 10 };
  show({ ...order, store: { ...pharmacy, st_single_limit: 1 } });
  expect(screen.getByText('Atenção: Saldo insuficiente!')).toBeTruthy();
  act(() => void store.dispatch(UserActions.setUser({ st_not_payroll_disc_deliv_fee: 1 })));
  expect(screen.queryByText('Atenção: Saldo insuficiente!')).toBeNull();
  expect(screen.getByText('Selecione uma das opções')).toBeTruthy();
});

test('a booking is never paid from the payroll, nor in the cart’s instalments', () => {
  store.dispatch(PersistedCartActions.setCard(payroll));
  // Set beforehand to show that the choice made for an exam below leaves the cart's own count at
  // 1.
  store.dispatch(CartActions.setInstallments(1));
  // Without a `store` the payroll is refused, and an effect removes it from the Redux store.
  show({ total: 80, at_appointments_cart: true });
  expect(chosen()).toBeNull();

  render(
    <Provider store={store}>
      <InstallmentsSelector onExam value={100} valueForShow={105.97} interestRate={rates} />
    </Provider>,
  );
  fireEvent.press(screen.getByText('Pagamento à vista'));
  fireEvent.press(screen.getByText('3x '));
  // 100 + 100 × 0.0199 × 3 = 105.97, and a third of that is shown as 35,32.
  expect(screen.getByText('3x R$ 35,32')).toBeTruthy();
  expect(store.getState().cart).toMatchObject({
    installments: 1,
    interestRate_redux: 0,
    exam_installments: 3,
    exam_interestRate_redux: 0.0199,
  });
});
