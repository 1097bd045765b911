import { useEffect, useLayoutEffect } from 'react';

/**
 * In a browser the splash screen is the first page itself, drawn when the application was built
 * (scripts/lib/firstPage.mjs): it is there before any script, and stays by itself.
 */
export function keepSplash() {}

const nameOf = (button: Element) => button.getAttribute('aria-label');

/** Finds the application's button that matches `drawn`, one of the first page; undefined if another page has opened. */
const ownOf = (drawn: Element | null) =>
  drawn
    ? [...document.querySelectorAll<HTMLElement>('#root button')].find(own => nameOf(own) === nameOf(drawn))
    : undefined;

let tapped: HTMLElement | undefined;

/** Replaces the first page with the application's own, and hands over its focus and a tapped button. */
function hideSplash() {
  const splash = document.getElementById('splash');
  if (!splash) return;
  // A finger is down on the first page: wait for its tap to end there.
  if (splash.matches(':active')) {
    requestAnimationFrame(() => {
      hideSplash();
      makeUpForTap();
    });
    return;
  }
  tapped = ownOf(splash.querySelector('.tapped'));
  const focused = ownOf(splash.querySelector(':focus'));
  splash.remove();
  focused?.focus();
}

function makeUpForTap() {
  tapped?.click();
  tapped = undefined;
}

export function useFirstDrawing() {
  useLayoutEffect(hideSplash, []);
  // By now the effects of the opened page have run, so its buttons work.
  useEffect(makeUpForTap, []);
}
