import { type Sandbox, startSandbox } from '../../sandbox/server';
import * as clients from '../services/clients';
import { settings } from '../utils/settings';

/** Runs a file's tests against local services of their own, which are reset before every test. */
export function localServices(): { current: Sandbox } {
  const services = {} as { current: Sandbox };
  const usual = new URL(settings.API).origin;
  beforeAll(async () => {
    services.current = await startSandbox();
    for (const client of Object.values(clients)) {
      if (!('defaults' in client)) continue;
      client.defaults.baseURL = client.defaults.baseURL?.replace(usual, services.current.url);
    }
  });
  beforeEach(() => services.current.reset());
  afterAll(() => services.current.close());
  return services;
}
