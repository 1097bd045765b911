// Starts the local services (`sandbox/`) in this process.
import { resolve } from 'node:path';
import { giveUp, root } from './install.mjs';

/** `dist` is the folder of the browser build that is served beside them; `host` opens them to other machines. */
export async function startServices(port, dist, host) {
  const { tsImport } = await import('tsx/esm/api');
  const { startSandbox } = await tsImport('../../sandbox/server.ts', import.meta.url);
  const { seedPassword } = await tsImport('../../sandbox/data/accounts.ts', import.meta.url);
  const { accessToken } = await tsImport('../../sandbox/credentials.ts', import.meta.url);
  const command = process.env.npm_lifecycle_event ?? 'start';
  const services = await startSandbox({ port, host, dist: dist && resolve(root, dist) }).catch(error =>
    giveUp(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is taken by another program. End that one, or choose another port: npm run ${command} -- --port ${port + 10}`
        : `The local services can't start: ${error.message}`,
    ),
  );
  const emails = services.state.accounts.map(account => account.record.em).join(', ');
  return {
    url: services.url,
    accounts: `Accounts: ${emails}\nPassword of each: ${seedPassword}`,
    tokenOf: id => accessToken({ id }),
  };
}
