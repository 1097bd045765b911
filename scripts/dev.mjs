// The application with hot reload, and the local services beside it.
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { install, root } from './lib/install.mjs';
import { startServices } from './lib/services.mjs';

install();
const { url, accounts } = await startServices(8090);
console.log(`Local services: ${url}\n${accounts}\n`);
const expo = spawn(
  process.execPath,
  [join(root, 'node_modules', 'expo', 'bin', 'cli'), 'start', '--web', ...process.argv.slice(2)],
  {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_PUBLIC_SERVICES_ORIGIN: url },
  },
);
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => expo.kill(signal));
expo.on('exit', code => process.exit(code ?? 0));
