/** Only browsers have a mouse that can't scroll sideways. */
export {};
