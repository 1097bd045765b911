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

/** Begins or ends the user's subscription, one of both at a time. What is so already isn't asked for again. */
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
