/** Screen readers on phones announce a new screen by themselves. */
export const followScreenTitle = () => {};
export const goOnAtStep = (_step: unknown) => {};
export const goOnAfterWindow = () => {};
export const goOnInWindow = () => {};
