/*
 * Reduces the facts about updates, alerts, alarms, the user and the delivery place to the one flow
 * to show. The first check that matches returns, so the order of the checks is the priority, and
 * each check can rely on the earlier ones having failed.
 */
import type { DeliveryChoice } from '../types/delivery';
import type { UserRecord } from '../types/user';
import { isOn } from '../utils/amounts';

export type Flow =
  | 'restartPrompt'
  | 'remoteAlert'
  | 'alarm'
  | 'signIn'
  | 'blockNotice'
  | 'onboarding'
  | 'signedIn'
  | 'deliveryPlace';

type Facts = {
  updateInstalled: boolean;
  remoteAlert: boolean;
  /**
   * Only its truthiness counts: '5' and true both ring, while false, 0 and an empty string don't.
   */
  alarmId: string | number | boolean;
  user: Pick<UserRecord, 'id' | 'ic' | 'st_block'>;
  delivery: DeliveryChoice | null;
};

/** What fills the screen. Screens change it by changing the state, never by navigating. */
export function chooseFlow({ updateInstalled, remoteAlert, alarmId, user, delivery }: Facts): Flow {
  if (updateInstalled) return 'restartPrompt';
  if (remoteAlert) return 'remoteAlert';
  if (alarmId) return 'alarm';
  // An id of 0 means that nobody is signed in. A stored place can't change that, because
  // `delivery` is looked at last.
  if (!user.id) return 'signIn';
  // Must stay above the check of `ic`: a user with st_block 1 and ic 0 gets the notice, not the
  // onboarding.
  if (isOn(user.st_block)) return 'blockNotice';
  if (!user.ic) return 'onboarding';
  return delivery ? 'signedIn' : 'deliveryPlace';
}
