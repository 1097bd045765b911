// Builds the application for the browser and serves it together with the local services.
//   node scripts/start.mjs [--port N] [--out DIR] [--dev] [--host ADDRESS]
import { parseArgs } from 'node:util';
import { buildWeb } from './build-web.mjs';
import { giveUp, install } from './lib/install.mjs';
import { startServices } from './lib/services.mjs';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '8090' },
    out: { type: 'string', default: 'dist/web' },
    dev: { type: 'boolean' },
    // This machine's address in the network, when a phone is to reach the services. Usually nobody else does.
    host: { type: 'string' },
  },
});

await install();
// The services first: they tell at once when the port is taken.
const { url, accounts } = await startServices(Number(values.port), values.out, values.host);
await buildWeb(values).catch(error => giveUp(error.message));
console.log(`
Saluvia runs at ${url}
${accounts}
Ctrl+C ends it.`);
