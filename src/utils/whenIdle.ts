/** Runs something as soon as nothing else is to be done. Safari knows no such time. */
export const whenIdle: (run: () => void) => void = globalThis.requestIdleCallback ?? setTimeout;
