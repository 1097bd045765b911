import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: '.',
  outputDir: '../test-results',
  globalSetup: './build.ts',
  // A browser and its local services keep about two processors busy.
  workers: Math.min(4, Math.ceil(availableParallelism() / 2)),
  forbidOnly: !!process.env.CI,
  // Journeys run in real time, and may fail on a busy machine: `npm test` tries a failed one again.
  retries: process.env.SECOND_TRY ? 1 : 0,
  timeout: 90_000,
  expect: { timeout: 15_000 },
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'pt-BR',
    timezoneId: 'America/Sao_Paulo',
    actionTimeout: 15_000,
    screenshot: 'only-on-failure',
    // `build.ts` finds the path.
    launchOptions: { executablePath: process.env.CHROMIUM, args: ['--no-sandbox'] },
  },
});
