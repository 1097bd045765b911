import { clearAlarm, restoreReminders, setAlarm } from '../platform/alarmLauncher';
import { platformName } from '../platform/device';
import { getItem, setItem } from '../platform/keyValueStore';
import {
  cancelAllNotifications,
  cancelNotification,
  scheduleNotification,
} from '../platform/localNotifications';
import type { ReminderBatch, ReminderInfo, ScheduledTreatmentEntry } from '../types/treatments';
import type { Numeric } from '../types/values';
import { isOn } from '../utils/amounts';
import { inSession, perSession } from './session';
import { readSilenced, writeSilenced } from './silencedMedicines';

/** How many days with doses of a medicine without an end get their reminders at once. */
const DAYS_AT_ONCE = 10;
/**
 * As many as can be typed; the service may know of more. Their doses lie in one stored row, and Android reads none above
 * 2 MB: no reminder could be set any more.
 */
const MOST_DAYS = 999;
/**
 * How many doses, of all medicines together, the phone is given at a time. An iPhone keeps 64 notices of an application and drops
 * the others without a word; Android fails at 500 alarms, and a dose takes two. The rest is for bookings.
 */
const DOSES_GIVEN = platformName === 'ios' ? 50 : 200;
const ENTRIES = '@Saluvia: my_schedule_treatments';
/** The next free id of a reminder. It outlives a session, for a notice may too. */
const NEXT_ID = 'last_id_medicine';

export const TITLE = 'Hora de tomar remédio!';
export const doseQuestion = ({ medicine_name }: Pick<ReminderInfo, 'medicine_name'>) =>
  `Você já tomou o ${medicine_name}?`;

/** What the reminders of a medicine are made from. */
export type Dosing = Pick<ReminderInfo, 'medicine_id' | 'medicine_name' | 'continuous'> & {
  /** A flag for each weekday, Sunday first. */
  days: Numeric[];
  arr_hours_range: string[];
  /** How many days with doses it has; none without an end. */
  number_days?: number;
};

/** How reminders show. */
export type Look = { title?: string; hasAlarm: boolean };

/**
 * The next dose times: those of today that are still to come, and on, until `count` days with doses are found.
 * `weekdays` has a flag for each day, Sunday first.
 */
export function getDates(weekdays: Numeric[], times: string[], count: number): Date[] {
  const now = new Date();
  const clock = times
    .map(time => time.split(':').map(Number))
    .filter(([hour, minute]) => hour < 24 && minute < 60);
  const dates: Date[] = [];
  if (clock.length === 0 || !weekdays.slice(0, 7).some(isOn)) return dates;
  for (let day = 0, found = 0; found < count; day++) {
    const ofDay = clock
      .map(([hour, minute]) => new Date(now.getFullYear(), now.getMonth(), now.getDate() + day, hour, minute))
      .filter(date => date > now && isOn(weekdays[date.getDay()]));
    if (ofDay.length > 0) found++;
    dates.push(...ofDay);
  }
  return dates;
}

let lastTurn: Promise<unknown> = Promise.resolve();
/** Another one after each sign-out. */
const session = perSession(() => ({}));
/** The one to which the job under way belongs: it stops with it. */
let ownSession = session();

/** One job after the other, since they share the count of ids and the list of entries. */
function inTurn<Result>(job: () => Promise<Result>): Promise<Result> {
  const turn = lastTurn.then(job);
  lastTurn = turn.catch(() => undefined);
  return turn;
}

/** A job of the person who is signed in; nothing once they have left, and nobody waits for it any more. */
export function inOwnTurn(job: () => Promise<void>): Promise<void> {
  const own = session();
  return inSession(
    inTurn(async () => {
      ownSession = own;
      if (own === session() && (await getItem('@Saluvia: user_id'))) await job();
    }),
  );
}

async function readEntries(): Promise<ScheduledTreatmentEntry[]> {
  const stored = JSON.parse((await getItem(ENTRIES)) || '[]');
  // Older versions put the ids of a renewal into the list as a list of their own.
  return stored.map((entry: ScheduledTreatmentEntry) => ({
    ...entry,
    id: String(entry.id),
    schedules: [entry.schedules ?? []].flat(3).map(String),
  }));
}

const writeEntries = (entries: ScheduledTreatmentEntry[]) => setItem(ENTRIES, JSON.stringify(entries));

const hasPassed = (lastDay?: string) => !(new Date(lastDay ?? 0).getTime() > Date.now());

/**
 * Notes a medicine's next reminders, up to a time in milliseconds, before the phone is given any: all can be cancelled,
 * and nothing takes their ids.
 */
async function plan(dosing: Dosing, { title = TITLE, hasAlarm }: Look, end = Number.POSITIVE_INFINITY) {
  const { medicine_id, medicine_name, days, arr_hours_range } = dosing;
  const isContinuous = isOn(dosing.continuous);
  const count = isContinuous ? DAYS_AT_ONCE : Math.min(dosing.number_days ?? 0, MOST_DAYS);
  const dates = getDates(days, arr_hours_range, count)
    .filter(date => date.getTime() <= end)
    .sort((one, other) => one.getTime() - other.getTime());
  const last_day = dates.at(-1)?.toISOString();
  const first = Number(await getItem(NEXT_ID)) || 0;
  await setItem(NEXT_ID, String(first + dates.length));

  const entries = await readEntries();
  let entry = entries.find(({ id }) => id === String(medicine_id));
  if (!entry) {
    entry = { id: String(medicine_id), continuos: isContinuous ? 1 : 0, schedules: [] };
    entries.push(entry);
  }
  entry.schedules.push(...dates.map((_, index) => String(first + index)));
  entry.last_day = last_day;
  entry.batch = {
    first,
    times: dates.map(date => date.getTime()),
    given: 0,
    title,
    hasAlarm,
    reminder: {
      medicine_name,
      medicine_id,
      continuous: isContinuous ? 1 : 0,
      ...(isContinuous && { last_day, days, arr_hours_range }),
    },
  };
  await writeEntries(entries);
}

/** Gives the phone the alarm and the notice of a dose. Answers what went wrong. */
async function giveDose({ first, times, title, hasAlarm, reminder }: ReminderBatch, place: number) {
  const id = String(first + place);
  const date = new Date(times[place]);
  const payload: ReminderInfo = {
    id,
    ...reminder,
    date_use: [date.getFullYear(), date.getMonth() + 1, date.getDate()].join('-'),
    hour_use: [date.getHours(), date.getMinutes(), '00'].join(':'),
  };
  let failure: unknown;
  try {
    if (hasAlarm) setAlarm(id, date.getTime());
  } catch (cause) {
    // The system may allow no exact alarms, or no more of them: the notice still comes.
    failure = cause;
  }
  try {
    const message = doseQuestion(reminder);
    await scheduleNotification({ id, date, title, message, payload: { ...payload }, isSticky: true });
  } catch (cause) {
    failure ??= cause;
  }
  return failure;
}

/** Whether the phone was asked at this start to set what it has forgotten. */
let isRestored = false;

/** Gives the phone the soonest doses of all medicines, for which later ones make room; fails in the end when some failed. */
async function giveNextDoses() {
  if (!isRestored) await restoreReminders();
  isRestored = true;
  const entries = await readEntries();
  const batches = entries.flatMap(({ batch }) => batch ?? []);
  const next = batches
    .flatMap(batch => batch.times.map((time, place) => ({ batch, time, place })))
    .filter(({ time }) => time > Date.now())
    .sort((one, other) => one.time - other.time)
    .slice(0, DOSES_GIVEN);
  const ends = new Map(next.map(({ batch, place }) => [batch, place + 1]));

  const early: string[] = [];
  for (const batch of batches) {
    const end = ends.get(batch) ?? 0;
    for (let place = end; place < batch.given; place++) {
      if (batch.times[place] > Date.now()) early.push(String(batch.first + place));
    }
    batch.given = Math.min(batch.given, end);
  }
  // Saved first: a dose that the list calls given, though the phone has it no more, would never ring.
  if (early.length) await writeEntries(entries);
  await cancel(early);

  const missing = next.filter(({ batch, place }) => place >= batch.given);
  if (!missing.length) return;
  let failure: unknown;
  for (const { batch, place } of missing) {
    if (ownSession !== session()) return;
    const problem = await giveDose(batch, place);
    failure ??= problem;
  }
  for (const [batch, end] of ends) batch.given = end;
  await writeEntries(entries);
  if (failure) throw failure;
}

/** One that can't be cleared doesn't keep the others. */
function clearAlarms(ids: string[]) {
  for (const id of ids) {
    try {
      clearAlarm(id);
    } catch (cause) {
      console.log('clearAlarm', cause);
    }
  }
}

async function cancel(ids: string[]) {
  clearAlarms(ids);
  for (const id of ids) await cancelNotice(id);
}

const cancelNotice = (id: string) =>
  cancelNotification(id).catch(cause => console.log('cancelNotification', cause));

async function silence({ id, schedules }: ScheduledTreatmentEntry) {
  await cancel(schedules);
  // Who asks again after a "Não" does so under the medicine's own id.
  await cancelNotice(id);
}

async function forget(isGone: (medicineId: string) => boolean) {
  const entries = await readEntries();
  const gone = entries.filter(({ id }) => isGone(id));
  if (gone.length === 0) return;
  for (const entry of gone) await silence(entry);
  await writeEntries(entries.filter(entry => !gone.includes(entry)));
}

/** Counts what changed the treatments, so that a list asked for before such a change isn't followed. */
let changes = 0;
export const treatmentChanges = () => changes;

/** Sets the first reminders of saved medicines, each with an alarm; fails in the end when some couldn't be set. */
export function startReminders(medicines: Dosing[]): Promise<void> {
  changes++;
  return inOwnTurn(async () => {
    const ids = medicines.map(({ medicine_id }) => String(medicine_id));
    await forget(id => ids.includes(id));
    for (const medicine of medicines) await plan(medicine, { hasAlarm: true });
    await giveNextDoses();
  });
}

/** Ends all reminders of deleted medicines. */
export function stopReminders(medicineIds: Numeric[]): Promise<void> {
  changes++;
  const ids = medicineIds.map(String);
  return inTurn(() => forget(id => ids.includes(id)));
}

/** Sets the next reminders of a medicine without an end, once those it has are over. */
export const renewDoses = (dosing: Dosing, lastDay: string | undefined, look: Look) =>
  inOwnTurn(async () => {
    const entry = (await readEntries()).find(({ id }) => id === String(dosing.medicine_id));
    if (hasPassed(entry?.last_day ?? lastDay)) await plan(dosing, look);
    await giveNextDoses();
  });

/** Goes on with the reminders that the phone had no room for. Those that it has are used up in a few days. */
export const continueReminders = () => inOwnTurn(giveNextDoses);

/**
 * Makes the reminders fit the user's list of medicines: a deleted one falls silent, one without an end goes on, and
 * what an earlier sign-out silenced comes back. `changesBefore` is what `treatmentChanges` said before the list was
 * asked for.
 */
export const matchReminders = (medicines: Dosing[], changesBefore: number) =>
  inOwnTurn(async () => {
    if (changes !== changesBefore) return;
    const listed = new Set(medicines.map(({ medicine_id }) => String(medicine_id)));
    await forget(id => !listed.has(id));
    const entries = new Map((await readEntries()).map(entry => [entry.id, entry]));
    const silenced = await readSilenced();
    for (const medicine of medicines) {
      const entry = entries.get(String(medicine.medicine_id));
      const end = silenced[medicine.medicine_id];
      if (end && !entry) {
        await plan(medicine, { hasAlarm: true }, end);
        continue;
      }
      if (!isOn(medicine.continuous) || !hasPassed(entry?.last_day)) continue;
      // An older version didn't note until when it reminds: its reminders may still be waiting.
      if (entry && !entry.last_day) await forget(id => id === entry.id);
      await plan(medicine, { hasAlarm: false });
    }
    for (const id of listed) delete silenced[id];
    await writeSilenced(silenced);
    await giveNextDoses();
  });

/** Silences the phone for whoever has signed out. Must run while the list of reminders is still stored. */
export const endReminders = () =>
  inTurn(async () => {
    const entries = await readEntries();
    for (const { schedules } of entries) clearAlarms(schedules);
    await cancelAllNotifications();
    const silenced = await readSilenced();
    for (const { id, continuos, last_day, batch } of entries) {
      const isOver = hasPassed(last_day);
      if (!isOver && batch?.hasAlarm !== false) silenced[id] = new Date(last_day ?? 0).getTime();
      else if (isOn(continuos)) silenced[id] = 0;
    }
    await writeSilenced(silenced);
  });
