import { runCodeFlow } from './openIdFlow';

export type { OpenIdTokens } from './openIdFlow';

/** Signs in at the partner company's provider, on its own page. */
export const signInWithOpenId = () => runCodeFlow('saluviaauth://oauthredirect');

/** A phone returns the provider's answer by itself. */
export const completeOpenIdReturn = () => false;
