type Action = { type: string; payload?: unknown };
export type Dispatch = (action: Action) => unknown;

/** The one action that ends a session: every slice of the store begins anew. Dispatched by `logout` only. */
export const SIGNED_OUT = 'SIGNED_OUT';

let connected: Dispatch = () => undefined;

/**
 * Hands the services the store's dispatch function. The store imports services, so they can't import it; the
 * store's module calls this once when it is made.
 */
export function connectStore(store: { dispatch: Dispatch }) {
  connected = action => store.dispatch(action);
}

export const dispatch: Dispatch = action => connected(action);
