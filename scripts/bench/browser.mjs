// Drives Chromium as a phone, without a test driver. Those keep the page's debugger on, which slows the page down:
// at each exception, even a caught one, the browser then reads the whole script again.
import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import WebSocket from 'ws';
import { chromiumPath } from '../lib/chromium.mjs';
import { installInPage } from './inPage.mjs';

/** How much slower than this machine the phone is. */
const SLOWER = 4;
const TIMEOUT_MS = 20_000;

const options = [
  '--headless=new',
  '--no-sandbox',
  '--remote-debugging-port=0',
  // These keep the browser's own work out of the measurements, and its pages from being slowed as in the background.
  '--no-first-run',
  '--disable-extensions',
  '--disable-component-update',
  '--disable-background-networking',
  '--disable-background-timer-throttling',
  '--disable-backgrounding-occluded-windows',
  '--disable-renderer-backgrounding',
];

export async function openBrowser() {
  const profile = mkdtempSync(join(tmpdir(), 'saluvia-bench-'));
  const program = spawn(await chromiumPath(), [...options, `--user-data-dir=${profile}`], {
    stdio: ['ignore', 'ignore', 'pipe'],
  });
  // Ends Chromium however the bench ends. A signal alone would end the bench without its `exit` event.
  process.once('exit', () => program.kill('SIGKILL'));
  for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => process.exit(1));
  const address = await new Promise((found, fail) => {
    let output = '';
    program.stderr.on('data', text => {
      output += text;
      const [, url] = /listening on (ws:\S+)/.exec(output) ?? [];
      if (url) found(url);
    });
    program.on('exit', () => fail(new Error(`Chromium doesn't start:\n${output}`)));
  });
  const send = await connect(address);
  return {
    openPhone: origin => openPhone(send, origin),
    close: async () => {
      const ended = new Promise(done => program.once('exit', done));
      await send('Browser.close');
      await ended;
      rmSync(profile, { recursive: true, force: true });
    },
  };
}

async function connect(address) {
  const socket = new WebSocket(address, { perMessageDeflate: false });
  await new Promise((open, fail) => socket.on('open', open).on('error', fail));
  const waiting = new Map();
  socket.on('message', text => {
    const { id, result, error } = JSON.parse(text);
    if (!waiting.has(id)) return;
    const { done, fail } = waiting.get(id);
    waiting.delete(id);
    if (error) fail(new Error(error.message));
    else done(result);
  });
  let last = 0;
  return (method, params = {}, sessionId = undefined) =>
    new Promise((done, fail) => {
      waiting.set(++last, { done, fail });
      socket.send(JSON.stringify({ id: last, method, params, sessionId }));
    });
}

/** A phone that has never opened the application. */
async function openPhone(sendTo, origin) {
  const { browserContextId } = await sendTo('Target.createBrowserContext');
  // Without this permission, choosing a delivery place would begin with a question.
  await sendTo('Browser.grantPermissions', { browserContextId, origin, permissions: ['geolocation'] });
  const { targetId } = await sendTo('Target.createTarget', { url: 'about:blank', browserContextId });
  const { sessionId } = await sendTo('Target.attachToTarget', { targetId, flatten: true });
  const send = (method, params) => sendTo(method, params, sessionId);
  await send('Emulation.setDeviceMetricsOverride', {
    width: 390,
    height: 844,
    deviceScaleFactor: 1,
    mobile: true,
  });
  await send('Emulation.setTouchEmulationEnabled', { enabled: true });
  await send('Emulation.setLocaleOverride', { locale: 'pt-BR' });
  await send('Emulation.setGeolocationOverride', { latitude: -23.5535, longitude: -46.6546, accuracy: 10 });
  await send('Page.enable');
  await send('Page.addScriptToEvaluateOnNewDocument', { source: `(${installInPage})()` });

  /** Runs a function in the page; what it returns must survive JSON. */
  async function run(task, ...values) {
    const expression = `(${task})(...${JSON.stringify(values)})`;
    const options = { expression, awaitPromise: true, returnByValue: true, userGesture: true };
    const { result, exceptionDetails } = await send('Runtime.evaluate', options);
    if (exceptionDetails) throw new Error(exceptionDetails.exception?.description ?? exceptionDetails.text);
    return result.value;
  }
  const touch = (type, ...touchPoints) => send('Input.dispatchTouchEvent', { type, touchPoints });

  /** Returns when the text or label was seen, in milliseconds of the page's clock. */
  const see = async text =>
    (await run((what, limit) => window.bench.seen(what, limit), text, TIMEOUT_MS)) || missing(text);

  async function tap(text) {
    const place = await run((what, limit) => window.bench.reach(what, limit), text, TIMEOUT_MS);
    await touch('touchStart', place ?? missing(text));
    // A finger stays about this long.
    await wait(60);
    await touch('touchEnd');
  }

  return {
    run,
    see,
    tap,
    /** Opens the page and tells after how many milliseconds the text was seen. */
    open: async (url, text) => {
      const watch = `window.start = window.bench.seen(${JSON.stringify(text)}, ${TIMEOUT_MS})`;
      const { identifier } = await send('Page.addScriptToEvaluateOnNewDocument', { source: watch });
      await send('Page.navigate', { url });
      await send('Page.removeScriptToEvaluateOnNewDocument', { identifier });
      return (await run(() => window.start)) || missing(text);
    },
    store: entries => run(all => Object.assign(localStorage, all), entries),
    /** Waits until the page has loaded and no longer changes. */
    rest: () => run(() => window.bench.rest()),
    slowDown: () => send('Emulation.setCPUThrottlingRate', { rate: SLOWER }),
    /** Types into the field that has the focus. */
    type: async text => {
      for (const key of text) {
        await send('Input.dispatchKeyEvent', { type: 'keyDown', key, text: key });
        await send('Input.dispatchKeyEvent', { type: 'keyUp', key });
      }
    },
    /** Flicks the list like a finger, which moves on whether or not the page keeps up. */
    flick: async () => {
      await touch('touchStart', { x: 195, y: 700 });
      const moves = [];
      for (let y = 700; y > 200; y -= 50) {
        moves.push(touch('touchMove', { x: 195, y }));
        await wait(16);
      }
      await Promise.all([...moves, touch('touchEnd')]);
    },
    /** Returns the milliseconds from the event that `act` causes to the first frame that newly shows each text. */
    answers: async (act, event, ...texts) => {
      await run((type, what) => void window.bench.expect(type, what), event, texts);
      await act();
      const times = await run(() => window.bench.answers);
      return times.map((time, place) => (time >= 0 ? time : missing(texts[place])));
    },
    framesWhile: async act => {
      await run(() => window.bench.countFrames());
      await act();
      return run(() => window.bench.frameRate());
    },
    close: () => sendTo('Target.disposeBrowserContext', { browserContextId }),
  };
}

function missing(text) {
  throw new Error(`"${text}" doesn't come into view`);
}
