import { execFileSync } from 'node:child_process';
import { join } from 'node:path';

/** Builds the current sources for the journeys, unless `dist/web` already holds them. */
export default async () => {
  execFileSync(process.execPath, ['scripts/build-web.mjs'], { cwd: join(__dirname, '..'), stdio: 'inherit' });
  const { chromiumPath } = await import('../scripts/lib/chromium.mjs');
  // Each worker reads the configuration, which takes the path from here.
  process.env.CHROMIUM = await chromiumPath();
};
