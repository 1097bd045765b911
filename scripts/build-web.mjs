// Builds the application for the browser, unless the folder already holds a build of the same sources.
//   node scripts/build-web.mjs [--out DIR] [--dev]
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import { atEnd, install, readOptions, root } from './lib/install.mjs';
import { withoutNodeWarning } from './lib/nodeWarning.mjs';

const sources = [
  'src',
  'public',
  'index.ts',
  'app.json',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'scripts/lib/firstPage.mjs',
];

const md5 = text => createHash('md5').update(text).digest('hex');

function filesIn(path) {
  if (!existsSync(path)) return [];
  const entries = readdirSync(path, { withFileTypes: true, recursive: true });
  return entries
    .filter(entry => entry.isFile())
    .map(entry => join(entry.parentPath ?? entry.path, entry.name));
}

function fingerprint(dev) {
  const hash = createHash('md5').update(String(dev));
  for (const [key, value] of Object.entries(process.env).sort()) {
    if (key.startsWith('EXPO_PUBLIC_')) hash.update(`${key}=${value}\n`);
  }
  const files = sources.flatMap(name =>
    name.includes('.') ? [join(root, name)] : filesIn(join(root, name)),
  );
  for (const file of files.filter(name => !/\.test\.tsx?$/.test(name)).sort()) {
    hash.update(relative(root, file)).update(readFileSync(file));
  }
  return hash.digest('hex');
}

/** Runs `expo export`; resolves to its exit code and what it printed. */
export function exportBundle(platform, out, { dev = false, project = root } = {}) {
  // Each target gets its own temporary folder, since two builds at once spoil each other's file maps.
  const temporary = join(tmpdir(), `saluvia-build-${md5(resolve(root, out) + platform)}`);
  mkdirSync(temporary, { recursive: true });
  const expo = join(root, 'node_modules', 'expo', 'bin', 'cli');
  const mode = dev ? ['--dev', '--no-minify'] : [];
  const args = [expo, 'export', '--platform', platform, '--output-dir', out, ...mode];
  const child = spawn(process.execPath, args, {
    cwd: project,
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', TMPDIR: temporary },
  });
  let output = '';
  child.stdout.on('data', text => (output += text));
  child.stderr.on('data', text => (output += text));
  atEnd(() => child.kill('SIGKILL'));
  return new Promise(done => child.on('close', code => done({ code, output: withoutNodeWarning(output) })));
}

/** Whether a build may replace what is at this path: nothing, an empty folder or an earlier build. */
function isReplaceable(folder, stamp) {
  if (!existsSync(folder)) return true;
  if (!statSync(folder).isDirectory()) return false;
  return readdirSync(folder).length === 0 || (existsSync(join(folder, 'index.html')) && existsSync(stamp));
}

/** Returns the folder of the build. Throws with the bundler's output if the sources don't build. */
export async function buildWeb({ out = 'dist/web', dev = false } = {}) {
  const folder = resolve(root, out);
  const stamp = `${folder}.hash`;
  const wanted = fingerprint(dev);
  if (existsSync(join(folder, 'index.html')) && existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) {
    return folder;
  }
  if (!isReplaceable(folder, stamp)) {
    throw new Error(
      `${folder} is neither empty nor an earlier build, so it stays as it is: choose another folder.`,
    );
  }
  console.log('Building the application for the browser…');
  // Builds in another folder and then renames it: until then, a server keeps serving the old build.
  const fresh = `${folder}.${process.pid}`;
  try {
    mkdirSync(fresh, { recursive: true });
  } catch (error) {
    throw new Error(`The build can't be written to ${folder}: ${error.message}`);
  }
  const bundling = exportBundle('web', fresh, { dev });
  // Runs after `exportBundle` has ended the bundler, which could otherwise write into the folder again.
  atEnd(() => rmSync(fresh, { recursive: true, force: true, maxRetries: 5 }));
  const { code, output } = await bundling;
  if (code !== 0) throw new Error(`The application does not build:\n${output}`);
  if (dev) writeFileSync(join(fresh, 'development'), '');
  else {
    // Imported only now, since it needs libraries that may not have been installed before.
    const { drawFirstPage } = await import('./lib/firstPage.mjs');
    await drawFirstPage(fresh);
  }
  // Emptied, not deleted: without its stamp, a build that is ended now would not be replaced by the next one.
  writeFileSync(stamp, '');
  rmSync(folder, { recursive: true, force: true });
  renameSync(fresh, folder);
  writeFileSync(stamp, wanted);
  return folder;
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const options = readOptions({ out: { type: 'string' }, dev: { type: 'boolean' } });
  await install();
  buildWeb(options).then(console.log, error => {
    console.error(error.message);
    process.exit(1);
  });
}
