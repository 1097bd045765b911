// Builds the application for the browser and serves it together with the local services.
//   node scripts/start.mjs [--port N] [--out DIR] [--dev]
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { buildWeb } from './build-web.mjs';
import { giveUp, install, root } from './lib/install.mjs';

const { values } = parseArgs({
  options: { port: { type: 'string', default: '8090' }, out: { type: 'string' }, dev: { type: 'boolean' } },
});
const port = Number(values.port);

const isFree = () =>
  new Promise(done => {
    const probe = createServer();
    probe.once('error', () => done(false));
    probe.listen(port, () => probe.close(() => done(true)));
  });

install();
if (!(await isFree())) {
  giveUp(`Port ${port} is taken by another program. End it, or choose another: npm start -- --port 8091`);
}
const folder = await buildWeb(values).catch(error => giveUp(error.message));

const server = spawn(
  process.execPath,
  ['--import', 'tsx', join(root, 'sandbox', 'server.ts'), '--port', String(port), '--dist', folder],
  { cwd: root, stdio: ['ignore', 'inherit', 'inherit'] },
);
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
server.on('exit', code => process.exit(code ?? 0));
