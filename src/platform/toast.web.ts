const SHOWN_MS = 2000;
let last: HTMLElement | undefined;

/** Call this before showing something that the toast would cover. */
export const hideToast = () => last?.remove();

/** Shows a short text at the foot of the screen, or at its top, over whatever is there; a press hides it. */
export function showToast(text: string, place: 'top' | 'bottom' = 'bottom') {
  if (!text) return;
  hideToast();
  // A new element each time: screen readers pass over a text that only appears again.
  const toast = document.createElement('div');
  last = toast;
  toast.setAttribute('role', 'alert');
  toast.textContent = text;
  toast.style.cssText = css;
  // 120px from the bottom leaves the tab bar and the cart bar free.
  toast.style.inset = place === 'top' ? '30px 0 auto' : 'auto 0 120px';
  toast.onclick = () => toast.remove();
  document.body.appendChild(toast);
  // Sheets and dialogs lie over everything that isn't in the browser's top layer.
  toast.popover = 'manual';
  toast.showPopover?.();
  setTimeout(() => toast.remove(), SHOWN_MS);
}

const css = `position: fixed; width: fit-content; max-width: 90%; margin: 0 auto;
  box-sizing: border-box; padding: 12px 20px; border: 0; border-radius: 24px; background: #343434; color: #fff;
  font: 15px/1.3 Montserrat-Medium, Roboto, sans-serif; text-align: center; overflow-wrap: anywhere;
  box-shadow: 0 3px 8px rgba(0, 0, 0, 0.3); z-index: 99999;`;
