import { icons } from './icons';
import { marks } from './marks';
import { messages } from './messages';
import type { Picture } from './picture';
import { signs } from './signs';

/** By the file's name under src/assets. */
export const pictures: Record<string, Picture> = { ...marks, ...messages, ...signs, ...icons };
