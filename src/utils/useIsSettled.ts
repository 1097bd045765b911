import { useEffect, useState } from 'react';

const DOUBLE_TAP_MS = 400;

/** False right after a value came: the second tap of a double tap was meant for what was shown before. */
export function useIsSettled(value: unknown) {
  const [settled, setSettled] = useState({ value });
  useEffect(() => {
    const timer = setTimeout(() => setSettled({ value }), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [value]);
  return settled.value === value;
}
