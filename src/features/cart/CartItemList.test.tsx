/*
 * Checks the prices and subsidies that the cart's lines show, using the real store and a balance
 * of 60. Each test fills the cart, draws the list and compares the amounts in the order in which
 * they appear.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store, useAppSelector } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { Creators as StoreActions } from '../../store/store';
import { Creators as UserActions } from '../../store/user';
import type { CartItem } from '../../types/cart';
import type { GiftProduct } from '../../types/coupons';
import { CartItemList } from './CartItemList';

jest.mock('../../utils/useNavigation', () => ({ useNavigation: () => ({ navigate: jest.fn() }) }));

/** A line with the price 100, of which the company pays `asked`. */
const line = (ia: number, asked: number, fields: Partial<CartItem> = {}): CartItem => ({
  id: ia,
  ia,
  nm: `Produto ${ia}`,
  qtd: 1,
  vl: 100,
  st_refund: 1,
  using_st_refund: 1,
  perc_co_payment_purchase: 50,
  preco_discount: 100 - asked,
  employee_id: 1,
  ...fields,
});

/**
 * Takes the lines from the store, so what a test dispatches is what gets drawn.
 */
const List = ({ gifts = [] }: { gifts?: GiftProduct[] }) => (
  <CartItemList cartData={useAppSelector(state => state.cart.cart)} gifts={gifts} />
);
const show = (gifts?: GiftProduct[]) =>
  render(
    <Provider store={store}>
      <List gifts={gifts} />
    </Provider>,
  );
/**
 * Keeps the order on the screen, so the expected lists also prove which line an amount belongs to.
 */
const texts = (pattern: RegExp) => screen.queryAllByText(pattern).map(({ props }) => props.children);

beforeEach(() => {
  store.dispatch(CartActions.resetCart());
  store.dispatch(UserActions.resetUser());
  store.dispatch(StoreActions.setStoreInfo({ vl_refund_free: 60 }));
});

test('the subsidy goes to the lines in their order until it is spent', () => {
  // Of the 60, the first line takes its 30. The second asks for 50 but gets the remaining 30, so
  // both cost 70. Nothing is left for the third, which costs the full 100.
  store.dispatch(CartActions.setCart({ cart: [line(1, 30), line(2, 50), line(3, 20)] }));
  show();
  expect(texts(/^-R\$|Sem limite/)).toEqual(['-R$ 30,00', '-R$ 30,00', 'Sem limite']);
  expect(texts(/^R\$/)).toEqual(['R$ 70,00', 'R$ 70,00', 'R$ 100,00']);
});

test.each([
  ['of a dependent', () => UserActions.setUser({ st_dependent: 1 })],
  [
    'under a standing coupon',
    () => CartActions.setCoupon({ id: 1, tp_use_coupon: 'B', coupon_type: 'P', coupon_value: '0' }),
  ],
])('a line %s has no subsidy', (_, change) => {
  store.dispatch(change());
  store.dispatch(CartActions.setCart({ cart: [line(1, 30)] }));
  show();
  expect(texts(/^-R\$|Sem limite|Usar subsídio/)).toEqual([]);
  expect(texts(/^R\$/)).toEqual(['R$ 100,00']);
});

test('a gift costs nothing and may be a product that is bought too', () => {
  store.dispatch(CartActions.setCart({ cart: [line(1, 0, { st_refund: 0 })] }));
  // Two gifts at 10.00 show 20 as their value and 0 as their price. Only the bought line has a
  // button to raise the quantity.
  show([{ ia: 1, nm: 'Produto 1', quantity: 2, vl: '10.00' }]);
  expect(screen.getByText('Brinde!')).toBeTruthy();
  expect(texts(/^R\$/)).toEqual(['R$ 100,00', 'R$ 20,00', 'R$ 0,00']);
  expect(screen.getAllByLabelText('Aumentar a quantidade')).toHaveLength(1);
});
