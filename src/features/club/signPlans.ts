import { fetchSignatures, orderClubPlan } from '../../services/club';
import { isRefused } from '../../services/replies';
import type { ClubOrderRequest, ClubSignature } from '../../types/club';
import type { SignUp } from '../../types/clubSignUp';
import type { Numeric } from '../../types/values';

export const newSignUp = (): SignUp => ({ accepted: new Map(), unanswered: new Map() });

export type PetOrder = { id: number; name: string; order: ClubOrderRequest };

/** The service may keep a name without the blank that a keyboard leaves at its end, or in other letters. */
const plain = (name?: string | null) => (name ?? '').trim().toLowerCase();

/** An unanswered order whose pet has a new plan went through. Pets may share a name: each takes one plan. */
export function findArrived({ accepted, unanswered, before }: SignUp, signatures: ClubSignature[]) {
  const names = signatures.filter(({ id }) => !before?.has(String(id))).map(({ petName }) => plain(petName));
  const take = (name: string) => {
    const place = names.indexOf(plain(name));
    if (place >= 0) names.splice(place, 1);
    return place >= 0;
  };
  for (const name of accepted.values()) take(name);
  return [...unanswered].filter(([, name]) => take(name));
}

/** Reads the signed plans, and what they tell of orders without an answer. */
export async function lookAtPlans(signUp: SignUp, userId: Numeric) {
  const signatures = await fetchSignatures(userId);
  signUp.before ??= new Set(signatures.map(({ id }) => String(id)));
  for (const [id, name] of findArrived(signUp, signatures)) {
    signUp.accepted.set(id, name);
    signUp.unanswered.delete(id);
  }
}

async function order(signUp: SignUp, userId: Numeric, pets: PetOrder[]) {
  // Without this a lost answer could never be told from a lost order.
  if (!signUp.before || signUp.unanswered.size) await lookAtPlans(signUp, userId);
  const open = pets.filter(({ id }) => !signUp.accepted.has(id));
  const failures = new Map<number, unknown>();
  await Promise.all(
    open.map(async pet => {
      signUp.unanswered.delete(pet.id);
      try {
        await orderClubPlan(pet.order);
        signUp.accepted.set(pet.id, pet.name);
      } catch (cause) {
        failures.set(pet.id, cause);
        if (!isRefused(cause)) signUp.unanswered.set(pet.id, pet.name);
      }
    }),
  );
  // When this fails too, the next try begins with it.
  if (signUp.unanswered.size) await lookAtPlans(signUp, userId).catch(() => undefined);
  return open
    .filter(({ id }) => !signUp.accepted.has(id))
    .map(({ id, name }) => ({ name, cause: failures.get(id) }));
}

/** Whose orders were sent last. */
let latest: { signUp: SignUp; userId: Numeric } | undefined;

/**
 * Signs a plan for each pet that has none yet, all at once, and answers which ones failed. Orders that are still
 * under way are waited for first. It fails when nothing could be sent.
 */
export function signPlans(signUp: SignUp, userId: Numeric, pets: PetOrder[]) {
  const earlier = signUp.running?.catch(() => undefined);
  const run = Promise.resolve(earlier).then(() => order(signUp, userId, pets));
  const end = () => {
    if (signUp.running === run) signUp.running = undefined;
  };
  run.then(end, end);
  signUp.running = run;
  latest = { signUp, userId };
  return run;
}

/**
 * Waits for the orders of a form that was left while they took long, and answers whether there were any. Who filled in
 * another one meanwhile must hear of them first, or the same pets would be signed twice.
 */
export async function waitForOtherForm(signUp: SignUp, userId: Numeric) {
  const running = latest?.signUp !== signUp && latest?.userId === userId && latest.signUp.running;
  if (!running) return false;
  await running.catch(() => undefined);
  return true;
}
