import type { LocalNotification } from './localNotifications';

export type { LocalNotification };

const waiting = new Map<string, ReturnType<typeof setTimeout>>();
const shown = new Map<string, Notification>();

/** The longest wait that a browser's timer keeps, some 24 days. */
const LONGEST_WAIT_MS = 2 ** 31 - 1;

/** A browser shows notices only while the page is open, and only if the user allowed them. */
export async function scheduleNotification({ id, date, title, message }: LocalNotification) {
  const wait = date.getTime() - Date.now();
  await cancelNotification(id);
  if (wait < 0 || wait > LONGEST_WAIT_MS) return;
  waiting.set(
    id,
    setTimeout(() => {
      waiting.delete(id);
      if (Notification.permission === 'granted') shown.set(id, new Notification(title, { body: message }));
    }, wait),
  );
}

export async function cancelNotification(id: string) {
  clearTimeout(waiting.get(id));
  waiting.delete(id);
  shown.get(id)?.close();
  shown.delete(id);
}

export async function cancelAllNotifications() {
  for (const id of [...waiting.keys(), ...shown.keys()]) await cancelNotification(id);
}
