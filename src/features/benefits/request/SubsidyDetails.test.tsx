/*
 * Follows a debt on the details page from its Pix code to its payment, against local services.
 * Before each test a user who owes is signed in, and the page and its code are opened; the tests
 * then change the debt directly in the state of the services, as a payment made elsewhere would.
 * They check that the page notices, and that the cart stops demanding the debt as well.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { accessToken } from '../../../../sandbox/credentials';
import { setItem } from '../../../platform/keyValueStore';
import { getSubsidyRequest } from '../../../services/benefits';
import { changing } from '../../../services/clients';
import { getUserDataFromServer } from '../../../services/userData';
import { store } from '../../../store';
import { Creators as SearchActions } from '../../../store/promotionsSearch';
import { comeBack } from '../../../testing/comeBack';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { until } from '../../../testing/until';
import type { ScreenProps } from '../../../types/navigation';
import { requestToExtractDTO } from '../requestRows';
import { SubsidyDetails } from './SubsidyDetails';

const services = localServices();
/**
 * Looks the debt up at each call and returns the object of the services themselves, so that
 * changes to it show in their later responses.
 */
const debt = () => {
  const refund = services.current.state.refunds.find(({ id }) => id === 6201);
  if (!refund) throw new Error('The debt is missing');
  return refund;
};
/**
 * Filled when Page renders, so that a test can cover the page with another one and return to it.
 * It is undefined before that.
 */
let { navigation } = {} as ScreenProps<'SubsidyDetails'>;
const Page = (props: ScreenProps<'SubsidyDetails'>) => {
  navigation = props.navigation;
  return <SubsidyDetails {...props} />;
};
/** How often the page has looked for a payment. */
const looks = () => services.current.requests.filter(({ query }) => query.refund_request_id).length - 1;
/**
 * The id of the request that the user must pay, as kept in the store; 0 means that nothing is
 * owed.
 */
const owedInCart = () => store.getState().user.refund_request_invalidate_id;

/** Opens the page of a debt, and its Pix code. */
beforeEach(async () => {
  // The token must be stored before the user's data are loaded, since it says whose data they are.
  await setItem('@Saluvia: access_token', accessToken({ id: 114 }));
  await getUserDataFromServer();
  // Makes sure that the debt is really demanded at the start; otherwise a later 0 would prove
  // nothing.
  expect(owedInCart()).toBe(6201);
  const [row] = requestToExtractDTO(await getSubsidyRequest(6201));
  openScreen(Page, { params: row, others: ['HowItWorks'] });
  fireEvent.press(await screen.findByText('Pagar valor pendente'));
  await screen.findByText('Copiar código');
});

test('a debt that was paid in another application is no longer demanded, even if the first look fails', async () => {
  // Both the first look at the request and the first load of the user's data fail, once each, so
  // the page and the cart each need another try.
  services.current.addFault({ service: 'drugstore', path: 'store/refund-requests', times: 1 });
  services.current.addFault({ service: 'api', path: 'usuario/getuser', times: 1 });
  debt().pendingCodeAt = 1;
  comeBack();
  await until(() => owedInCart() === 0);
  expect(await screen.findByText('Aprovado')).toBeVisible();
  await until(() => !screen.queryByText('Copiar código'));
  expect(screen.queryByText('Valor total pendente:')).toBeNull();
  expect(screen.queryByText('Pagar valor pendente')).toBeNull();
});

test('a payment that the services notice long after its code was closed updates the page', async () => {
  // Shortens a timeout that is shared with the services' clients, which is why it is restored
  // before the last part of the test.
  const patience = jest.replaceProperty(changing, 'timeout', 100);
  fireEvent.press(screen.getByText('Ok'));
  // One look has to happen while the debt is still unpaid, to show that it leaves the button in
  // place.
  await until(() => looks() > 0);
  expect(screen.getByText('Pagar valor pendente')).toBeVisible();

  // A payment in processing already removes the button, so that nobody pays twice, although the
  // request isn't approved yet.
  debt().isInProcessing = true;
  expect(await screen.findByText('Pagamento em processamento')).toBeVisible();
  expect(screen.queryByText('Pagar valor pendente')).toBeNull();

  patience.restore();
  Object.assign(debt(), { isInProcessing: false, pendingCodeAt: 1 });
  expect(await screen.findByText('Aprovado')).toBeVisible();
  await until(() => owedInCart() === 0);
});

test('no payment is looked for while its user is in another application', async () => {
  const patience = jest.replaceProperty(changing, 'timeout', 1000);
  // Remembered, so that the application counts as active again for the following tests.
  const { currentState } = AppState;
  fireEvent.press(screen.getByText('Ok'));
  await until(() => looks() > 0);
  AppState.currentState = 'background';
  // Waits longer than the timeout of 1000 ms set above, so that further looks would have had time
  // to happen.
  await act(() => new Promise(done => setTimeout(done, 1500)));
  expect(looks()).toBe(1);
  AppState.currentState = currentState;
  patience.restore();
});

test('a payment that was made while another page covered this one is seen at the return', async () => {
  // Ends the looks that follow the closing of the code, which would otherwise take a minute and a half.
  const body = { data: { data: [] } };
  services.current.addFault({ service: 'drugstore', path: 'store/refund-requests', times: 1, body });
  fireEvent.press(screen.getByText('Ok'));
  await until(() => looks() > 0);
  // Lets the running look end before the payment is made. Otherwise that look could find it, and
  // the test would pass without the return to the page.
  await act(() => services.current.settled());
  act(() => navigation.navigate('HowItWorks'));
  debt().pendingCodeAt = 1;
  // Removes the covering page, which gives the focus back to the details.
  act(() => navigation.dispatch(StackActions.pop()));
  expect(await screen.findByText('Aprovado')).toBeVisible();
});

test('a payment that the services notice after the page was left reaches the cart with the balances', async () => {
  fireEvent.press(screen.getByText('Ok'));
  // The page is gone before the debt changes, so it can't pass the payment on to the cart itself.
  screen.unmount();
  debt().pendingCodeAt = 1;
  await getSubsidyRequest(6201);
  // Choosing a store makes the balances load again, and the cleared debt comes with them.
  store.dispatch(SearchActions.setStore(501, null));
  await until(() => owedInCart() === 0);
});
