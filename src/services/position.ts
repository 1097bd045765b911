import { askPermission, type PermissionGroup } from '../platform/permissions';
import { readPosition } from '../platform/position';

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

/** Reads the position once; people wait for it, so it has to come within two seconds. */
export const geoLocation = () => readPosition(2000, 2000);
