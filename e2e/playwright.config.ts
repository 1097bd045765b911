import { defineConfig } from '@playwright/test';

// `npm test` gives both. Run by hand, the journeys use what runs on the port, or start it.
const port = process.env.PORT ?? '8091';
const executablePath = process.env.CHROMIUM ?? '/usr/bin/chromium';

export default defineConfig({
  testDir: '.',
  outputDir: '../test-results',
  // The journeys share the local services' one state; more workers were slower, too.
  workers: 1,
  forbidOnly: !!process.env.CI,
  // Real time on a shared machine: one that passes the second time is reported as flaky, to be looked into.
  retries: process.env.CI ? 1 : 0,
  timeout: 90_000,
  expect: { timeout: 15_000 },
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'pt-BR',
    timezoneId: 'America/Sao_Paulo',
    actionTimeout: 15_000,
    screenshot: 'only-on-failure',
    launchOptions: { executablePath, args: ['--no-sandbox'] },
  },
  webServer: {
    command: `node scripts/start.mjs --port ${port}`,
    cwd: '..',
    url: `http://localhost:${port}`,
    reuseExistingServer: true,
    timeout: 300_000,
  },
});
