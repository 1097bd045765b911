/** How long to look for a screen's heading: its code and data may load late. */
const PATIENCE_MS = 3000;
const STEP_MS = 150;

const heading = (part: ParentNode = document) =>
  [...part.querySelectorAll<HTMLElement>('[role="heading"], h1')].find(
    // `offsetParent` is read last: in a hidden tab it makes the browser lay out that whole tab.
    each => !each.closest('[aria-hidden="true"]') && each.textContent && each.offsetParent,
  );

/** The window that lies over the others, or else the page. */
const front = (): ParentNode => [...document.querySelectorAll('[aria-modal="true"]')].at(-1) ?? document;

function focusOn(title: HTMLElement) {
  title.tabIndex = -1;
  title.style.outline = 'none';
  title.focus({ preventScroll: true });
}

/** Whether no visible element has the focus. A hidden element keeps it for a moment. */
const isLost = () => {
  const focused = document.activeElement;
  return !focused || focused === document.body || focused.getClientRects().length === 0;
};

let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * Call after another screen has opened. Names the page after the screen's heading, and focuses that heading for users
 * of a keyboard or screen reader, unless a field has already taken the focus.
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
    if (isLost()) focusOn(found);
  };
  timer = setTimeout(look, STEP_MS);
}

/** Focuses the heading of a step that has replaced another one on the same screen, or else the screen's heading. */
export function focusStep(step: unknown) {
  const found = step instanceof HTMLElement && (heading(step) ?? heading(front()));
  if (found) focusOn(found);
}

/** The last focused element outside all windows: one inside a window may be gone when the focus returns. */
let opener: HTMLElement | undefined;
document.addEventListener('focusin', ({ target }) => {
  if (target instanceof HTMLElement && !target.closest('[aria-modal="true"], dialog')) opener = target;
});

/** Restores the focus if a closed window didn't. */
export function restoreFocus() {
  if (isLost() && !document.querySelector('[aria-modal="true"], dialog')) opener?.focus();
}

/** Focuses the heading of a page that has replaced another one in a window. */
export function focusWindowPage() {
  const found = isLost() && heading(front());
  if (found) focusOn(found);
}
