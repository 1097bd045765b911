import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

type State<Value> = { value?: Value; isLoading: boolean; hasFailed: boolean; cause?: unknown };

function useLoading<Value>(load: () => Promise<Value>) {
  const [state, setState] = useState<State<Value>>({ isLoading: true, hasFailed: false });
  const latest = useRef(load);
  latest.current = load;
  /** Counts loads and changes. Only the last one tells: what comes later of an earlier one is dropped. */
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
  return { ...state, reload, take, begin };
}

/**
 * What a screen loads. `value` is missing until it has come, and stays when a later load fails (`hasFailed`). `reload`
 * loads again and answers the new value, nothing when that fails; `take` sets the one that a change has answered. Another
 * `key` loads again, too.
 */
export function useLoad<Value>(load: () => Promise<Value>, key?: unknown) {
  const { begin, ...loaded } = useLoading(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each key loads
  useEffect(begin, [begin, key]);
  return loaded;
}

/** The same for what may have changed since the screen was last looked at: it loads at each look. */
export function useFocusLoad<Value>(load: () => Promise<Value>) {
  const { begin, ...loaded } = useLoading(load);
  useFocusEffect(begin);
  return loaded;
}
