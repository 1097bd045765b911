import Fuse from 'fuse.js';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

type Settings<Item> = {
  items?: Item[];
  /** The fields searched; a dotted path reaches into nested records. */
  keys: string[];
  /** The caller's own search, such as a request, in place of the fuzzy one. */
  filterFunction?: (text: string) => Promise<Item[]> | Item[];
  /** The pause in typing that a search waits for, in milliseconds. */
  timeout?: number;
};

/**
 * The search behind the search boxes over a list. `filteredItems` holds the matches, best first, and is
 * undefined while nothing is searched.
 */
export function useListSearch<Item>({ items, keys, filterFunction, timeout = 400 }: Settings<Item>) {
  const [filteredItems, setFilteredItems] = useState<Item[]>();
  const [loading, setLoading] = useState(false);
  const index = useRef<Fuse<Item>>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Counts the searches: a reply to an older text must not replace the results for a newer one. */
  const newest = useRef(0);

  const rebuild = useEffectEvent((records: Item[]) => {
    index.current = new Fuse(records, {
      keys,
      threshold: 0.6,
      ignoreLocation: true,
      ignoreDiacritics: true,
      minMatchCharLength: 1,
    });
  });
  useEffect(() => {
    if (items?.length) rebuild(items);
  }, [items]);
  useEffect(() => () => clearTimeout(timer.current), []);

  const run = async (text: string) => {
    if (!filterFunction) {
      // Longer patterns make the fuzzy search slow without finding more.
      setFilteredItems(index.current?.search(text.slice(0, 32)).map(match => match.item) ?? []);
      return;
    }
    const turn = newest.current;
    setLoading(true);
    const found = await Promise.resolve(filterFunction(text)).catch(() => []);
    if (turn !== newest.current) return;
    setFilteredItems(found);
    setLoading(false);
  };

  const search = (text: string) => {
    clearTimeout(timer.current);
    newest.current += 1;
    setLoading(false);
    if (text) timer.current = setTimeout(() => run(text), timeout);
    else setFilteredItems(undefined);
  };

  return { filteredItems, search, loading };
}
