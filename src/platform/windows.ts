import { Platform } from 'react-native';

/**
 * A modal window on an iPhone. Such windows have to open and close one at a time, and from the inside out:
 * - a window opened over a screen or window that shows another one, or while one is moving, never appears;
 * - a window closed below another one, or below a system sheet, stays: it is invisible, and takes every touch.
 */
export type PhoneWindow = {
  /** The window that contains this one; undefined for a window of a screen. */
  holder?: PhoneWindow;
  isWanted: boolean;
  isShown: boolean;
  onMove: (isShown: boolean) => void;
};

/** An open system sheet or picker. */
type Sheet = { since: number; whenTouched?: () => void };

/** How long a window takes to open or close, with some margin. */
const MOVE_MS = 600;

/** Windows in the order requested. */
const windows = new Set<PhoneWindow>();
const sheets = new Set<Sheet>();
/** Actions that wait until all windows are closed. */
const acts: (() => void)[] = [];
let stillAt = 0;
let timer: ReturnType<typeof setTimeout> | undefined;

const shown = () => [...windows].filter(({ isShown }) => isShown);
const holdsNone = (holder?: PhoneWindow) => !shown().some(window => window.holder === holder);
/** Whether a window may be open. It closes together with the window that contains it. */
const mayStay = ({ isWanted, holder }: PhoneWindow): boolean =>
  isWanted && acts.length === 0 && (!holder || mayStay(holder));

const nextToClose = () => shown().find(window => !mayStay(window) && holdsNone(window));
const nextToOpen = () =>
  [...windows].find(
    window =>
      !window.isShown && mayStay(window) && window.holder?.isShown !== false && holdsNone(window.holder),
  );

function noteMove() {
  if (Platform.OS === 'ios') stillAt = Date.now() + MOVE_MS;
}

function moveNext() {
  clearTimeout(timer);
  if (sheets.size > 0) return;
  const rest = stillAt - Date.now();
  if (rest > 0) {
    timer = setTimeout(moveNext, rest);
    return;
  }
  const window = nextToClose() ?? nextToOpen();
  if (window) {
    window.isShown = !window.isShown;
    window.onMove(window.isShown);
  } else if (acts.length > 0) for (const act of acts.splice(0)) act();
  else return;
  noteMove();
  moveNext();
}

/** Opens or closes a window as soon as the phone can. */
export function setWanted(window: PhoneWindow, isWanted: boolean) {
  if (isWanted) windows.delete(window);
  windows.add(window);
  window.isWanted = isWanted;
  moveNext();
}

/** Forgets an unmounted window, which the phone closes by itself. */
export function dropWindow(window: PhoneWindow) {
  if (!windows.delete(window)) return;
  if (window.isShown) noteMove();
  moveNext();
}

/** Whether a window lies below another one or a system sheet: it would stay if its screen were removed now. */
export const areStacked = () => {
  const count = shown().length;
  return count > 1 || (count === 1 && sheets.size > 0);
};

/** Runs `act`, which removes a screen. If windows lie over one another, it closes them all first. */
export function withoutWindows(act: () => void) {
  if (!areStacked()) return act();
  acts.push(act);
  moveNext();
}

/**
 * Opens a system sheet or picker, and keeps all windows as they are until it is gone. An iPhone's share sheet
 * sometimes closes without settling its promise: then `whenTouched` runs at the next touch on the application.
 */
export async function openSheet<Answer>(open: () => Promise<Answer>, whenTouched?: () => void) {
  while (stillAt > Date.now()) await new Promise(done => setTimeout(done, stillAt - Date.now()));
  const answer = open();
  const sheet = { since: Date.now(), whenTouched };
  sheets.add(sheet);
  return answer.finally(() => endSheet(sheet));
}

function endSheet(sheet: Sheet) {
  if (!sheets.delete(sheet)) return;
  noteMove();
  moveNext();
}

/**
 * Call at each touch on the application. An open sheet would have taken the touch, so this ends all sheets except one
 * that is just opening.
 */
export function noteTouch() {
  for (const sheet of sheets) {
    if (Date.now() - sheet.since < MOVE_MS) continue;
    endSheet(sheet);
    sheet.whenTouched?.();
  }
}
