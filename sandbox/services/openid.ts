/*
 * Signs one fixed person in by the authorisation-code flow. The page stores the request's query
 * under a new code and links back with that code; the token request then takes the query out again
 * and checks itself against it before tokens are signed. The table wraps its handlers in arrow
 * functions because the constants they use are declared further down and do not exist yet when the
 * table is built.
 */
import { createHash, randomUUID } from 'node:crypto';
import { settings } from '../../src/utils/settings';
import { signToken } from '../credentials';
import { type Handler, Reply, type Route, type SandboxRequest } from '../routes';

/** OpenID provider of the partner company: the authorisation-code flow behind a page with one button. */
export const openid: Route[] = [
  [
    'GET',
    '/.well-known/openid-configuration',
    (_, { origin }) => ({
      issuer: `${origin}/openid`,
      authorization_endpoint: `${origin}/openid/authorize`,
      token_endpoint: `${origin}/openid/token`,
      userinfo_endpoint: `${origin}/openid/userinfo`,
      response_types_supported: ['code'],
      scopes_supported: ['openid', 'profile', 'email'],
    }),
  ],
  ['GET', '/authorize', (state, request) => showPage(state, request)],
  ['POST', '/token', (state, request) => exchangeCode(state, request)],
  ['GET', '/userinfo', () => person],
];

/** The user who signs in at this provider. The first sign-in creates the account. */
const person = { sub: 'orbisant-4711', name: 'Marcos Lira Fontes', email: 'marcos.lira@orbisant.test' };

/** Codes go back to the application only: by its own scheme, or to a page of this machine. */
const isOwnAddress = (address: string) =>
  address.startsWith('saluviaauth://') || /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?(\/|$)/.test(address);

const showPage: Handler = (state, { query }) => {
  // Checked before a code exists, so a request with a foreign or missing return address leaves
  // nothing in the state.
  if (!isOwnAddress(query.redirect_uri ?? '')) return page('<p>Endereço de retorno desconhecido.</p>', 400);
  const code = randomUUID();
  // The whole query is kept, since the exchange needs its `redirect_uri`, `code_challenge`,
  // `client_id` and `nonce`.
  state.authorizationCodes.set(code, query);
  const back = new URL(query.redirect_uri);
  back.searchParams.set('code', code);
  if (query.state) back.searchParams.set('state', query.state);
  // The ampersands go first: done second, that step would also change the `&` of each new
  // `&quot;`.
  const href = back.href.replaceAll('&', '&amp;').replaceAll('"', '&quot;');
  return page(
    `<p>Entrar na Saluvia como <b>${person.name}</b>?</p><a role="button" href="${href}">Continuar</a>`,
  );
};

const page = (content: string, status = 200) =>
  new Reply(
    status,
    `<!doctype html><html lang="pt-BR"><meta charset="utf-8"><title>Orbisant ID</title>
<meta name="viewport" content="width=device-width">
<style>body{font:18px sans-serif;max-width:320px;margin:15vh auto;text-align:center;color:#234}
a{display:inline-block;padding:14px 32px;border-radius:8px;background:#14506e;color:#fff;text-decoration:none}</style>
<h1>Orbisant ID</h1>${content}`,
    { 'content-type': 'text/html; charset=utf-8' },
  );

/**
 * Accepts the client's id and secret from a Basic header or, without a header, from the body. In
 * the header both halves are percent-encoded, so they are decoded after the split at the colon.
 */
function hasSecret({ body, authorization }: SandboxRequest): boolean {
  const expected = [settings.PARTNER_OPEN_ID_CLIENT_ID, settings.ORBISANT_OPEN_ID_SECRET];
  const basic = Buffer.from((authorization ?? '').replace(/^Basic /, ''), 'base64').toString();
  const given = authorization
    ? basic.split(':').map(decodeURIComponent)
    : [body.client_id, body.client_secret];
  return given.join() === expected.join();
}

const exchangeCode: Handler = (state, request) => {
  const { body, origin } = request;
  const asked = state.authorizationCodes.get(body.code);
  // Removed before any check, so a code works once, and a failed attempt uses it up too.
  state.authorizationCodes.delete(body.code);
  const challenge = createHash('sha256')
    .update(String(body.code_verifier ?? ''))
    .digest('base64url');
  // A sign-in that began without a challenge needs no verifier. An unknown code also passes here
  // and is turned down by the next condition.
  const isProven = !asked?.code_challenge || asked.code_challenge === challenge;
  if (!asked || !isProven || asked.redirect_uri !== body.redirect_uri)
    return new Reply(400, { error: 'invalid_grant' });
  if (!hasSecret(request)) return new Reply(401, { error: 'invalid_client' });
  // Token times count in seconds, while `Date.now()` counts milliseconds.
  const now = Math.floor(Date.now() / 1000);
  const claims = { ...person, iss: `${origin}/openid`, aud: asked.client_id, iat: now, exp: now + 3600 };
  return {
    token_type: 'Bearer',
    expires_in: 3600,
    access_token: signToken({ ...claims, scope: 'openid profile email' }),
    id_token: signToken({ ...claims, nonce: asked.nonce }),
  };
};
