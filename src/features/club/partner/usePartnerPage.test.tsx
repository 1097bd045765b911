/*
 * Runs the hook with the real store against local services, and judges it by the requests they
 * received and the alerts shown. Most tests open an exchange with `openExchange`, confirm it and
 * count cancellations and orders, because a lost or repeated step would cost the user a plan or
 * money. Faults added to the services imitate refusals, delays and lost responses.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { accessToken } from '../../../../sandbox/credentials';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { fetchClubPlans, fetchSignature, fetchSignatures } from '../../../services/club';
import { getUserDataFromServer, logout } from '../../../services/userData';
import { store } from '../../../store';
import { localServices } from '../../../testing/localServices';
import { until } from '../../../testing/until';
import type { ClubOrderRequest, ClubPlan, ClubSignatureDetail } from '../../../types/club';
import { findPetsWithoutPlan } from '../petsWithoutPlan';
import { cancelPlan, newSignUp, signPlans } from '../planChanges';
import { usePartnerPage } from './usePartnerPage';

jest.mock('../../../platform/alert');
/**
 * Jest moves `jest.mock` calls above this line and lets their factories refer to outer variables
 * whose names begin with "mock". The object is read when the hook runs, by which time it exists.
 */
const mockNavigation = { navigate: jest.fn(), isFocused: () => true };
jest.mock('../../../utils/useNavigation', () => ({ useNavigation: () => mockNavigation }));
// The real `useIsFocused` needs a navigator around it, and `renderHook` provides none here.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
const services = localServices();
const token = accessToken({ id: 101 });
const sent = (path: string) => services.current.requests.filter(request => request.path === path);

let plan: ClubPlan;
/**
 * Mounts the hook for one held plan and returns a function that presses `plan` and confirms.
 * Calling that function again acts on the same mounted hook.
 */
const openExchange = (portability: ClubSignatureDetail) => {
  const { result } = renderHook(
    () =>
      usePartnerPage({
        item: { id: 1, partnerName: 'Petvira' },
        portability,
        // Passes the token on, so `cancelPlan` finishes the step after a sign-out and keeps the
        // notice about the exchange.
        postCancelSignature: async (_, own) =>
          (await cancelPlan(101, portability.id, '', own)).outcome === 'done',
      }),
    { wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider> },
  );
  return async () => {
    // Needs an `act` of its own: the confirming handler sees the chosen plan only after a new
    // render. Within one `act` it would find no plan and return at once.
    act(() => result.current.onPressItem(plan));
    await act(async () => void (await result.current.onConfirmPortability()));
  };
};

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
  await setItem('@Saluvia: access_token', token);
  await getUserDataFromServer();
  [plan] = await fetchClubPlans(1, { uf: 'SP' });
});

// `obstacleTo` finds both obstacles before anything is cancelled, so neither a cancellation nor an
// order may have been sent.
test.each<[string, (held: ClubSignatureDetail) => Partial<ClubSignatureDetail>, RegExp]>([
  ['card was erased meanwhile', () => ({ hashPayment: 'card-erased' }), /não está mais salvo/],
  ['pet isn’t known', () => ({ petName: undefined }), /Não conseguimos ler/],
])('a plan is kept if its %s', async (_, change, words) => {
  const held = await fetchSignature(701);
  await openExchange({ ...held, ...change(held) })();
  expect(showAlert).toHaveBeenCalledWith('Saluvia', expect.stringMatching(words));
  expect([sent('/order/cancelation'), sent('/order')]).toEqual([[], []]);
});

// The second confirmation finds the held plan's id among the exchanged ones, and `exchangePlan`
// returns "earlier" before it sends anything.
test('a plan is exchanged only once, even if the user confirms twice', async () => {
  const confirm = openExchange(await fetchSignature(702));
  await confirm();
  await confirm();
  expect([sent('/order/cancelation').length, sent('/order').length]).toEqual([1, 1]);
});

// The unanswered sign-up and the exchange share the name from `matterOfPet`. If the held plan
// counted as a trace, it would pass for the new one; `exchangePlan` leaves it out. That gives one
// cancellation and two orders: the sign-up and the exchange.
test('a plan whose own sign-up got no response can be exchanged once it is listed', async () => {
  const pet = {
    user_id: 101,
    payment_hash_id: 'card-101-1',
    vl_total: plan.product_value,
    product_id: plan.id,
  };
  const order = { ...pet, pets: [{ name: 'Rex' }] } as unknown as ClubOrderRequest;
  services.current.addFault({ service: 'saluclube', path: 'order', method: 'POST', afterMs: 30, times: 1 });
  await signPlans(newSignUp(), [{ id: 0, name: 'Rex', order }]);
  const findRex = () => services.current.state.signatures.find(({ petName }) => petName === 'Rex');
  await until(findRex);
  await openExchange(await fetchSignature(findRex()?.id ?? 0))();
  expect([sent('/order/cancelation').length, sent('/order').length]).toEqual([1, 2]);
});

test('an alert tells a user whose pet is left without a plan, and why', async () => {
  const held = await fetchSignature(701);
  const refusal = { success: false, message: { description: 'Cartão recusado.' } };
  services.current.addFault({ service: 'saluclube', path: 'order', method: 'POST', body: refusal });
  await openExchange(held)();
  // The alert joins two parts with a blank line, so the pattern needs the `s` flag for its dot to
  // match line breaks.
  expect(showAlert).toHaveBeenCalledWith('Erro', expect.stringMatching(/está sem plano.*Cartão recusado/s));
  expect(await findPetsWithoutPlan(await fetchSignatures(101))).toEqual([held.petName]);
});

test('an exchange is finished even if the user signs out, and shows no alert to the next user', async () => {
  const confirm = openExchange(await fetchSignature(701));
  const fault = { service: 'saluclube', path: 'order/cancelation', times: 1 };
  services.current.addFault({ ...fault, late: true, delayMs: 300 });
  // Isn't awaited, because the sign-out has to happen between the cancellation and the order.
  confirm();
  await until(() => sent('/order/cancelation').length);
  await act(logout);
  await until(() => sent('/order').length);
  // The order still carries the first user's token, which was read before the cancellation and
  // handed through both steps.
  expect(sent('/order')[0]).toMatchObject({
    authorization: token,
    body: { user_id: 101, product_id: plan.id },
  });
  await act(() => services.current.settled());
  expect(showAlert).not.toHaveBeenCalled();
});

// The first copy falls back to `product_value`; the second has neither price and is left out.
test('a plan is offered at the price it has, and not without one', async () => {
  const data = [
    { ...plan, productValue: null },
    { ...plan, productValue: null, product_value: null },
  ];
  services.current.addFault({
    service: 'saluclube',
    path: 'partner/products/1',
    status: 200,
    body: { data },
  });
  expect(await fetchClubPlans(1, {})).toEqual([{ ...plan, productValue: plan.product_value }]);
});
