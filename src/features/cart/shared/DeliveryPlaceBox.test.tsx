/*
 * Tests the delivery box against the real store: each test dispatches a user and a cart, renders
 * the box, presses a delivery type and reads the state back. The store is shared by all tests, so
 * the setup before each one has to undo what the previous one left.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import { Creators as UserActions } from '../../../store/user';
import type { DeliveryType } from '../../../types/delivery';
import { DeliveryPlaceBox } from './DeliveryPlaceBox';

// The place chooser is replaced by an empty component, as these tests are only about delivery
// types and fees.
jest.mock('../../places/shared/ChooseLocation', () => ({ ChooseLocation: () => null }));

/**
 * The two types differ in the product kinds they name and in the form of their fee, one a string
 * and the other a number.
 */
const types: DeliveryType[] = [
  { id: 1, product_status_id: 1, ds_delivery_time: 'Hoje', st_delivery_in_stock: 1, delivery_fee: '9.90' },
  { id: 2, product_status_id: 1, ds_delivery_time: 'Amanhã', st_delivery_controlled: 0, delivery_fee: 5 },
];
const line = { id: 1, ia: 1, nm: 'Clonazepam', qtd: 1, vl: 30, st_delivery_in_stock: 1 };
/**
 * A function, so that each call reads the state of that moment and not the one before the press.
 */
const chosen = () => store.getState().cart.deliveryType;

/**
 * The section must hold its delivery types before rendering, because the box takes its list from
 * there.
 */
const show = (delivery_types = types) => {
  store.dispatch(CartActions.setSections([{ id: 1, partner_id: 1, delivery_types }]));
  render(
    <Provider store={store}>
      <DeliveryPlaceBox />
    </Provider>,
  );
};

// The use of the subsidy starts as true, so the false expected in the last test has to come about
// after this setup.
beforeEach(() => {
  store.dispatch(CartActions.resetCart());
  store.dispatch(CartActions.setSections([{ id: 1, partner_id: 1 }]));
  store.dispatch(UserActions.resetUser());
  store.dispatch(PersistedCartActions.setSubsidyForDelivery(true));
});

// The second press must not treat the fee of 0 from the first one as the amount the company pays:
// it stays at 9.90.
test('the company pays the whole fee, however often the delivery type is chosen', () => {
  store.dispatch(UserActions.setUser({ st_company_delivery_fee: 1 }));
  store.dispatch(CartActions.setCart({ cart: [line] }));
  show();
  expect(screen.getAllByText('Isento')).toHaveLength(2);
  for (const _ of ['once', 'twice']) {
    fireEvent.press(screen.getByText('Hoje'));
    expect(chosen()).toMatchObject({ id: 1, delivery_fee: 0, vl_company_delivery_fee: '9.90' });
  }
});

// The prescription product is accepted by the first type and refused by the second, so the earlier
// choice with id 1 must survive the refused press.
test('a delivery type that doesn’t allow a product can’t be chosen, and the warning names the product', () => {
  store.dispatch(CartActions.setCart({ cart: [{ ...line, st_receita_obrigatoria: 1 }] }));
  show();
  fireEvent.press(screen.getByText('Hoje'));
  fireEvent.press(screen.getByText('Amanhã'));
  expect(screen.getByText('Clonazepam')).toBeTruthy();
  expect(chosen()).toMatchObject({ id: 1 });
});

// Only the second type has a minimum for free delivery, and that is enough to turn the subsidy off
// until the buyer asks for it. Adding the coupon then removes both the switch and the limit text.
test('where delivery can become free, the subsidy pays for it only on request', () => {
  store.dispatch(UserActions.setUser({ st_delivery_fee_with_subsidy_balance: 1 }));
  store.dispatch(CartActions.setCart({ cart: [line] }));
  show([types[0], { ...types[1], vl_min_amount_free_shipping: 100 }]);
  const isUsed = () => store.getState().persistedCart.useSubsidyForDelivery;
  expect(isUsed()).toBe(false);
  fireEvent.press(screen.getByText('Hoje'));
  fireEvent(screen.getByLabelText('Usar subsídio?'), 'valueChange', true);
  expect(isUsed()).toBe(true);
  expect(screen.getByText('Sem limite')).toBeTruthy();

  // `act` lets the mounted box render the new coupon before the expectations below, since this
  // dispatch comes from outside an event.
  act(() => {
    store.dispatch(CartActions.setCoupon({ id: 1, tp_use_coupon: 'B', coupon_value: 10 }));
  });
  expect(screen.queryByLabelText('Usar subsídio?')).toBeNull();
  expect(screen.queryByText('Sem limite')).toBeNull();
});
