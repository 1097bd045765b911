/**
 * Lets a mouse drag every row that scrolls sideways, as a finger does: most mice have only a wheel up and down.
 * Importing the module is enough.
 */
const CLICK_TOLERANCE = 5;

function rowAround(element: Element | null): HTMLElement | null {
  for (let row = element; row instanceof HTMLElement; row = row.parentElement) {
    if (row.scrollWidth > row.clientWidth && /auto|scroll/.test(getComputedStyle(row).overflowX)) return row;
  }
  return null;
}

function follow(start: PointerEvent) {
  const row = start.pointerType === 'mouse' && start.button === 0 && rowAround(start.target as Element);
  if (!row) return;
  const from = row.scrollLeft;
  let isDragged = false;

  const move = ({ clientX }: PointerEvent) => {
    const distance = clientX - start.clientX;
    isDragged ||= Math.abs(distance) > CLICK_TOLERANCE;
    if (!isDragged) return;
    // With snapping on, a row of slides would jump to the next slide at once.
    row.style.scrollSnapType = 'none';
    row.scrollLeft = from - distance;
  };
  const end = () => {
    document.removeEventListener('pointermove', move);
    row.style.scrollSnapType = '';
    if (!isDragged) return;
    // Releasing a drag mustn't press the card under the mouse.
    const ignore = (click: Event) => click.stopPropagation();
    document.addEventListener('click', ignore, { capture: true, once: true });
    setTimeout(() => document.removeEventListener('click', ignore, { capture: true }));
  };
  document.addEventListener('pointermove', move);
  document.addEventListener('pointerup', end, { once: true });
}

document.addEventListener('pointerdown', follow);
// The browser's own dragging of pictures would interrupt the scrolling.
document.addEventListener('dragstart', event => rowAround(event.target as Element) && event.preventDefault());
