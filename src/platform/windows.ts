import { Platform } from 'react-native';

/**
 * The order in which an iPhone's windows come and go. It lays each over the window that holds it, or over the screen,
 * and one at a time: another one that comes meanwhile, or while one moves, never shows. One that closes below another
 * window, or below one of the phone's own sheets, stays: nobody sees it, and it takes every touch from then on.
 */
export type PhoneWindow = {
  /** The window that it lies in; none for those over a screen. */
  holder?: PhoneWindow;
  isWanted: boolean;
  isShown: boolean;
  onMove: (isShown: boolean) => void;
};

/** One of the phone's own sheets or pickers. */
type Sheet = { since: number; whenTouched?: () => void };

/** How long a window takes to come or to go, with some room. */
const MOVE_MS = 600;

/** The last one wanted at the end. */
const windows = new Set<PhoneWindow>();
const sheets = new Set<Sheet>();
/** What is to be done once no window is left. */
const acts: (() => void)[] = [];
let stillAt = 0;
let timer: ReturnType<typeof setTimeout> | undefined;

const shown = () => [...windows].filter(({ isShown }) => isShown);
const holdsNone = (holder?: PhoneWindow) => !shown().some(window => window.holder === holder);
/** What lies in a window goes with it. */
const mayStay = ({ isWanted, holder }: PhoneWindow): boolean =>
  isWanted && acts.length === 0 && (!holder || mayStay(holder));

const nextToGo = () => shown().find(window => !mayStay(window) && holdsNone(window));
const nextToCome = () =>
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
  const window = nextToGo() ?? nextToCome();
  if (window) {
    window.isShown = !window.isShown;
    window.onMove(window.isShown);
  } else if (acts.length > 0) for (const act of acts.splice(0)) act();
  else return;
  noteMove();
  moveNext();
}

/** Shows or closes a window as soon as the phone can. */
export function setWanted(window: PhoneWindow, isWanted: boolean) {
  if (isWanted) windows.delete(window);
  windows.add(window);
  window.isWanted = isWanted;
  moveNext();
}

/** For a window that goes with its screen. */
export function dropWindow(window: PhoneWindow) {
  if (!windows.delete(window)) return;
  if (window.isShown) noteMove();
  moveNext();
}

/** Whether a screen that goes now would leave a window behind. */
export const areStacked = () => {
  const count = shown().length;
  return count > 1 || (count === 1 && sheets.size > 0);
};

/** Does what takes a screen away; windows that lie over one another go first. */
export function withoutWindows(act: () => void) {
  if (!areStacked()) return act();
  acts.push(act);
  moveNext();
}

/**
 * Opens one of the phone's own sheets or pickers, which stops all windows until it is gone. An iPhone's share sheet
 * sometimes goes without an answer: `whenTouched` runs when the application is touched again before there is one.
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

/** A touch on the application proves that no sheet lies over it, unless one is just coming. */
export function noteTouch() {
  for (const sheet of sheets) {
    if (Date.now() - sheet.since < MOVE_MS) continue;
    endSheet(sheet);
    sheet.whenTouched?.();
  }
}
