// Tests everything in two rounds: checks, tests and bundles side by side, then the journeys alone,
// since they press real buttons in real time. The last line counts tests and checks.
import { spawn } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildWeb, exportBundle } from './build-web.mjs';
import { install, root } from './lib/install.mjs';
import { makeNativeProjects } from './native-projects.mjs';

await install();
const { chromiumPath } = await import('./lib/chromium.mjs');
// Not awaited here: only the journeys need Chromium.
const chromium = chromiumPath();

const reports = mkdtempSync(join(tmpdir(), 'saluvia-test-'));
const count = { passed: 0, failed: 0 };

/** Makes both test runners try a failed test again. */
const patient = { SECOND_TRY: '1' };

/** Runs a tool of the project; resolves to its exit code and what it printed. */
function run(tool, args, env = {}) {
  const child = spawn(process.execPath, [join(root, 'node_modules', tool), ...args], {
    cwd: root,
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, ...env },
  });
  let output = '';
  child.stdout.on('data', text => (output += text));
  child.stderr.on('data', text => (output += text));
  return new Promise(done => child.on('close', code => done({ code, output })));
}

/** Counts the tests of a report, or the whole step as one; shows what a failed step printed. */
async function step(name, running, readCounts) {
  const start = Date.now();
  const { code, output } = await running;
  let counts = { passed: code === 0 ? 1 : 0, failed: code === 0 ? 0 : 1 };
  if (readCounts) {
    try {
      const read = readCounts();
      // A runner may fail although each test passed, for example on a file that can't be loaded.
      counts = { passed: read.passed, failed: read.failed || (code === 0 ? 0 : 1) };
    } catch {
      counts = { passed: 0, failed: 1 };
    }
  }
  count.passed += counts.passed;
  count.failed += counts.failed;
  const seconds = Math.round((Date.now() - start) / 1000);
  console.log(
    `${counts.failed ? '✗' : '✓'} ${name}: ${counts.passed} passed, ${counts.failed} failed (${seconds} s)`,
  );
  if (counts.failed) console.log(output);
  return counts.failed === 0;
}

const report = name => JSON.parse(readFileSync(join(reports, name), 'utf8'));

const build = (name, options) =>
  step(
    name,
    buildWeb(options).then(
      () => ({ code: 0 }),
      error => ({ code: 1, output: error.message }),
    ),
  );

async function bundles() {
  const built = await build('Browser build');
  // Only a development build has the page of all shared components, which a journey opens.
  await build('Development build', { out: 'dist/development', dev: true });
  await step('Android bundle', exportBundle('android', 'dist/android'));
  return built;
}

async function checks() {
  await step('Style', run('@biomejs/biome/bin/biome', ['check', '--error-on-warnings']));
  await step('Dependencies', run('dependency-cruiser/bin/dependency-cruise.mjs', ['src', '--config']));
  await step('Types', run('typescript/bin/tsc', ['--noEmit']));
  await step('Native projects', makeNativeProjects());
}

// These three keep the processor busy; more at once would only slow the tests down.
const [built] = await Promise.all([
  bundles(),
  checks(),
  step(
    'Tests',
    run('jest/bin/jest.js', ['--json', `--outputFile=${reports}/jest.json`, '--maxWorkers=50%'], patient),
    () => {
      const { numPassedTests, numFailedTests } = report('jest.json');
      return { passed: numPassedTests, failed: numFailedTests };
    },
  ),
]);

if (built) {
  await step(
    'Journeys',
    run('@playwright/test/cli.js', ['test', '--config=e2e', '--reporter=line,json'], {
      ...patient,
      CHROMIUM: await chromium,
      PLAYWRIGHT_JSON_OUTPUT_FILE: join(reports, 'journeys.json'),
    }),
    () => {
      const { expected, unexpected, flaky } = report('journeys.json').stats;
      return { passed: expected + flaky, failed: unexpected };
    },
  );
}
rmSync(reports, { recursive: true });

console.log(`\n${count.passed} passed, ${count.failed} failed`);
process.exit(count.failed ? 1 : 0);
