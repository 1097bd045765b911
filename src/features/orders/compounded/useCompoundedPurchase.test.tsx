/*
 * Runs useCompoundedPurchase against the real store and local services, with the upload, the
 * purchase and the alerts mocked. Each test starts with home as the place of delivery; open
 * renders the hook, waits until that place is settled and adds a photo. The tests then call
 * makePurchase and judge it by what buy, navigate and showAlert received and by what the form
 * still holds.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { sendPrescriptions } from '../../../services/uploads';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import { Creators as SearchActions } from '../../../store/promotionsSearch';
import { localServices } from '../../../testing/localServices';
import { until } from '../../../testing/until';
import type { AppNavigation } from '../../../types/navigation';
import { samePlace } from '../../../utils/samePlace';
import { buy } from '../../cart/shared/buy';
import { useCompoundedPurchase } from './useCompoundedPurchase';

jest.mock('../../../platform/alert');
jest.mock('../../../services/uploads');
jest.mock('../../cart/shared/buy');

const services = localServices();
const navigate = jest.fn();
const isFocused = jest.fn(() => true);
const navigation = { navigate, isFocused } as unknown as AppNavigation;
const home = { address_id: 3001, lat: -23.5535, lng: -46.6546 };
const mother = { address_id: 3002, lat: -22.9661, lng: -43.1826 };
const photo = { id: 'blob:1' };
/**
 * The status is that of the answer for the uploaded file, so a test can choose between stored
 * (200) and accepted but not stored yet (202).
 */
const upload = (status: number) =>
  jest
    .mocked(sendPrescriptions)
    .mockResolvedValue([{ status, data: { urlS3: '/files/1.jpg' }, st_digital_pdf: 0 }]);
const told = () => jest.mocked(showAlert).mock.lastCall?.[1];

const choose = (place: typeof home) =>
  act(() => void store.dispatch(PersistedCartActions.setDelivery(place)));
/**
 * A place is settled when both the search for a store and the delivery options in the cart belong
 * to it. These load separately, so waiting for one would not be enough.
 */
const settled = (place: typeof home) =>
  until(
    () =>
      samePlace(store.getState().promotionsSearch.storePlace, place) &&
      samePlace(store.getState().cart.compoundedPlace, place),
  );

async function open() {
  const { result } = renderHook(() => useCompoundedPurchase({ navigation }), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await settled(home);
  // A form opened during a running request shows its message instead of becoming ready, so the
  // message ends the wait as well.
  await until(() => !result.current.loading || result.current.waiting);
  act(() => result.current.addPrescriptions([photo]));
  return result;
}

beforeEach(async () => {
  // Clears the recorded calls but keeps the implementations, which is why the upload is set to
  // succeed again on the next line.
  jest.clearAllMocks();
  upload(200);
  await setItem('@Saluvia: user_id', '101');
  store.dispatch(CartActions.resetCart());
  // A list that belongs to the cart, there to show that the form leaves it untouched.
  store.dispatch(CartActions.setPrescriptions({ list: [{ id: 'of the cart' }] }));
  await choose(home);
});

test('after a change of place, nothing is sent before its store and delivery options are loaded', async () => {
  const form = await open();
  // Holds back the answer for the new place, so that the first makePurchase falls between the
  // choice of the place and the arrival of its store.
  services.current.addFault({
    service: 'api',
    path: 'beneficio/get-stores-from-request-v2',
    delayMs: 300,
    times: 1,
  });
  await choose(mother);
  await act(() => form.current.makePurchase());
  expect(told()).toMatch('Ainda estamos verificando a entrega neste local');
  expect(buy).not.toHaveBeenCalled();

  await settled(mother);
  await act(() => form.current.makePurchase());
  // The store, the address and the files must belong together: the store found for the new place,
  // that place, and the photo with the address it got from the upload.
  expect(jest.mocked(buy).mock.lastCall?.[0]).toMatchObject({
    store: { id: 503 },
    delivery: mother,
    prescriptions: { list: [{ id: 'blob:1', urlS3: '/files/1.jpg' }] },
  });
});

test('where no pharmacy makes compounded medicines, the user is asked for another place', async () => {
  store.dispatch(CartActions.resetCart());
  services.current.addFault({
    service: 'api',
    path: 'userv2/delivery-pickup-fee',
    body: { st: 0, dd: null },
  });
  // Returns although no pharmacy is available, since the place of the options is recorded for that
  // answer too. The form can therefore tell this case from options that are still loading.
  const form = await open();
  await act(() => form.current.makePurchase());
  expect(told()).toMatch('Por favor, selecione outro local de entrega');
});

test('if the request for the store had failed, the form looks for the store again', async () => {
  // Lets the requests begun in beforeEach end first, so the single failure set below is not used
  // up by one of them.
  await act(() => services.current.settled());
  store.dispatch(SearchActions.resetPromotions());
  services.current.addFault({ service: 'api', path: 'beneficio/get-stores-from-request-v2', times: 1 });
  await choose(home);
  // Makes sure that the search has failed before the form exists. open then waits for a store
  // place equal to home, which it reaches only if the search is made again.
  await until(() => store.getState().promotionsSearch.noStore);
  const form = await open();
  await act(() => form.current.makePurchase());
  expect(buy).toHaveBeenCalled();
});

// The number is what buy resolves to: 9001 stands for a new order, 1 for a duplicate and 0 for
// none. The note is emptied in the first two cases and kept in the last, where the user may try
// again.
test.each([
  ['a new order opens', 9001, { screen: 'UserDrugstorsStatus', initial: false }, ''],
  ['a duplicate order opens the list', 1, { screen: 'UserMyPurchases' }, ''],
  ['without an order the form stays', 0, undefined, 'Sem corante'],
])('%s', async (_, id, opened, note) => {
  jest.mocked(buy).mockResolvedValue(id);
  const form = await open();
  act(() => form.current.setNote('Sem corante'));
  // Both calls start before either has ended, as with a quick double press, and must lead to a
  // single purchase.
  await act(() => Promise.all([form.current.makePurchase(), form.current.makePurchase()]));
  expect(buy).toHaveBeenCalledTimes(1);
  // In the case without an order the expected value is undefined, which matches a navigate that
  // was not called.
  expect(navigate.mock.lastCall?.[1]).toEqual(opened && expect.objectContaining(opened));
  expect(form.current).toMatchObject({ note, waiting: undefined, prescriptions: [photo] });
  expect(store.getState().cart.prescriptions?.list).toEqual([{ id: 'of the cart' }]);
});

test('files that were accepted but not stored yet stay in the form for another try', async () => {
  upload(202);
  const form = await open();
  await act(() => form.current.makePurchase());
  // The photo must remain in the form and no purchase may start, because the order would refer to
  // a file that is not stored yet.
  expect(form.current).toMatchObject({ fault: 'genericError', prescriptions: [photo] });
  expect(buy).not.toHaveBeenCalled();
});

test('a form that is left and opened again shows the running request, and sends no second one', async () => {
  // Replaced by the resolver of the promise that buy returns, so the test decides when the running
  // purchase ends.
  let finish = (_: number) => {};
  jest.mocked(buy).mockReturnValue(new Promise(resolve => (finish = resolve)));
  const left = await open();
  await act(async () => void left.current.makePurchase());
  // This is a second instance of the hook with its own state, so the message it shows has to come
  // from something both instances share.
  const form = await open();
  expect(form.current.waiting).toMatch('Aguarde');
  await act(async () => void form.current.makePurchase());
  expect(buy).toHaveBeenCalledTimes(1);

  // The next question about focus is answered with no, as if the user had gone to another screen.
  // The result must then be told in an alert, without navigation.
  isFocused.mockReturnValueOnce(false);
  await act(async () => finish(9001));
  expect(told()).toMatch('foi enviado');
  expect(navigate).not.toHaveBeenCalled();
  // The end of the purchase started by the first instance must also release the second, or its
  // form would stay blocked.
  expect(form.current.waiting).toBeUndefined();
});
