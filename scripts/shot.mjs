// Takes a picture of a page at phone size, after some taps and entries:
//   node scripts/shot.mjs URL FILE.png [STEP…]
// A step is a text to tap, or "label=value" to fill a field; all are done in turn.
import { install } from './lib/install.mjs';

await install();
const { chromium } = await import('@playwright/test');
const { chromiumPath } = await import('./lib/chromium.mjs');

const [url, file, ...steps] = process.argv.slice(2);
const browser = await chromium.launch({ executablePath: await chromiumPath(), args: ['--no-sandbox'] });
const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'pt-BR' });
page.on('pageerror', error => console.log('Error in the page:', error.message));
page.on('console', message => message.type() === 'error' && console.log('Console:', message.text()));
page.setDefaultTimeout(20_000);
try {
  await page.goto(url);
  // Pages that keep asking the server never become idle: they get their picture all the same.
  await page.waitForLoadState('networkidle', { timeout: 5_000 }).catch(() => {});
  const loading = page.getByLabel('Carregando').first();
  await loading.waitFor({ state: 'hidden' }).catch(() => {});
  for (const step of steps) {
    const [label, value] = step.split(/=(.*)/s);
    if (value === undefined) await page.getByText(label).filter({ visible: true }).first().click();
    else
      await page
        .getByLabel(label)
        .or(page.getByPlaceholder(label))
        .filter({ visible: true })
        .first()
        .fill(value);
  }
  await page.waitForTimeout(700);
} catch (error) {
  console.log(error.message);
  process.exitCode = 1;
}
await page.screenshot({ path: file });
await browser.close();
