/** Phones tell by themselves which screen has opened. */
export const followScreenTitle = () => {};
export const goOnAtStep = (_step: unknown) => {};
export const goOnAfterWindow = () => {};
export const goOnInWindow = () => {};
