/*
 * Renders the payment sheet with the real store and local services, and checks the amounts it
 * shows and the payments it accepts. The store is one module shared by the tests, so each test
 * sets its own coupon before rendering and replaces that of the test before it. The sheet is
 * opened through its ref inside act, because opening also starts the check of the coupon.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { setItem } from '../../../platform/keyValueStore';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import { localServices } from '../../../testing/localServices';
import { CompoundCart } from './CompoundCart';

// The header of the list of cards needs a navigator.
jest.mock('../../../components/headers/AppHeader', () => ({ AppHeader: () => null }));
jest.mock('../../../utils/useNavigation', () => ({ useNavigation: () => ({ isFocused: () => true }) }));
localServices();

// The total of 60 includes the fee. With a fee of 15 the goods cost 45, which is below the minimum
// of 50, so 60 stays. With a fee of 5 they cost 55, so the coupon's 30 comes off and 30 is left.
test.each([
  ['takes nothing off below its minimum, which excludes the delivery fee', 15, 'R$ 60,00'],
  ['takes its value off', 5, 'R$ 30,00'],
])('the total is visible: a coupon %s', async (_, delivery_fee, expected) => {
  const coupon = { id: 1, tp_use_coupon: 'A', coupon_type: 'V', coupon_value: 30, min_price: 50 } as const;
  store.dispatch(CartActions.setCoupon(coupon));
  const sheet = createRef<SheetHandle>();
  render(
    <Provider store={store}>
      <CompoundCart
        reference={sheet}
        store={{}}
        total={60}
        delivery_fee={delivery_fee}
        onRequestClose={jest.fn()}
      />
    </Provider>,
  );
  await act(async () => sheet.current?.open());
  expect(screen.getByText('Valor total')).toBeVisible();
  expect(screen.getByText(expected)).toBeVisible();
});

// The numbers lie on both sides of the limit: the price is 110 before the coupon of 15 and 95
// after it. A payroll limit of 100 with nothing used would cover 95 but not 110, so the warning
// must appear.
test('cash must cover the price after the coupon; the payroll balance must cover the price before it', async () => {
  await setItem('@Saluvia: user_id', '101');
  const coupon = { id: 1, tp_use_coupon: 'A', coupon_type: 'V', coupon_value: 15 } as const;
  store.dispatch(CartActions.setCoupon(coupon));
  const payroll = { id: 4, name: 'Desconto em Folha' };
  store.dispatch(PersistedCartActions.setCard(payroll));
  const sheet = createRef<SheetHandle>();
  const pharmacy = { limit_discount: 100, value_used: 0, st_pay_app: 1, st_pay_delivery: 1 };
  render(
    <Provider store={store}>
      <CompoundCart
        reference={sheet}
        store={pharmacy}
        total={110}
        delivery_fee={0}
        onRequestClose={jest.fn()}
      />
    </Provider>,
  );
  await act(async () => sheet.current?.open());
  expect(screen.getByText('Atenção: Saldo insuficiente!')).toBeVisible();
  fireEvent.press(screen.getByText('Desconto em Folha'));
  fireEvent.press(await screen.findByText('Dinheiro'));
  // Exactly the 95 that is left to pay, the lowest amount that covers it. A check against 110
  // would reject this.
  fireEvent.changeText(screen.getByLabelText('Troco para quanto?'), 'R$ 95,00');
  // The label occurs more than once, as the sheet has its own confirm button. The first match is
  // the one that stores the cash amount.
  fireEvent.press(screen.getAllByText('Confirmar')[0]);
  expect(store.getState().persistedCart.my_card).toMatchObject({ name: 'Dinheiro', change: 95 });
});

test('a coupon that was used for another quote is not taken off again', async () => {
  await setItem('@Saluvia: user_id', '101');
  store.dispatch(CartActions.setCoupon({ id: 821, tp_use_coupon: 'A', coupon_type: 'V', coupon_value: 30 }));
  const sheet = createRef<SheetHandle>();
  render(
    <Provider store={store}>
      <CompoundCart reference={sheet} store={{}} total={60} delivery_fee={0} onRequestClose={jest.fn()} />
    </Provider>,
  );
  await act(async () => sheet.current?.open());
  // Without the check made on opening, the coupon would bring the total to R$ 30,00. The price is
  // awaited because the check ends after the sheet has opened.
  expect(await screen.findByText('R$ 60,00')).toBeVisible();
});
