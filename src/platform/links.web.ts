/** A page address "/action/…" stands for the link "saluvia://action/…". */
let opened = window.location.pathname.startsWith('/action/') ? `saluvia:/${window.location.pathname}` : null;

// Reloading the page mustn't open the link again, and one that signs in holds a secret. On a wide window the
// application lies in a frame of its own page, whose address is the one shown.
const pages = window.frameElement ? [window, window.parent] : [window];
if (opened) for (const { history } of pages) history.replaceState(history.state, '', '/');

/** In a browser every link loads the page anew: each comes as one just opened, to the first who listens. */
export const getLaunchLink = async (): Promise<string | null> => null;

export function onLink(listener: (address: string) => void) {
  const timer = setTimeout(() => {
    const address = opened;
    opened = null;
    if (address) listener(address);
  });
  return () => clearTimeout(timer);
}
