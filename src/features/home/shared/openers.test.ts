/*
 * Checks two openers that do asynchronous work before they navigate: the permission request for
 * telemedicine, and the delivery check for compounded medicines. Alerts and permissions are mocks,
 * while the store is the real one and requests go to local services that can be told to fail. Both
 * tests start the opener twice at once, because each opener runs under `runAlone` and a double tap
 * must have a single effect.
 */
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { askPermission } from '../../../platform/permissions';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as PlaceActions } from '../../../store/persistedCart';
import { localServices } from '../../../testing/localServices';
import type { DeliveryChoice } from '../../../types/delivery';
import { openCompounded, requestCameraAndMicrophonePermissions } from './openers';

jest.mock('../../../platform/alert');
jest.mock('../../../platform/permissions');

const services = localServices();
beforeEach(() => jest.clearAllMocks());

test('two quick taps on telemedicine ask for the permission once; a later tap asks again', async () => {
  const navigation = { navigate: jest.fn() };
  const tap = () => requestCameraAndMicrophonePermissions(navigation);
  // A refused camera ends the check before the microphone is asked for, so each run that gets this
  // far shows one alert.
  jest.mocked(askPermission).mockResolvedValue(false);
  await Promise.all([tap(), tap()]);
  expect(showAlert).toHaveBeenCalledTimes(1);
  // The first run has ended by now, so this tap must start a new one; it would do nothing if the
  // name "telemedicine" stayed taken.
  jest.mocked(askPermission).mockResolvedValue(true);
  await tap();
  expect(navigation.navigate).toHaveBeenCalledWith('Telemedicine');
});

describe('a compounded medicine', () => {
  const address: DeliveryChoice = { address_id: 3001, uf: 'SP', lat: -23.5535, lng: -46.6546 };
  // A place other than the address above, so that `samePlace` fails and `openCompounded` has to
  // ask the service.
  const locker: DeliveryChoice = { type: 'pickUp', id: 601, uf: 'SP', lat: -23.5622, lng: -46.6548 };
  const types = { service: 'api', path: 'userv2/delivery-pickup-fee' };

  test.each([
    ['is requested once it is known that it can be delivered', {}, true, ['CompoundedMedication'], undefined],
    [
      'isn’t requested where it can’t be delivered',
      { body: { st: 0, dd: null } },
      true,
      undefined,
      /armários/,
    ],
    ['speaks of the connection if that can’t be found out', { status: 500 }, true, undefined, /conexão/],
    ['leaves a user alone who has gone on to another screen', {}, false, undefined, undefined],
    ['leaves them alone with a failure, too', { status: 500 }, false, undefined, undefined],
  ])('%s', async (_, answer, isFocused, screen, alert) => {
    await setItem('@Saluvia: user_id', '101');
    store.dispatch(PlaceActions.setDelivery(address));
    // What is known of the previous place doesn't count.
    store.dispatch(CartActions.setCompoundedDeliveryTypeItems([{ id: 1 }], locker));
    // An empty answer adds no fault, so the usual reply of the local services applies; otherwise
    // its `body` or `status` replaces that reply.
    if (Object.keys(answer).length) services.current.addFault({ ...types, ...answer });
    const navigation = { navigate: jest.fn(), isFocused: () => isFocused };
    await Promise.all([openCompounded(navigation), openCompounded(navigation)]);
    // Comparing the whole list of calls also catches a second navigation from the double tap, and
    // any navigation in the cases without a screen.
    expect(navigation.navigate.mock.calls).toEqual(screen ? [screen] : []);
    // Takes the second argument of each alert, its text. The empty list proves that a user who has
    // left the screen sees no alert at all.
    expect(jest.mocked(showAlert).mock.calls.map(([, text]) => text)).toEqual(
      alert ? [expect.stringMatching(alert)] : [],
    );
  });
});
