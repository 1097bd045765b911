import { askPermission, hasPermission, openSettings, type PermissionGroup } from '../platform/permissions';
import { readPosition, switchPositionOn } from '../platform/position';

export { openSettings } from '../platform/permissions';

/** Asks for a group of permissions. When asking itself fails, the system still guards what was asked for. */
export async function request(group: PermissionGroup): Promise<'authorized' | 'denied'> {
  try {
    return (await askPermission(group)) ? 'authorized' : 'denied';
  } catch (error) {
    console.log('request', group, error);
    return 'authorized';
  }
}

/** Asks for all that the position needs: the permission, and Android's own switch. */
export async function requestPosition(): Promise<'authorized' | 'denied'> {
  const answer = await request('location');
  if (answer === 'authorized') await switchPositionOn().catch(() => undefined);
  return answer;
}

let offer: Promise<void> | undefined;

/** The same once a run, for screens that do without the position: each would ask again who has said no. */
export const offerPosition = () => {
  offer ??= request('location').then(answer => (answer === 'authorized' ? switchPositionOn() : undefined));
  return offer;
};

/** On Android, opens what keeps the position from the application: that switch, or the settings. */
export async function unlockPosition() {
  if (await hasPermission('location')) await switchPositionOn().catch(() => undefined);
  else openSettings();
}

/** Reads the position once; people wait for it, so it has to come within two seconds. */
export const geoLocation = () => readPosition(2000, 2000);
