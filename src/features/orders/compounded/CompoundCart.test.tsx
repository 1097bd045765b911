import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { CompoundCart } from './CompoundCart';

test.each([
  ['takes nothing off below its minimum, which the delivery doesn’t count for', 15, 'R$ 60,00'],
  ['takes its value off', 5, 'R$ 30,00'],
])('the total is there to read: a coupon %s', (_, delivery_fee, expected) => {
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
  act(() => sheet.current?.open());
  expect(screen.getByText('Valor total')).toBeVisible();
  expect(screen.getByText(expected)).toBeVisible();
});
