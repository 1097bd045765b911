import { execFileSync } from 'node:child_process';
import { join } from 'node:path';

/** The journeys try the sources as they are now: they are built unless `dist/web` holds them already. */
export default async () => {
  execFileSync(process.execPath, ['scripts/build-web.mjs'], { cwd: join(__dirname, '..'), stdio: 'inherit' });
  const { chromiumPath } = await import('../scripts/lib/chromium.mjs');
  // For the configuration, which each worker reads.
  process.env.CHROMIUM = await chromiumPath();
};
