import { type SetStateAction, useCallback, useRef, useState } from 'react';

/** Like `useState`, with a third function that returns the latest value to a long-running send. */
export function useLatestState<Value>(initial: Value) {
  const latest = useRef(initial);
  const [drawn, draw] = useState(initial);
  const change = useCallback((next: SetStateAction<Value>) => {
    latest.current = typeof next === 'function' ? (next as (now: Value) => Value)(latest.current) : next;
    draw(latest.current);
  }, []);
  const read = useCallback(() => latest.current, []);
  return [drawn, change, read] as const;
}
