import { setAlarm } from '../platform/alarmLauncher';
import { showAlert } from '../platform/alert';
import { getItem, setItem } from '../platform/keyValueStore';
import { scheduleNotification } from '../platform/localNotifications';
import type { ReminderInfo, ScheduledTreatmentEntry } from '../types/treatments';
import type { Numeric } from '../types/values';
import { isOn } from '../utils/amounts';
import { ApiV2 } from './clients';
import { ErrorHandling } from './errorReport';

const SNOOZE_MS = 10 * 60_000;
/** How many days with doses get their reminders at once. */
const DAYS_AT_ONCE = 10;

const TITLE = 'Hora de tomar remédio!';
const question = ({ medicine_name }: ReminderInfo) => `Você já tomou o ${medicine_name}?`;

const report = (name: string, { message, stack }: Error) => ErrorHandling(name, message, stack);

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

/** Tells the treatments service whether a dose was taken. */
export async function sendRegister(
  { medicine_id, date_use, hour_use }: ReminderInfo,
  confirmed_use: 0 | 1,
): Promise<void> {
  const dose = { user_medicines_id: medicine_id, date_use, hour_use, confirmed_use };
  try {
    await ApiV2.post('/treatments-control/treatments-control', { arr_user_medicines_hours: [dose] });
  } catch (cause) {
    report('Erro enviar tratamentos', cause as Error);
    showAlert('Saluvia', 'não foi possível status do medicamento, verifique sua conexão');
  }
}

/** Reminds of the same dose once more, ten minutes from now. */
export async function setSnoozeMode(reminder: ReminderInfo): Promise<void> {
  try {
    await scheduleNotification({
      id: String(reminder.medicine_id),
      date: new Date(Date.now() + SNOOZE_MS),
      title: TITLE,
      message: question(reminder),
      payload: { ...reminder },
    });
  } catch (cause) {
    report('Erro soneca tratamentos', cause as Error);
  }
}

/** The data of a push message holds texts only: a list comes as '["08:00","20:00"]'. */
const readList = (list: unknown): string[] => String(list).match(/[\d:]+/g) ?? [];

/** How the renewed reminders show. */
type Look = { title: string; hasAlarm: boolean };

async function scheduleNextDoses(reminder: ReminderInfo, { title, hasAlarm }: Look) {
  const days = readList(reminder.days).map(Number);
  const arr_hours_range = readList(reminder.arr_hours_range);
  const dates = getDates(days, arr_hours_range, DAYS_AT_ONCE);
  const first = Number(await getItem('last_id_medicine')) || 0;
  // Taken before they are used: a batch that fails halfway must not leave its ids to the next one.
  await setItem('last_id_medicine', String(first + dates.length));

  const ids: string[] = [];
  for (const [index, date] of dates.entries()) {
    const id = String(first + index);
    const payload: ReminderInfo = {
      medicine_name: reminder.medicine_name,
      id,
      medicine_id: reminder.medicine_id,
      continuous: 1,
      last_day: dates.at(-1)?.toISOString(),
      days,
      arr_hours_range,
      date_use: [date.getFullYear(), date.getMonth() + 1, date.getDate()].join('-'),
      hour_use: [date.getHours(), date.getMinutes(), '00'].join(':'),
    };
    await scheduleNotification({ id, date, title, message: question(reminder), payload: { ...payload } });
    if (hasAlarm) setAlarm(id, date.getTime());
    ids.push(id);
  }

  const stored = await getItem('@Saluvia: my_schedule_treatments');
  if (!stored) return;
  const entries: ScheduledTreatmentEntry[] = JSON.parse(stored);
  entries.find(({ id }) => String(id) === String(reminder.medicine_id))?.schedules.push(...ids);
  await setItem('@Saluvia: my_schedule_treatments', JSON.stringify(entries));
}

/** One batch after the other, since they share the count of ids and the list of entries. */
let lastBatch: Promise<unknown> = Promise.resolve();

/** Sets the next reminders of a medicine that is taken without an end. */
export function renewReminders(reminder: ReminderInfo, look: Look): Promise<void> {
  const batch = lastBatch.then(() => scheduleNextDoses(reminder, look));
  lastBatch = batch.catch(() => undefined);
  return batch;
}

/** Asks whether a dose was taken, and renews its medicine's reminders when this was the last one. */
export async function askAboutDose(reminder: ReminderInfo, look: Look = { title: TITLE, hasAlarm: false }) {
  const answerNo = () => {
    sendRegister(reminder, 0);
    setSnoozeMode(reminder);
  };
  showAlert('Hora de tomar medicamento!', question(reminder), [
    { text: 'Não', style: 'cancel', onPress: answerNo },
    { text: 'Sim', onPress: () => void sendRegister(reminder, 1) },
  ]);
  const isLast = new Date(reminder.last_day ?? '').getTime() <= Date.now();
  if (isOn(reminder.continuous) && isLast) await renewReminders(reminder, look);
}
