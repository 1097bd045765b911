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

/** Whether the entry before this one is ours, too: they all have the page's address. Older browsers don't tell. */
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
    // A page reloaded while it noted a step has fewer entries than it believes: never leave it by mistake.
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
 * A step noted while the page is being reloaded confuses the browser about its own history, and the reloaded page
 * would be left by mistake. A page that stays after all, since the address was a download, goes on a little later.
 */
let unloading = false;
window.addEventListener('beforeunload', () => {
  unloading = true;
  setTimeout(() => {
    unloading = false;
    alignHistory();
  }, 2000);
});

/** A dialog that closes and a screen that opens in one press are one change. */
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
