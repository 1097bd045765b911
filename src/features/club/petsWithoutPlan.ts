import { getItem, setItem } from '../../platform/keyValueStore';
import type { ClubSignature } from '../../types/club';
import type { Numeric } from '../../types/values';
import { plainName } from './planRules';

/** A plan that is being exchanged for another one; its pet may end up with neither. */
type Exchange = {
  planId: string;
  petName: string;
  /** Missing if an earlier version stored the exchange: that notice stays until the user closes it. */
  begunAt?: number;
};

/** A sign-out erases all keys that begin with "@Saluvia". */
const KEY = '@Saluvia: exchanged_plans';

/** How long a notice is shown. By then the user has read it, or has signed a plan for the pet under another name. */
const WEEK_MS = 7 * 86_400_000;

async function readExchanges(): Promise<Exchange[]> {
  const exchanges: Exchange[] = JSON.parse((await getItem(KEY)) ?? '[]');
  return exchanges.filter(({ begunAt }) => !begunAt || Date.now() - begunAt < WEEK_MS);
}

async function forget(isOver: (exchange: Exchange) => boolean) {
  const others = (await readExchanges()).filter(each => !isOver(each));
  await setItem(KEY, JSON.stringify(others));
  return others;
}

export const forgetExchange = (planId: Numeric) => forget(each => each.planId === String(planId));

/** Ends the notice that this pet has no plan. */
export const forgetPet = (petName: string) => forget(each => plainName(each.petName) === plainName(petName));

/** Must be called before the plan is cancelled, because the application may end before the new plan is signed. */
export async function noteExchange(planId: Numeric, petName = '') {
  const exchange: Exchange = { planId: String(planId), petName, begunAt: Date.now() };
  await setItem(KEY, JSON.stringify([...(await forgetExchange(planId)), exchange]));
}

/** The names of the pets that lost their plan in an exchange and still have no other plan. */
export async function findPetsWithoutPlan(signed: ClubSignature[]): Promise<string[]> {
  const names = new Set<string>();
  for (const { planId, petName } of await readExchanges()) {
    const plans = signed.filter(each => plainName(each.petName) === plainName(petName));
    if (!plans.length) names.add(petName);
    // The pet has its new plan. If the user cancels that one later, no warning is needed.
    else if (plans.some(({ id }) => String(id) !== planId)) await forgetExchange(planId);
  }
  return [...names];
}
