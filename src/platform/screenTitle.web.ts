/** A screen's code and data may come later than the screen. */
const PATIENCE_MS = 3000;
const STEP_MS = 150;

const heading = (part: ParentNode = document) =>
  [...part.querySelectorAll<HTMLElement>('[role="heading"], h1')].find(
    // Whether a box has a place is asked last: in a hidden tab, the browser would first lay out all of it.
    each => !each.closest('[aria-hidden="true"]') && each.textContent && each.offsetParent,
  );

function goOnAt(title: HTMLElement) {
  title.tabIndex = -1;
  title.style.outline = 'none';
  title.focus({ preventScroll: true });
}

let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * After another screen has opened: the page takes the name of its heading, and who uses a keyboard or a screen
 * reader goes on there. The former screen's focus is lost with it; a field that took it keeps it.
 */
export function followScreenTitle() {
  clearTimeout(timer);
  const end = Date.now() + PATIENCE_MS;
  const look = () => {
    const found = heading();
    const title = found ? `${found.textContent} · Saluvia` : 'Saluvia';
    if (document.title !== title) document.title = title;
    if (!found) {
      if (Date.now() < end) timer = setTimeout(look, STEP_MS);
      return;
    }
    if (document.activeElement && document.activeElement !== document.body) return;
    goOnAt(found);
  };
  timer = setTimeout(look, STEP_MS);
}

/** After another step has taken the place of the last one on the same screen. One without a heading has the screen's. */
export function goOnAtStep(step: unknown) {
  const found = step instanceof HTMLElement && (heading(step) ?? heading());
  if (found) goOnAt(found);
}

/** What had the focus before any window: of two windows, the second one's opener has gone with the first. */
let opener: HTMLElement | undefined;
document.addEventListener('focusin', ({ target }) => {
  if (target instanceof HTMLElement && !target.closest('[aria-modal="true"], dialog')) opener = target;
});

/** After a window has gone without giving the focus back. */
export function goOnAfterWindow() {
  const isLost = document.activeElement === document.body;
  if (isLost && !document.querySelector('[aria-modal="true"], dialog')) opener?.focus();
}
