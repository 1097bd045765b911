import dayjs from 'dayjs';
import { clearAlarm, restoreReminders, setAlarm } from '../platform/alarmLauncher';
import { platformName } from '../platform/device';
import { getItem, setItem } from '../platform/keyValueStore';
import {
  cancelAllNotifications,
  cancelNotification,
  scheduleNotification,
} from '../platform/localNotifications';
import { hasPushPermission } from '../platform/pushMessaging';
import type { ReminderBatch, ReminderInfo, ScheduledTreatmentEntry } from '../types/treatments';
import type { Numeric } from '../types/values';
import { isOn } from '../utils/amounts';
import { inSession, perSession } from './session';
import { readSilenced, writeSilenced } from './silencedMedicines';

/** For a medicine without an end: on how many days with doses an alarm rings, too. */
const DAYS_WITH_ALARM = 10;
/** For a medicine without an end: how many days with doses are planned ahead. */
const DAYS_PLANNED = 60;
/** For a medicine without an end: further doses are planned once the last one is no more than this many days away. */
const DAYS_LEFT = 30;
/**
 * The longest treatment that can be typed; the service may send longer ones. All doses are stored in one row. Android
 * can't read a row above 2 MB, so after too long a treatment no reminder could be set any more.
 */
const MOST_DAYS = 999;
/**
 * How many doses, of all medicines together, are scheduled on the phone at a time. An iPhone keeps 64 notices of an
 * application and silently drops the others; Android fails at 500 alarms, and a dose takes two. The rest is for
 * notices of bookings.
 */
const DOSES_GIVEN = platformName === 'ios' ? 50 : 200;
const DAY_MS = 24 * 3_600_000;
const ENTRIES = '@Saluvia: my_schedule_treatments';
/** The next free id of a reminder. Kept after a sign-out, since a notice may remain, too. */
const NEXT_ID = 'last_id_medicine';

export const TITLE = 'Hora de tomar remédio!';
export const doseQuestion = ({ medicine_name }: Pick<ReminderInfo, 'medicine_name'>) =>
  `Você já tomou o ${medicine_name}?`;

/** What the reminders of a medicine are made from. */
export type Dosing = Pick<ReminderInfo, 'medicine_id' | 'medicine_name' | 'continuous'> & {
  /** A flag for each weekday, Sunday first. */
  days: Numeric[];
  arr_hours_range: string[];
  /** How many days with doses the treatment has; omitted if it has no end. */
  number_days?: number;
};

/** How reminders show. */
export type Look = { title?: string; hasAlarm: boolean };

/**
 * The dose times from now on, until `count` days with doses are found.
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
/** A new object for each session, to compare by. */
const session = perSession(() => ({}));
/** The session of the running job: `giveNextDoses` stops once it has ended. */
let ownSession = session();

/** Runs jobs one after the other, since they share the next id and the list of entries. */
function inTurn<Result>(job: () => Promise<Result>): Promise<Result> {
  const turn = lastTurn.then(job);
  lastTurn = turn.catch(() => undefined);
  return turn;
}

/** Runs a job for the signed-in user. If the session ends first, the job is skipped and the promise never settles. */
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
  // Older versions stored a single `batch`, or none, and put the ids of a renewal into the list as a list of their own.
  return stored.map(({ batch, ...entry }: ScheduledTreatmentEntry & { batch?: ReminderBatch }) => ({
    ...entry,
    id: String(entry.id),
    schedules: [entry.schedules ?? []].flat(3).map(String),
    batches: entry.batches ?? [batch ?? []].flat(),
  }));
}

const findEntry = async ({ medicine_id }: Dosing) =>
  (await readEntries()).find(({ id }) => id === String(medicine_id));

const writeEntries = (entries: ScheduledTreatmentEntry[]) => setItem(ENTRIES, JSON.stringify(entries));

const hasPassed = (lastDay?: string) => !(new Date(lastDay ?? 0).getTime() > Date.now());

/** The doses of a batch that are still to come. */
const pendingDoses = ({ first, times }: ReminderBatch) =>
  times.map((time, place) => ({ id: String(first + place), time })).filter(({ time }) => time > Date.now());

/** The next dose times, in milliseconds and in order, on `count` days with doses. */
const nextDoses = ({ days, arr_hours_range }: Dosing, count: number) =>
  getDates(days, arr_hours_range, count)
    .map(Number)
    .sort((one, other) => one - other);

/** The doses that a new treatment begins with. */
const firstDoses = (dosing: Dosing) =>
  nextDoses(dosing, isOn(dosing.continuous) ? DAYS_WITH_ALARM : Math.min(dosing.number_days ?? 0, MOST_DAYS));

/**
 * Stores a medicine's reminders for the doses at `times` before any is scheduled on the phone: this way all can be
 * cancelled, and their ids aren't used twice.
 */
async function plan(dosing: Dosing, { title = TITLE, hasAlarm }: Look, times: number[]) {
  if (times.length === 0) return;
  const { medicine_id, medicine_name, days, arr_hours_range } = dosing;
  const isContinuous = isOn(dosing.continuous);
  const last_day = new Date(times[times.length - 1]).toISOString();
  const first = Number(await getItem(NEXT_ID)) || 0;
  await setItem(NEXT_ID, String(first + times.length));

  const entries = await readEntries();
  let entry = entries.find(({ id }) => id === String(medicine_id));
  if (!entry) {
    entry = { id: String(medicine_id), continuos: isContinuous ? 1 : 0, schedules: [], batches: [] };
    entries.push(entry);
  }
  entry.schedules.push(...times.map((_, index) => String(first + index)));
  entry.last_day = last_day;
  entry.batches = entry.batches.filter(batch => pendingDoses(batch).length > 0);
  entry.batches.push({
    first,
    times,
    given: 0,
    title,
    hasAlarm,
    reminder: {
      medicine_name,
      medicine_id,
      continuous: isContinuous ? 1 : 0,
      ...(isContinuous && { last_day, days, arr_hours_range }),
    },
  });
  await writeEntries(entries);
}

/** Schedules the alarm and the notice of a dose on the phone, and returns their errors instead of throwing them. */
async function giveDose({ first, times, title, hasAlarm, reminder }: ReminderBatch, place: number) {
  const id = String(first + place);
  const date = new Date(times[place]);
  const payload: ReminderInfo = {
    id,
    ...reminder,
    date_use: [date.getFullYear(), date.getMonth() + 1, date.getDate()].join('-'),
    hour_use: [date.getHours(), date.getMinutes(), '00'].join(':'),
  };
  const failures: { alarm?: unknown; notice?: unknown } = {};
  try {
    if (hasAlarm) setAlarm(id, date.getTime());
  } catch (cause) {
    // The system may allow no exact alarms, or no more of them: the notice still comes.
    failures.alarm = cause;
  }
  try {
    const message = doseQuestion(reminder);
    await scheduleNotification({ id, date, title, message, payload: { ...payload }, isDose: true });
  } catch (cause) {
    failures.notice = cause;
  }
  return failures;
}

/** Whether `restoreReminders` has run since the application started. */
let isRestored = false;

/**
 * Schedules the soonest doses of all medicines on the phone, and cancels later ones to make room. If a dose fails, the
 * others are still scheduled before it throws.
 */
async function giveNextDoses() {
  if (!isRestored) await restoreReminders();
  isRestored = true;
  const entries = await readEntries();
  const batches = entries.flatMap(entry => entry.batches);
  if (platformName === 'ios' && !(await hasPushPermission())) {
    // An iPhone drops notices that it may not show: once it may, all doses have to be scheduled again.
    for (const batch of batches) batch.given = 0;
    return writeEntries(entries);
  }
  const next = batches
    .flatMap(batch => batch.times.map((time, place) => ({ batch, time, place })))
    .filter(({ time }) => time > Date.now())
    .sort((one, other) => one.time - other.time)
    .slice(0, DOSES_GIVEN);
  const ends = new Map(next.map(({ batch, place }) => [batch, place + 1]));

  const displaced: string[] = [];
  for (const batch of batches) {
    const end = ends.get(batch) ?? 0;
    for (let place = end; place < batch.given; place++) {
      if (batch.times[place] > Date.now()) displaced.push(String(batch.first + place));
    }
    batch.given = Math.min(batch.given, end);
  }
  // Saved before cancelling: a cancelled dose that still counts as given would never be scheduled again.
  if (displaced.length) await writeEntries(entries);
  await cancel(displaced);

  const missing = next.filter(({ batch, place }) => place >= batch.given);
  if (!missing.length) return;
  let failure: unknown;
  for (const { batch, place } of missing) {
    if (ownSession !== session()) return;
    const { alarm, notice } = await giveDose(batch, place);
    failure ??= alarm ?? notice;
    // Doses from the first missing notice on don't count as given, so that the next time schedules them again.
    if (notice) ends.set(batch, Math.min(ends.get(batch) ?? 0, place));
  }
  for (const [batch, end] of ends) batch.given = end;
  await writeEntries(entries);
  if (failure) throw failure;
}

/** Clears all alarms, even if one of them fails. */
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
  // The notice that asks again after a "Não" has the medicine's own id.
  await cancelNotice(id);
}

async function forget(isGone: (medicineId: string) => boolean) {
  const entries = await readEntries();
  const gone = entries.filter(({ id }) => isGone(id));
  if (gone.length === 0) return;
  for (const entry of gone) await silence(entry);
  await writeEntries(entries.filter(entry => !gone.includes(entry)));
}

/** Counts changes of the treatments, so that `matchReminders` ignores a list requested before the latest change. */
let changes = 0;
export const treatmentChanges = () => changes;

/**
 * Sets the first reminders of saved medicines, each with an alarm. If one fails, the others are set before it throws.
 */
export function startReminders(medicines: Dosing[]): Promise<void> {
  changes++;
  return inOwnTurn(async () => {
    const ids = medicines.map(({ medicine_id }) => String(medicine_id));
    await forget(id => ids.includes(id));
    for (const medicine of medicines) await plan(medicine, { hasAlarm: true }, firstDoses(medicine));
    await giveNextDoses();
  });
}

/** Ends all reminders of deleted medicines. */
export function stopReminders(medicineIds: Numeric[]): Promise<void> {
  changes++;
  const ids = medicineIds.map(String);
  return inTurn(() => forget(id => ids.includes(id)));
}

/** Sets the next reminders of a medicine without an end, if its current ones are over. */
export const renewDoses = (dosing: Dosing, lastDay: string | undefined, look: Look) =>
  inOwnTurn(async () => {
    const entry = await findEntry(dosing);
    if (hasPassed(entry?.last_day ?? lastDay)) await plan(dosing, look, firstDoses(dosing));
    await giveNextDoses();
  });

/** When the last dose with an alarm is due, in milliseconds. Older versions set an alarm for each dose. */
const lastAlarm = ({ last_day, batches }: ScheduledTreatmentEntry) =>
  batches.length === 0
    ? new Date(last_day ?? 0).getTime()
    : Math.max(0, ...batches.filter(({ hasAlarm }) => hasAlarm).flatMap(({ times }) => times.at(-1) ?? 0));

/**
 * Cancels the reminders of a medicine without an end if they are planned at other times than they now should: the
 * service may have changed the hours, or the phone its time zone. Returns whether it did.
 */
async function silenceOutdated(entry: ScheduledTreatmentEntry, dosing: Dosing): Promise<boolean> {
  if (!isOn(dosing.continuous)) return false;
  // Before `pending`: a dose that comes due between these two lines isn't cancelled then, and keeps its notice.
  const listed = nextDoses(dosing, DAYS_PLANNED);
  const pending = entry.batches.flatMap(pendingDoses);
  // Without readable hours, the planned doses are all that is known.
  if (listed.length === 0) return false;
  if (entry.last_day && pending.every(({ time }, place) => time === listed[place])) return false;
  // Noted first: if the application is closed meanwhile, the next start loads the list of medicines and goes on.
  const silenced = await readSilenced();
  const alarmsEnd = dayjs(lastAlarm(entry)).endOf('day').valueOf();
  await writeSilenced({ ...silenced, [entry.id]: Math.max(alarmsEnd, silenced[entry.id] ?? 0) });
  const others = (await readEntries()).filter(({ id }) => id !== entry.id);
  await writeEntries([...others, { ...entry, last_day: undefined, batches: [] }]);
  // Without a `last_day`, which older versions didn't store, any reminder may still be scheduled.
  await cancel(entry.last_day ? pending.map(({ id }) => id) : entry.schedules);
  return true;
}

/** Plans the doses of a silenced medicine, and further ones of a medicine without an end if few are left. */
async function planFurther(dosing: Dosing) {
  const entry = await findEntry(dosing);
  if (!entry || (await silenceOutdated(entry, dosing))) {
    const alarmsEnd = (await readSilenced())[dosing.medicine_id] ?? 0;
    const withAlarm = firstDoses(dosing).filter(time => time <= alarmsEnd);
    await plan(dosing, { hasAlarm: true }, withAlarm);
  }
  if (!isOn(dosing.continuous)) return;
  const last = new Date((await findEntry(dosing))?.last_day ?? 0).getTime();
  if (last > Date.now() + DAYS_LEFT * DAY_MS) return;
  const times = nextDoses(dosing, DAYS_PLANNED).filter(time => time > last);
  await plan(dosing, { hasAlarm: false }, times);
}

/**
 * Plans further reminders of medicines without an end, and schedules the next ones, since those on the phone may last
 * only a few days.
 */
export const continueReminders = () =>
  inOwnTurn(async () => {
    for (const { batches } of await readEntries()) {
      const reminder = batches.at(-1)?.reminder;
      // Only the reminders of a medicine without an end know its days and hours.
      if (reminder?.days && reminder.arr_hours_range) await planFurther(reminder as Dosing);
    }
    await giveNextDoses();
  });

/**
 * Makes the reminders match the user's list of medicines: ends those of deleted medicines, renews those without an end,
 * and restores those that a sign-out silenced. `changesBefore` is what `treatmentChanges` returned before the list was
 * requested.
 */
export const matchReminders = (medicines: Dosing[], changesBefore: number) =>
  inOwnTurn(async () => {
    if (changes !== changesBefore) return;
    const listed = new Set(medicines.map(({ medicine_id }) => String(medicine_id)));
    await forget(id => !listed.has(id));
    for (const medicine of medicines) await planFurther(medicine);
    const silenced = await readSilenced();
    for (const id of listed) delete silenced[id];
    await writeSilenced(silenced);
    await giveNextDoses();
  });

/**
 * Ends all reminders at a sign-out, and notes which ones return with their user. Must run while the list of reminders
 * is still stored.
 */
export const endReminders = () =>
  inTurn(async () => {
    const entries = await readEntries();
    // If the application is closed before the list is removed, the next start schedules them again.
    for (const { batches } of entries) for (const batch of batches) batch.given = 0;
    await writeEntries(entries).catch(cause => console.log('endReminders', cause));
    for (const { schedules } of entries) clearAlarms(schedules);
    await cancelAllNotifications();
    const silenced = await readSilenced();
    for (const entry of entries) {
      const alarmsEnd = lastAlarm(entry);
      if (isOn(entry.continuos) || alarmsEnd > Date.now()) silenced[entry.id] = alarmsEnd;
    }
    await writeSilenced(silenced);
  });
