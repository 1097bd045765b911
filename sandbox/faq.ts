/*
 * Serves the frequent questions with each user's own votes on the answers. Votes are kept in
 * state.votes by user and then by answer id, and those ids come from the order of the rows. Moving
 * a question or an answer therefore attaches existing votes to another text, so new ones belong at
 * the end.
 */
import { failure, type Handler, success } from './routes';

// biome-ignore format: one row per question
const questions: [question: string, ...answers: string[]][] = [
  ['Como acompanho o meu pedido?', 'Abra a aba Pedidos e toque no pedido. A tela mostra em que etapa ele está.'],
  ['Posso cancelar uma compra?', 'Sim, enquanto a farmácia não confirmar o pedido. Abra o pedido e toque em Cancelar.', 'Depois da confirmação, fale com a nossa equipe pelo WhatsApp.'],
  ['Como envio a minha receita?', 'Na tela do carrinho, toque em Adicionar receita e envie uma foto nítida ou o PDF da receita digital.'],
  ['O que é o subsídio da empresa?', 'É um valor que a sua empresa paga dos seus medicamentos todos os meses.'],
  ['Quem pode usar o meu benefício?', 'Você e até 5 familiares, que você cadastra em Visualizar familiares.'],
];

export const seedVotes = (): Record<number, Record<number, number>> => ({ 101: { 11: 1, 31: 0 } });

/** The ids hold the place of question and answer: 21 is the first answer to the second question. */
export const listQuestions: Handler = (state, { query }) =>
  success(
    questions.map(([question, ...answers], index) => ({
      question_id: index + 1,
      question,
      answer: answers.map((answer, place) => {
        // The second answer to the second question gets 2 * 10 + 1 + 1 = 22. An eleventh answer
        // would take the id of the next question's first.
        const id = (index + 1) * 10 + place + 1;
        // Null means not voted yet, which differs from a vote of 0.
        return { id, answer, useful: state.votes[Number(query.iu)]?.[id] ?? null };
      }),
    })),
  );

export const voteAnswer: Handler = (state, { body }) => {
  const { user_id, answer_id, useful } = body;
  // Only the numbers count: "1" as a text is refused.
  if (useful !== 0 && useful !== 1) return failure('Voto inválido.');
  // Spreading undefined gives an empty object, so a first vote needs no special case. A repeated
  // vote replaces the earlier one.
  state.votes[Number(user_id)] = { ...state.votes[Number(user_id)], [answer_id]: useful };
  return success();
};
