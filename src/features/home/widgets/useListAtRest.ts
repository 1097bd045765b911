import { useEffect, useState } from 'react';
import { whenIdle } from '../../../utils/whenIdle';

/** Loads a list once the application is idle: for widgets at the bottom of the home, which can wait. */
export function useListAtRest<Item>(load: () => Promise<Item[]>) {
  const [items, setItems] = useState<Item[]>([]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    whenIdle(() => load().then(setItems, () => undefined));
  }, []);
  return items;
}
