import { getItem, setItem } from '../../platform/keyValueStore';
import type { ClubSignature } from '../../types/club';
import type { Numeric } from '../../types/values';
import { plainName } from './planRules';

/** A plan that is given up for another one, and whose pet may be left with neither. */
type Exchange = { planId: string; petName: string };

/** Signing out erases it with the other keys of this name. */
const KEY = '@Saluvia: exchanged_plans';

const readExchanges = async (): Promise<Exchange[]> => JSON.parse((await getItem(KEY)) ?? '[]');

export async function forgetExchange(planId: Numeric) {
  const others = (await readExchanges()).filter(each => each.planId !== String(planId));
  await setItem(KEY, JSON.stringify(others));
  return others;
}

/** Has to be noted before the plan is cancelled: the application may end before there is another one. */
export const noteExchange = async (planId: Numeric, petName = '') =>
  setItem(KEY, JSON.stringify([...(await forgetExchange(planId)), { planId: String(planId), petName }]));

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
