import { useEffect, useLayoutEffect } from 'react';
import { Image } from 'react-native';

/**
 * In a browser the splash screen is the first page itself, and the form that its "Entrar" opens, drawn when the
 * application was built (scripts/lib/firstPage.mjs). They are there before any script, and what is tapped and typed
 * there is made up for on the real pages.
 */
const findSplash = () => document.getElementById('splash');

/** It stays by itself. Its pictures are made known to the toolkit, which would else draw them a moment later. */
export function keepSplash() {
  for (const picture of findSplash()?.querySelectorAll('img') ?? []) {
    Image.prefetch(picture.getAttribute('src') ?? '').catch(() => undefined);
  }
}

const nameOf = (element: Element) => element.getAttribute('aria-label') ?? element.textContent;

/** The application's own control for a drawn one. Another page may have come instead, and has none. */
const ownOf = (drawn: Element) =>
  [...document.querySelectorAll<HTMLElement>(`#root ${drawn.tagName}`)].find(
    control => nameOf(control) === nameOf(drawn),
  );

/** As if it had been typed: React overhears a value that is only set. */
function type(field: HTMLElement | undefined, text: string) {
  if (!field || !text) return;
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set?.call(field, text);
  field.dispatchEvent(new Event('input', { bubbles: true }));
}

let tapped: Element | null | undefined;

function hideSplash() {
  const splash = findSplash();
  if (!splash) return;
  // A finger is down: its tap still comes here.
  if (splash.matches(':active')) {
    requestAnimationFrame(() => {
      hideSplash();
      makeUpForTap();
    });
    return;
  }
  tapped = splash.querySelector('.tapped');
  // The form stays until the real one is there.
  if (!splash.querySelector('#sign-in')) removeSplash(splash);
}

function removeSplash(splash: HTMLElement) {
  const { activeElement } = document;
  const focused = activeElement && splash.contains(activeElement) ? ownOf(activeElement) : undefined;
  const { selectionStart, selectionEnd } = (activeElement ?? {}) as Partial<HTMLInputElement>;
  for (const field of splash.querySelectorAll('input')) type(ownOf(field), field.value);
  splash.remove();
  focused?.focus();
  // Whoever was mending a typing error goes on in its place. Fields for an e-mail don't tell it.
  if (focused instanceof HTMLInputElement && selectionStart != null) {
    focused.setSelectionRange(selectionStart, selectionEnd ?? selectionStart);
  }
}

function makeUpForTap() {
  if (!tapped) return;
  ownOf(tapped)?.click();
  tapped = undefined;
  // Once React has drawn what that opened.
  queueMicrotask(() => {
    const splash = findSplash();
    if (!splash) return;
    const next = splash.querySelector('#sign-in .tapped');
    removeSplash(splash);
    // It reads what was typed as soon as that is drawn, too.
    if (next) setTimeout(() => ownOf(next)?.click());
  });
}

export function useFirstDrawing() {
  useLayoutEffect(hideSplash, []);
  // By then the page has done what it does at its start.
  useEffect(makeUpForTap, []);
}
