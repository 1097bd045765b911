import { useState } from 'react';

/** Whether a window has ever been open. Until then its owner doesn't mount it: closed windows cost time, too. */
export function useWasOpen(isOpen: boolean) {
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen && !wasOpen) setWasOpen(true);
  return wasOpen || isOpen;
}
