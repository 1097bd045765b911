/*
 * Runs the whole screen for answering an order against local services and checks both what the
 * user sees and what is sent. Each test stores a user id and prepares the order or the store
 * before `openScreen`, because the screen reads them while loading. `settled` is awaited before
 * checking requests or the absence of a text.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { setItem } from '../../../platform/keyValueStore';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import { Creators as UserActions } from '../../../store/user';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { Negotiation } from './Negotiation';

const services = localServices();

test('a delivery that the company pays is marked as free, and isn’t part of the total', async () => {
  await setItem('@Saluvia: user_id', '108');
  store.dispatch(UserActions.setUser({ st_company_delivery_fee: 1 }));
  const delivery_modes = [{ id: 1, dt_delivery: '2027-01-31', nu_value: 18.5 }];
  openScreen(Negotiation, { params: { purchaseId: 5102, isManipulate: true, delivery_modes } });
  expect(await screen.findByText('Isento')).toBeVisible();
  // Waiting comes first because a text that is absent during loading would make the next check
  // pass for the wrong reason.
  await act(() => services.current.settled());
  expect(screen.queryByText('Taxa de entrega')).toBeNull();
  // Products for R$ 30,90 and the service fee.
  expect(screen.getByText('R$ 32,40')).toBeVisible();
});

test('the order has its own installments, and the cart keeps those chosen for it', async () => {
  await setItem('@Saluvia: user_id', '108');
  services.current.changeOrder({ id: 5111, qtd_installment: 2 });
  // Values that differ from the order's 2 installments, so that a mix-up between cart and order
  // would show.
  store.dispatch(CartActions.setInstallments(5));
  store.dispatch(CartActions.setInterestRate(0.0199));
  const { unmount } = openScreen(Negotiation, {
    params: { purchaseId: 5111 },
    others: ['UserDrugstorsStatus'],
  });
  // Two installments of 34.10 make 68.20, and the same total in three gives 22.73 each, which is
  // the option pressed next.
  fireEvent.press(await screen.findByText('2x R$ 34,10'));
  fireEvent.press(await screen.findByText('R$ 22,73', { exact: false }));
  fireEvent.press(screen.getByText('Confirmar'));
  await act(() => services.current.settled());
  const answer = services.current.requests.find(({ path }) => path === '/partner/order-request-change');
  expect(answer?.body).toMatchObject({ parc: 3, percParcFee: 0 });
  // The cart is compared after leaving the screen, so that a change made while unmounting would be
  // noticed too.
  unmount();
  expect(store.getState().cart).toMatchObject({ installments: 5, interestRate_redux: 0.0199 });
});

test('the coupon and the counted cash of a quote aren’t chosen for the next purchase', async () => {
  await setItem('@Saluvia: user_id', '108');
  services.current.changeOrder({ id: 5102, status_id: '26' });
  store.dispatch(PersistedCartActions.setDelivery({ address_id: 3001, uf: 'SP' }));
  store.dispatch(PersistedCartActions.setCard({ id: 1, name: 'Dinheiro', change: 200 }));
  // The coupon and the cash are set as for a purchase under way; the request must contain them and
  // the stores must have dropped them afterwards.
  store.dispatch(CartActions.setCoupon({ id: 801, tp_use_coupon: 'A', coupon_type: 'V', coupon_value: 15 }));
  services.current.addFault({ service: 'svq', path: 'active/108/V/1/1' });
  openScreen(Negotiation, {
    params: { purchaseId: 5102, isManipulate: true },
    others: ['UserDrugstorsStatus'],
  });
  fireEvent.press(await screen.findByText('Confirmar'));
  // Two buttons may now have this text: the screen's own and the one in the payment sheet, which
  // is rendered after it and is therefore the last.
  fireEvent.press(screen.getAllByText('Confirmar').at(-1) as never);
  await act(() => services.current.settled());
  const sent = services.current.requests.find(({ path }) => path === '/usuario/order-add-status');
  expect(sent?.body).toMatchObject({ tp_pgto: 1, coupon_id: 801 });
  expect(store.getState().cart.coupon).toBeNull();
  expect(store.getState().persistedCart.my_card).toBeNull();
});
