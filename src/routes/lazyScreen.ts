import { type ComponentType, lazy } from 'react';

/** A component whose code is fetched when it is first drawn. */
export const screen = <Name extends string, Props>(
  load: () => Promise<{ [Key in Name]: ComponentType<Props> }>,
  name: Name,
) => lazy(() => load().then(module => ({ default: module[name] }))) as unknown as ComponentType<Props>;
