import { type ComponentType, lazy } from 'react';

/** In a browser the code comes over a network, which may fail for a moment. */
const twice = <Module>(load: () => Promise<Module>) =>
  load().catch(async () => {
    await new Promise(resolve => setTimeout(resolve, 1000));
    return load();
  });

/** A component whose code is fetched when it is first drawn. */
export const screen = <Name extends string, Props>(
  load: () => Promise<{ [Key in Name]: ComponentType<Props> }>,
  name: Name,
) => lazy(() => twice(load).then(module => ({ default: module[name] }))) as unknown as ComponentType<Props>;
