import { clearAlarm, setAlarm } from '../platform/alarmLauncher';
import { getItem, setItem } from '../platform/keyValueStore';
import {
  cancelAllNotifications,
  cancelNotification,
  scheduleNotification,
} from '../platform/localNotifications';
import type { ReminderInfo, ScheduledTreatmentEntry } from '../types/treatments';
import type { Numeric } from '../types/values';
import { isOn } from '../utils/amounts';

/** Of a medicine without an end: how many days with doses get their reminders at once. */
const DAYS_AT_ONCE = 10;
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
  /** Of a medicine with an end: how many days with doses it has. */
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
/** Grows when somebody signs out, so that what is under way stops. */
let session = 0;
/** The one in which the job under way began. */
let ownSession = 0;

/** One job after the other, since they share the count of ids and the list of entries. */
function inTurn<Result>(job: () => Promise<Result>): Promise<Result> {
  const turn = lastTurn.then(job);
  lastTurn = turn.catch(() => undefined);
  return turn;
}

/** The job of a user who has left meanwhile isn't done. */
const inTurnOf = (userId: Numeric | null | undefined, job: () => Promise<void>) =>
  inTurn(async () => {
    ownSession = session;
    if (userId && String(userId) === (await getItem('@Saluvia: user_id'))) await job();
  });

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

/** Notes the ids before they are used: what fails halfway can still be cancelled, and nothing takes its ids. */
async function reserve({ medicine_id, continuous }: Dosing, dates: Date[]): Promise<number> {
  const first = Number(await getItem(NEXT_ID)) || 0;
  await setItem(NEXT_ID, String(first + dates.length));
  const entries = await readEntries();
  let entry = entries.find(({ id }) => id === String(medicine_id));
  if (!entry) {
    entry = { id: String(medicine_id), continuos: isOn(continuous) ? 1 : 0, schedules: [] };
    entries.push(entry);
  }
  entry.schedules.push(...dates.map((_, index) => String(first + index)));
  entry.last_day = dates.at(-1)?.toISOString();
  await writeEntries(entries);
  return first;
}

/** Sets the next reminders of a medicine; fails after the last one when some couldn't be set. */
async function scheduleDoses(dosing: Dosing, { title = TITLE, hasAlarm }: Look) {
  const { medicine_id, medicine_name, days, arr_hours_range } = dosing;
  const isContinuous = isOn(dosing.continuous);
  const dates = getDates(days, arr_hours_range, isContinuous ? DAYS_AT_ONCE : (dosing.number_days ?? 0));
  const first = await reserve(dosing, dates);
  let failure: unknown;
  for (const [index, date] of dates.entries()) {
    if (ownSession !== session) return;
    const id = String(first + index);
    const payload: ReminderInfo = {
      id,
      medicine_name,
      medicine_id,
      continuous: isContinuous ? 1 : 0,
      date_use: [date.getFullYear(), date.getMonth() + 1, date.getDate()].join('-'),
      hour_use: [date.getHours(), date.getMinutes(), '00'].join(':'),
      ...(isContinuous && { last_day: dates.at(-1)?.toISOString(), days, arr_hours_range }),
    };
    try {
      if (hasAlarm) setAlarm(id, date.getTime());
    } catch (cause) {
      // The system may allow no exact alarms, or no more of them: the notice still comes.
      failure ??= cause;
    }
    try {
      await scheduleNotification({
        id,
        date,
        title,
        message: doseQuestion(dosing),
        payload: { ...payload },
        isSticky: true,
      });
    } catch (cause) {
      failure ??= cause;
    }
  }
  if (failure) throw failure;
}

/** One that can't be cancelled doesn't keep the others. */
function clearAlarms({ schedules }: ScheduledTreatmentEntry) {
  for (const id of schedules) {
    try {
      clearAlarm(id);
    } catch (cause) {
      console.log('clearAlarm', cause);
    }
  }
}

async function silence(entry: ScheduledTreatmentEntry) {
  clearAlarms(entry);
  // Who asks again after a "Não" does so under the medicine's own id.
  for (const notice of [...entry.schedules, entry.id]) {
    await cancelNotification(notice).catch(cause => console.log('cancelNotification', cause));
  }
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
export function startReminders(userId: Numeric | null | undefined, medicines: Dosing[]): Promise<void> {
  changes++;
  return inTurnOf(userId, async () => {
    const ids = medicines.map(({ medicine_id }) => String(medicine_id));
    await forget(id => ids.includes(id));
    let failure: unknown;
    for (const medicine of medicines) {
      await scheduleDoses(medicine, { hasAlarm: true }).catch(cause => {
        failure ??= cause;
      });
    }
    if (failure) throw failure;
  });
}

/** Ends all reminders of deleted medicines. */
export function stopReminders(medicineIds: Numeric[]): Promise<void> {
  changes++;
  const ids = medicineIds.map(String);
  return inTurn(() => forget(id => ids.includes(id)));
}

/** Sets the next reminders of a medicine without an end, once those it has are over. */
export const renewDoses = (userId: Numeric | null, dosing: Dosing, lastDay: string | undefined, look: Look) =>
  inTurnOf(userId, async () => {
    const entry = (await readEntries()).find(({ id }) => id === String(dosing.medicine_id));
    if (hasPassed(entry?.last_day ?? lastDay)) await scheduleDoses(dosing, look);
  });

/**
 * Makes the reminders fit the user's list of medicines: a deleted one falls silent, one without an end goes on.
 * `changesBefore` is what `treatmentChanges` said before the list was asked for.
 */
export const matchReminders = (userId: Numeric | null, medicines: Dosing[], changesBefore: number) =>
  inTurnOf(userId, async () => {
    if (changes !== changesBefore) return;
    const listed = new Set(medicines.map(({ medicine_id }) => String(medicine_id)));
    await forget(id => !listed.has(id));
    const entries = new Map((await readEntries()).map(entry => [entry.id, entry]));
    for (const medicine of medicines) {
      const entry = entries.get(String(medicine.medicine_id));
      if (!isOn(medicine.continuous) || !hasPassed(entry?.last_day)) continue;
      // An older version didn't note until when it reminds: its reminders may still be waiting.
      if (entry && !entry.last_day) await forget(id => id === entry.id);
      await scheduleDoses(medicine, { hasAlarm: false });
    }
  });

/** Silences the phone for whoever signs out. Must run while the list of reminders is still stored. */
export function endReminders(): Promise<void> {
  session++;
  return inTurn(async () => {
    for (const entry of await readEntries()) clearAlarms(entry);
    await cancelAllNotifications();
  });
}
