import type { LocalNotification, OpenedNotice } from './localNotifications';

export type { LocalNotification, OpenedNotice };

const KEY = 'saluvia.notices';
/** The longest wait that a browser's timer keeps, some 24 days. */
const LONGEST_WAIT_MS = 2 ** 31 - 1;

const timers = new Map<string, ReturnType<typeof setTimeout>>();
let open: (notice: OpenedNotice) => void = () => undefined;

/** What is still to be stored: thousands of doses set in a row are stored once, or the page would stand still. */
let unsaved: LocalNotification[] | undefined;

/** Kept over a reload of the page. */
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
    // No room left: this page still reminds, the next one won't.
    console.log('saveNotices', cause);
  }
}

function wait(notice: LocalNotification) {
  const time = new Date(notice.date).getTime() - Date.now();
  const goOn = () => {
    if (time > LONGEST_WAIT_MS) return wait(notice);
    cancelNotification(notice.id);
    open({ ...notice, isTapped: false });
  };
  timers.set(notice.id, setTimeout(goOn, Math.min(time, LONGEST_WAIT_MS)));
}

/** A browser tells of a notice only while the page is open: then its question shows at once. */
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
  // What came due while no page was open stays untold.
  const waiting = read().filter(({ date }) => new Date(date).getTime() > Date.now());
  write(waiting);
  for (const notice of waiting) if (!timers.has(notice.id)) wait(notice);
  return () => {
    open = () => undefined;
  };
}
