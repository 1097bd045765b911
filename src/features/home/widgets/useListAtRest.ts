import { useEffect, useState } from 'react';
import { whenIdle } from '../../../utils/whenIdle';

/** Loads a list once, when the screen has come to rest: what stands at the foot of the home can wait. */
export function useListAtRest<Item>(load: () => Promise<Item[]>) {
  const [items, setItems] = useState<Item[]>([]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    whenIdle(() => load().then(setItems, () => undefined));
  }, []);
  return items;
}
