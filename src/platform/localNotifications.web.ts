import type { LocalNotification, OpenedNotice } from './localNotifications';

export type { LocalNotification, OpenedNotice };

const KEY = 'saluvia.notices';
/** How often a waiting notice looks at the clock: timers stand still while the computer sleeps. */
const LOOK_MS = 60_000;
/** Notices that are later than this are dropped: otherwise a dozen questions would come after a weekend. */
const LATEST_MS = 60 * 60_000;

const timers = new Map<string, ReturnType<typeof setTimeout>>();
let open: (notice: OpenedNotice) => void = () => undefined;

/**
 * All pending notices, until their latest change is stored. Thousands of doses may be set in a row, and storing after
 * each would freeze the page.
 */
let unsaved: LocalNotification[] | undefined;

/** Reads the pending notices, which survive a reload of the page. */
const read = (): LocalNotification[] => unsaved ?? JSON.parse(globalThis.localStorage?.getItem(KEY) ?? '[]');

function write(notices: LocalNotification[]) {
  if (!unsaved) setTimeout(save);
  unsaved = notices;
}

function save() {
  const notices = unsaved;
  unsaved = undefined;
  try {
    if (notices) globalThis.localStorage?.setItem(KEY, JSON.stringify(notices));
  } catch (cause) {
    // The storage is full: reminders still come until the page is reloaded.
    console.log('saveNotices', cause);
  }
}

function wait(notice: LocalNotification) {
  const timeLeft = () => new Date(notice.date).getTime() - Date.now();
  const look = () => {
    if (timeLeft() > 0) return wait(notice);
    cancelNotification(notice.id);
    if (timeLeft() >= -LATEST_MS) open({ ...notice, isTapped: false });
  };
  timers.set(notice.id, setTimeout(look, Math.min(timeLeft(), LOOK_MS)));
}

/** Browsers show no notice: if the page is open when it is due, the listener of `onNoticeOpened` gets it. */
export async function scheduleNotification(notice: LocalNotification) {
  await cancelNotification(notice.id);
  write([...read(), notice]);
  wait(notice);
}

export async function cancelNotification(id: string) {
  clearTimeout(timers.get(id));
  timers.delete(id);
  write(read().filter(notice => notice.id !== id));
}

export async function cancelAllNotifications() {
  for (const timer of timers.values()) clearTimeout(timer);
  timers.clear();
  unsaved = undefined;
  globalThis.localStorage?.removeItem(KEY);
}

export function onNoticeOpened(listener: typeof open) {
  open = listener;
  // Notices that came due while no page was open are dropped.
  const waiting = read().filter(({ date }) => new Date(date).getTime() > Date.now());
  write(waiting);
  for (const notice of waiting) if (!timers.has(notice.id)) wait(notice);
  return () => {
    open = () => undefined;
  };
}
