import { getItem, removeItem, setItem } from '../platform/keyValueStore';

/** By a medicine's id: when its last dose with an alarm is due; 0 when its reminders go on without an end or an alarm. */
type Silenced = { [medicineId: string]: number };

/**
 * The medicines whose reminders were silenced as their user signed out, so that they come back with them. Whoever else
 * uses the phone meanwhile learns nothing from it: names, days and hours are in the service's list.
 */
const KEY = 'silenced_medicines';

export async function readSilenced(): Promise<Silenced> {
  const all: Silenced = JSON.parse((await getItem(KEY)) ?? '{}');
  return Object.fromEntries(Object.entries(all).filter(([, end]) => end === 0 || end > Date.now()));
}

export const writeSilenced = (medicines: Silenced) =>
  Object.keys(medicines).length > 0 ? setItem(KEY, JSON.stringify(medicines)) : removeItem(KEY);
