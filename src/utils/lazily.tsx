import { type ComponentType, useEffect, useState } from 'react';

/** Retries once after a second: in a browser the code is downloaded, and the network may fail briefly. */
const twice = <Code,>(fetchCode: () => Promise<Code>) =>
  fetchCode().catch(async () => {
    await new Promise(resolve => setTimeout(resolve, 1000));
    return fetchCode();
  });

/**
 * A component whose code is fetched when it is first drawn, or earlier by its `load`. Until then `Waiting` is drawn.
 *
 * React's own `lazy` is slower: it delays code that arrives within 300 ms after any loading view was shown.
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
      // Checks `isDrawn`, not `Ready`: the code may have arrived after this component was drawn without it.
      if (isDrawn) return;
      load().then(
        () => draw(true),
        cause =>
          draw(() => {
            // Thrown while drawing, so that the error boundary around the screen catches it.
            throw cause;
          }),
      );
    }, [isDrawn]);
    return Ready ? <Ready {...props} /> : <Waiting />;
  }
  return Object.assign(Lazily, { load });
}
