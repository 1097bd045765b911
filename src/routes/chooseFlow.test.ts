/*
 * Checks the order of precedence in chooseFlow. Each row lays a few changed facts over a calm
 * baseline and names the flow that must win.
 */
import type { DeliveryChoice } from '../types/delivery';
import { chooseFlow } from './chooseFlow';

const employee = { id: 7, ic: 3, st_block: 0 as const };
const home = { address_id: 1 } as DeliveryChoice;
/**
 * With these facts chooseFlow falls through to its last line, so the empty change gives 'signedIn'
 * and any other result comes from the row's own change.
 */
const calm = { updateInstalled: false, remoteAlert: false, alarmId: false, user: employee, delivery: home };

test.each([
  [
    'an installed update beats everything',
    { updateInstalled: true, remoteAlert: true, alarmId: 5 },
    'restartPrompt',
  ],
  ['a remote alert beats a ringing alarm', { remoteAlert: true, alarmId: 5 }, 'remoteAlert'],
  ['an alarm rings for signed-out users too', { alarmId: true, user: { id: 0, ic: 0 } }, 'alarm'],
  ['nobody signed in, whatever place is stored', { user: { id: 0, ic: 0 } }, 'signIn'],
  ['a notice comes before the onboarding', { user: { id: 7, ic: 0, st_block: 1 as const } }, 'blockNotice'],
  ['no company yet', { user: { id: 7, ic: 0 } }, 'onboarding'],
  ['ready to buy', {}, 'signedIn'],
  ['no place to deliver to', { delivery: null }, 'deliveryPlace'],
])('%s', (_, change, flow) => {
  // The spread is shallow: a row's `user` replaces the whole employee, so `{ id: 7, ic: 0 }`
  // reaches chooseFlow without any st_block.
  expect(chooseFlow({ ...calm, ...change })).toBe(flow);
});
