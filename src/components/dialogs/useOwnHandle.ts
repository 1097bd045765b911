import { type Ref, useCallback, useRef } from 'react';

/** Keeps a handle that the owner of a component receives too: [our own reference, the one to attach]. */
export function useOwnHandle<Handle>(owner: Ref<Handle> | undefined) {
  const own = useRef<Handle>(null);
  const attach = useCallback(
    (handle: Handle | null) => {
      own.current = handle;
      if (typeof owner === 'function') owner(handle);
      else if (owner) owner.current = handle;
    },
    [owner],
  );
  return [own, attach] as const;
}
