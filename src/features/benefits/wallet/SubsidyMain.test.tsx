/*
 * Runs the wallet's screen against local services whose state and faults the tests control. Each
 * test opens the screen through `open`, acts like a user, and then checks the visible texts or the
 * requests that the services recorded. The cases cover answers that arrive out of order, a return
 * to the app, a request that opens by itself, and a store that becomes known late. Waiting for the
 * services to settle matters before checking that something did not change.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { setItem } from '../../../platform/keyValueStore';
import { getUserDataFromServer } from '../../../services/userData';
import { store } from '../../../store';
import { Creators as SearchActions } from '../../../store/promotionsSearch';
import { Creators as UserActions } from '../../../store/user';
import { comeBack } from '../../../testing/comeBack';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { until } from '../../../testing/until';
import { SubsidyMain } from './SubsidyMain';

// Only this one function is replaced; the rest of the module stays real. The mock returns
// undefined, so the tests can see that it was called but get no new user data from it.
jest.mock('../../../services/userData', () => ({
  ...jest.requireActual('../../../services/userData'),
  getUserDataFromServer: jest.fn(),
}));

const services = localServices();
/**
 * The user and the store are set before the screen is rendered, as its first load already depends
 * on them. Passing null means no store, because the default of 501 only replaces undefined.
 */
const open = async (user: { id: number }, storeId: number | null = 501) => {
  await setItem('@Saluvia: user_id', String(user.id));
  store.dispatch(UserActions.setUser({ st_buy_in_store: 1, ...user }));
  store.dispatch(SearchActions.setStore(storeId, null));
  openScreen(SubsidyMain, { others: ['SubsidyDetails'] });
};

test('the extract shows the month chosen last, even if an earlier one arrives later', async () => {
  await open({ id: 112 });
  const choose = async (place: 'first' | 'last') => {
    fireEvent.press(await screen.findByText(/^Filtro:/));
    const months = await screen.findAllByRole('radio');
    fireEvent.press(months[place === 'first' ? 0 : months.length - 1]);
  };
  await screen.findByText('Histórico');
  // Added after the first load, so that the single delay hits the request for the month chosen
  // next. That answer then arrives after the one for the month chosen last.
  services.current.addFault({ service: 'drugstore', path: 'store/user-invoice', delayMs: 600, times: 1 });
  await choose('last');
  await choose('first');
  // Without this wait the check could pass before the delayed answer had a chance to overwrite the
  // extract.
  await act(() => services.current.settled());
  // Yesterday's purchase is also listed among the requests.
  expect(screen.getAllByText('R$ 62,50')).toHaveLength(2);
});

test('a return updates the balance and the extract, which keeps its month', async () => {
  await open({ id: 112 });
  fireEvent.press(await screen.findByText(/^Filtro:/));
  fireEvent.press((await screen.findAllByRole('radio')).at(-1) as never);
  await act(() => services.current.settled());
  const filter = screen.getByText(/^Filtro:/).props.children;
  // Collects the queries of all extract requests so far, in order, so a comparison shows both how
  // many were sent and for which month.
  const months = () =>
    services.current.requests.filter(({ path }) => path === '/store/user-invoice').map(({ query }) => query);
  const before = months();

  // Changes the balance behind the screen's back: the shown 512,20 has to become 500,00 once the
  // app is returned to.
  services.current.state.benefits[7012].subsidyUsed = 100;
  comeBack();
  // Checked without waiting: the old balance must stay visible during the refresh instead of
  // giving way to a spinner.
  expect(screen.getByText('R$ 512,20')).toBeVisible();
  expect(await screen.findByText('R$ 500,00')).toBeVisible();
  expect(screen.getByText(filter)).toBeVisible();
  // Exactly one more request is expected, with the same query as the last one before.
  expect(months()).toEqual([...before, before.at(-1)]);
});

test('a request that has to be paid back opens by itself, and the user’s record is loaded again', async () => {
  await open({ id: 114 });
  await until(() => jest.mocked(getUserDataFromServer).mock.calls.length > 0);
  // The wallet is hidden below the request's page.
  await screen.findByText('Histórico', { includeHiddenElements: true });
  // Queries skip hidden elements by default, so the title disappears from them once the request's
  // page covers the wallet.
  await until(() => !screen.queryByText('Histórico'));
});

test('a wallet opened by a link waits for the store, and can load the months again after a failure', async () => {
  services.current.addFault({ service: 'drugstore', path: 'store/user-invoice-periods', times: 1 });
  await open({ id: 112 }, null);
  const extract = () => services.current.requests.some(({ path }) => path === '/store/user-invoice');
  // The extract is requested even without a store; only the balances wait for one.
  await until(extract);
  await act(() => services.current.settled());
  // The page shows nothing until the balances are loaded too, so it is still on its loading screen
  // here.
  expect(screen.queryByText('Histórico')).toBeNull();
  act(() => void store.dispatch(SearchActions.setStore(501, null)));
  expect(await screen.findByText('R$ 512,20')).toBeVisible();
  expect(screen.queryByText(/Não foi possível atualizar o saldo/)).toBeNull();

  // The months failed to load, so the button carries the default filter's name instead of a month.
  fireEvent.press(screen.getByText('Filtro: Filtrar Extrato'));
  fireEvent.press(await screen.findByText('Tentar de novo'));
  // Two or three months: it depends on today.
  expect((await screen.findAllByRole('radio')).length).toBeGreaterThan(1);
});
