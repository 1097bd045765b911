import { act } from '@testing-library/react-native';

const PATIENCE_MS = 20_000;

/** Waits until `isTrue` returns true, which effects or hooks cause. Waits long, because a busy machine is slow. */
export async function until(isTrue: () => unknown) {
  const end = Date.now() + PATIENCE_MS;
  while (!isTrue()) {
    if (Date.now() > end) throw new Error(`Never came true: ${isTrue}`);
    await act(() => new Promise(resolve => setTimeout(resolve, 10)));
  }
}
