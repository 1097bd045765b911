import { makeChange, runAlone } from '../../services/changes';
import { getUserDataFromServer } from '../../services/userData';
import type { UserRecord } from '../../types/user';
import { isOn } from '../../utils/amounts';

export const SUBSCRIPTION = 'subscription';

export async function readUser(): Promise<UserRecord> {
  const user = (await getUserDataFromServer())?.dd?.[0];
  if (!user) throw new Error('The user can’t be read');
  return user;
}

/** Starts or ends the user's subscription, one change at a time. Sends nothing if it is already as wanted. */
export const changeSubscription = (isWanted: boolean, contents: unknown, send: () => Promise<unknown>) =>
  runAlone(SUBSCRIPTION, () =>
    makeChange({
      about: isWanted ? 'begin the subscription' : 'end the subscription',
      contents,
      isFinal: true,
      traces: async () => (isOn((await readUser()).isub) === isWanted ? ['so'] : []),
      send,
    }),
  );
