import { type SetStateAction, useCallback, useRef, useState } from 'react';

/** State that a long-running send can read as it is by then: [drawn, change, read]. */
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
