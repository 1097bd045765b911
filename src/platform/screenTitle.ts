/** Screen readers on phones announce a new screen by themselves. */
export const followScreenTitle = () => {};
export const focusStep = (_step: unknown) => {};
export const restoreFocus = () => {};
export const focusWindowPage = () => {};
