import { type ReactNode, useState } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { type RootState, rootReducer } from '../store/rootReducer';

export type SampleState = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

type Props = { state: SampleState; children: ReactNode };

/** Draws a sample with a store of its own, which it may change. Effects don't run there. */
export function WithState({ state, children }: Props) {
  const [store] = useState(() => {
    const empty = rootReducer(undefined, { type: 'sample' });
    const slices = Object.entries(empty).map(([name, slice]) => [
      name,
      { ...slice, ...state[name as keyof RootState] },
    ]);
    return legacy_createStore(rootReducer, Object.fromEntries(slices) as RootState);
  });
  return <Provider store={store}>{children}</Provider>;
}
