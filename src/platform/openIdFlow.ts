import type { AuthRequestPromptOptions } from 'expo-auth-session';
import { settings } from '../utils/settings';
import { openSheet } from './windows';

/** The provider's answer: who the user is, and a token that the marketplace's services can check. */
export type OpenIdTokens = { idToken?: string; accessToken?: string };

/**
 * The authorisation-code flow with the partner company's provider. Fails when the user cancels; `hasLeft` tells
 * whether they did so before the provider's page had opened.
 */
export async function runCodeFlow(
  redirectUri: string,
  options?: AuthRequestPromptOptions,
  hasLeft: () => boolean = () => false,
): Promise<OpenIdTokens> {
  const { AuthRequest, exchangeCodeAsync, fetchDiscoveryAsync } = await import('expo-auth-session');
  const provider = await fetchDiscoveryAsync(settings.PARTNER_OPEN_ID_ISSUER);
  const clientId = settings.PARTNER_OPEN_ID_CLIENT_ID;
  const request = new AuthRequest({ clientId, redirectUri, scopes: ['openid', 'profile', 'email'] });
  await request.makeAuthUrlAsync(provider);
  if (hasLeft()) throw new Error('Sign-in at the provider was left before it began');
  const answer = await openSheet(() => request.promptAsync(provider, options));
  if (answer.type !== 'success') throw new Error(`Sign-in at the provider ended with "${answer.type}"`);
  const { idToken, accessToken } = await exchangeCodeAsync(
    {
      clientId,
      clientSecret: settings.ORBISANT_OPEN_ID_SECRET,
      redirectUri,
      code: answer.params.code,
      extraParams: { code_verifier: request.codeVerifier ?? '' },
    },
    provider,
  );
  return { idToken, accessToken };
}
