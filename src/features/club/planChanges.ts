import { makeChange, type Outcome, runAlone } from '../../services/changes';
import { cancelClubPlan, fetchSignatures, orderClubPlan, payClubPlan } from '../../services/club';
import { perSession } from '../../services/session';
import type { ClubOrderRequest, ClubSignatureDetail } from '../../types/club';
import type { SignUp } from '../../types/clubSignUp';
import type { Numeric } from '../../types/values';
import { forgetExchange, noteExchange } from './petsWithoutPlan';
import { plainName } from './planRules';

// Names for `makeChange`. Both begin with "plan", so that the list of plans is updated after each change.

export const matterOfPlan = (id: Numeric) => `plan ${id}`;

export const matterOfPet = (name?: string) => `plan of ${plainName(name)}`;

const findPlan = async (userId: Numeric, id: Numeric, token?: string) =>
  (await fetchSignatures(userId, token)).find(signature => String(signature.id) === String(id));

/** Ids of the signed plans for a pet with any of these names. */
const plansOf = async (names: string[], userId: Numeric, token?: string) =>
  (await fetchSignatures(userId, token))
    .filter(({ petName }) => names.includes(plainName(petName)))
    .map(({ id }) => id);

/** Name under which a form sends its orders together. Until they have ended, no other form can send any. */
export const SIGN_UP = 'sign-up for the club';

export const newSignUp = (): SignUp => ({ signed: new Set(), names: new Map() });

export type PetOrder = { id: number; name: string; order: ClubOrderRequest };
/** The result of an order: its `outcome`, or the `cause` of its failure. */
export type Signing = { name: string; outcome?: Outcome; cause?: unknown };

/** Signs a plan for each pet that has none yet, all at once. */
export const signPlans = (signUp: SignUp, pets: PetOrder[]) =>
  runAlone(SIGN_UP, () => {
    /** Pets with the same name are signed one by one, because a new plan doesn't tell which of them it is for. */
    const turns = new Map<string, Promise<unknown>>();
    const signings = pets
      .filter(({ id }) => !signUp.signed.has(id))
      .map(pet => {
        const earlier = turns.get(plainName(pet.name));
        const turn = Promise.resolve(earlier).then(() => signPlan(signUp, pet));
        turns.set(plainName(pet.name), turn);
        return turn;
      });
    return Promise.all(signings);
  });

async function signPlan(signUp: SignUp, { id, name, order }: PetOrder): Promise<Signing> {
  const names = [...new Set([...(signUp.names.get(id) ?? []), plainName(name)])];
  signUp.names.set(id, names);
  try {
    const outcome = await makeChange({
      about: matterOfPet(names[0]),
      contents: order,
      traces: () => plansOf(names, order.user_id),
      isCostly: true,
      send: () => orderClubPlan(order),
    });
    if (outcome === 'done' || outcome === 'earlier') signUp.signed.add(id);
    return { name, outcome };
  } catch (cause) {
    return { name, cause };
  }
}

/** Charges a plan whose payment failed, unless it is paid by now. */
export const payPlan = (userId: Numeric, id: Numeric, card: string | number) =>
  makeChange({
    about: matterOfPlan(id),
    contents: card,
    isFinal: true,
    traces: async () => {
      const plan = await findPlan(userId, id);
      return plan && !plan.reasonPaymentError ? ['paid'] : [];
    },
    send: () => payClubPlan(id, card),
  });

/**
 * Cancels a signed plan, and returns the outcome and the service's message. With the user's own `token` it is finished
 * even after they have signed out.
 */
export async function cancelPlan(userId: number, id: Numeric, reason: string, token?: string) {
  let said: Awaited<ReturnType<typeof cancelClubPlan>>;
  const outcome = await makeChange({
    about: matterOfPlan(id),
    contents: 'cancellation',
    isFinal: true,
    traces: async () => ((await findPlan(userId, id, token)) ? [] : ['cancelled']),
    send: async () => {
      said = await cancelClubPlan(userId, id, reason, token);
    },
    finishFor: token ? userId : undefined,
  });
  // Without a `token` this is no exchange: the user wants no other plan, and needs no warning that the pet has none.
  if (!token && outcome === 'done') await forgetExchange(id);
  return { outcome, said };
}

/** Ids of the plans that were exchanged for another one. */
const exchanged = perSession(() => new Set<Numeric>());

type Exchange = {
  held: ClubSignatureDetail;
  order: ClubOrderRequest;
  token: string;
  /** Returns true if the held plan was cancelled, and false if that is unknown; throws if it wasn't. */
  cancelHeld: () => Promise<boolean>;
  onCancelled: () => void;
};

/**
 * Cancels a held plan and signs another one. Both steps are finished even if the user signs out meanwhile, because a new
 * plan without an alert about it is better than a pet without a plan.
 */
export async function exchangePlan({ held, order, token, cancelHeld, onCancelled }: Exchange) {
  if (exchanged().has(held.id)) return 'earlier';
  await noteExchange(held.id, held.petName);
  let isUncertain = false;
  const done = exchanged();
  try {
    const outcome: Outcome = await makeChange({
      about: matterOfPet(held.petName),
      contents: order,
      // Leaves out the held plan: if its own sign-up got no response, `makeChange` would now take it for the new plan.
      traces: async () =>
        (await plansOf([plainName(held.petName)], order.user_id, token)).filter(
          id => String(id) !== String(held.id),
        ),
      isCostly: true,
      prepare: async () => {
        isUncertain = !(await cancelHeld());
        if (isUncertain) throw new Error('The plan may still be held');
        onCancelled();
      },
      send: () => orderClubPlan(order, token),
      finishFor: order.user_id,
    });
    if (outcome === 'done') done.add(held.id);
    return outcome;
  } catch (cause) {
    if (isUncertain) return 'unknown';
    throw cause;
  }
}
