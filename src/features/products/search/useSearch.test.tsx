/*
 * Runs `useFilters` and `useSearch` together against the real store and local services, so that a
 * dispatched action goes through the selectors, the effect and a request before the result is
 * checked. The tests cover the order of responses, a change of section, a quiet reload, failures
 * with retries, and users without a company. They share one store, so `beforeEach` has to put it
 * back and wait for the sections before a hook is opened.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { setItem } from '../../../platform/keyValueStore';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as PlaceActions } from '../../../store/persistedCart';
import { Creators as SearchActions } from '../../../store/promotionsSearch';
import { localServices } from '../../../testing/localServices';
import { until } from '../../../testing/until';
import type { DeliveryChoice } from '../../../types/delivery';
import { useFilters } from './useFilters';
import { useSearch } from './useSearch';

// `useSearch` loads only while its screen is focused, so the screen always is here. No focus event
// ever arrives: only changed filters, sections or places start a load.
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ isFocused: () => true, addListener: () => undefined }),
}));

const services = localServices();
const home: DeliveryChoice = { address_id: 3001, uf: 'SP', lat: -23.5535, lng: -46.6546, pid: 1 };
const search = { service: 'salu', path: 'products-search' };
const sections = { service: 'apiv2', path: 'partner-v2/sections' };

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const open = () =>
  renderHook(
    () => {
      const filters = useFilters(false);
      return { filters, ...useSearch(filters) };
    },
    { wrapper },
  ).result;

type Action = Parameters<typeof store.dispatch>[0];
/**
 * Actions passed in one call share one `act`; separate calls let the effects run in between, and
 * so can cause separate requests.
 */
const dispatch = (...actions: Action[]) => act(() => actions.forEach(action => void store.dispatch(action)));

const asked = () =>
  services.current.requests.filter(({ path }) => path === '/products-search').map(({ body }) => body);
const firstName = (result: ReturnType<typeof open>) => result.current.products[0]?.nome_medicamento;

beforeEach(async () => {
  await setItem('@Saluvia: user_id', '101');
  await setItem('@Saluvia: user_ic', '10');
  store.dispatch({ type: 'sections/RESET_SECTIONS' });
  for (const action of [
    SearchActions.setSearchTerm(''),
    SearchActions.setPromotions(0),
    SearchActions.setCorridor(null),
    PlaceActions.setDelivery(home),
  ]) {
    store.dispatch(action);
  }
  // Without a section `useSearch` asks nothing, so the sections of the place must have arrived
  // first.
  await until(() => store.getState().cart.sectionIndex === 0);
});

test('a late response to an older term does not replace the products of the latest one', async () => {
  const result = open();
  await until(() => result.current.status === 'ready');
  // Added after the first load, so that the single delay hits the request for "dipi", which then
  // answers after the one for "losartana".
  services.current.addFault({ ...search, delayMs: 400, times: 1 });
  dispatch(SearchActions.setSearchTerm('dipi'));
  dispatch(SearchActions.setSearchTerm('losartana'));
  await until(() => result.current.status === 'ready');
  // The list is ready before the late response and the related products have arrived. Without this
  // wait, the test could end before the old response had a chance to do harm.
  await act(() => services.current.settled());
  expect(firstName(result)).toBe('Losartana potássica');
  expect(result.current.relateds.length).toBe(20);
});

test('choosing another section clears the filters, and sends a single request', async () => {
  const result = open();
  await until(() => result.current.status === 'ready');
  dispatch(SearchActions.setSearchTerm('dipirona'), SearchActions.setPromotions(1));
  await until(() => result.current.status === 'ready');
  const before = asked().length;
  // The first run of the effect only clears the filters and returns; the new `filters` object
  // starts it again, and that run sends the request. Loading in both runs would add a request with
  // the old term, and the array below must match in length, too.
  dispatch(CartActions.setSection(1));
  await until(() => result.current.status === 'ready');
  expect(result.current.filters.hasAny).toBe(false);
  expect(asked().slice(before)).toMatchObject([
    { partner_id: 2, section_id: 2, search: '', st_promotion: 0 },
  ]);
});

test('when the delivery fees are updated, the list is reloaded without a loading view', async () => {
  const result = open();
  await until(() => result.current.status === 'ready');
  const { products } = result.current;
  dispatch(PlaceActions.setDelivery({ ...home, tx: 5 }));
  // Waits for either outcome, so that a loading view fails the check below instead of running into
  // a timeout.
  await until(() => result.current.products !== products || result.current.isLoading);
  expect(result.current.isLoading).toBe(false);
});

test('a failure is shown until a retry succeeds, even if the retry already fails to load the sections', async () => {
  services.current.addFault({ ...search, times: 1 });
  const result = open();
  await until(() => result.current.isFailed);
  // The search itself is fine again, but the retry loads the sections first. With those failing,
  // no search follows, and `isFailed` has to come from the section error while the status is still
  // "waiting".
  services.current.addFault({ ...sections, times: 1 });
  act(() => result.current.retry());
  expect(result.current.isFailed).toBe(false);
  await until(() => result.current.isFailed);
  act(() => result.current.retry());
  await until(() => result.current.status === 'ready');
  expect(result.current.isFailed).toBe(false);
});

test('users without a company get the results of the older search service', async () => {
  await setItem('@Saluvia: user_ic', '0');
  dispatch(SearchActions.setSearchTerm('acido folico'));
  const result = open();
  await until(() => result.current.status === 'ready');
  // The empty list shows that no request went to `/products-search`.
  expect([firstName(result), result.current.ic, asked()]).toEqual(['Ácido fólico', 0, []]);
});
