import { type ComponentType, useEffect, useState } from 'react';

/** In a browser the code comes over a network, which may fail for a moment. */
const twice = <Code,>(fetchCode: () => Promise<Code>) =>
  fetchCode().catch(async () => {
    await new Promise(resolve => setTimeout(resolve, 1000));
    return fetchCode();
  });

/**
 * A component whose code is fetched when it is first drawn, or before that by its `load`. `Waiting` holds its place.
 *
 * React's own `lazy` won't do: it keeps back whatever arrives within 300 ms of any waiting view on the screen.
 */
export function lazily<Props extends object>(
  fetchCode: () => Promise<ComponentType<Props>>,
  Waiting: ComponentType = () => null,
) {
  let Ready: ComponentType<Props> | undefined;
  const load = async () => {
    Ready ??= await twice(fetchCode);
  };

  function Lazily(props: Props) {
    const [, draw] = useState<boolean>();
    const [isDrawn] = useState(!!Ready);
    useEffect(() => {
      // Not `Ready`: the code may have come since this was drawn.
      if (isDrawn) return;
      load().then(
        () => draw(true),
        cause =>
          draw(() => {
            // While drawing, so that the boundary around the screen hears of it.
            throw cause;
          }),
      );
    }, [isDrawn]);
    return Ready ? <Ready {...props} /> : <Waiting />;
  }
  return Object.assign(Lazily, { load });
}
