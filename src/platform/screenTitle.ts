/** Phones tell by themselves which screen has opened. */
export const followScreenTitle = () => {};
