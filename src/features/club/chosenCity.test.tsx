/*
 * Checks how a city chosen in the club's catalogue relates to the delivery place in the cart. The
 * first test follows the partner searches as the place changes and the page closes; the second
 * signs a plan and reads the order that was sent. Both use the real store with local services,
 * whose recorded requests serve as evidence. The store is shared, so beforeEach signs in and sets
 * the delivery place again.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { accessToken } from '../../../sandbox/credentials';
import { setItem } from '../../platform/keyValueStore';
import { fetchClubPlans } from '../../services/club';
import { getUserDataFromServer } from '../../services/userData';
import { store } from '../../store';
import { Creators as AppActions } from '../../store/app';
import { Creators as PersistedCartActions } from '../../store/persistedCart';
import { Creators as ClubActions } from '../../store/saluClube';
import { localServices } from '../../testing/localServices';
import { openScreen } from '../../testing/openScreen';
import { until } from '../../testing/until';
import type { ScreenProps } from '../../types/navigation';
import { SaluClubBenefits } from './catalogue/SaluClubBenefits';
import { SaluClubCart } from './checkout/SaluClubCart';
import { newSignUp } from './planChanges';
import { petDTO } from './signUp/records';

const services = localServices();
const curitiba = { address_id: 3003, uf: 'PR', city_id: 4106902 };
const rio = { address_id: 3002, uf: 'RJ', city_id: 3304557 };
/**
 * The city is text here because it is compared with a query; the order's body below has it as a
 * number.
 */
const campinas = { uf: 'SP', city_id: '3509502' };

const setPlace = (place: object) => store.dispatch(PersistedCartActions.setDelivery(place));
const chooseCampinas = () => {
  store.dispatch(ClubActions.setSaluClubUF({ value: 'SP' }));
  store.dispatch(ClubActions.setSaluClubCity({ value: 3509502, name: 'Campinas' }));
};
/**
 * A function, so that each poll reads the requests recorded by then.
 */
const searched = () =>
  services.current.requests.filter(({ path }) => path === '/partner/list-config').map(({ query }) => query);

// The token has to be stored before the user's data is fetched. The cart refuses to order without
// the user's cp.
beforeEach(async () => {
  await AsyncStorage.clear();
  await setItem('@Saluvia: access_token', accessToken({ id: 101 }));
  await getUserDataFromServer();
  setPlace(curitiba);
});

test('a chosen city holds until another delivery place is chosen or the catalogue closes', async () => {
  openScreen(SaluClubBenefits);
  await screen.findByText('Escolha um Estado e Cidade');
  act(chooseCampinas);
  // The address and city stay the same and only tx differs, without placeChosen, so the chosen
  // city has to survive.
  act(() => void setPlace({ ...curitiba, tx: 5 }));
  fireEvent.press(screen.getByText('Ver parceiros'));
  await screen.findAllByText('Petvira Saúde');
  // The place is set before placeChosen is dispatched, because the reload reads the delivery from
  // the store.
  act(() => {
    setPlace(rio);
    store.dispatch(AppActions.placeChosen());
  });
  // One search comes from opening the page, one from the button and one from the new place.
  await until(() => searched().length === 3);
  expect(searched()).toMatchObject([{ uf: 'PR' }, campinas, { uf: 'RJ' }]);
  await screen.findAllByText('Petvira Saúde');

  // Chosen again, because the new place has cleared it; otherwise the check after unmounting would
  // prove nothing.
  act(chooseCampinas);
  screen.unmount();
  expect(store.getState().saluClube).toEqual({ my_uf: null, my_city: null });
});

test('a plan is ordered for the chosen city, which the cart shows', async () => {
  chooseCampinas();
  // The empty data is enough for the cart to accept the card.
  store.dispatch(PersistedCartActions.setCard({ id: 'card-101-1', data: {} }));
  const [plan] = await fetchClubPlans(1, { uf: 'SP', cityId: 3509502 });
  const pets = [{ ...petDTO(0, plan), name: 'Rex' }];
  const sendData = {
    client_name: 'Ana',
    client_email: 'ana@saluvia.test',
    client_phone: '11987654321',
    pets,
  };
  const params = { item: plan, sendData, signUp: newSignUp() };
  openScreen(
    (props: ScreenProps<'SaluClubCart'>) => <SaluClubCart {...props} route={{ ...props.route, params }} />,
    { others: ['SaluClubMain'] },
  );
  expect(await screen.findByText('Campinas-SP')).toBeTruthy();
  fireEvent.press(screen.getByText('Assinar plano'));
  const orders = () => services.current.requests.filter(({ path }) => path === '/order');
  await until(() => orders().length);
  // State and city follow the plan, though the delivery address is still the one in Curitiba.
  expect(orders()[0].body).toMatchObject({ uf: 'SP', city_id: 3509502, address_id: curitiba.address_id });
  // Waiting inside act lets React apply the updates that late replies cause before the test ends.
  await act(() => services.current.settled());
});
