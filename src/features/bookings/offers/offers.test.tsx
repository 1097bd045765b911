/*
 * Runs the exam and vaccine screens against local services with seeded data, from the search for
 * an item up to the props handed to the checkout. Each test starts with the same user and the
 * address `saoPaulo`, and some replace the address before they open a screen. What the screens did
 * is read from three places: the requests that the services recorded, the calls of the mocked
 * `showAlert` and the last props of the mocked checkout.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { HealthBooking } from '../../../../sandbox/data/healthBookings';
import { healthOffers, type SeededOffer } from '../../../../sandbox/data/healthOffers';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import * as position from '../../../services/position';
import { store } from '../../../store';
import { Creators as AppActions } from '../../../store/app';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { until } from '../../../testing/until';
import type { DeliveryChoice } from '../../../types/delivery';
import type { AppNavigation } from '../../../types/navigation';
import { useNavigation } from '../../../utils/useNavigation';
import type { OfferCheckoutProps } from '../checkout/ExamCheckout';
import { VaccineCheckout } from '../checkout/VaccineCheckout';
import { Exams } from './Exams';
import { VaccineDetails } from './VaccineDetails';

jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));
// Renders nothing but records its props, so `mock.lastCall?.[0]` is what `OfferDetails` passed
// last.
jest.mock('../checkout/VaccineCheckout', () => ({ VaccineCheckout: jest.fn(() => null) }));

const services = localServices();
/**
 * Several exams are offered around this address, so the user has to pick one. Around `rio` there
 * is a single exam, with the id 2.
 */
const saoPaulo = { address_id: 3001, lat: -23.5535, lng: -46.6546, uf: 'SP', pid: 1 };
const rio = { address_id: 3002, lat: -22.9661, lng: -43.1826, uf: 'RJ', pid: 2 };
/**
 * Has the coordinates of `saoPaulo`, so nothing but its type can keep the search from running.
 */
const point: DeliveryChoice = { ...saoPaulo, type: 'pickUp', id: 601 };

const sent = (path: string) => services.current.requests.filter(request => request.path.includes(path));
const setPlace = (place: DeliveryChoice) => store.dispatch(PersistedCartActions.setDelivery(place));
const press = (text: string) => fireEvent.press(screen.getByText(text));

let navigation: AppNavigation;
/**
 * Needs `navigation`, which is set while the opened screen renders, so it can't be called before
 * that.
 */
const route = () => {
  const { routes, index } = navigation.getState() as { routes: { name: string }[]; index: number };
  return routes[index];
};
/**
 * The wrapping component exists to take the navigation object, which the hook gives only inside a
 * rendered screen.
 */
const openExams = () =>
  openScreen(
    () => {
      navigation = useNavigation();
      return <Exams />;
    },
    { others: ['ExamDetails', 'Home'] },
  );

beforeEach(async () => {
  jest.clearAllMocks();
  await setItem('@Saluvia: user_id', '101');
  // The tests share one store, so an address set by one of them would remain for the next.
  setPlace(saoPaulo);
});

test('exams are searched around an address, never around a pick-up point', async () => {
  jest.spyOn(position, 'requestPosition').mockResolvedValue('denied');
  setPlace(point);
  openExams();
  // The alert comes 500 ms after the screen has the focus without an address, hence the wait.
  await until(() => jest.mocked(showAlert).mock.calls.flat().includes('Você precisa selecionar um endereço'));
  expect(await screen.findByText('Realizar exame')).toBeTruthy();
  expect(sent('exams-group')).toHaveLength(0);
});

test('each choice of a place starts a search, but new fees of the same place don’t', async () => {
  openExams();
  await screen.findByText('Buscar Exames');
  // The same place with a new fee must not start a search. With the one on opening and the one
  // after `placeChosen`, two requests are expected; a third would come from this line.
  act(() => void setPlace({ ...saoPaulo, tx_exam: 10 }));
  act(() => void store.dispatch(AppActions.placeChosen()));
  // Shows that the second search has begun. Without this wait, the button left from the first
  // search could satisfy the next line at once.
  await screen.findByLabelText('Carregando');
  await screen.findByText('Buscar Exames');
  expect(sent('exams-group')).toHaveLength(2);
});

test('a single exam opens its hours directly, and is selected when the user comes back', async () => {
  setPlace(rio);
  openExams();
  await until(() => route().name === 'ExamDetails');
  expect(route()).toMatchObject({ params: { exam_id: 2 } });
  // The hours are opened as part of a load, so coming back doesn't open them again. The item still
  // counts as chosen, being the only one in the list.
  act(() => navigation.goBack());
  expect(await screen.findByText('Glicemia de jejum')).toBeTruthy();
  expect(route().name).toBe('Opened');
});

test('a failed search shows an alert, and can be repeated', async () => {
  const fault = { service: 'apiv2', path: 'partner/exams-group', times: 1 };
  const message = { title: 'Exames', description: 'Em manutenção.' };
  // Each fault serves one request: the search on opening is refused without a reason, the second
  // with one, and the third finds no fault left and succeeds.
  services.current.addFault({ ...fault, body: { success: false } });
  services.current.addFault({ ...fault, body: { success: false, message } });
  openExams();
  const button = await screen.findByText('Buscar Exames');
  expect(showAlert).toHaveBeenLastCalledWith('Verifique sua conexão', undefined, expect.anything());
  // With an empty list and nothing chosen, the button repeats the load.
  fireEvent.press(button);
  await until(() => jest.mocked(showAlert).mock.calls.length === 2);
  expect(showAlert).toHaveBeenLastCalledWith('Exames', 'Em manutenção.', expect.anything());
  press('Buscar Exames');
  expect(await screen.findByText('Selecione')).toBeTruthy();
  // Now the list is loaded but nothing is picked, so the same button asks for a choice instead of
  // searching.
  press('Buscar Exames');
  expect(showAlert).toHaveBeenLastCalledWith('Saluvia', 'Selecione alguma especialidade acima');
});

test('an hour with several vacancies is one chip, chosen in one offer only', async () => {
  openScreen(
    props => {
      navigation = useNavigation();
      return <VaccineDetails {...props} />;
    },
    { params: { vaccine_id: 1 }, others: ['ExamAppointments'] },
  );
  // Without a chosen hour, `book` stops at the alert before it dispatches `validateDelivery`, so
  // no address request may go out.
  fireEvent.press(await screen.findByText('Agendar vacina'));
  expect(showAlert).toHaveBeenLastCalledWith('Saluvia', 'Escolha um Horário');
  expect(sent('address-v2')).toHaveLength(0);

  expect(screen.getAllByText('4 vagas disponíveis').length).toBeGreaterThan(0);
  const hours = () => screen.getAllByRole('radio', { name: '08:00' });
  // Every day has one line with its vacancies, so these lines count the days of all offers. As
  // many 08:00 chips as days means that several vacancies at 08:00 were joined into one.
  const days = screen.getAllByText(/vagas disponíveis$/).length;
  expect(hours()).toHaveLength(days);
  // The mark is read from `aria-checked` or, where the rendered element lacks it, from its
  // accessibility state.
  const isChosen = () =>
    hours().map(hour => hour.props['aria-checked'] ?? hour.props.accessibilityState.checked);
  // The list is taken as two offers with equally many days: with 6 days in all, places 0 and 3 are
  // the first day of each. Pressing the second must unmark the first, although both have the same
  // hour.
  for (const place of [0, days / 2]) {
    fireEvent.press(hours()[place]);
    expect(isChosen()).toEqual(hours().map((_, each) => each === place));
  }
  press('Agendar vacina');
  // A function, since the checkout gets new props as the test goes on.
  const given = () => jest.mocked(VaccineCheckout).mock.lastCall?.[0];
  expect(given()).toMatchObject({
    visible: true,
    offer: { id: 7 },
    schedule: { offerId: 7, time_f: '08:00' },
  });
  await until(() => sent('address-v2').length > 0);
  expect(sent('address-v2')[0].query).toMatchObject({ vaccine_configuration_id: '7' });

  // A tapped notice opens a screen like this: the checkout must not cover it.
  act(() => navigation.navigate('ExamAppointments'));
  // `visible` needs both an opened checkout and the focus, so it returns with the focus, without a
  // second press of the button.
  expect(given()).toMatchObject({ visible: false });
  act(() => navigation.goBack());
  expect(given()).toMatchObject({ visible: true });
  await act(() => services.current.settled());
});

test('after a checkout, the offer has its present price, and an hour that was taken can’t be booked', async () => {
  openScreen(VaccineDetails, { params: { vaccine_id: 1 } });
  const chosen = () => screen.queryByRole('radio', { name: '08:00', checked: true });
  fireEvent.press((await screen.findAllByRole('radio', { name: '08:00' }))[0]);
  press('Agendar vacina');
  const given = () => jest.mocked(VaccineCheckout).mock.lastCall?.[0] as OfferCheckoutProps;
  // Does what the checkout would do through its `reloadHours` prop.
  const reload = () => act(async () => given().reloadHours());

  // The seeded record itself, not a copy, so that the changed price is in the reply to the next
  // reload.
  const offer = healthOffers.find(({ id }) => id === given().offer.id) as SeededOffer;
  jest.replaceProperty(offer, 'price', 95);
  await reload();
  await until(() => given().offer.price === 95);
  expect(given().schedule).toMatchObject({ time_f: '08:00' });

  const { offerId, dt_time } = given().schedule;
  // Belongs to another user, 104, but to the same offer and `dt_time`, so that each copy takes one
  // vacancy of the chosen hour.
  const booking: HealthBooking = { id: 1, user_id: 104, kind: 'vaccine', offerId, dt_time };
  // The hour has three vacancies.
  services.current.state.healthBookings.push(booking, booking, booking);
  await reload();
  await until(() => !chosen());
  // The choice is still stored, but `useOffers` no longer finds its `dt_time` in the loaded days,
  // so `book` asks for an hour again.
  press('Agendar vacina');
  // The only alert is that of the last press: the first one had a valid hour, and the reloads
  // succeeded.
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenLastCalledWith('Saluvia', 'Escolha um Horário');
});
