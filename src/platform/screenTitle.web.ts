/** A screen's code and data may come later than the screen. */
const PATIENCE_MS = 3000;
const STEP_MS = 150;

const heading = () =>
  [...document.querySelectorAll<HTMLElement>('[role="heading"], h1')].find(
    // Whether a box has a place is asked last: in a hidden tab, the browser would first lay out all of it.
    each => !each.closest('[aria-hidden="true"]') && each.textContent && each.offsetParent,
  );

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
    found.tabIndex = -1;
    found.style.outline = 'none';
    found.focus({ preventScroll: true });
  };
  timer = setTimeout(look, STEP_MS);
}
