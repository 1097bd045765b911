/*
 * Runs `useListSearch` by itself through both of its ways to search: the fuzzy one over `items`
 * and the caller's `filterFunction`. Timers are faked, so that the tests can step across the
 * default pause of 400 ms exactly.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useListSearch } from './useListSearch';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const cities = [{ name: 'São Paulo' }, { name: 'Campinas' }, { name: 'Santos' }];

test('finds names without their accents, best first, after a pause; no text gives the whole list back', () => {
  const { result } = renderHook(() => useListSearch({ items: cities, keys: ['name'] }));
  act(() => result.current.search('camp'));
  // Comes before the pause is over, so it cancels the timer for "camp", which is never searched.
  act(() => result.current.search('sao paulo'));
  act(() => jest.advanceTimersByTime(399));
  expect(result.current.filteredItems).toBeUndefined();
  act(() => jest.advanceTimersByTime(1));
  expect(result.current.filteredItems?.[0]).toBe(cities[0]);
  // Empty text skips the pause: the results are gone without moving the clock.
  act(() => result.current.search(''));
  expect(result.current.filteredItems).toBeUndefined();
});

test('the results follow a list that changes', () => {
  const { result, rerender } = renderHook(useListSearch<{ name: string }>, {
    initialProps: { items: cities, keys: ['name'] },
  });
  act(() => result.current.search('santos'));
  act(() => jest.advanceTimersByTime(400));
  // `search` isn't called again: the pattern "santos" stays, and a new `items` array alone
  // rebuilds the index and the matches.
  rerender({ items: [{ name: 'Niterói' }, { name: 'Santos Dumont' }], keys: ['name'] });
  expect(result.current.filteredItems).toEqual([{ name: 'Santos Dumont' }]);
});

test('a late reply to an older text does not replace the newer results', async () => {
  const replies: Record<string, (found: { name: string }[]) => void> = {};
  const filterFunction = (text: string) =>
    new Promise<{ name: string }[]>(resolve => {
      // Keeps each request open under its text, so that the test chooses the order of the replies.
      replies[text] = resolve;
    });
  const { result } = renderHook(() => useListSearch({ keys: ['name'], filterFunction }));
  // Each text gets its full pause, so both requests are sent and are waiting at the same time.
  for (const text of ['dip', 'dipirona']) {
    act(() => result.current.search(text));
    act(() => jest.advanceTimersByTime(400));
  }
  // The older reply must neither fill the list nor end `loading`, which now belongs to the request
  // for "dipirona".
  await act(async () => replies.dip([{ name: 'Diprogenta' }]));
  expect(result.current).toMatchObject({ filteredItems: undefined, loading: true });
  await act(async () => replies.dipirona([{ name: 'Dipirona' }]));
  expect(result.current).toMatchObject({ filteredItems: [{ name: 'Dipirona' }], loading: false });
});

test('a search that fails ends the wait and says so', async () => {
  const { result } = renderHook(() =>
    useListSearch({ keys: ['name'], filterFunction: () => Promise.reject(new Error('offline')) }),
  );
  act(() => result.current.search('dipirona'));
  // The async `act` lets the rejected promise reach the hook's `catch` before the check.
  await act(async () => jest.advanceTimersByTime(400));
  expect(result.current).toMatchObject({ filteredItems: undefined, loading: false, hasFailed: true });
  // A new search clears the failure at once, not after its pause.
  act(() => result.current.search('dipi'));
  expect(result.current.hasFailed).toBe(false);
});
