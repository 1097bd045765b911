/*
 * Runs the exam checkout on a screen against local services, from the signed-in user's choices in
 * the store to the request that arrives and the booking that is kept. The setup before each test
 * signs a user in, fills in address, card and coupon, and fetches the offers that the tests open.
 * A test then usually opens the screen, adds a fault that changes or delays an answer, confirms,
 * and compares alerts, requests and stored bookings. Faults have to be added before the step that
 * sends the request. Checks that something did not happen come after the services have settled or
 * a wait, as they would otherwise pass too early.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import type { Fault } from '../../../../sandbox/control';
import { digest } from '../../../../sandbox/credentials';
import { seedPassword } from '../../../../sandbox/data/accounts';
import { showAlert } from '../../../platform/alert';
import { cancelAllNotifications } from '../../../platform/localNotifications';
import { fetchOffers } from '../../../services/bookings';
import { changing } from '../../../services/clients';
import { login } from '../../../services/signIn';
import * as tracking from '../../../services/tracking';
import { getUserDataFromServer, logout } from '../../../services/userData';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import { localServices } from '../../../testing/localServices';
import { openScreen } from '../../../testing/openScreen';
import { until } from '../../../testing/until';
import type { HealthOffer } from '../../../types/bookings';
import type { CartItem } from '../../../types/cart';
import { useNavigation } from '../../../utils/useNavigation';
import { ExamCheckout } from './ExamCheckout';

// The alerts are replaced by a mock, so that their title and text can be read from its calls.
jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));

const services = localServices();
// The timers of the notices would keep the process running.
afterAll(cancelAllNotifications);
/**
 * The address needs an id, as confirming an exam at home without one ends in an alert instead of a
 * request.
 */
const home = { address_id: 3001, local: 'Casa', lat: -23.5535, lng: -46.6546, uf: 'SP', pid: 1 };
/**
 * The `data` makes this a payment that the checkout accepts. A choice without it, such as Pix, is
 * refused before anything is sent.
 */
const card = { id: 'card-101-1', data: { display_number: 'XXXX-XXXX-XXXX-1111' } };
/**
 * Where the booking requests go. Spread into a fault, it makes the fault apply to them.
 */
const bookings = { service: 'apiv2', path: 'partner/exam-schedule-appointment' };
const feeCheck = { service: 'api', path: 'user/address-v2' };

/** Actions and routes of the screen below the checkout, set when it renders. */
let choose: (offer: HealthOffer, hour?: number) => void;
/**
 * Closes or opens the checkout from outside. Unlike the back button it doesn't run the checkout's
 * `leave`, so the hours aren't loaded again by it.
 */
let setVisible: (isVisible: boolean) => void;
/**
 * Assigned at each render, but reads the navigation state only when called, so it gives the routes
 * of that moment.
 */
let routes: () => string[];
const reloadHours = jest.fn();

/**
 * Stands in for the page that opens the checkout: it owns the visibility and the chosen offer and
 * hour, and hands the means to change them to the variables above.
 */
function Details({ offer: first }: { offer: HealthOffer }) {
  const [isVisible, show] = useState(true);
  // Offer and hour are one state, so that no render combines the new offer with the hour of the
  // former one.
  const [{ offer, hour }, setChoice] = useState({ offer: first, hour: 0 });
  const navigation = useNavigation();
  routes = () => navigation.getState().routes.map(({ name }) => name);
  // The setters of a state stay the same, so handing them out once is enough.
  useEffect(() => {
    setVisible = show;
    choose = (next, at = 0) => setChoice({ offer: next, hour: at });
  }, []);
  return (
    <ExamCheckout
      visible={isVisible}
      onRequestClose={() => show(false)}
      reloadHours={reloadHours}
      offer={offer}
      schedule={offer.days[0].available_times[hour]}
    />
  );
}

let offers: HealthOffer[];
/** Continues over the tests, so that ids aren't used twice although each test resets the services. */
let lastId = 5_000;
/**
 * Waits for the confirm text, which means that the visit fee has been loaded. `Home` and
 * `ExamAppointments` are the routes to which a successful booking resets the navigation.
 */
const open = async (offer = offers[0]) => {
  openScreen(() => <Details offer={offer} />, { others: ['Home', 'ExamAppointments'] });
  await screen.findByText('Confirmar agendamento');
};
/**
 * Waits until the button is enabled, then presses it `times` times without a pause, so that a
 * second press comes before any answer to the first.
 */
const confirm = async (times = 1) => {
  const button = await screen.findByRole('button', { name: 'Confirmar agendamento', disabled: false });
  for (let tap = 0; tap < times; tap++) fireEvent.press(button);
};
/**
 * The booking requests that reached the services, including those answered with a fault.
 */
const posts = () =>
  services.current.requests.filter(({ method, path }) => method === 'POST' && path.includes('exam-schedule'));
/**
 * Undefined until an alert is shown, so `until(lastAlert)` waits for the first one.
 */
const lastAlert = () => jest.mocked(showAlert).mock.lastCall;
/**
 * What the services really hold for the signed-in user, whatever answer the app got. The tests
 * compare it with the number before, as there may be bookings from the start.
 */
const booked = () =>
  services.current.state.healthBookings.filter(({ kind, user_id }) => kind === 'exam' && user_id === 101);

// The order matters: the storage is emptied before the sign-in, and the choices are set after the
// cart is reset. The coupon choice `no_coupon` keeps the discount at 0, so the first offer costs
// its full R$ 110,00 unless a test chooses otherwise.
beforeEach(async () => {
  jest.clearAllMocks();
  lastId += 100;
  services.current.state.lastId = lastId;
  await AsyncStorage.clear();
  await login('empresa@saluvia.test', digest(seedPassword));
  await getUserDataFromServer();
  store.dispatch(CartActions.resetCart());
  store.dispatch(CartActions.setExamCoupon({ no_coupon: true }));
  store.dispatch(PersistedCartActions.setDelivery(home));
  store.dispatch(PersistedCartActions.setCard(card));
  offers = (await fetchOffers('exam', 1, home)).list;
});

// The cart gets a medicine and 3 instalments of its own, which must neither enter the booking,
// sent with 0 instalments, nor be cleared by it.
test('the shown price is charged once, however often the button is pressed, and the card isn’t tracked', async () => {
  const track = jest.spyOn(tracking, 'tracker');
  store.dispatch(CartActions.setCart({ cart: [{ id: 1, ia: 7002, qtd: 1 } as CartItem] }));
  store.dispatch(CartActions.setInstallments(3));
  await open();
  expect(screen.getByText('R$ 110,00')).toBeTruthy();
  const before = booked().length;
  await confirm(2);
  expect(await screen.findByText('Compra realizada com sucesso!')).toBeTruthy();
  expect(posts().map(({ body }) => body)).toEqual([
    expect.objectContaining({
      exam_configuration_id: 1,
      value: 110,
      payment_hash: card.id,
      address_id: 3001,
    }),
  ]);
  expect(booked()).toHaveLength(before + 1);
  // The object is compared as a whole, so a card or patient field added to the tracked data would
  // fail here.
  expect(track).toHaveBeenCalledWith('add_exam_successful', {
    exam_configuration_id: 1,
    value: 110,
    discount_value: 0,
    coupon_id: 0,
    total_installment: 0,
  });
  // The list of exams is loaded after the booking, so it has to be waited for.
  await until(() => store.getState().appointments.exam_list.length);
  // The cart's own medicines and instalments stay.
  expect(store.getState().cart).toMatchObject({ cart: [{ ia: 7002 }], installments: 3 });
});

test('a booking whose answer is lost counts as made, also if its page was closed and opened meanwhile', async () => {
  await open();
  const before = booked().length;
  // The booking is stored, but its answer is a 504 after 300 ms. That delay leaves time to close
  // and reopen the page while the booking is running.
  services.current.addFault({ ...bookings, method: 'POST', times: 1, late: true, status: 504, delayMs: 300 });
  await confirm();
  act(() => setVisible(false));
  act(() => setVisible(true));
  expect(await screen.findByText('Realizando agendamento...')).toBeTruthy();
  expect(await screen.findByText('Compra realizada com sucesso!')).toBeTruthy();
  // One more booking from one request: the app found out about the success without sending the
  // booking again.
  expect([booked().length - before, posts().length]).toEqual([1, 1]);
  expect(showAlert).not.toHaveBeenCalled();
});

test('if a booking of unknown outcome was made after all, no second one is made at another hour', async () => {
  // Shortens the limit to 300 ms, so that the outcome is soon given up as unknown.
  const limit = jest.replaceProperty(changing, 'timeout', 300);
  await open();
  services.current.addFault({ ...bookings, method: 'POST', times: 1, status: 504 });
  await confirm();
  await until(lastAlert);
  limit.restore();
  expect(lastAlert()?.[0]).toBe('Ainda não sabemos');
  const { offerId, dt_time } = offers[0].days[0].available_times[0];
  // Adds the booking by hand, as if the request answered with 504 had been carried out after all.
  services.current.state.healthBookings.push({
    id: ++services.current.state.lastId,
    user_id: 101,
    kind: 'exam',
    offerId,
    dt_time,
  });

  // Another hour of the same offer. Confirming it has to reveal the earlier booking instead of
  // sending a second request.
  act(() => choose(offers[0], 1));
  await screen.findByText('Confirmar agendamento');
  await confirm();
  await until(() => lastAlert()?.[1]?.includes('já estava agendado'));
  expect(posts()).toHaveLength(1);
});

test('a user who has left the checkout is told of the booking, and stays where they are', async () => {
  await open();
  services.current.addFault({ ...bookings, method: 'POST', times: 1, delayMs: 300 });
  await confirm();
  act(() => setVisible(false));
  await until(lastAlert);
  expect(lastAlert()).toEqual(['Saluvia', 'Seu agendamento foi realizado.']);
  // Longer than the 1500 ms for which a success is shown, so a late change of screen would be
  // noticed.
  await act(() => new Promise(done => setTimeout(done, 1700)));
  expect(routes()).toEqual(['First', 'Opened']);
});

test('a refusal shows the service’s message, and the choices stay', async () => {
  await open();
  const message = { title: 'Cartão recusado', description: 'Escolha outro cartão' };
  services.current.addFault({ ...bookings, method: 'POST', times: 1, body: { success: false, message } });
  await confirm();
  await until(lastAlert);
  expect(lastAlert()).toEqual([message.title, message.description]);
  expect(await screen.findByText('R$ 110,00')).toBeTruthy();
});

// A reload is due only if the hour can't have been booked by this user. Unconfirmed, `leave`
// reloads at once. Refused, `leave` skips it because the booking is still running, and the failure
// handler does it later. Made or unknown, the hour must stay listed, so there are 0 reloads.
test.each<[string, number, Fault | undefined]>([
  ['not confirmed', 1, undefined],
  ['refused', 1, { ...bookings, body: { success: false } }],
  ['made', 0, bookings],
  ['of unknown outcome', 0, { ...bookings, status: 504 }],
])('when a checkout is closed whose booking was %s, the hours load %i times', async (_, times, fault) => {
  const limit = jest.replaceProperty(changing, 'timeout', 300);
  await open();
  if (fault) {
    // The delay keeps the booking running until the page has been closed.
    services.current.addFault({ ...fault, method: 'POST', times: 1, delayMs: 100 });
    await confirm();
    await screen.findByText('Realizando agendamento...');
  }
  fireEvent.press(screen.getByLabelText('Voltar'));
  if (fault) await until(lastAlert);
  limit.restore();
  expect(reloadHours).toHaveBeenCalledTimes(times);
  await act(() => services.current.settled());
});

test('a coupon that ended meanwhile is no longer taken off the price', async () => {
  // With no choice made, the checkout looks for a coupon itself and finds one that takes R$ 22,00
  // off the R$ 110,00.
  store.dispatch(CartActions.setExamCoupon(null));
  await open();
  await screen.findByText('R$ 88,00');
  // The refusal makes the checkout look for a coupon again, and now there is none, so the price
  // returns to R$ 110,00.
  services.current.state.coupons = [];
  const message = { description: 'Este cupom não vale mais' };
  services.current.addFault({ ...bookings, method: 'POST', times: 1, body: { success: false, message } });
  await confirm();
  expect(await screen.findByText('R$ 110,00')).toBeTruthy();
  expect(screen.queryByText('Trocar')).toBeNull();
});

test('the fee is that of the current offer, even if the answer for another offer comes later', async () => {
  const [atHome, elsewhere] = offers;
  // Delays only the first fee check, so the answer for the first offer arrives after that for the
  // second.
  services.current.addFault({ ...feeCheck, times: 1, delayMs: 500 });
  openScreen(() => <Details offer={atHome} />);
  act(() => choose(elsewhere));
  expect(await screen.findByText('Confirmar agendamento')).toBeTruthy();
  await act(() => services.current.settled());
  expect(screen.getByText('R$ 64,90')).toBeTruthy();
  expect(screen.queryByText('Taxa de deslocamento')).toBeNull();
});

test.each([
  [
    'an address that isn’t served',
    { body: { st: 0, dd: [] } },
    ['Saluvia', 'Este exame não está disponível para o endereço selecionado'],
  ],
  [
    'a fee that can’t be read',
    { body: { st: 0, dd: [{ taxa_exame: 'indefinida' }] } },
    ['Verifique sua conexão', undefined],
  ],
  ['no answer', { status: 500 }, ['Verifique sua conexão', undefined]],
  [
    'the sign-in page of a network',
    { status: 200, body: '<html>Wi-Fi</html>' },
    ['Verifique sua conexão', undefined],
  ],
])('the page closes on %s', async (_, fault, alert) => {
  // Added before the screen opens, because the fee is requested as soon as the checkout is
  // visible.
  services.current.addFault({ ...feeCheck, ...fault });
  openScreen(() => <Details offer={offers[0]} />);
  await until(lastAlert);
  expect(lastAlert()).toEqual(alert);
  await waitFor(() => expect(screen.queryByLabelText('Carregando')).toBeNull());
  expect(screen.queryByText('Confirmar agendamento')).toBeNull();
});

test('a choice left from another purchase isn’t charged', async () => {
  store.dispatch(PersistedCartActions.setCard({ id: 16, name: 'Pix' }));
  // A plan of 10 with 10% interest would make the price R$ 121,00. It is dropped when the checkout
  // opens.
  store.dispatch(CartActions.setExamInstallments(10));
  store.dispatch(CartActions.setExamInterestRate(0.1));
  await open();
  expect(screen.getByText('R$ 110,00')).toBeTruthy();
  expect(screen.getByText('Pagamento à vista')).toBeTruthy();
  expect(screen.queryByText('Pix')).toBeNull();
  await confirm();
  expect(lastAlert()).toEqual(['Saluvia', 'Selecione a forma de pagamento']);
  // Lets pending requests finish first, so that a booking sent by mistake would be among the
  // posts.
  await act(() => services.current.settled());
  expect(posts()).toEqual([]);
});

test('instalments chosen for one offer aren’t charged for another', async () => {
  const chooseThree = () => {
    store.dispatch(CartActions.setExamInstallments(3));
    store.dispatch(CartActions.setExamInterestRate(0.02));
  };
  // Chosen before opening, the plan is forgotten, since an offer begins without instalments. The
  // same choice made on the open page counts.
  chooseThree();
  await open();
  expect(screen.getByText('Pagamento à vista')).toBeTruthy();
  act(chooseThree);
  // 110 × 1.02 = 112.20, divided by 3 is 37.40.
  expect(screen.getByText('3x R$ 37,40')).toBeTruthy();

  act(() => choose(offers[1]));
  await screen.findByText('Confirmar agendamento');
  expect(screen.getByText('Pagamento à vista')).toBeTruthy();
  expect(store.getState().cart).toMatchObject({ exam_installments: 0, exam_interestRate_redux: 0 });
  await act(() => services.current.settled());
});

test('the outcome of a booking isn’t shown to the phone’s next user', async () => {
  await open();
  services.current.addFault({ ...bookings, method: 'POST', times: 1, delayMs: 300 });
  await confirm();
  // The request must have been sent before the sign-out, or there would be no outcome to arrive
  // late.
  await until(() => posts().length);
  await act(logout);
  await act(async () => {
    await login('publico@saluvia.test', digest(seedPassword));
    await getUserDataFromServer();
    store.dispatch(CartActions.setInstallments(3));
  });
  // Waits for the first user's delayed answer, which must leave the next user's alerts, cart and
  // appointments alone.
  await act(() => services.current.settled());
  expect(showAlert).not.toHaveBeenCalled();
  expect(store.getState().cart.installments).toBe(3);
  expect(store.getState().appointments).toMatchObject({ exam_list: [] });
});
