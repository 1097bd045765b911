import { makeChange, type Outcome, runAlone } from '../../services/changes';
import { cancelClubPlan, fetchSignatures, orderClubPlan, payClubPlan } from '../../services/club';
import { perSession } from '../../services/session';
import type { ClubOrderRequest, ClubSignatureDetail } from '../../types/club';
import type { SignUp } from '../../types/clubSignUp';
import type { Numeric } from '../../types/values';
import { forgetExchange, noteExchange } from './petsWithoutPlan';
import { plainName } from './planRules';

// A plan and the pet that gets one are matters of their own. The list of signed plans tells what became of them.

export const matterOfPlan = (id: Numeric) => `plan ${id}`;

export const matterOfPet = (name?: string) => `plan of ${plainName(name)}`;

const findPlan = async (userId: Numeric, id: Numeric, token?: string) =>
  (await fetchSignatures(userId, token)).find(signature => String(signature.id) === String(id));

/** The plans of a pet. */
const plansOf = async (names: string[], userId: Numeric, token?: string) =>
  (await fetchSignatures(userId, token))
    .filter(({ petName }) => names.includes(plainName(petName)))
    .map(({ id }) => id);

/** Several pets are signed at once: so long no other form sends any. */
export const SIGN_UP = 'sign-up for the club';

export const newSignUp = (): SignUp => ({ signed: new Set(), names: new Map() });

export type PetOrder = { id: number; name: string; order: ClubOrderRequest };
/** What became of an order: a `cause` is a no. */
export type Signing = { name: string; outcome?: Outcome; cause?: unknown };

/** Signs a plan for each pet that has none yet, all at once. */
export const signPlans = (signUp: SignUp, pets: PetOrder[]) =>
  runAlone(SIGN_UP, () => {
    /** Pets of one name take turns, since only the number of their plans tells them apart. */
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
 * Cancels a signed plan and answers what the service says about it. With the user's own token it is finished also after
 * they have signed out.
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
  // Whoever just cancels it knows that the pet has none.
  if (!token && outcome === 'done') await forgetExchange(id);
  return { outcome, said };
}

/** Plans that have another one in their place. */
const exchanged = perSession(() => new Set<Numeric>());

type Exchange = {
  held: ClubSignatureDetail;
  order: ClubOrderRequest;
  token: string;
  /** Answers whether the held plan is cancelled, as far as that can be known; fails when it isn't. */
  cancelHeld: () => Promise<boolean>;
  onCancelled: () => void;
};

/**
 * Signs a plan in place of a held one. Both steps are done also when their user signs out meanwhile, for a pet without a
 * plan is worse than one whose plan nobody was told about.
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
      // The held one may stand in the list since a sign-up without an answer, which it must not pass for again.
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
