/*
 * Checks how dose reminders are planned, scheduled, cancelled and restored, on a mocked iPhone
 * with a fixed clock. Tests start or match medicines, then compare the ids that reached the mocked
 * notice and alarm functions with the entries left in storage. Later tests replace the plain mocks
 * with a small simulated phone that delivers notices as the clock is moved on. Storage, clock and
 * call records are renewed before each test, but the module's job queue and change counter live
 * on, so tests read the counter through `treatmentChanges` instead of assuming its value.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { clearAlarm, setAlarm } from '../platform/alarmLauncher';
import { getItem, removeItem, setItem } from '../platform/keyValueStore';
import {
  cancelAllNotifications,
  cancelNotification,
  scheduleNotification,
} from '../platform/localNotifications';
import { hasPushPermission } from '../platform/pushMessaging';
import { until } from '../testing/until';
import type { ScheduledTreatmentEntry } from '../types/treatments';
import {
  continueReminders,
  endReminders,
  getDates,
  matchReminders,
  renewDoses,
  startReminders,
  stopReminders,
  treatmentChanges,
} from './doseSchedule';
import { endSession } from './session';

jest.mock('../platform/alarmLauncher');
// Read once, when `doseSchedule` loads: it sets the limit of scheduled doses and turns on the
// check for push permission, so a single test can't switch the platform.
jest.mock('../platform/device', () => ({ platformName: 'ios' }));
jest.mock('../platform/pushMessaging', () => ({ hasPushPermission: jest.fn(async () => true) }));
jest.mock('../platform/localNotifications', () => ({
  scheduleNotification: jest.fn(),
  cancelNotification: jest.fn(async () => undefined),
  cancelAllNotifications: jest.fn(async () => undefined),
}));

/**
 * Has to equal the iOS value of `DOSES_GIVEN`, which isn't exported.
 */
const DOSES_ON_IPHONE = 50;
const ENTRIES = '@Saluvia: my_schedule_treatments';
const everyDay = [1, 1, 1, 1, 1, 1, 1];
const twice = { days: everyDay, arr_hours_range: ['08:00:00', '20:00:00'] };
/**
 * Gives 5 doses at the clock set below: 20:00 today, then two on each of the next two days. Its id
 * is a text while the other medicine's is a number, as both kinds must match the stored text.
 */
const antibiotic = {
  ...twice,
  medicine_id: '900001',
  medicine_name: 'Amoxicilina',
  continuous: 0,
  number_days: 3,
};
/**
 * Its first plan has 10 days with doses, of which today has just 20:00 left: 1 + 9 × 2 = 19 doses,
 * the last on 18 March at 20:00.
 */
const forEver = { ...twice, medicine_id: 900002, medicine_name: 'Losartana', continuous: 1 };
const anHourLater = { ...forEver, arr_hours_range: ['09:00:00', '21:00:00'] };

const notices = () => jest.mocked(scheduleNotification).mock.calls.map(([notice]) => notice);
const ids = () => notices().map(({ id }) => id);
const alarms = () => jest.mocked(setAlarm).mock.calls.map(([id]) => id);
const silenced = () => jest.mocked(clearAlarm).mock.calls.map(([id]) => id);
const cancelled = () => jest.mocked(cancelNotification).mock.calls.map(([id]) => id);
/**
 * Parses the raw row, without the conversion of older shapes that `readEntries` does, so tests see
 * exactly what was stored.
 */
const entries = async (): Promise<ScheduledTreatmentEntry[]> => JSON.parse((await getItem(ENTRIES)) ?? '[]');

/**
 * The order matters: the session ends first, so that a running job stops at its next dose, and the
 * list is removed last, because `endReminders` reads from it which alarms to clear.
 */
const signOut = async () => {
  endSession();
  await endReminders();
  await removeItem(ENTRIES);
};

// The clock stands at 09:00:30 on 9 March 2026 (months count from 0), so today's 08:00 dose is
// over and 20:00 is to come. Timers stay real, so that asynchronous work still proceeds while the
// date stands still.
beforeEach(async () => {
  jest.clearAllMocks();
  // A Monday.
  jest.useFakeTimers({
    now: new Date(2026, 2, 9, 9, 0, 30),
    doNotFake: ['setTimeout', 'setImmediate', 'nextTick'],
  });
  await AsyncStorage.clear();
  // Without a stored user id, `inOwnTurn` skips its job and nothing would be scheduled.
  await setItem('@Saluvia: user_id', '101');
});
afterEach(() => jest.useRealTimers());

// Each row has weekdays (Sunday first), times, and the expected "day hour:minute" for two days
// with doses. In the third row, Monday's 08:30 is already over, so Wednesday the 11th and Monday
// the 16th are found. The last two rows must return at once, since a search for days that can't
// exist would go on forever.
test.each([
  ['what is left of today counts as a day', everyDay, ['08:00', '20:00'], ['9 20:0', '10 8:0', '10 20:0']],
  ['a dose of the current minute is skipped', everyDay, ['09:00'], ['10 9:0', '11 9:0']],
  ['only the weekdays that are on', [0, 1, 0, 1, 0, 0, 0], ['08:30:00'], ['11 8:30', '16 8:30']],
  ['no weekday at all', [0, 0, 0, 0, 0, 0, 0], ['08:00'], []],
  ['no readable time', everyDay, ['', '99:00'], []],
])('dose times: %s', (_, weekdays, times, expected) => {
  const dates = getDates(weekdays, times, 2);
  expect(dates.map(date => `${date.getDate()} ${date.getHours()}:${date.getMinutes()}`)).toEqual(expected);
});

test('each dose has a notice and an alarm; deleting a medicine cancels only its own', async () => {
  // Started together on purpose: the jobs have to take turns, or both would read the same next id
  // and overwrite each other's entry.
  await Promise.all([startReminders([antibiotic]), startReminders([forEver])]);
  expect(ids().slice(0, 5)).toEqual(['0', '1', '2', '3', '4']);
  expect(notices()[0]).toMatchObject({
    date: new Date(2026, 2, 9, 20),
    payload: { medicine_id: '900001', continuous: 0, date_use: '2026-3-9', hour_use: '20:0:00' },
  });
  expect(alarms()).toEqual(ids());
  expect(new Set(ids()).size).toBe(5 + 19);
  // The next free id, after 5 + 19 doses numbered from 0.
  expect(await getItem('last_id_medicine')).toBe('24');
  expect((await entries()).map(({ id, schedules }) => [id, schedules.length])).toEqual([
    ['900001', 5],
    ['900002', 19],
  ]);

  // Given as a number though stored as a text. The last cancelled id is the medicine's own, which
  // belongs to the notice that asks again.
  await stopReminders([900001]);
  expect(silenced()).toEqual(['0', '1', '2', '3', '4']);
  expect(cancelled()).toEqual(['0', '1', '2', '3', '4', '900001']);
  expect((await entries()).map(({ id }) => id)).toEqual(['900002']);
});

test('ids that an older version nested are cancelled too, and one failure doesn’t stop the others', async () => {
  // Swallows the two messages logged for the two failures below, one for the alarm and one for the
  // notice.
  jest.spyOn(console, 'log').mockReturnValueOnce();
  jest.spyOn(console, 'log').mockReturnValueOnce();
  await setItem(ENTRIES, JSON.stringify([{ id: 7, continuos: 1, schedules: ['1', ['2', '3']] }]));
  jest.mocked(clearAlarm).mockImplementationOnce(() => {
    throw new Error('no such alarm');
  });
  jest.mocked(cancelNotification).mockRejectedValueOnce(new Error('no such notice'));
  await stopReminders(['7']);
  expect(silenced()).toEqual(['1', '2', '3']);
  expect(cancelled()).toEqual(['1', '2', '3', '7']);
  expect(await entries()).toEqual([]);
});

test('a reminder that couldn’t be set is reported, can still be cancelled, and is set the next time', async () => {
  jest.mocked(scheduleNotification).mockRejectedValueOnce(new Error('too many'));
  await expect(startReminders([antibiotic])).rejects.toThrow('too many');
  expect(ids()).toHaveLength(5);
  // All five ids were stored before the first was scheduled, so the failed one can be cancelled as
  // well. As the failure is at the first place, the batch counts none as given, and the next run
  // starts again from id 0.
  expect((await entries())[0].schedules).toHaveLength(5);
  await continueReminders();
  expect(ids().slice(5)).toContain('0');
});

test('the list of doses never outgrows what one row of Android’s store can hold', async () => {
  // Capped at 999 days, this makes 1 + 998 × 2 = 1,997 doses; uncapped, it would be nearly
  // 200,000.
  await startReminders([{ ...antibiotic, number_days: 99_999 }]);
  expect((await getItem(ENTRIES))?.length).toBeLessThan(200_000);
});

test('a medicine without an end is renewed only once, after its last dose', async () => {
  const renew = () => renewDoses(forEver, new Date(2026, 2, 9, 8).toISOString(), { hasAlarm: false });
  // The second call finds the `last_day` that the first one stored, still ahead, and plans
  // nothing.
  await Promise.all([renew(), renew()]);
  expect(ids()).toHaveLength(19);
  expect(alarms()).toEqual([]);
  // Exactly the time of the last dose, which counts as passed. Ten full days follow, hence 20 more
  // doses.
  jest.setSystemTime(new Date(2026, 2, 18, 20, 0));
  await renew();
  expect(ids()).toHaveLength(19 + 20);
});

test('the reminders follow the list of treatments', async () => {
  await startReminders([antibiotic]);
  jest.mocked(scheduleNotification).mockClear();
  const before = treatmentChanges();
  await matchReminders([forEver], before);
  expect(silenced()).toEqual(['0', '1', '2', '3', '4']);
  // This medicine had no alarms to restore, so 60 days are planned without any: 119 doses, of
  // which the soonest 50 go to the phone. Matching the same list again adds none.
  expect(ids()).toHaveLength(DOSES_ON_IPHONE);
  await matchReminders([forEver], before);
  expect(ids()).toHaveLength(DOSES_ON_IPHONE);

  // A medicine saved after the list was requested: the list is ignored.
  await startReminders([antibiotic]);
  await matchReminders([forEver], before);
  expect(await entries()).toHaveLength(2);
});

test('signing out ends all reminders, also those still being set', async () => {
  let leaving: Promise<void> | undefined;
  // Signs out in the middle of scheduling the first dose. The running job then stops before its
  // second dose, and the job queued for the other medicine is skipped because its session is over.
  jest.mocked(scheduleNotification).mockImplementationOnce(async () => {
    startReminders([forEver]);
    leaving = signOut();
  });
  // Not awaited, since the promise of a job whose session has ended never settles.
  startReminders([antibiotic]);
  await until(() => leaving);
  await leaving;
  expect(ids()).toEqual(['0']);
  expect(silenced()).toContain('0');
});

test('reminders silenced by a sign-out return with their user, without past doses', async () => {
  const listed = { ...forEver, medicine_id: 900003 };
  await startReminders([antibiotic, listed]);
  await renewDoses(forEver, undefined, { hasAlarm: false });
  await signOut();
  // The time of each medicine's last dose with an alarm. A medicine without an end is noted even
  // with 0, which means that it returns without alarms.
  expect(JSON.parse((await getItem('silenced_medicines')) ?? '')).toEqual({
    900001: new Date(2026, 2, 11, 20).getTime(),
    900002: 0,
    900003: new Date(2026, 2, 18, 20).getTime(),
  });

  jest.clearAllMocks();
  jest.setSystemTime(new Date(2026, 2, 10, 12));
  await setItem('@Saluvia: user_id', '104');
  // Another user's list must neither restore the silenced medicines nor erase their notes.
  await matchReminders([{ ...antibiotic, medicine_id: 900009 }], treatmentChanges());
  expect(ids()).toEqual([]);

  await signOut();
  await setItem('@Saluvia: user_id', '101');
  await matchReminders([antibiotic, forEver, listed], treatmentChanges());
  const doses = (id: unknown) => notices().filter(({ payload }) => payload.medicine_id === id);
  // Three days counted from now would reach the 12th, but doses after the noted last alarm, on the
  // 11th at 20:00, are left out.
  expect(doses('900001').map(({ date }) => date.getDate())).toEqual([10, 11, 11]);
  const withAlarm = notices().filter(({ id }) => alarms().includes(id));
  // One dose left on the 10th and two on each day from the 11th to the 18th: 1 + 8 × 2 = 17.
  expect(withAlarm.filter(({ payload }) => payload.medicine_id === 900003)).toHaveLength(17);
  expect(withAlarm).toHaveLength(3 + 17);
  // Both go on after the last dose that had an alarm.
  for (const id of [900002, 900003]) expect(doses(id).at(-1)?.date.getDate()).toBeGreaterThan(18);
  expect(await getItem('silenced_medicines')).toBeNull();
});

test('a phone that allows no alarm still gets the notices, and the failure is reported', async () => {
  jest.mocked(setAlarm).mockImplementationOnce(() => {
    throw new Error('not allowed');
  });
  await expect(startReminders([antibiotic])).rejects.toThrow('not allowed');
  expect(ids()).toEqual(['0', '1', '2', '3', '4']);
});

test('an iPhone that may show no notices gets all of them once it may', async () => {
  jest.mocked(hasPushPermission).mockResolvedValueOnce(false);
  await startReminders([antibiotic]);
  expect(ids()).toEqual([]);
  await continueReminders();
  expect(ids()).toEqual(['0', '1', '2', '3', '4']);
  // A refusal in between has dropped them again.
  jest.mocked(hasPushPermission).mockResolvedValueOnce(false);
  await continueReminders();
  await continueReminders();
  expect(ids()).toHaveLength(10);
});

test('doses planned at other hours than the list’s are planned anew, and keep their alarms', async () => {
  await startReminders([forEver]);
  await continueReminders();
  const outdated = ids();
  jest.clearAllMocks();
  const unreadable = { ...forEver, arr_hours_range: [''] };
  // The first pass replans, the second finds the times equal, and the third has no readable hours
  // and so keeps the plan.
  for (const listed of [anHourLater, anHourLater, unreadable]) {
    await matchReminders([listed], treatmentChanges());
  }
  expect(cancelled()).toEqual(expect.arrayContaining(outdated));
  // The notice that asks again after a "Não" stays.
  expect(cancelled()).not.toContain('900002');
  expect(ids()).toHaveLength(DOSES_ON_IPHONE);
  expect(notices().map(({ date }) => date.getHours())).not.toContain(20);
  // The new last dose, at 21:00 on the 18th, is later than the old last alarm at 20:00. It keeps
  // its alarm because alarms are restored up to the end of that day.
  expect(alarms()).toHaveLength(19);
});

test('in another time zone, a medicine without an end is planned anew, with its alarms', async () => {
  await startReminders([forEver]);
  const [entry] = await entries();
  // Moves the stored times back by an hour, as if they had been planned in another zone, so they
  // no longer equal the times computed from the medicine's hours.
  for (const batch of entry.batches) batch.times = batch.times.map(time => time - 3_600_000);
  await setItem(ENTRIES, JSON.stringify([entry]));
  jest.clearAllMocks();
  await continueReminders();
  expect(new Set(notices().map(({ date }) => date.getHours()))).toEqual(new Set([8, 20]));
  expect(alarms()).toHaveLength(19);
});

/** Plays a phone that delivers its notices while its user is away. */
function playPhone() {
  const phone = new Map<string, number>();
  const seen = { most: 0, reminded: [] as number[] };
  jest.mocked(scheduleNotification).mockImplementation(async ({ id, date }) => {
    phone.set(id, date.getTime());
    seen.most = Math.max(seen.most, phone.size);
  });
  jest.mocked(cancelNotification).mockImplementation(async id => void phone.delete(id));
  /** Delivers the notices of the next `hours`, then opens the application. */
  const openAfter = async (hours: number) => {
    const now = Date.now() + hours * 3_600_000;
    for (const [id, time] of phone) {
      if (time > now) continue;
      seen.reminded.push(time);
      phone.delete(id);
    }
    jest.setSystemTime(now);
    await continueReminders();
  };
  return { phone, seen, openAfter };
}

test.each([
  ['a sign-out', endReminders, forEver, [8, 20]],
  ['a change of hours', () => matchReminders([anHourLater], treatmentChanges()), anHourLater, [9, 21]],
])(
  'if the application is closed during %s, the next start sets all reminders',
  async (_, job, listed, hours) => {
    // The job can't be stopped halfway, so the phone and the storage are copied at the first
    // cancellation, the job runs to its end, and both are then put back as they were copied.
    const { phone } = playPhone();
    await startReminders([forEver]);
    await continueReminders();
    // Closed once it has cancelled something on the phone: what follows is undone.
    let stored: [string, string][] | undefined;
    let left: [string, number][] = [];
    const closeAfter = async (cancel: () => void) => {
      cancel();
      if (stored) return;
      left = [...phone];
      // Awaited within the cancellation, for which the job itself waits, so the copy holds what
      // was saved before it.
      stored = (await AsyncStorage.multiGet(await AsyncStorage.getAllKeys())) as [string, string][];
    };
    jest.mocked(cancelNotification).mockImplementation(id => closeAfter(() => phone.delete(id)));
    jest.mocked(cancelAllNotifications).mockImplementation(() => closeAfter(() => phone.clear()));
    await job();
    await AsyncStorage.clear();
    await AsyncStorage.multiSet(stored ?? []);
    phone.clear();
    for (const [id, time] of left) phone.set(id, time);
    // Counts just the alarms set after the restart.
    jest.mocked(setAlarm).mockClear();

    await continueReminders();
    // Needed after a change of hours: the interrupted job had already emptied the entry's batches,
    // so `continueReminders` alone finds no days or hours to plan from. The noted end of the
    // alarms brings back 19 of them.
    await matchReminders([listed], treatmentChanges());
    expect(phone.size).toBe(DOSES_ON_IPHONE);
    expect(new Set([...phone.values()].map(time => new Date(time).getHours()))).toEqual(new Set(hours));
    expect(alarms()).toHaveLength(19);
  },
);

test('long treatments never schedule more notices than an iPhone keeps, and no dose is missed', async () => {
  const { seen, openAfter } = playPhone();
  const often = { ...antibiotic, arr_hours_range: ['06:00', '12:00', '18:00', '23:00'], number_days: 30 };
  const later = { ...often, medicine_id: 900003, arr_hours_range: ['20:00', '08:00'], number_days: 10 };
  const expected = getDates(often.days, often.arr_hours_range, 30);
  await startReminders([often]);
  await openAfter(50);
  // The first doses of `later` come before the last doses of `often` on the phone.
  expected.push(...getDates(later.days, later.arr_hours_range, 10));
  await startReminders([later]);
  // The longest gap is 150 hours, about 38 doses at six a day, so 50 notices last until the next
  // opening. In total the clock passes the end of both treatments.
  for (const hours of [150, 20, 150, 100, 150, 150]) await openAfter(hours);

  expect(seen.most).toBe(DOSES_ON_IPHONE);
  // Sorting without a comparer goes by text, which suits these times because all have 13 digits.
  expect(seen.reminded.sort()).toEqual(expected.map(date => date.getTime()).sort());
});

test.each([
  ['saved now', async () => startReminders([forEver])],
  [
    'saved by an earlier version',
    async () => {
      await startReminders([forEver]);
      const [{ batches, ...entry }] = await entries();
      // Puts the entry back with a single `batch` in place of the `batches` list, the shape that
      // `readEntries` has to convert.
      await setItem(ENTRIES, JSON.stringify([{ ...entry, batch: batches[0] }]));
    },
  ],
])('a medicine without an end, %s, reminds of each dose for months', async (_, save) => {
  const { seen, openAfter } = playPhone();
  const expected = getDates(everyDay, twice.arr_hours_range, 200).map(date => date.getTime());
  await save();
  for (let days = 0; days < 190; days += 24) {
    // Saving schedules just 19 doses, up to the 18th. This early opening fills the phone up to 50,
    // which is 25 days at two a day and outlasts the 23 days that follow.
    await openAfter(24);
    await openAfter(23 * 24);
  }
  const end = Date.now();
  expect(seen.reminded.sort()).toEqual(expected.filter(time => time <= end).sort());
});
