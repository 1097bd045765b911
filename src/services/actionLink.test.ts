/*
 * Checks which links reach the router as actions and when a repeated link is dropped. Each test
 * loads the module anew with `start`, passes links in directly, as the mocked launch link or
 * through the listener kept in `open`, and reads the results from `router`. The storage outlives
 * these reloads and is emptied before each test.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

// Jest lifts this call above the declarations and lets the factory use outer variables only if
// their names begin with `mock`. The factory runs when `start` requires the module, after both are
// set.
jest.mock('../platform/links', () => ({ getLaunchLink: async () => mockLaunch, onLink: mockOnLink }));

let mockLaunch: string | null = null;
let open: (address: string) => void;
const mockOnLink = (listener: typeof open) => {
  open = listener;
  return () => undefined;
};

/** Simulates a start of the application: only stored values remain. */
const start = (): typeof import('./actionLink') => {
  jest.resetModules();
  // Without this, the reloaded module would get a new storage instance, and the digest stored
  // before the restart would be lost.
  jest.doMock('@react-native-async-storage/async-storage', () => AsyncStorage);
  return require('./actionLink');
};

const settle = () => new Promise(resolve => setTimeout(resolve, 20));
const router = jest.fn();
const routed = () => router.mock.calls.map(([{ action }]) => action);

beforeEach(async () => {
  jest.restoreAllMocks();
  router.mockClear();
  await AsyncStorage.clear();
});

test('a link becomes an action, and the same link is followed again only after a different one', async () => {
  const { navigateFromUrl } = start();
  const links = ['op_medicine_section/123_2', 'op_medicine_section/123_2', 'coupons'];
  for (const link of links) await navigateFromUrl(`saluvia://action/${link}`, router);
  await navigateFromUrl('saluvia://outra/coisa', router);
  // The link before has no action but still replaced the stored digest, so `coupons` is followed a
  // second time.
  await navigateFromUrl('saluvia://action/coupons', router);
  expect(router).toHaveBeenCalledWith({ action: 'op_medicine_section;123_2' }, 1, 'salu_link');
  expect(routed()).toEqual(['op_medicine_section;123_2', 'coupons', 'coupons']);
});

const partnerLink = 'saluvia://action/login/ana@exemplo.com/ABC';

test.each(['before', 'after'])(
  'the link that started the application is followed once, though it is delivered again %s it was read',
  async order => {
    mockLaunch = partnerLink;
    const { followLaunchLink, followLinks } = start();
    followLinks(router);
    const launched = followLaunchLink(router);
    if (order === 'after') await launched;
    open(partnerLink);
    await launched;
    await settle();
    expect(routed()).toEqual(['login;ana@exemplo.com;ABC']);
  },
);

test('a partner link signs in as often as it is opened, but not when a start repeats it', async () => {
  mockLaunch = null;
  let { followLaunchLink, followLinks } = start();
  followLinks(router);
  for (const times of [1, 2]) {
    open(partnerLink);
    await settle();
    expect(routed()).toHaveLength(times);
  }
  // A start from the list of recent applications delivers the old link again.
  mockLaunch = partnerLink;
  ({ followLaunchLink, followLinks } = start());
  await followLaunchLink(router);
  expect(routed()).toHaveLength(2);
});
