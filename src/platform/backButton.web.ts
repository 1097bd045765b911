/**
 * Makes the browser's Back button act like a phone's: it closes the open dialog, else goes one screen back,
 * else leaves the page. The browser's history holds one entry for each step that can be taken back, all with
 * the same address, so nothing of a screen's parameters ever shows there.
 */
const handlers: (() => boolean)[] = [];
let stepsBack = 0;
let goBack = () => {};

/** Which of our history entries the browser is at; entries of an earlier load of the page count too. */
const entry = (): number => window.history.state?.step ?? 0;
let current = entry();
let travelling = false;

/** Whether the previous history entry is ours, which means it has the page's address. True if the browser can't tell. */
function isBeforeOurs() {
  const { navigation } = window;
  if (!navigation) return true;
  const before = navigation.entries()[(navigation.currentEntry?.index ?? 0) - 1];
  return before?.url === window.location.href;
}

function alignHistory() {
  if (travelling || unloading) return;
  const wanted = handlers.length + stepsBack;
  while (current < wanted) {
    current += 1;
    window.history.pushState({ step: current }, '');
  }
  if (current > wanted) {
    // A page reloaded while it added an entry has fewer entries than `current` says. Going back would leave the page.
    if (!isBeforeOurs()) {
      current = wanted;
      window.history.replaceState({ step: current }, '');
    } else {
      travelling = true;
      window.history.back();
    }
  }
}

/**
 * True while the page is being left. An entry added during a reload confuses the browser's history, and Back would
 * then leave the reloaded page. A download fires `beforeunload` too, but the page stays: so this ends after a while.
 */
let unloading = false;
window.addEventListener('beforeunload', () => {
  unloading = true;
  setTimeout(() => {
    unloading = false;
    alignHistory();
  }, 2000);
});

/** Waits until a press has had all its effects: closing a dialog and opening a screen may cancel each other out. */
let timer: ReturnType<typeof setTimeout> | undefined;
function alignSoon() {
  clearTimeout(timer);
  timer = setTimeout(alignHistory);
}

window.addEventListener('popstate', () => {
  const pressedBack = !travelling && entry() < current;
  travelling = false;
  current = entry();
  if (pressedBack && !handlers.toReversed().some(handler => handler())) goBack();
  alignSoon();
});

export function onBackPress(handler: () => boolean) {
  handlers.push(handler);
  alignSoon();
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
    alignSoon();
  };
}

export function followNavigation(steps: number, back: () => void) {
  stepsBack = steps;
  goBack = back;
  alignSoon();
}
