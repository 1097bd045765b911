// Draws the first page into each release build as plain HTML, so that users who aren't signed in see it before any
// script has run. It stays until the application has drawn its own first page (src/platform/splashScreen.web.ts).
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { JSDOM } from 'jsdom';

const TIMEOUT_MS = 30_000;

export async function drawFirstPage(folder) {
  const file = join(folder, 'index.html');
  const scripts = [];
  const html = readFileSync(file, 'utf8').replace(/<script src="([^"]*)" defer><\/script>/g, (_, address) => {
    scripts.push(address);
    return '';
  });
  const { window } = new JSDOM(html, {
    url: 'http://first.page',
    runScripts: 'dangerously',
    pretendToBeVisual: true,
    beforeParse: addMissing,
  });
  for (const script of scripts) window.eval(readFileSync(join(folder, script), 'utf8'));
  const root = window.document.getElementById('root');
  const end = Date.now() + TIMEOUT_MS;
  while (!root.querySelector('button')) {
    if (Date.now() > end) throw new Error('The first page does not show.');
    await wait(10);
  }
  const addition = `<template id="first-page">${readDrawing(root)}</template>
<script>(${begin})(${JSON.stringify(scripts)});</script>`;
  window.close();
  writeFileSync(
    file,
    html.replace('<div id="root"></div>', element => element + addition),
  );
}

/** Adds what the application needs of a browser and jsdom lacks, and the size of a phone's window. */
function addMissing(window) {
  class Observer {
    observe() {}
    unobserve() {}
    disconnect() {}
  }
  Object.assign(window, {
    innerWidth: 390,
    innerHeight: 844,
    matchMedia: () => ({ matches: false, addEventListener() {}, removeEventListener() {} }),
    CSS: { supports: () => true },
    IntersectionObserver: Observer,
    ResizeObserver: Observer,
    // No services run during a build.
    fetch: () => Promise.reject(new TypeError('There is no network.')),
  });
}

/** Returns the drawn page as HTML, with those rules of the toolkit's style sheet that it uses. */
function readDrawing(root) {
  const { cssRules } = root.ownerDocument.getElementById('react-native-stylesheet').sheet;
  const isUsed = ({ selectorText }) => selectorText && root.querySelector(selectorText.replace(/::.*/, ''));
  const rules = [...cssRules].filter(isUsed).map(({ cssText }) => cssText);
  return `<div id="splash"><style>${rules.join('')}
    #splash { position: fixed; inset: 0; z-index: 1; display: flex; background: #fff; }
    #splash button:active, #splash .tapped { opacity: 0.2; }
  </style>${root.innerHTML}</div>`;
}

/** Runs in the page, right after the element that the application draws into. */
function begin(scripts) {
  if (localStorage['@Saluvia: access_token'] || location.pathname === '/oauthredirect') {
    // As a part of the page's HTML, the scripts are fetched before anything else.
    document.write(scripts.map(src => `<script src="${src}" defer></${'script'}>`).join(''));
    return;
  }
  document.body.append(document.getElementById('first-page').content);
  const splash = document.getElementById('splash');
  // Marks the button that was tapped last: the application presses its own once it is there.
  splash.onclick = ({ target }) => {
    const button = target.closest('button');
    if (!button) return;
    splash.querySelector('.tapped')?.classList.remove('tapped');
    button.classList.add('tapped');
  };
  // Without a touch listener, Safari doesn't tell which element is being pressed.
  splash.ontouchstart = () => {};

  // Reloads the page after a script failed to load, once the server answers: a newer release may have replaced it.
  const tryAgain = async ({ target }) => {
    await new Promise(done => setTimeout(done, 2000));
    const answer = await fetch(target.src, { method: 'HEAD' }).catch(() => undefined);
    if (answer) location.reload();
    else tryAgain({ target });
  };
  const fetchScripts = () => {
    for (const src of scripts) {
      const script = document.createElement('script');
      document.body.append(Object.assign(script, { src, async: false, onerror: tryAgain }));
    }
  };
  // Waits until the page is on the screen. Otherwise cached scripts would run before that.
  requestAnimationFrame(() => setTimeout(fetchScripts));
}
