import { useEffect, useLayoutEffect } from 'react';

/**
 * In a browser the splash screen is the first page itself, drawn when the application was built
 * (scripts/lib/firstPage.mjs): it is there before any script, and stays by itself.
 */
export function keepSplash() {}

const nameOf = (button: Element) => button.getAttribute('aria-label');

/** The application's own button for a drawn one. Another page may have come instead, and has none. */
const ownOf = (drawn: Element | null) =>
  drawn
    ? [...document.querySelectorAll<HTMLElement>('#root button')].find(own => nameOf(own) === nameOf(drawn))
    : undefined;

let tapped: HTMLElement | undefined;

/** Gives way to the application's own page. */
function hideSplash() {
  const splash = document.getElementById('splash');
  if (!splash) return;
  // A finger is down: its tap still comes here.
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
  // By then the page has done what it does at its start.
  useEffect(makeUpForTap, []);
}
