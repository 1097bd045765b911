import { getItem } from '../platform/keyValueStore';
import { sendStartRequests } from '../services/clients';

/** The tabs with the home, in a file of their own that newcomers needn't wait for. */
export const loadSignedInStack = () => import('./SignedInStack');

/** Whoever has signed in before sees them first: they are on the way while the stored state is read. */
export async function expectSignedIn() {
  if (!(await getItem('@Saluvia: access_token'))) return;
  sendStartRequests().catch(() => undefined);
  await loadSignedInStack();
}
