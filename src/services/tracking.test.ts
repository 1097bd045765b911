/*
 * Sends usage events to a sandbox server and compares what arrives. The stored journey carries
 * fields from one event to the next until `reset` removes it; without a push token nothing is sent
 * or stored. The address, token and user id must be set before the dynamic import.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { startSandbox } from '../../sandbox/server';
import { getItem, setItem } from '../platform/keyValueStore';
import { settings } from '../utils/settings';

beforeEach(() => AsyncStorage.clear());

test('events belong to one journey until it is reset', async () => {
  const services = await startSandbox();
  settings.TRACKING_SOCKET = services.url;
  await setItem('@Saluvia: push_notificaion', 'device-token');
  await setItem('@Saluvia: user_id', '101');
  // Importing the module opens the connection, with the values stored by then.
  const { SaluSocket, tracker } = await import('./tracking');
  const received = async (count: number) => {
    await waitFor(() => expect(services.events).toHaveLength(count));
    return services.events as Record<string, unknown>[];
  };

  tracker('init_session', {}, { lat: -23.5 });
  // The journey is stored before its event is sent, so after this wait the second event finds it.
  // Two events at once could each find none and create their own.
  await received(1);
  tracker('Home', { from: 'Busca' }, {}, 'screen');
  const [first, second] = await received(2);
  expect(first).toMatchObject({
    event: 'init_session',
    eventType: 'action',
    customFields: '{}',
    userId: '101',
  });
  expect(second).toMatchObject({
    event: 'Home',
    eventType: 'screen',
    customFields: '{"from":"Busca"}',
    lat: -23.5,
    hashJourney: first.hashJourney,
    service: 'app',
    platform: 'android',
  });

  await SaluSocket.reset();
  tracker('open_cart');
  const [, , third] = await received(3);
  expect(third.hashJourney).not.toBe(first.hashJourney);
  expect(third).not.toHaveProperty('lat');
  (await SaluSocket.socket)?.close();
  await services.close();
});

test('before the phone has a push token, events are dropped', async () => {
  const { TrackingSocket } = await import('./tracking');
  // A new instance reads the storage just cleared; the shared `SaluSocket` did its reading when
  // the module loaded.
  const socket = new TrackingSocket();
  await socket.sendTrack({ event: 'open_cart' });
  expect(await socket.socket).toBeNull();
  // Without a socket `getInfos` isn't called, so no journey is written.
  expect(await getItem('@Saluvia: track_socket')).toBeNull();
});
