import { appVersion, deviceModel, platformName, systemVersion } from '../platform/device';
import { getItem } from '../platform/keyValueStore';
import { ApiV2 } from './clients';

/** Removes the first apostrophe, as the error service requires. */
export function replaceQuotes<T>(value: T) {
  return value === null || value === undefined || value === '' ? value : String(value).replace("'", '');
}

/**
 * Callers may pass a whole error object. It can hold the request with its token and, in a payment, the card, so only
 * its `message` or `stack` is taken.
 */
function textOf(value: unknown, field: 'message' | 'stack') {
  return typeof value === 'object' && value !== null ? (value as Record<string, unknown>)[field] : value;
}

/**
 * Reports a failure to the error service, without waiting for the answer; never throws. The texts must hold no
 * password, token or card data.
 */
export async function ErrorHandling(errorName: string, message?: unknown, stack?: unknown): Promise<void> {
  try {
    const [userId, userName] = await Promise.all([
      getItem('@Saluvia: user_id'),
      getItem('@Saluvia: user_name'),
    ]);
    const report = {
      errorName: replaceQuotes(errorName),
      message: replaceQuotes(textOf(message, 'message')),
      stack: replaceQuotes(textOf(stack, 'stack')),
      userId,
      userName: replaceQuotes(userName),
      platform: replaceQuotes(platformName),
      version: replaceQuotes(systemVersion),
      model: replaceQuotes(`${deviceModel} \n\n\t\tVersão do app: ${appVersion}`),
    };
    ApiV2.post('/error', report).catch(() => undefined);
  } catch {
    // A report that can't be made is dropped.
  }
}

/** Reports an error with its own message and stack. */
export const reportError = (errorName: string, cause: unknown) => ErrorHandling(errorName, cause, cause);
