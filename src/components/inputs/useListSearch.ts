import Fuse, { type FuseOptionKey } from 'fuse.js';
import { useEffect, useMemo, useRef, useState } from 'react';

type Settings<Item> = {
  items?: Item[];
  /** The fields searched; a dotted path reaches into nested records. */
  keys: FuseOptionKey<Item>[];
  /** The caller's own search, such as a request, in place of the fuzzy one. */
  filterFunction?: (text: string) => Promise<Item[]> | Item[];
  /** The pause in typing that a search waits for, in milliseconds. */
  timeout?: number;
};

/**
 * Searches a list while the user types. `filteredItems` holds the matches, best first. It is undefined while nothing
 * is searched, and when the caller's own search has failed.
 */
export function useListSearch<Item>({ items, keys, filterFunction, timeout = 400 }: Settings<Item>) {
  /** What the fuzzy search looks for. */
  const [pattern, setPattern] = useState('');
  /** What the caller's own search found. */
  const [replies, setReplies] = useState<Item[]>();
  const [loading, setLoading] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Counts the searches: a reply to an older text must not replace the results for a newer one. */
  const newest = useRef(0);
  useEffect(() => () => clearTimeout(timer.current), []);

  const isSearched = pattern !== '';
  // biome-ignore lint/correctness/useExhaustiveDependencies: the keys are fixed, but written out at each drawing
  const index = useMemo(
    () =>
      isSearched &&
      new Fuse(items ?? [], {
        keys,
        threshold: 0.6,
        ignoreLocation: true,
        ignoreDiacritics: true,
        minMatchCharLength: 1,
      }),
    [items, isSearched],
  );
  const matches = useMemo(
    () => (index ? index.search(pattern).map(match => match.item) : undefined),
    [index, pattern],
  );

  const ask = async (filter: NonNullable<typeof filterFunction>, text: string) => {
    const turn = newest.current;
    setLoading(true);
    try {
      const found = await filter(text);
      if (turn !== newest.current) return;
      setReplies(found);
    } catch {
      if (turn !== newest.current) return;
      setReplies(undefined);
      setFailed(true);
    }
    setLoading(false);
  };

  const search = (text: string) => {
    clearTimeout(timer.current);
    newest.current += 1;
    setLoading(false);
    setFailed(false);
    if (!text) {
      setPattern('');
      setReplies(undefined);
      return;
    }
    timer.current = setTimeout(() => {
      if (filterFunction) ask(filterFunction, text);
      // Longer patterns make the fuzzy search slow without finding more.
      else setPattern(text.slice(0, 32));
    }, timeout);
  };

  return { filteredItems: filterFunction ? replies : matches, search, loading, hasFailed };
}
