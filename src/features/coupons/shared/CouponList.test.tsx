import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setItem } from '../../../platform/keyValueStore';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { localServices } from '../../../testing/localServices';
import { CouponList } from './CouponList';

const services = localServices();
const paths = () => services.current.requests.map(({ path }) => path);
const show = (props: React.ComponentProps<typeof CouponList>) =>
  render(<CouponList {...props} />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });

// User 101 and partner 7 are the numbers that return in the expected paths. The section must be
// stored and also selected, because the list takes the partner from the section at the current
// index.
beforeEach(async () => {
  await setItem('@Saluvia: user_id', '101');
  store.dispatch(CartActions.eraseCard());
  store.dispatch(CartActions.setSections([{ id: 1, partner_id: 7, delivery_types: [] }]));
  store.dispatch(CartActions.setSection(0));
});

// The partner closes the path just for active coupons with no type or type "V": exams end in "/1",
// products in "/1/7".
test.each([
  ['active coupons', { actives: true }, '/active/101/all/1/7'],
  ['past coupons', {}, '/unactive/101/all/1'],
  ['coupons for the cart', { actives: true, type: 'V', onCart: true }, '/active/101/V/1/7'],
  ['coupons for exams', { actives: true, type: 'E', onCart: true }, '/active/101/E/1'],
])('%s are loaded from their own path', async (_, props, path) => {
  show(props);
  await screen.findAllByText(/^Cupom de/);
  expect(paths()).toContain(path);
});

test('a press on a coupon applies it to the purchase, and "Não quero usar agora" removes it', async () => {
  const select = jest.fn();
  show({ actives: true, type: 'E', onCart: true, select });
  fireEvent.press(await screen.findByText('Cupom de 20% de desconto para exames'));
  // A standing discount that is granted later doesn't replace the user's choice.
  const exams = { coupon_destination: 'E' };
  store.dispatch(
    CartActions.checkCoupons([
      { ...exams, id: 803 },
      { ...exams, id: 1, tp_use_coupon: 'B' },
    ]),
  );
  expect(store.getState().cart.exam_coupon).toMatchObject({ id: 803 });

  fireEvent.press(screen.getByText('Não quero usar agora'));
  // The refusal has no destination of its own, so the list's type "E" decides where it is stored
  // and the product coupon stays null.
  expect(store.getState().cart).toMatchObject({ exam_coupon: { no_coupon: true }, coupon: null });
  expect(select).toHaveBeenCalledTimes(2);
});

test('no coupons are offered while the cart has a standing discount, which allows no others', async () => {
  // With this coupon in the cart the loader returns an empty list before it makes a request.
  store.dispatch(CartActions.setCoupon({ id: 1, tp_use_coupon: 'B', coupon_value: 10 }));
  show({ actives: true, type: 'I', onCart: true });
  expect(await screen.findByText('Não há cupons disponíveis para uso')).toBeTruthy();
  expect(paths().filter(path => path.includes('/I/'))).toEqual([]);
});

test('a list that could not be loaded can be loaded again', async () => {
  // The fault strikes once, so the first load fails and the retry gets the list.
  services.current.addFault({ service: 'svq', path: 'unactive/101/all/1', times: 1 });
  show({});
  fireEvent.press(await screen.findByText('Tentar de novo'));
  expect(await screen.findByText('Cupom utilizado')).toBeTruthy();
});
