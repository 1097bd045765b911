import { localServices } from '../testing/localServices';
import { until } from '../testing/until';
import { fetchLockerShipment, registerLockerLog } from './lockers';

const services = localServices();
afterEach(() => jest.useRealTimers());

test.each([
  ['2027-01-01T01:30:05Z', '2026-12-31T22:30:05-03:00'],
  // Brazil had summer time until 2019.
  ['2018-12-01T12:00:00Z', '2018-12-01T10:00:00-02:00'],
])('the log of the doors gets %s as %s', async (now, event_date) => {
  jest.useFakeTimers({ now: Date.parse(now), doNotFake: ['setTimeout', 'setImmediate', 'nextTick'] });
  registerLockerLog('Abertura de porta retirada', 12);
  await until(() => services.current.requests.length);
  expect(services.current.requests).toMatchObject([
    {
      path: '/v1/logs/register',
      body: { event_date, event_name: 'Abertura de porta retirada', lock_id: 12 },
      authorization: 'Bearer local-locker-log-token',
    },
  ]);
});

test('an order number from a link can’t change the requested path', async () => {
  await fetchLockerShipment('5/../9?iu=1', 'normal_info').catch(() => undefined);
  expect(services.current.requests.at(-1)).toMatchObject({
    path: '/shipments/5%2F..%2F9%3Fiu%3D1/normal_info',
    query: {},
  });
});
