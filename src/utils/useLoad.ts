import { useEffect, useEffectEvent, useState } from 'react';

/**
 * What a screen loads once. It is missing until it has come, or with `hasFailed`; `retry` asks again. An answer for
 * a screen that was left changes nothing.
 */
export function useLoad<Value>(load: () => Promise<Value>) {
  const [state, setState] = useState<{ value?: Value; hasFailed: boolean; cause?: unknown }>({
    hasFailed: false,
  });
  const [tries, setTries] = useState(1);
  const begin = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each try loads
  useEffect(() => {
    let isLeft = false;
    const keep = (found: typeof state) => !isLeft && setState(found);
    begin().then(
      value => keep({ value, hasFailed: false }),
      cause => keep({ hasFailed: true, cause }),
    );
    return () => {
      isLeft = true;
    };
  }, [tries]);
  const retry = () => {
    setState({ hasFailed: false });
    setTries(tries + 1);
  };
  return { ...state, retry };
}
