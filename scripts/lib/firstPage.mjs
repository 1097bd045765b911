// Whoever isn't signed in sees the first page before any script has run: it is drawn here, with each release build,
// and lies in the page as plain HTML until the application has drawn its own (src/platform/splashScreen.web.ts).
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from './chromium.mjs';

const origin = 'http://first.page';

export async function drawFirstPage(folder) {
  const executablePath = findChromium();
  if (!executablePath) {
    console.log('Without a Chromium here, the first page will only show once its scripts have run.');
    return;
  }
  const browser = await chromium.launch({ executablePath, args: ['--no-sandbox'] });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.route('**', route => {
    const { pathname } = new URL(route.request().url());
    const path = join(folder, pathname === '/' ? 'index.html' : pathname);
    // Nobody plays the services here, and icons come later in the application, too.
    return existsSync(path) && !pathname.includes('/FontAwesome-') ? route.fulfill({ path }) : route.abort();
  });
  await page.goto(origin);
  await page.getByRole('button').first().waitFor();
  const drawing = await page.evaluate(readDrawing);
  await browser.close();

  const file = join(folder, 'index.html');
  const scripts = [];
  const html = readFileSync(file, 'utf8').replace(/<script src="([^"]*)" defer><\/script>/g, (_, address) => {
    scripts.push(address);
    return '';
  });
  const addition = `<template id="first-page">${drawing}</template>
<script>(${begin})(${JSON.stringify(scripts)});</script>`;
  writeFileSync(
    file,
    html.replace('<div id="root"></div>', root => root + addition),
  );
}

/** Runs in the page: what is drawn, with the rules of the toolkit's style sheet that it uses. */
function readDrawing() {
  const root = document.getElementById('root');
  const { cssRules } = document.getElementById('react-native-stylesheet').sheet;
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
  splash.onclick = ({ target }) => {
    if (!splash.querySelector('.tapped')) target.closest('button')?.classList.add('tapped');
  };
  // Without it Safari doesn't tell which element is being pressed.
  splash.ontouchstart = () => {};

  const fetchScripts = () => {
    for (const src of scripts) {
      const script = Object.assign(document.createElement('script'), { src, async: false });
      // Without it the page would stay without life.
      script.onerror = () => setTimeout(() => location.reload(), 2000);
      document.body.append(script);
    }
  };
  // Not before the page is on the screen: scripts that are stored here would run first.
  requestAnimationFrame(() => setTimeout(fetchScripts));
}
