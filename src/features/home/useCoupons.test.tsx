/*
 * Loads the coupons twice through the hook, first with the usual reply and then with one that
 * lacks the list, and compares the store and the notice after each.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '../../store';
import { Creators as UserActions } from '../../store/user';
import { localServices } from '../../testing/localServices';
import { useCoupons } from './useCoupons';

const services = localServices();
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('a response without a list of coupons keeps the cart’s coupon, which the home then shows instead of a number', async () => {
  store.dispatch(UserActions.setUser({ id: 101 }));
  const { result } = renderHook(useCoupons, { wrapper });
  await act(() => result.current.loadCoupons());
  const { coupon } = store.getState().cart;
  expect(coupon).toMatchObject({ id: 801 });
  // Also proves that a notice is due, since the number would be null otherwise.
  expect(result.current.coupons_qtd).toBeGreaterThan(0);

  // Added only after the first load, which has to put a coupon in the cart and set `showCoupons`
  // for the second to keep.
  services.current.addFault({ service: 'svq', path: 'active/101/all/1', body: { success: true, data: {} } });
  await act(() => result.current.loadCoupons());
  // `toBe` demands the same object: without a list, the hook returns before it dispatches
  // `checkCoupons`.
  expect(store.getState().cart.coupon).toBe(coupon);
  expect(result.current).toMatchObject({ showCoupons: true, coupons_qtd: 0 });
});
