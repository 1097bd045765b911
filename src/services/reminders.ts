import { showAlert } from '../platform/alert';
import { type OpenedNotice, scheduleNotification } from '../platform/localNotifications';
import type { ReminderInfo } from '../types/treatments';
import { isOn } from '../utils/amounts';
import { ApiV2 } from './clients';
import { continueReminders, doseQuestion, type Look, renewDoses, TITLE } from './doseSchedule';
import { reportError } from './errorReport';
import { perSession } from './session';
import { readSilenced } from './silencedMedicines';
import { loadTreatments } from './treatments';
import { getUserId } from './userData';

const SNOOZE_MS = 10 * 60_000;
/** How long a booking's notice can be read before its screen opens. */
const READING_MS = 2200;

const session = perSession(() => ({ hasList: false }));

/** Restores reminders that a sign-out silenced, by loading the user's treatments. */
async function bringBackSilenced() {
  const own = session();
  if (own.hasList || !(await getUserId()) || Object.keys(await readSilenced()).length === 0) return;
  await loadTreatments();
  own.hasList = true;
}

/** Sets the reminders that are due next; for each sign-in, and each time that the application comes to the front. */
export const topUpReminders = () =>
  Promise.all([continueReminders(), bringBackSilenced()]).catch(cause =>
    reportError('Erro renovar lembretes', cause),
  );

/** Tells the treatments service whether a dose was taken. */
export async function sendRegister(
  { medicine_id, date_use, hour_use }: ReminderInfo,
  confirmed_use: 0 | 1,
): Promise<void> {
  topUpReminders();
  const dose = { user_medicines_id: medicine_id, date_use, hour_use, confirmed_use };
  try {
    await ApiV2.post('/treatments-control/treatments-control', { arr_user_medicines_hours: [dose] });
  } catch (cause) {
    reportError('Erro enviar tratamentos', cause);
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
      message: doseQuestion(reminder),
      payload: { ...reminder },
      isDose: true,
    });
  } catch (cause) {
    reportError('Erro soneca tratamentos', cause);
  }
}

/** The data of a push message holds texts only: a list comes as '["08:00","20:00"]'. */
const readTexts = (list: unknown): string[] => String(list).match(/[\d:]+/g) ?? [];

/** Sets the next reminders of a medicine that is taken without an end, once its last one is over. */
export async function renewReminders(reminder: ReminderInfo, look: Look): Promise<void> {
  const dosing = {
    medicine_id: reminder.medicine_id,
    medicine_name: reminder.medicine_name,
    continuous: 1,
    days: readTexts(reminder.days).map(Number),
    arr_hours_range: readTexts(reminder.arr_hours_range),
  };
  await renewDoses(dosing, reminder.last_day, look);
}

/** Asks whether a dose was taken, and renews its medicine's reminders when this was the last one. */
export async function askAboutDose(reminder: ReminderInfo, look: Look = { hasAlarm: false }) {
  const answerNo = () => {
    sendRegister(reminder, 0);
    setSnoozeMode(reminder);
  };
  showAlert('Hora de tomar medicamento!', doseQuestion(reminder), [
    { text: 'Não', style: 'cancel', onPress: answerNo },
    { text: 'Sim', onPress: () => void sendRegister(reminder, 1) },
  ]);
  const isLast = new Date(reminder.last_day ?? '').getTime() <= Date.now();
  if (isOn(reminder.continuous) && isLast) await renewReminders(reminder, look);
}

/** What a booking's notice opens, by the flag in its payload. */
const bookingScreens = [
  ['exam', 'ExamAppointments'],
  ['vaccine', 'VaccineAppointments'],
  ['appointment', 'MySettings'],
] as const;

export type BookingScreen = (typeof bookingScreens)[number][1];

/** Follows a tap on one of the phone's own notices: a booking's opens its screen, a reminder asks about the dose. */
export function openNotice(
  { title, message, payload, isTapped }: OpenedNotice,
  openScreen: (name: BookingScreen) => void,
) {
  const booking = bookingScreens.find(([flag]) => payload?.[flag]);
  if (booking) {
    showAlert(title, message);
    if (isTapped) setTimeout(() => openScreen(booking[1]), READING_MS);
  } else if (payload?.medicine_id) {
    askAboutDose(payload as unknown as ReminderInfo).catch(cause =>
      reportError('Erro renovar lembretes', cause),
    );
  }
}
