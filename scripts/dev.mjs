// The application with hot reload, on the port after that of the local services.
//   node scripts/dev.mjs [--port N]
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { install, readOptions, root } from './lib/install.mjs';
import { withoutNodeWarning } from './lib/nodeWarning.mjs';
import { startServices } from './lib/services.mjs';

const port = Number(readOptions({ port: { type: 'string', default: '8090' } }).port);

await install();
const { url, accounts } = await startServices(port);
console.log(`Local services: ${url}\n${accounts}\n`);
const expo = spawn(
  process.execPath,
  [join(root, 'node_modules', 'expo', 'bin', 'cli'), 'start', '--web', '--port', String(port + 1)],
  {
    cwd: root,
    stdio: ['inherit', 'inherit', 'pipe'],
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_PUBLIC_SERVICES_ORIGIN: url },
  },
);
expo.stderr.on('data', text => process.stderr.write(withoutNodeWarning(String(text))));
// Passes signals on, and ends only after the framework's server has shut down.
for (const signal of ['SIGINT', 'SIGTERM'])
  process.removeAllListeners(signal).on(signal, () => expo.kill(signal));
expo.on('exit', code => process.exit(code ?? 0));
