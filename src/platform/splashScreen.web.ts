import { useEffect, useLayoutEffect } from 'react';
import { Image } from 'react-native';

/**
 * In a browser the splash screen is the first page itself, drawn when the application was built
 * (scripts/lib/firstPage.mjs). It is there before any script, and a tap on it is made up for on the real page.
 */
const findSplash = () => document.getElementById('splash');

/** It stays by itself. Its pictures are made known to the toolkit, which would else draw them a moment later. */
export function keepSplash() {
  for (const picture of findSplash()?.querySelectorAll('img') ?? []) {
    Image.prefetch(picture.getAttribute('src') ?? '').catch(() => undefined);
  }
}

let tapped: HTMLElement | undefined;

/** Another page may have come instead: it has no such button, and the tap ends with the splash screen. */
const buttonLike = (drawn: Element | null) =>
  [...document.querySelectorAll<HTMLElement>('#root button')].find(
    button => drawn && button.ariaLabel === drawn.ariaLabel,
  );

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
  tapped = buttonLike(splash.querySelector('.tapped'));
  const focused = splash.contains(document.activeElement) ? buttonLike(document.activeElement) : undefined;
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
