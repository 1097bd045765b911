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

/**
 * Starts or ends the user's subscription, one change at a time. A start isn't sent if the user has the premium plan
 * already. An end is always sent, because the user's record doesn't tell of other subscriptions. `canTell`: whether the
 * record shows what became of a request without an answer.
 */
export const changeSubscription = (
  isWanted: boolean,
  contents: unknown,
  send: () => Promise<unknown>,
  canTell = true,
) =>
  runAlone(SUBSCRIPTION, () =>
    makeChange({
      about: isWanted ? 'begin the subscription' : 'end the subscription',
      contents,
      isFinal: isWanted,
      traces: canTell ? async () => (isOn((await readUser()).isub) === isWanted ? ['so'] : []) : undefined,
      send,
    }),
  );
