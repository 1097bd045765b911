import { MainApi, ScqApi } from './clients';
import { readList, readReply } from './replies';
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
  return readList(readReply(data));
}

export type Vote = { question_id: number; answer_id: number; useful: 0 | 1 };

export async function sendUsefulAnswer({ question_id, answer_id, useful }: Vote): Promise<void> {
  const { data } = await ScqApi.post('/useful-faq', {
    question_id,
    answer_id,
    user_id: await getUserId(),
    useful,
  });
  readReply(data);
}

/** `cel` has its mask. */
export type ContactMessage = { nm: string; em: string; cel: string; msg: string };

/** To the support team, which answers by e-mail. */
export const sendContactMessage = ({ nm, em, cel, msg }: ContactMessage) =>
  MainApi.post('/usuario/ajuda', { nm, em, cel, msg });
