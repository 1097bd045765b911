import { awaitTap } from './openAddress';
import { type OpenIdTokens, runCodeFlow } from './openIdFlow';

export type { OpenIdTokens } from './openIdFlow';

const RETURN_PATH = '/oauthredirect';

/** Signs in at the partner company's provider, in a window of its own. */
export async function signInWithOpenId(): Promise<OpenIdTokens> {
  // A tap on the first page may be too old by now, if the application took long to load.
  await awaitTap();
  // Opened right after the tap: later the browser would block the window. The code flow finds it by its name.
  const windowName = 'saluvia-sign-in';
  const provider = window.open('', windowName, 'popup,width=500,height=650');
  try {
    const hasLeft = () => Boolean(provider?.closed);
    return await runCodeFlow(window.location.origin + RETURN_PATH, { windowName }, hasLeft);
  } finally {
    provider?.close();
  }
}

/**
 * The provider's window ends at this same application, which then only hands the answer to the window that waits for
 * it. Returns whether this is that provider's window.
 */
export function completeOpenIdReturn() {
  if (window.location.pathname !== RETURN_PATH) return false;
  // The waiting window closes this one. If the waiting window is gone, this one becomes the application, without the
  // code in its address.
  const startAfresh = () => setTimeout(() => window.location.replace('/'), 2000);
  import('expo-web-browser')
    .then(({ maybeCompleteAuthSession }) => maybeCompleteAuthSession())
    .then(startAfresh, startAfresh);
  return true;
}
