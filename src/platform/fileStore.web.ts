/** A browser has no files of its own; its key-value store holds long texts as well. */
export { getItem, removeItem, setItem } from './keyValueStore';

/** All tabs read and write the same store. */
export const isShared = true;
