import { ApiV2 } from './clients';
import { getUserId } from './userData';

const termIds = {
  terms_use: 1,
  data_policy: 2,
  allow_laboratory_change: 3,
  allow_need_refrigeration: 4,
  allow_share_personal_id: 5,
};

/** Sends the user's answer to a term without waiting for the reply; a failure is ignored. */
export async function saveAcceptTerm(term: keyof typeof termIds, accepted: boolean): Promise<void> {
  const user_id = await getUserId();
  ApiV2.post('/users/accept-term', {
    user_id,
    term_id: termIds[term],
    st_accept: accepted ? 1 : 0,
  }).catch(() => undefined);
}
