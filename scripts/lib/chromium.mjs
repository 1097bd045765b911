// Finds a Chromium, or installs one: as root on Debian its package, otherwise Playwright's own.
import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';
import { giveUp, root } from './install.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/**
 * Tries CHROMIUM first, then each name in turn through all PATH folders, so `chromium` in the last
 * folder beats `google-chrome` in the first. Playwright's path comes last; it is known even before
 * that browser is downloaded, hence the check that the file exists.
 */
function findChromium() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const installed = names.flatMap(name => folders.map(folder => join(folder, name)));
  return [process.env.CHROMIUM, ...installed, chromium.executablePath()].find(
    path => path && existsSync(path),
  );
}

/**
 * Resolves to true only for exit code 0 and never rejects: a command that can't be started gives
 * false, too.
 */
const run = (command, ...args) =>
  new Promise(done => {
    const child = spawn(command, args, {
      stdio: ['ignore', 'ignore', 'inherit'],
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
    child.on('error', () => done(false));
    child.on('close', code => done(code === 0));
  });

/** Path of a Chromium that can be started. */
export async function chromiumPath() {
  const found = findChromium();
  if (found) return found;
  console.log('Installing Chromium…');
  // Windows has no `getuid`, so the comparison is false there.
  const debianRoot = process.getuid?.() === 0 && existsSync('/etc/debian_version');
  const installed = debianRoot
    ? (await run('apt-get', 'update')) &&
      (await run('apt-get', 'install', '-y', '--no-install-recommends', 'chromium'))
    : await run(process.execPath, join(root, 'node_modules', 'playwright', 'cli.js'), 'install', 'chromium');
  // Searches again, since neither installer reports where it put the browser.
  return (
    (installed && findChromium()) ||
    giveUp('No Chromium could be installed. Install one, or name yours: CHROMIUM=/path/to/chromium')
  );
}
