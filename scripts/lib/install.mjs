// What every command needs before anything else: a Node.js that is new enough, and the libraries.
// Only Node's own modules may be imported here, since nothing else may be installed yet.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = join(dirname(fileURLToPath(import.meta.url)), '..', '..');

/** Ends the command with a sentence that tells what to do, without a stack trace. */
export function giveUp(message) {
  console.error(`\n${message}\n`);
  process.exit(1);
}

function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    giveUp(`Saluvia needs Node.js 20.19 or later; this is ${process.versions.node}.`);
  }
}

/** True when node_modules holds what the lock file asks for, apart from other systems' binaries. */
function isInstalled() {
  const installedList = join(root, 'node_modules', '.package-lock.json');
  if (!existsSync(installedList)) return false;
  const read = file => JSON.parse(readFileSync(file, 'utf8')).packages;
  const installed = read(installedList);
  return Object.entries(read(join(root, 'package-lock.json'))).every(
    ([path, wanted]) => path === '' || wanted.optional || installed[path]?.version === wanted.version,
  );
}

export function install() {
  checkNode();
  if (isInstalled()) return;
  console.log('Installing libraries (a few minutes the first time)…');
  // The framework asks for a newer Node.js, and would warn in hundreds of lines about one that does.
  const quietly = ['--no-audit', '--no-fund', '--loglevel=error'];
  const npm = spawnSync('npm', ['install', '--no-save', '--include=dev', ...quietly], {
    cwd: root,
    stdio: ['ignore', 'inherit', 'inherit'],
    shell: process.platform === 'win32',
  });
  if (npm.status !== 0) {
    giveUp(
      'The libraries could not be installed. Is the npm registry reachable? `npm ping` tells; then try again.',
    );
  }
}
