import { getItem } from '../platform/keyValueStore';
import { sendStartRequests } from '../services/clients';
import { screen } from './lazyScreen';

/** The tabs with the home, in a file of their own that newcomers needn't wait for. */
export const SignedInStack = screen(() => import('./SignedInStack'), 'SignedInStack');

/** Starts loading the tabs for a signed-in user while the stored state is still being read. */
export async function expectSignedIn() {
  if (!(await getItem('@Saluvia: access_token'))) return;
  sendStartRequests().catch(() => undefined);
  await SignedInStack.load();
}
