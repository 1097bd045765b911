/*
 * Collects the listeners that are added to `AppState` and later calls them with 'active', inside
 * `act` so that React applies the resulting updates before the test goes on. Listeners added
 * before this module is loaded aren't reached.
 */
import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

const listeners = new Set<(state: AppStateStatus) => void>();
jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
  listeners.add(listener);
  return { remove: () => void listeners.delete(listener) } as never;
});

/** Imitates a user who comes back from another application. */
export const comeBack = () =>
  act(() => {
    for (const tell of listeners) tell('active');
  });
