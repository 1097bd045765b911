/*
 * Follows the loading of the home through changes of place, late replies, failures and a timeout.
 * The tests drive it through the real store, as choosing a place does, and read either the hook's
 * result or the requests that the local services received. Since all tests share that store, the
 * place, cart and search are reset before each one.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { setItem } from '../../platform/keyValueStore';
import { store } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { Creators as PlaceActions } from '../../store/persistedCart';
import { Creators as SearchActions } from '../../store/promotionsSearch';
import { Creators as UserActions } from '../../store/user';
import { localServices } from '../../testing/localServices';
import { until } from '../../testing/until';
import type { DeliveryChoice } from '../../types/delivery';
import { useHomeBuild } from './useHomeBuild';

const services = localServices();
const home: DeliveryChoice = { address_id: 3001, uf: 'SP', lat: -23.5535, lng: -46.6546, pid: 1 };
const work: DeliveryChoice = { type: 'pickUp', id: 601, uf: 'SP', lat: -23.5622, lng: -46.6548, pid: 1 };

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const openHome = () => renderHook(() => useHomeBuild(() => undefined), { wrapper });
/**
 * The stores for which a menu was requested, in the order of the requests; repeated requests show
 * up as repeated ids.
 */
const menus = () =>
  services.current.requests
    .filter(({ path }) => path === '/user/main-menu')
    .map(({ query }) => query.store_id);

const goTo = (place: DeliveryChoice) =>
  act(() => {
    // A locker is its own store, so its id is known at once. For an address the store is cleared
    // and has to be found first. Setting it before the place keeps the new place from being paired
    // with the previous store.
    store.dispatch(SearchActions.setStore(place.type === 'pickUp' ? (place.id ?? null) : null));
    store.dispatch(PlaceActions.setDelivery(place));
  });

beforeEach(async () => {
  await setItem('@Saluvia: user_id', '101');
  store.dispatch(UserActions.setUser({ id: 101, ic: 10 }));
  store.dispatch(PlaceActions.reset());
  store.dispatch(CartActions.resetCart());
  store.dispatch(SearchActions.resetPromotions());
});

test('the menu is requested once for each place, after its store is known', async () => {
  const { result, unmount } = openHome();
  goTo(home);
  await until(() => result.current.built);
  goTo(work);
  // The home built for the previous place must disappear at once, not only when the new menu
  // arrives.
  expect(result.current.built).toBeUndefined();
  await until(() => result.current.built);
  expect(menus()).toEqual(['501', '601']);
  unmount();

  // The home is opened again, and the sections haven't changed.
  const again = openHome();
  await until(() => again.result.current.built);
  // A newly opened home requests its menu again, even though place and sections are already in the
  // store, but only once.
  expect(menus()).toEqual(['501', '601', '601']);
});

test('a late menu of the previous place is ignored', async () => {
  // Only the first menu request gets this reply, 400 ms late. It declares the place invalid, so
  // applying it after the change would unselect the new place.
  services.current.addFault({
    service: 'api',
    path: 'user/main-menu',
    body: { config: { local_is_valid: false } },
    delayMs: 400,
    times: 1,
  });
  const { result } = openHome();
  goTo(home);
  // Makes sure that the request for the first place has taken the fault; otherwise the second
  // place could receive it.
  await until(() => menus().length === 1);
  goTo(work);
  await until(() => result.current.built);
  // The late reply has to arrive before the check below, or the test would pass without having
  // tried anything.
  await act(() => services.current.settled());
  expect(store.getState().persistedCart.delivery).toEqual(work);
});

test.each([
  ['main menu', { service: 'api', path: 'user/main-menu' }],
  ['sections', { service: 'apiv2', path: 'partner-v2/sections' }],
])('if the %s failed to load, trying again builds the home', async (_, fault) => {
  // Fails a single time, so that the retry gets the usual reply.
  services.current.addFault({ ...fault, times: 1 });
  const { result } = openHome();
  goTo(home);
  await until(() => result.current.isFailed);
  act(() => result.current.retry());
  await until(() => result.current.built);
  expect(result.current.isFailed).toBe(false);
});

test('a place that is no longer served is unselected', async () => {
  // Here the flag is the number 0, in the test above it is `false`; both must count as not valid.
  const body = { config: { local_is_valid: 0 } };
  services.current.addFault({ service: 'api', path: 'user/main-menu', body, times: 1 });
  openHome();
  goTo(home);
  // The wait is the check itself: it ends only when the place has been removed from the store.
  await until(() => store.getState().persistedCart.delivery === null);
});

test('after 30 seconds of loading, the home counts as failed until the user tries again', () => {
  // Has to come before the hook is rendered, so that the hook's timer is a fake one, too.
  jest.useFakeTimers();
  const { result } = openHome();
  act(() => void store.dispatch(CartActions.setLoading(true)));
  // 29 seconds are still within the limit; the further second below reaches exactly 30.
  act(() => jest.advanceTimersByTime(29_000));
  expect(result.current.isFailed).toBe(false);
  act(() => jest.advanceTimersByTime(1_000));
  expect(result.current.isFailed).toBe(true);
  // The cart is still loading at this point, so it is the retry alone that clears the failure.
  act(() => result.current.retry());
  expect(result.current.isFailed).toBe(false);
  jest.useRealTimers();
});
