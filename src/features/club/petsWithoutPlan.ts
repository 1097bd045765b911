import { getItem, setItem } from '../../platform/keyValueStore';
import type { ClubSignature } from '../../types/club';
import type { Numeric } from '../../types/values';
import { plainName } from './planRules';

/** A plan that is given up for another one, and whose pet may be left with neither. */
type Exchange = {
  planId: string;
  petName: string;
  /** Missing if an earlier version stored the exchange: that notice stays until the user closes it. */
  begunAt?: number;
};

/** Signing out erases it with the other keys of this name. */
const KEY = '@Saluvia: exchanged_plans';

/** By then the user knows, or has signed a plan for the pet under another name. */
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

/** Has to be noted before the plan is cancelled: the application may end before there is another one. */
export async function noteExchange(planId: Numeric, petName = '') {
  const exchange: Exchange = { planId: String(planId), petName, begunAt: Date.now() };
  await setItem(KEY, JSON.stringify([...(await forgetExchange(planId)), exchange]));
}

/** The names of the pets that have lost their plan in an exchange, and have no other one by now. */
export async function findPetsWithoutPlan(signed: ClubSignature[]): Promise<string[]> {
  const names = new Set<string>();
  for (const { planId, petName } of await readExchanges()) {
    const plans = signed.filter(each => plainName(each.petName) === plainName(petName));
    if (!plans.length) names.add(petName);
    // It has another one. Whoever cancels that needn't be told.
    else if (plans.some(({ id }) => String(id) !== planId)) await forgetExchange(planId);
  }
  return [...names];
}
