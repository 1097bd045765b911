/** A page address "/action/…" stands for the link "saluvia://action/…". */
let opened = window.location.pathname.startsWith('/action/') ? `saluvia:/${window.location.pathname}` : null;

// The link is removed from the address: a reload mustn't open it again, and a link that signs in holds a secret. In a
// wide window the application runs in a frame, and the address shown is that of the page around it.
const pages = window.frameElement ? [window, window.parent] : [window];
if (opened) for (const { history } of pages) history.replaceState(history.state, '', '/');

/** Always null: in a browser every link loads the page anew, and goes to the first listener of `onLink`. */
export const getLaunchLink = async (): Promise<string | null> => null;

export function onLink(listener: (address: string) => void) {
  const timer = setTimeout(() => {
    const address = opened;
    opened = null;
    if (address) listener(address);
  });
  return () => clearTimeout(timer);
}
