// What every command needs before anything else: a Node.js that is new enough, and the libraries.
// Only Node's own modules may be imported here, since nothing else may be installed yet.
import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';

export const root = join(dirname(fileURLToPath(import.meta.url)), '..', '..');

/** Ends the command with a sentence that tells what to do, without a stack trace. */
export function giveUp(message) {
  console.error(`\n${message}\n`);
  process.exit(1);
}

/** Returns the options that the command was started with. Ends the command if one is unknown. */
export function readOptions(options) {
  try {
    return parseArgs({ options }).values;
  } catch (error) {
    const known = Object.keys(options).map(name => `--${name}`);
    giveUp(
      `${error.message.split('. ')[0]}: the options are ${known.join(', ')}, and npm needs "--" before them, as in: npm start -- --port 8101`,
    );
  }
}

/** Calls `takeBack` when the command ends, also by Ctrl+C, to undo what is half done. */
export function atEnd(takeBack) {
  process.on('exit', takeBack);
  for (const signal of ['SIGINT', 'SIGTERM']) {
    if (process.listenerCount(signal) === 0) process.on(signal, () => process.exit(1));
  }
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

/** This file exists while npm installs. */
const unfinished = join(root, 'node_modules', '.unfinished');

export async function install() {
  checkNode();
  if (isInstalled()) return;
  console.log('Installing libraries (a few minutes the first time)…');
  // Ends npm with this command. It would otherwise go on for half a minute, and delete what the next start installs.
  let npm;
  atEnd(() => npm?.kill('SIGKILL'));
  // After an installation that was cut off, npm would take half a package for a whole one: deletes all packages.
  if (existsSync(unfinished)) rmSync(dirname(unfinished), { recursive: true });
  mkdirSync(dirname(unfinished), { recursive: true });
  writeFileSync(unfinished, '');
  // The framework asks for a newer Node.js than it needs, about which npm would warn in hundreds of lines.
  const quietly = ['--no-audit', '--no-fund', '--loglevel=error'];
  npm = spawn('npm', ['install', '--no-save', '--include=dev', ...quietly], {
    cwd: root,
    stdio: ['ignore', 'inherit', 'inherit'],
    shell: process.platform === 'win32',
  });
  const code = await new Promise(done => npm.on('error', () => done(1)).on('close', done));
  rmSync(unfinished, { force: true });
  if (code !== 0) {
    giveUp(
      'The libraries could not be installed. Is the npm registry reachable? `npm ping` tells; then try again.',
    );
  }
}

if (process.argv[1] === fileURLToPath(import.meta.url)) await install();
