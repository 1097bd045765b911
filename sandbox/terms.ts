import { type Handler, success } from './routes';
import { findAccount } from './state';

export const acceptTerm: Handler = (state, { body }) => {
  const { user_id, term_id, st_accept } = body;
  state.terms[user_id] = { ...state.terms[user_id], [term_id]: Number(st_accept) };
  return success();
};

/** Lists all five terms by id, answered or not. */
export const listTerms: Handler = (state, { query }) =>
  success({
    terms: [1, 2, 3, 4, 5].map(term_id => ({
      term_id,
      st_accept: state.terms[Number(query.user_id)]?.[term_id] ?? 0,
    })),
  });

/** Ends the notice of an unblocked user who has read it. A user who is still blocked keeps the notice. */
export const readBlockNotice: Handler = (state, { body }) => {
  const record = findAccount(state, body.user_id)?.record;
  if (record && body.st_accept && !record.st_user_after_block) record.st_block = 0;
  return success();
};
