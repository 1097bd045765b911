/** Calls `run` once nothing else is running. Safari has no idle callbacks: there it follows the current task. */
export const whenIdle: (run: () => void) => void = globalThis.requestIdleCallback ?? setTimeout;
