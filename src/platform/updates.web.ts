/**
 * Returns whether there is newer code, which loading the page again fetches. A browser may start from a cached page:
 * then the server's page names another script than the one that runs.
 */
export async function installUpdate(): Promise<boolean> {
  // Only the body is searched: scripts loaded later go into the head, and some have the same name.
  const running = document.querySelector<HTMLScriptElement>('body > script[src*="/index-"]');
  if (__DEV__ || !running) return false;
  const response = await fetch('/', { cache: 'reload' });
  const page = await response.text();
  return response.ok && page.includes('<script') && !page.includes(new URL(running.src).pathname);
}

export const restartApp = async () => window.location.reload();
