import type { Order } from '../types/orders';
import type { Position } from '../types/user';
import type { Numeric } from '../types/values';
import { ApiV2, MainApi } from './clients';
import { checkDone, Refusal } from './replies';
import { getLogHeader } from './searchLog';
import { getUserId } from './userData';

/** `iu` is the order's user; by default the signed-in one. Fails if the order wasn't rated. */
export async function rateOrder(id: Numeric, rate: number, comment: string, iu?: Numeric): Promise<void> {
  const body = { iu: iu ?? (await getUserId()), id, rate, comment };
  const { data } = await MainApi.post('/user/request-evaluation', body);
  if (data?.ms !== 'ok') throw typeof data?.ms === 'string' ? new Refusal(data.ms) : new Error('No answer');
}

export async function deleteEvaluation({ id, iu }: Order): Promise<void> {
  checkDone((await MainApi.delete('/user/request-evaluation', { data: { id, iu } })).data);
}

type Verdict = { success?: boolean; message?: { title?: string; description?: string } };

/** Rates a health professional after a consultation. */
export async function rateProfessional(
  id: Numeric,
  iu: Numeric,
  rating: number,
  comment: string,
): Promise<Verdict> {
  const body = { health_professional_id: id, user_id: iu, rating, comment, lat: null, long: null };
  return (await ApiV2.post('/partner/healthprofessional/evaluation', body)).data ?? {};
}

/** The user's rating of a pharmacy whose price the community reported. */
export interface PriceEvaluation {
  dsBeneficio: string;
  tpHumor: number;
  comentario: string;
  idPrecoAvaliacao?: number;
  drug_id: number;
}

const MAX_POSTS = 10;

/**
 * Sends a rating and returns whether it was accepted. The service sometimes refuses a rating that it accepts a moment
 * later, so this tries again while `isAwaited` returns true. Fails without an answer.
 */
export async function ratePrice(
  evaluation: PriceEvaluation,
  place: Position,
  isAwaited: () => boolean,
): Promise<boolean> {
  const logHeader = await getLogHeader(await getUserId(), place);
  let isTaken = false;
  for (let posts = 0; posts < MAX_POSTS && isAwaited(); posts++) {
    const { data } = await MainApi.post('/usuario/avaliacaobeneficio', { ...evaluation, logHeader });
    isTaken = Number(data?.st ?? -1) === 0;
    if (isTaken && data.ms) break;
  }
  return isTaken;
}
