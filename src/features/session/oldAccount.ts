import { getItem, setItem } from '../../platform/keyValueStore';

// The e-mail of another account with the same CPF, once the person has chosen to go on without its benefit.
const KEY = '@Saluvia: ignored_old_email';

export const ignoreOldAccount = (email: string) => setItem(KEY, email);
export const isOldAccountIgnored = async (email: string) => (await getItem(KEY)) === email;
