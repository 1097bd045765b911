/** A screen's code and data may come later than the screen. */
const PATIENCE_MS = 3000;
const STEP_MS = 150;

const heading = (part: ParentNode = document) =>
  [...part.querySelectorAll<HTMLElement>('[role="heading"], h1')].find(
    // Whether a box has a place is asked last: in a hidden tab, the browser would first lay out all of it.
    each => !each.closest('[aria-hidden="true"]') && each.textContent && each.offsetParent,
  );

/** The window that lies over the others, or else the page. */
const front = (): ParentNode => [...document.querySelectorAll('[aria-modal="true"]')].at(-1) ?? document;

function goOnAt(title: HTMLElement) {
  title.tabIndex = -1;
  title.style.outline = 'none';
  title.focus({ preventScroll: true });
}

/** Also when what had the focus has just been hidden: the browser takes it away a moment later. */
const isLost = () => {
  const focused = document.activeElement;
  return !focused || focused === document.body || focused.getClientRects().length === 0;
};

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
    // biome-ignore lint/performance/useDomNodeTextContent: it would glue a line's last word to the next one's first
    const title = found ? `${found.innerText.replace(/\s+/g, ' ')} · Saluvia` : 'Saluvia';
    if (document.title !== title) document.title = title;
    if (!found) {
      if (Date.now() < end) timer = setTimeout(look, STEP_MS);
      return;
    }
    if (isLost()) goOnAt(found);
  };
  timer = setTimeout(look, STEP_MS);
}

/** After another step has taken the place of the last one on the same screen. One without a heading has the screen's. */
export function goOnAtStep(step: unknown) {
  const found = step instanceof HTMLElement && (heading(step) ?? heading(front()));
  if (found) goOnAt(found);
}

/** What had the focus before any window: of two windows, the second one's opener has gone with the first. */
let opener: HTMLElement | undefined;
document.addEventListener('focusin', ({ target }) => {
  if (target instanceof HTMLElement && !target.closest('[aria-modal="true"], dialog')) opener = target;
});

/** After a window has gone without giving the focus back. */
export function goOnAfterWindow() {
  if (isLost() && !document.querySelector('[aria-modal="true"], dialog')) opener?.focus();
}

/** After another page has taken the place of the last one in a window. */
export function goOnInWindow() {
  const found = isLost() && heading(front());
  if (found) goOnAt(found);
}
