/** A browser's toasts need no place of their own. */
export const ToastLayer = () => null;
