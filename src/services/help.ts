import { MainApi, reading, ScqApi } from './clients';
import { checkDone, readList, readReply, requireList } from './replies';
import { getUserId } from './userData';

export type FaqAnswer = {
  id: number;
  answer: string;
  /** The user's vote: 1 for useful, 0 for not; anything else is none. */
  useful?: unknown;
};
export type FaqQuestion = { question_id: number; question: string; answer: FaqAnswer[] };

export async function getFaqQuestions(): Promise<FaqQuestion[]> {
  const { data } = await ScqApi.get('/faq', { params: { iu: await getUserId() } });
  return requireList<FaqQuestion>(readReply(data)).map(each => ({ ...each, answer: readList(each.answer) }));
}

export type Vote = { question_id: number; answer_id: number; useful: 0 | 1 };

export async function sendUsefulAnswer({ question_id, answer_id, useful }: Vote): Promise<void> {
  const body = { question_id, answer_id, user_id: await getUserId(), useful };
  readReply((await ScqApi.post('/useful-faq', body, reading)).data);
}

/** `cel` is the phone number with its mask. */
export type ContactMessage = { nm: string; em: string; cel: string; msg: string };

/** Sends a message to the support team, which answers by e-mail. */
export async function sendContactMessage({ nm, em, cel, msg }: ContactMessage): Promise<void> {
  checkDone((await MainApi.post('/usuario/ajuda', { nm, em, cel, msg }, reading)).data);
}
