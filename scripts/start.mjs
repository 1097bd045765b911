// Builds the application for the browser and serves it together with the local services.
//   node scripts/start.mjs [--port N] [--out DIR] [--dev] [--host ADDRESS]
import { buildWeb } from './build-web.mjs';
import { giveUp, install, readOptions } from './lib/install.mjs';
import { startServices } from './lib/services.mjs';

const options = readOptions({
  port: { type: 'string', default: '8090' },
  out: { type: 'string', default: 'dist/web' },
  dev: { type: 'boolean' },
  // This machine's network address, with which a phone can reach the services. Without it, only this machine can.
  host: { type: 'string' },
});

await install();
// Starts the services before the build, since they tell at once if the port is taken.
const { url, accounts } = await startServices(Number(options.port), options.out, options.host);
await buildWeb(options).catch(error => giveUp(error.message));
console.log(`
Saluvia runs at ${url}
${accounts}
Ctrl+C ends it.`);
