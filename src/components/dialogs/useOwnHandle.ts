import { type Ref, useCallback, useRef } from 'react';

/** Shares a child's handle between a component and its owner. Returns the component's ref, and the one to attach. */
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
