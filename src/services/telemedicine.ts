import { ApiV2, reading } from './clients';
import { readReply } from './replies';
import { getUserId } from './userData';

export interface TelemedicineAccess {
  /** "op_url_link": to be opened outside the application. */
  access_type?: string;
  access?: { access_url?: string };
}

/** Asks for the page of the user's consultations. Their own token proves who they are. */
export async function postTelemedicine(): Promise<TelemedicineAccess> {
  const body = { user_id: await getUserId() };
  return readReply((await ApiV2.post('/telemedicines/generate-access', body, reading)).data);
}
