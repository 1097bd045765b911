/**
 * A browser may start from a page that it kept: newer code is there when the server's page no longer names the
 * script that runs. Loading the page again fetches it.
 */
export async function installUpdate(): Promise<boolean> {
  // Later scripts, of which some have the same name, come into the head.
  const running = document.querySelector<HTMLScriptElement>('body > script[src*="/index-"]');
  if (__DEV__ || !running) return false;
  const response = await fetch('/', { cache: 'reload' });
  const page = await response.text();
  return response.ok && page.includes('<script') && !page.includes(new URL(running.src).pathname);
}

export const restartApp = async () => window.location.reload();
