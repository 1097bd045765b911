// Whoever isn't signed in sees the first page before any script has run, and the form that its "Entrar" opens: both are
// drawn here, with each release build, and lie in the page as plain HTML until the application has drawn its own
// (src/platform/splashScreen.web.ts).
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
    return existsSync(path) && !/\/(FontAwesome|Ionicons)-/.test(pathname)
      ? route.fulfill({ path })
      : route.abort();
  });
  await page.goto(origin);
  await page.getByText('Entrar', { exact: true }).click();
  await page.getByPlaceholder('Senha').waitFor();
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
  // The first page, and over it the form.
  const first = root.querySelector('[aria-hidden="true"]');
  const form = first.nextElementSibling;
  first.className = form.className;
  first.removeAttribute('aria-hidden');
  form.id = 'sign-in';
  // It only takes double taps.
  form.nextElementSibling?.remove();
  const { cssRules } = document.getElementById('react-native-stylesheet').sheet;
  const isUsed = ({ selectorText }) => selectorText && root.querySelector(selectorText.replace(/::.*/, ''));
  const rules = [...cssRules].filter(isUsed).map(({ cssText }) => cssText);
  return `<div id="splash"><style>${rules.join('')}
    #splash { position: fixed; inset: 0; z-index: 1; display: flex; background: #fff; }
    #splash button:active, #splash .tapped { opacity: 0.2; }
    #splash [hidden] { display: none; }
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
  const form = document.getElementById('sign-in');
  const first = form.previousElementSibling;
  form.remove();
  let page = first;
  let openedAt;
  /** Only the last tap counts, and only until something else is typed: half a password must not be sent. */
  const tap = button => {
    page.querySelector('.tapped')?.classList.remove('tapped');
    button?.classList.add('tapped');
  };
  splash.onclick = ({ target, timeStamp }) => {
    const button = target.closest('button, [role="link"]');
    // The second tap of a double one was meant for the page before.
    if (!button || timeStamp - openedAt < 300) return;
    if (button.getAttribute('aria-label') === 'Voltar') {
      history.back();
      return;
    }
    tap(button);
    if (page === form || !button.textContent.endsWith('Entrar')) return;
    first.hidden = true;
    first.after(form);
    page = form;
    openedAt = timeStamp;
    // The application counts its steps back like this, and goes on from here.
    if (!history.state?.step) history.pushState({ step: 1 }, '');
  };
  splash.oninput = () => tap();
  splash.onkeydown = ({ key, target }) => {
    const [email, password] = form.querySelectorAll('input');
    if (key !== 'Enter') return;
    if (target === email) password.focus();
    if (target === password) tap([...form.querySelectorAll('button')].at(-1));
    // Buttons press themselves.
    if (target.getAttribute('role') === 'link') target.click();
  };
  addEventListener('popstate', () => {
    // Once the application has drawn its pages, it goes back itself.
    if (page === first || document.getElementById('root').hasChildNodes()) return;
    tap();
    for (const field of form.querySelectorAll('input')) field.value = '';
    form.remove();
    first.hidden = false;
    page = first;
    tap();
  });
  // Without it Safari doesn't tell which element is being pressed.
  splash.ontouchstart = () => {};

  const fetchScript = src =>
    new Promise(done => {
      const ends = { onload: () => done(true), onerror: () => done(false) };
      document.body.append(Object.assign(document.createElement('script'), { src, async: false, ...ends }));
    });
  const fetchScripts = async () => {
    const came = await Promise.all(scripts.map(fetchScript));
    // Without them the page would stay without life.
    if (came.includes(false)) setTimeout(tryAgain, 2000);
  };
  /** What was typed stays, unless a newer release has taken the place of this one. */
  const tryAgain = async () => {
    const answers = await Promise.all(scripts.map(src => fetch(src, { method: 'HEAD' }))).catch(() => []);
    if (answers.some(({ status }) => status === 404)) location.reload();
    else fetchScripts();
  };
  // Not before the page is on the screen: scripts that are stored here would run first.
  requestAnimationFrame(() => setTimeout(fetchScripts));
}
