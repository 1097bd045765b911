import { type Route, success } from '../routes';
import { findAccount } from '../state';

/** Newer user, partner and error services. */
export const apiv2: Route[] = [
  ['POST', '/error', () => success()],
  [
    'POST',
    '/users/accept-term',
    (state, { body }) => {
      const { term_id, st_accept } = body;
      const user_id = Number(body.user_id);
      state.acceptedTerms = state.acceptedTerms.filter(
        term => term.user_id !== user_id || term.term_id !== term_id,
      );
      state.acceptedTerms.push({ user_id, term_id, st_accept: Number(st_accept) });
      return success();
    },
  ],
  [
    'POST',
    '/users/user-block-message',
    (state, { body }) => {
      const record = findAccount(state, body.user_id)?.record;
      // Reading the notice of an unblocking ends it; a user still blocked keeps the notice.
      if (record && body.st_accept && !record.st_user_after_block) record.st_block = 0;
      return success();
    },
  ],
];
