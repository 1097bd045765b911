// Whoever isn't signed in sees the first page before any script has run: it is drawn here, with each release build, and
// lies in the page as plain HTML until the application has drawn its own (src/platform/splashScreen.web.ts).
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

/** What the application asks of a browser and a phone's window, and jsdom doesn't have. */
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
    // Nobody plays the services here.
    fetch: () => Promise.reject(new TypeError('There is no network.')),
  });
}

/** What is drawn, with the rules of the toolkit's style sheet that it uses. */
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
    // As if they had stood here: the browser fetches them before anything else.
    document.write(scripts.map(src => `<script src="${src}" defer></${'script'}>`).join(''));
    return;
  }
  document.body.append(document.getElementById('first-page').content);
  const splash = document.getElementById('splash');
  // The application makes up for the last tap.
  splash.onclick = ({ target }) => {
    const button = target.closest('button');
    if (!button) return;
    splash.querySelector('.tapped')?.classList.remove('tapped');
    button.classList.add('tapped');
  };
  // Without it Safari doesn't tell which element is being pressed.
  splash.ontouchstart = () => {};

  // Without its scripts the page would stay without life. A newer release may have taken the place of this one.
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
  // Not before the page is on the screen: scripts that are stored here would run first.
  requestAnimationFrame(() => setTimeout(fetchScripts));
}
