import { createHash, createHmac } from 'node:crypto';
import { settings } from '../src/utils/settings';

export const digest = (password: string) =>
  createHash('md5')
    .update(settings.PASSWORD_SALT + password, 'utf8')
    .digest('hex')
    .toUpperCase();

const base64url = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');

export function signToken(claims: Record<string, unknown>): string {
  const text = `${base64url({ alg: 'HS256', typ: 'JWT' })}.${base64url(claims)}`;
  return `${text}.${createHmac('sha256', 'saluvia-local').update(text).digest('base64url')}`;
}

/** The services put the user's identity as JSON text into the claim `sub`. */
export const accessToken = (identity: Record<string, unknown>) =>
  signToken({ sub: JSON.stringify(identity), iat: Math.floor(Date.now() / 1000) });

/** Returns a token's claims without checking its signature; `{}` if the text is no token. */
export function readToken(token: string): Record<string, string> {
  try {
    return JSON.parse(Buffer.from(token.split('.')[1], 'base64url').toString());
  } catch {
    return {};
  }
}

/** Returns the user id in a request's token; 0 without a token. */
export function tokenUser(authorization: string | null): number {
  try {
    return Number(JSON.parse(readToken(authorization ?? '').sub).id) || 0;
  } catch {
    return 0;
  }
}
