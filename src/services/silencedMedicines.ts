import { getItem, removeItem, setItem } from '../platform/keyValueStore';

/** By medicine id: the time of its last dose with an alarm, in ms; 0 if there was none. */
type Silenced = { [medicineId: string]: number };

/**
 * The medicines whose reminders a sign-out silenced, to restore them when their user returns; also those that are being
 * planned anew. Names, days and hours are only in the service's list, so that other users of the phone learn nothing.
 */
const KEY = 'silenced_medicines';

export const readSilenced = async (): Promise<Silenced> => JSON.parse((await getItem(KEY)) ?? '{}');

export const writeSilenced = (medicines: Silenced) =>
  Object.keys(medicines).length > 0 ? setItem(KEY, JSON.stringify(medicines)) : removeItem(KEY);
