import { useEffect, useRef } from 'react';
import { onBackPress } from '../../platform/backButton';

/**
 * While `open`, the phone's back button and the browser's Back call `close` instead of leaving the screen. Without
 * `close` they do nothing, for a window that must be answered.
 */
export function useBackClose(open: boolean, close?: () => void) {
  const latest = useRef(close);
  latest.current = close;
  useEffect(() => {
    if (!open) return;
    return onBackPress(() => {
      latest.current?.();
      return true;
    });
  }, [open]);
}
