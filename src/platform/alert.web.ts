/*
 * Builds a modal dialog element for each call, styled by one shared style sheet. Buttons, Escape,
 * a click outside and the Back button all end in `dialog.close()`, the last three only for a
 * `cancelable` alert. The element's `close` event then unregisters the Back handler and removes
 * the element, so no path has to clean up by itself.
 */
import type { AlertButton, AlertOptions } from 'react-native';
import { untilSignOut } from './alertAnswers';
import { onBackPress } from './backButton';

/**
 * The browser's twin of the system alert. Like on Android it stays until a button is pressed, unless the
 * caller made it `cancelable`. A later alert hides it meanwhile.
 */
export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [],
  options: AlertOptions = {},
) {
  installStyle();
  const dialog = document.createElement('dialog');
  dialog.className = 'saluvia-alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title || message || '');
  // Texts may come from a server: they are set as text, never as markup.
  if (title) dialog.appendChild(document.createElement('h2')).textContent = title;
  if (message) dialog.appendChild(document.createElement('p')).textContent = message;

  const row = dialog.appendChild(document.createElement('div'));
  // An empty list also gets an OK button; otherwise an alert that isn't cancelable could never be
  // closed.
  for (const { text, style, onPress } of buttons.length ? buttons : [{ text: 'OK' } as AlertButton]) {
    const button = row.appendChild(document.createElement('button'));
    button.type = 'button';
    button.textContent = text ?? 'OK';
    if (style) button.dataset.style = style;
    const act = untilSignOut(onPress);
    button.onclick = () => {
      dialog.close();
      act();
    };
  }

  const onDismiss = untilSignOut(options.onDismiss);
  const dismiss = () => {
    dialog.close();
    onDismiss();
  };
  dialog.addEventListener('keydown', event => {
    if (event.key !== 'Escape') return;
    event.preventDefault();
    if (options.cancelable) dismiss();
  });
  // The browser's own close requests fire `cancel`, whose default would close even an alert that
  // isn't cancelable, and without `onDismiss`.
  dialog.addEventListener('cancel', event => event.preventDefault());
  dialog.addEventListener('click', event => {
    // The backdrop belongs to the dialog, so a click there has the dialog itself as its target;
    // one on a text or button has that child.
    if (event.target === dialog && options.cancelable) dismiss();
  });
  // Returning true even when nothing closes keeps the press from handlers registered earlier, such
  // as that of an alert underneath.
  const release = onBackPress(() => {
    if (options.cancelable) dismiss();
    return true;
  });
  dialog.addEventListener('close', () => {
    release();
    dialog.remove();
  });

  // `showModal` throws for an element outside the document. Appending at the end matters too: the
  // style sheet hides an alert that has a later one after it.
  document.body.appendChild(dialog);
  dialog.showModal();
}

const css = `
.saluvia-alert { width: min(320px, calc(100vw - 48px)); box-sizing: border-box; padding: 0; border: 0;
  border-radius: 12px; color: #333; background: #fff; font: 16px/1.4 Montserrat-Medium, Roboto, sans-serif;
  box-shadow: 0 8px 32px rgba(0, 0, 0, 0.25); overflow-wrap: anywhere; }
.saluvia-alert::backdrop { background: rgba(0, 0, 0, 0.5); }
.saluvia-alert:has(~ .saluvia-alert), .saluvia-alert:has(~ .saluvia-alert)::backdrop { opacity: 0; }
.saluvia-alert h2 { margin: 24px 24px 0; font: 18px/1.3 Montserrat-Bold, Roboto, sans-serif; }
.saluvia-alert p { margin: 12px 24px 0; white-space: pre-line; max-height: 50vh; overflow-y: auto; }
.saluvia-alert div { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; padding: 16px 12px 12px; }
.saluvia-alert button { min-height: 44px; padding: 8px 12px; border: 0; border-radius: 8px; background: none;
  color: #1769aa; font: 16px/1.4 Montserrat-Bold, Roboto, sans-serif; text-align: right; cursor: pointer; }
.saluvia-alert button:hover { background: #f0f4f8; }
.saluvia-alert button[data-style='destructive'] { color: #c62828; }
`;

function installStyle() {
  if (document.getElementById('saluvia-alert-style')) return;
  const style = document.head.appendChild(document.createElement('style'));
  style.id = 'saluvia-alert-style';
  style.textContent = css;
}
