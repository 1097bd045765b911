import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

/** Time for a phone's connection to wake up after a pause. */
const WAKE_MS = 2000;

/** Tries a load up to three times, as long as its result is wanted. */
export async function insist<Value>(
  load: () => Promise<Value>,
  isWanted: () => boolean,
  triesLeft = 2,
): Promise<Value> {
  try {
    return await load();
  } catch (cause) {
    if (triesLeft === 0) throw cause;
    await new Promise(done => setTimeout(done, WAKE_MS));
    if (!isWanted()) throw cause;
    return insist(load, isWanted, triesLeft - 1);
  }
}

type State<Value> = { value?: Value; isLoading: boolean; hasFailed: boolean; cause?: unknown };

function useLoading<Value>(load: () => Promise<Value>) {
  const [state, setState] = useState<State<Value>>({ isLoading: true, hasFailed: false });
  const latest = useRef(load);
  latest.current = load;
  /** Counts loads and changes: a load's result is dropped if another load or a change has begun since. */
  const turn = useRef(0);

  const reload = useCallback(async (): Promise<Value | undefined> => {
    const own = ++turn.current;
    const show = (change: Partial<State<Value>>) => {
      if (own === turn.current)
        setState(now => ({ value: now.value, isLoading: false, hasFailed: false, ...change }));
    };
    show({ isLoading: true });
    try {
      const value = await latest.current();
      show({ value });
      return value;
    } catch (cause) {
      show({ hasFailed: true, cause });
    }
  }, []);
  const refresh = useCallback(async (showsFailure = false, triesLeft?: number) => {
    const own = ++turn.current;
    const isLatest = () => own === turn.current;
    const settle = (change: (now: State<Value>) => State<Value>) => {
      if (isLatest()) setState(change);
    };
    try {
      const value = await insist(() => latest.current(), isLatest, triesLeft);
      // If this has replaced a load that was still running, the value counts as new, like that load's own.
      const isNew = (now: State<Value>) =>
        now.isLoading || JSON.stringify(now.value) !== JSON.stringify(value);
      settle(now => ({ value: isNew(now) ? value : now.value, isLoading: false, hasFailed: false }));
    } catch (cause) {
      // The failure of a refresh that has replaced a running load ends the loading indicator.
      settle(now =>
        showsFailure || now.isLoading ? { value: now.value, isLoading: false, hasFailed: true, cause } : now,
      );
    }
  }, []);
  const take = useCallback((value: Value) => {
    turn.current++;
    setState({ value, isLoading: false, hasFailed: false });
  }, []);
  const begin = useCallback(() => {
    reload();
    return () => {
      turn.current++;
    };
  }, [reload]);
  return { ...state, reload, refresh, take, begin };
}

/**
 * Loads data for a screen. `value` is undefined until the first load succeeds, and stays when a later one fails
 * (`hasFailed`). `reload` loads again and returns the new value, or undefined on failure; a new `key` loads again, too.
 * `take` sets the value without loading, for example from the response to a change.
 * `refresh` loads without a sign of it: `value` stays the same object unless the data have changed, and a failure changes
 * nothing, unless `showsFailure` is true. A failed try is repeated up to `triesLeft` times, by default twice.
 */
export function useLoad<Value>(load: () => Promise<Value>, key?: unknown) {
  const { begin, ...loaded } = useLoading(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each key loads
  useEffect(begin, [begin, key]);
  return loaded;
}

/** Like `useLoad`, but loads each time the screen is shown, for data that may have changed meanwhile. */
export function useFocusLoad<Value>(load: () => Promise<Value>) {
  const { begin, ...loaded } = useLoading(load);
  useFocusEffect(begin);
  return loaded;
}
