/** Fetches what most screens have in common (scripts/lib/sharedScript.mjs), before somebody opens one. */
export function expectNextScreens() {
  const { __loadBundleAsync: load } = window as { __loadBundleAsync?: (address: string) => Promise<unknown> };
  load?.('shared').catch(() => undefined);
}
