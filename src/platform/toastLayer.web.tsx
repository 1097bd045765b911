/** A browser's toasts need no layer. */
export const ToastLayer = () => null;
