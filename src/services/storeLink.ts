type Action = { type: string; payload?: unknown };
export type Dispatch = (action: Action) => unknown;

/** Resets every slice of the store at a sign-out. Dispatched by `logout` only. */
export const SIGNED_OUT = 'SIGNED_OUT';

let connected: Dispatch = () => undefined;

/**
 * Gives the services the store's dispatch function, since they can't import the store, which imports them. Called once,
 * where the store is created.
 */
export function connectStore(store: { dispatch: Dispatch }) {
  connected = action => store.dispatch(action);
}

export const dispatch: Dispatch = action => connected(action);
