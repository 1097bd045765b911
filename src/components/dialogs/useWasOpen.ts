import { useState } from 'react';

/** Whether a window has ever been open. Before that nothing of it is mounted: closed ones cost time, too. */
export function useWasOpen(isOpen: boolean) {
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen && !wasOpen) setWasOpen(true);
  return wasOpen || isOpen;
}
