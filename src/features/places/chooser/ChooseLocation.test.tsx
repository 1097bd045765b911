/*
 * Drives the address chooser by its visible texts and labels, with the real store and local
 * services behind it. The results are read in three places: the delivery place and cart in the
 * store, the addresses held by the services, and the calls of the mocked `showAlert` and `back`.
 * Most scenarios start from `home` as the current place and change the address "Casa" with
 * `editHome`. Faults have to be added before the request they are meant for, and their `path`
 * tells which request that is.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { showAlert } from '../../../platform/alert';
import { changing } from '../../../services/clients';
import * as position from '../../../services/position';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import { Creators as UserActions } from '../../../store/user';
import { localServices } from '../../../testing/localServices';
import type { CartItem } from '../../../types/cart';
import type { UserRecord } from '../../../types/user';
import { ChooseLocation } from '../shared/ChooseLocation';

jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('../../../platform/mapView', () => ({ MapView: () => null }));

const services = localServices();
const back = jest.fn();
/**
 * The same address as "Casa" in the list, with only some of its fields. A newly chosen place
 * carries more of them, such as `city_id`, so `toEqual(home)` also proves that the place wasn't
 * chosen again.
 */
const home = { address_id: 3001, local: 'Casa', lat: -23.55, lng: -46.65, uf: 'SP', pid: 1 };
const { Navigator, Screen } = createNativeStackNavigator();

/**
 * Resolves once `awaited` is on the screen. The default is the title of the list; a test in which
 * loading fails has to pass a text that is shown instead.
 */
const open = async (
  props: Partial<ComponentProps<typeof ChooseLocation>> = {},
  awaited = 'Meus endereços',
) => {
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Navigator screenOptions={{ headerShown: false }}>
          <Screen name="Any">{() => <ChooseLocation modal open back={back} {...props} />}</Screen>
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await screen.findByText(awaited, {}, { timeout: 5000 });
};

const press = (text: string) => fireEvent.press(screen.getByText(text));
const chosen = () => store.getState().persistedCart.delivery;
const cartSize = () => store.getState().cart.cart.length;
/**
 * The store has subscribers on the screen, so the dispatch is wrapped in `act` to let them render
 * before the test goes on.
 */
const fillCart = () =>
  act(() => void store.dispatch(CartActions.setCart({ cart: [{ id: 1, ia: 7002, qtd: 1 } as CartItem] })));
/**
 * Reads what the service holds, not what the screen shows, so it reveals whether a change was
 * really saved or undone.
 */
const addressOf = (wanted: number) => services.current.state.addresses.find(({ id }) => id === wanted);

beforeEach(async () => {
  // Removes stored changes that got no response.
  await AsyncStorage.clear();
  // `showAlert` and `back` are shared by all tests here; without this, calls from an earlier test
  // would count in `toHaveBeenCalledTimes(1)`.
  jest.clearAllMocks();
  jest.spyOn(position, 'requestPosition').mockResolvedValue('authorized');
  jest.spyOn(position, 'geoLocation').mockResolvedValue({ lat: -23.5535, lng: -46.6546 });
  // The store outlives each test, so user, cart and place are set anew.
  store.dispatch(UserActions.setUser({ id: 101, ic: 10 } as UserRecord));
  store.dispatch(CartActions.resetCart());
  store.dispatch(PersistedCartActions.setDelivery(home));
});

/** Changes the postcode of the address "Casa", and saves it. */
async function editHome(cep: string) {
  fireEvent.press(screen.getByLabelText('Opções de Casa'));
  press('Editar');
  fireEvent.changeText(await screen.findByLabelText('CEP'), cep);
  fireEvent.changeText(await screen.findByLabelText('Número'), '10');
  // The data found for a postcode overwrites the address fields, so the form is left only when
  // nothing is loading.
  await waitFor(() => expect(screen.queryByLabelText('Carregando')).toBeNull());
  press('Continuar');
  press('Cadastrar endereço');
  press('Salvar');
}

test('an address without a confirmed position is not chosen until the user confirms it', async () => {
  await open();
  fillCart();
  press('Trabalho');
  expect(screen.getByText('Confirmar localização')).toBeTruthy();
  expect([chosen(), cartSize()]).toEqual([home, 1]);
  expect(back).not.toHaveBeenCalled();
});

// The postcode moves "Casa" from SP to RJ, which conflicts with the cart's place. The address is
// saved first, then `restorePlace` sends the old data because 3001 is the current place, and only
// then the question opens.
test('"Cancelar" keeps cart and place, even if the changed address was the place itself', async () => {
  await open();
  fillCart();
  await editHome('22010-000');
  await screen.findByText('Apagar carrinho');
  // The change is undone before the user answers, because the application may be closed during the question.
  expect(addressOf(3001)).toMatchObject({ city_name: 'São Paulo', address_number: '1508', cep: '01305-000' });
  press('Cancelar');
  await screen.findByText('Meus endereços');
  // Waits for requests still under way, so that a late change to place or cart would be noticed.
  await act(() => services.current.settled());
  expect([chosen(), cartSize()]).toEqual([home, 1]);
});

test('"Apagar carrinho" empties the cart and chooses the new place', async () => {
  await open();
  fillCart();
  await editHome('22010-000');
  await screen.findByText('Apagar carrinho');
  press('Apagar carrinho');
  await waitFor(() => expect(back).toHaveBeenCalledTimes(1));
  // The change was undone before the question, so this city shows that the waiting request was
  // sent a second time after the answer.
  expect(addressOf(3001)?.city_name).toBe('Rio de Janeiro');
  expect(chosen()).toMatchObject({ address_id: 3001, uf: 'RJ', city_id: 3304557, pid: 2, local: 'Casa' });
  expect(cartSize()).toBe(0);
});

// The cart's pharmacy has partner 2, while `home` has `pid` 1. For a place with `pid` 1 in SP
// `isConflict` finds nothing, and the answer depends on the pharmacies loaded for that place.
describe('a cart from the second pharmacy of São Paulo', () => {
  beforeEach(() => {
    store.dispatch(
      CartActions.setSections([
        { id: 1, partner_id: 1 },
        { id: 2, partner_id: 2 },
      ]),
    );
    store.dispatch(CartActions.setSection(1));
    fillCart();
  });

  test('is kept for another place in the city', async () => {
    await open();
    press('Casa');
    await waitFor(() => expect(back).toHaveBeenCalled());
    expect(cartSize()).toBe(1);
  });

  test('is emptied only after a question if the second pharmacy does not serve the new place', async () => {
    await open();
    press('Grupo Vale Sereno - Fábrica');
    await screen.findByText('Apagar carrinho');
    expect([chosen(), cartSize()]).toEqual([home, 1]);
    press('Cancelar');
    // Campinas has the same `pid` and state as `home`, so here too the question can only come from
    // the check of the cart's pharmacy.
    await editHome('13012-000');
    await screen.findByText('Apagar carrinho');
    expect([chosen(), cartSize()]).toEqual([home, 1]);
  });
});

test('a place in another state empties the cart only after a question, even if the place of the cart was deleted', async () => {
  // Waits until the question is gone after "Cancelar"; otherwise the next call could find the old
  // one and pass without a new question.
  const question = async () => {
    await screen.findByText('Apagar carrinho');
    press('Cancelar');
    await waitFor(() => expect(screen.queryByText('Apagar carrinho')).toBeNull());
    await screen.findByText('Meus endereços');
  };
  const mothersHome = { address_id: 3002, lat: -22.9661, lng: -43.1826, uf: 'RJ', pid: 2 };
  store.dispatch(PersistedCartActions.setDelivery(mothersHome));
  // `placeOfCart` falls back to `sectionsPlace` when there is no delivery place, so it must be set
  // before the address is deleted below.
  await waitFor(() => expect(store.getState().cart.sectionsPlace).toEqual(mothersHome));
  await open();
  fillCart();
  // The same partner serves Rio de Janeiro and Curitiba.
  await editHome('80420-090');
  await question();

  fireEvent.press(screen.getByLabelText('Opções de Casa da mãe'));
  press('Excluir');
  await waitFor(() => expect(chosen()).toBeNull());
  await screen.findByText('Meus endereços');
  // "Casa" wasn't the current place when it was edited, so cancelling left it in Curitiba. With
  // the delivery place gone, it is compared with `sectionsPlace`: both have `pid` 2, but the
  // states differ.
  press('Casa');
  await question();
  await editHome('80420-090');
  await question();
  expect([chosen(), cartSize()]).toEqual([null, 1]);
  // The counterpart: a pick-up point in the state of `sectionsPlace` is accepted without a
  // question, and the cart stays.
  press('Grupo Vale Sereno - Rio');
  await waitFor(() => expect(back).toHaveBeenCalled());
  expect(cartSize()).toBe(1);
});

// A refusal shows the service's own message, a failure a general one. Each fault applies once, so
// the second "Salvar" gets through.
test.each([
  ['a refusal', { body: { st: 1, ms: 'Endereço em uso.' } }, 'Endereço em uso.'],
  ['a failure', { status: 500 }, expect.stringContaining('sem conexão')],
])(
  'if saving an address ends in %s, an alert is shown, and the user can save again',
  async (_, fault, message) => {
    await open();
    services.current.addFault({ service: 'api', path: 'userv2/address-v2', times: 1, ...fault });
    await editHome('01305-000');
    await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Saluvia', message));
    press('Salvar');
    await waitFor(() => expect(back).toHaveBeenCalledTimes(1));
    expect(addressOf(3001)?.address_number).toBe('10');
  },
);

// In the first case the same form saves again: its `hasSent` is true, so the address found is
// updated under its id. In the second a new form finds the earlier address, but its own `hasSent`
// is still false, so it sends its request as a new address.
test.each([
  ['is not created twice, but updated if its form was changed since', false],
  ['stays as it is when another one is added', true],
])('a new address without a response %s', async (_, isOther) => {
  const fillIn = async (cep: string) => {
    press('Usar localização atual');
    fireEvent.changeText(await screen.findByLabelText('CEP'), cep);
    fireEvent.changeText(await screen.findByLabelText('Número'), '10');
    await waitFor(() => expect(screen.queryByLabelText('Carregando')).toBeNull());
    press('Continuar');
    press('Cadastrar endereço');
  };
  const { timeout } = changing;
  changing.timeout = 0;
  const { addresses } = services.current.state;
  const before = addresses.length;
  await open();
  await fillIn('01305-000');
  press('Casa');
  // With `late`, the service carries out the request and still answers 504: the address exists,
  // but the application doesn't get to know it.
  services.current.addFault({
    service: 'api',
    path: 'userv2/address-v2',
    times: 1,
    late: true,
    delayMs: 50,
    status: 504,
  });
  press('Salvar');
  await waitFor(() => expect(services.current.state.addresses).toHaveLength(before + 1));
  // Makes the search for the new address fail, so the outcome stays unknown and the user is told.
  // It is added only now, so that the loading of the list in `open` can't use it up.
  services.current.addFault({ service: 'api', path: 'user/address-v2', times: 1 });
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Ainda não sabemos', expect.anything()));
  if (isOther) {
    // Unmounting discards the form together with its `hasSent`; the store and the services keep
    // their data.
    screen.unmount();
    await open();
    await fillIn('13012-000');
  }
  fireEvent.changeText(screen.getByLabelText('Digitar outro apelido'), 'Praia');
  press('Salvar');
  await waitFor(() => expect(back).toHaveBeenCalledTimes(1));
  const saved = services.current.state.addresses.slice(before);
  const praia = { address_name: 'Praia', cep: isOther ? '13012-000' : '01305-000' };
  // `toMatchObject` also compares the length of arrays, so a duplicate address would fail here.
  expect(saved).toMatchObject(isOther ? [{ address_name: 'Casa', cep: '01305-000' }, praia] : [praia]);
  expect(chosen()).toMatchObject({ address_id: saved.at(-1)?.id, local: 'Praia', pid: 1 });
  changing.timeout = timeout;
});

// If the list can be loaded, the changed address is found there and its data replace the missing
// reply. If not, `forgetPlace` clears the place, because orders would go to an unknown street.
test.each([
  ['is applied once the address is found changed', undefined, { address_id: 3001, uf: 'RJ', pid: 2 }],
  ['unselects the place if the saved address can’t be loaded', 500, null],
])('a change of the chosen address without a response %s', async (_, status, place) => {
  const { timeout } = changing;
  changing.timeout = 0;
  await open();
  services.current.addFault({
    service: 'api',
    path: 'userv2/address-v2',
    times: 1,
    late: true,
    delayMs: 50,
    status: 504,
  });
  await editHome('22010-000');
  // The change has to reach the service before the list is made to fail, so that only the doubt
  // about its result is tested.
  await waitFor(() => expect(addressOf(3001)?.uf).toBe('RJ'));
  if (status) services.current.addFault({ service: 'api', path: 'user/address-v2', status });
  await waitFor(() => expect(chosen()).toEqual(place && expect.objectContaining(place)));
  changing.timeout = timeout;
});

test('addresses that failed to load can be loaded again', async () => {
  services.current.addFault({ service: 'api', path: 'user/address-v2', times: 1 });
  await open({}, 'Tentar de novo');
  press('Tentar de novo');
  await screen.findByText('Casa');
  expect(screen.queryByText('Tentar de novo')).toBeNull();
});

test('an address where the exam is not offered is refused without a question about the cart', async () => {
  await open({ exam: true, examId: 1 });
  fillCart();
  // This address is in RJ, so with a filled cart it would also raise the question; the refusal has
  // to come first.
  press('Casa da mãe');
  const message = 'Exame não disponível para este endereço. Escolha outro endereço.';
  expect(showAlert).toHaveBeenCalledWith('Saluvia', message);
  expect(screen.queryByText('Apagar carrinho')).toBeNull();
  expect([chosen(), cartSize()]).toEqual([home, 1]);
});

test('a changed address where the exam is not offered is refused', async () => {
  await open({ exam: true, examId: 3 });
  expect(screen.queryByText('Na empresa')).toBeNull();
  await editHome('80420-090');
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith(
      'Saluvia',
      'Exame não disponível para este endereço. Escolha outro endereço.',
    ),
  );
  // The alert appears before the old address is sent again, and the list only afterwards. Waiting
  // for the list ensures that the check of `uf` sees the restored address.
  await screen.findByText('Meus endereços');
  expect(chosen()).toEqual(home);
  expect(addressOf(3001)?.uf).toBe('SP');
});

test('a late response for an earlier postcode does not replace the address of the current one', async () => {
  await open();
  // Delays only the first lookup by 300 ms, so the response for 22010-000 arrives after the one
  // for 13012-000.
  services.current.addFault({
    service: 'api',
    path: 'userv2/address-by-postal-code',
    delayMs: 300,
    times: 1,
  });
  press('Usar localização atual');
  const field = await screen.findByLabelText('CEP');
  fireEvent.changeText(field, '22010-000');
  fireEvent.changeText(field, '13012-000');
  expect((await screen.findByLabelText('Endereço')).props.value).toBe('Avenida Francisco Glicério');
  // Lets the delayed response arrive before the field is read again; without this, the test would
  // end too early to notice an overwritten address.
  await act(() => services.current.settled());
  expect(screen.getByLabelText('Endereço').props.value).toBe('Avenida Francisco Glicério');
  expect(screen.getByText('Campinas')).toBeTruthy();
});

test.each([
  ['a refusal', { status: 200, body: { st: 1, ms: 'Endereço em uso.' } }, 'Endereço em uso.'],
  ['a failure', { status: 500 }, 'Não foi possível excluir o endereço. Tente novamente.'],
])(
  'a deletion that ends in %s shows an alert and keeps the address in the list',
  async (_, fault, message) => {
    await open();
    services.current.addFault({ service: 'api', path: 'user/address', ...fault });
    fireEvent.press(screen.getByLabelText('Opções de Casa'));
    press('Excluir');
    await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Saluvia', message));
    // The address must be back in the list after the failed deletion, and it remains the delivery
    // place.
    await screen.findByLabelText('Opções de Casa');
    expect(chosen()).toEqual(home);
  },
);

test('a deletion that worked although its response was lost is shown as successful', async () => {
  await open();
  // The deletion is carried out although the answer is 504. Success has to be shown, and the place
  // cleared, since the deleted address was the chosen one.
  services.current.addFault({ service: 'api', path: 'user/address', late: true, status: 504 });
  fireEvent.press(screen.getByLabelText('Opções de Casa'));
  press('Excluir');
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Saluvia', 'Endereço excluído com sucesso'));
  expect(chosen()).toBeNull();
});
