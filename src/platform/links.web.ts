/** In a browser the page address "/action/…" stands for the link "saluvia://action/…". */
export async function getLaunchLink(): Promise<string | null> {
  const { pathname } = window.location;
  return pathname.startsWith('/action/') ? `saluvia:/${pathname}` : null;
}

/** Opening another link loads the page anew. */
export const onLink = (_listener: (address: string) => void) => () => {};
