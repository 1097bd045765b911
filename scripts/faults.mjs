// Buys, books, asks for refunds and cancels while the local services fail at random, and then counts what was made.
//   npm run faults                  200 purchases in one tab, 200 in two, and 200 other changes
//   npm run faults -- 500 1234      500 of each, chosen by the random seed 1234
import { spawnSync } from 'node:child_process';
import { install, root } from './lib/install.mjs';

await install();
const [purchases = '200', seed = String(Date.now() % 1_000_000)] = process.argv.slice(2);
const { status } = spawnSync(
  process.execPath,
  // React's scheduler keeps a port open, which would keep the process alive.
  ['node_modules/jest/bin/jest.js', 'UnderFaults', '--runInBand', '--forceExit'],
  {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, NODE_NO_WARNINGS: '1', PURCHASES: purchases, SEED: seed },
  },
);
process.exit(status ?? 1);
