import { askPermission, hasPermission, openSettings, type PermissionGroup } from '../platform/permissions';
import { readPosition, switchPositionOn } from '../platform/position';

export { openSettings } from '../platform/permissions';

/**
 * Asks for a group of permissions. An error counts as a yes, since the system still denies access without permission.
 */
export async function request(group: PermissionGroup): Promise<'authorized' | 'denied'> {
  try {
    return (await askPermission(group)) ? 'authorized' : 'denied';
  } catch (error) {
    console.log('request', group, error);
    return 'authorized';
  }
}

/** Asks for the permission to read the position, and on Android to switch location services on. */
export async function requestPosition(): Promise<'authorized' | 'denied'> {
  const answer = await request('location');
  if (answer === 'authorized') await switchPositionOn().catch(() => undefined);
  return answer;
}

let offer: Promise<void> | undefined;

/** Like `requestPosition`, but only once per run, so that optional uses don't ask again after a refusal. */
export const offerPosition = () => {
  offer ??= request('location').then(answer => (answer === 'authorized' ? switchPositionOn() : undefined));
  return offer;
};

/** With the permission, asks to switch location services on (Android); without it, opens the settings. */
export async function unlockPosition() {
  if (await hasPermission('location')) await switchPositionOn().catch(() => undefined);
  else openSettings();
}

/** Reads the position once. Fails after two seconds, since users wait for it. */
export const geoLocation = () => readPosition(2000, 2000);
