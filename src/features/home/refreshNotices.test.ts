/*
 * Runs `refreshNotices` against local services with delayed answers, to check that an outdated
 * answer doesn't reach the store. Two races are covered: a newer refresh overtaking an older one,
 * and a whole new menu arriving during a refresh.
 */
import { store } from '../../store';
import { Creators as AppActions } from '../../store/app';
import { Creators as PlaceActions } from '../../store/persistedCart';
import { Creators as UserActions } from '../../store/user';
import { localServices } from '../../testing/localServices';
import { until } from '../../testing/until';
import { refreshNotices } from './refreshNotices';

const services = localServices();
const menu = { service: 'api', path: 'user/main-menu', times: 1 };
const unpaid = (count: number) => ({ config: { local_is_valid: true, qt_open_payments: count } });
const shown = () => store.getState().app.notices?.qt_open_payments;

test('the notices follow the latest menu that was asked for, and the rest of the home stays', async () => {
  store.dispatch(UserActions.setUser({ id: 101, ic: 10 }));
  store.dispatch(PlaceActions.setDelivery({ address_id: 3001, uf: 'SP', lat: -23.5535, lng: -46.6546 }));
  // `refreshNotices` returns at once while the cart is loading, so without this wait no menu would
  // be requested.
  await until(() => !store.getState().cart.loading);
  const homeInfo = { header: {}, ...unpaid(2) };
  store.dispatch(AppActions.setHomeInfo(homeInfo));

  services.current.addFault({ ...menu, body: unpaid(1), delayMs: 200 });
  const early = refreshNotices();
  // The first request has to arrive before the second answer is set up, so that the slow answer
  // with 1 belongs to `early` and the quick one with 0 to the next call.
  await until(() => services.current.requests.some(({ path }) => path === '/user/main-menu'));
  services.current.addFault({ ...menu, body: unpaid(0) });
  await refreshNotices();
  await early;
  expect(shown()).toBe(0);
  expect(store.getState().app.homeInfo).toBe(homeInfo);

  services.current.addFault({ ...menu, body: unpaid(1), delayMs: 100 });
  const late = refreshNotices();
  // Replaces `homeInfo` while the answer is under way. `refreshNotices` compares it by identity,
  // so the late 1 is dropped.
  store.dispatch(AppActions.setHomeInfo({ header: {}, ...unpaid(3) }));
  await late;
  expect(shown()).toBeUndefined();
});
