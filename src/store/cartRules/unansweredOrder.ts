import type { Units } from './cartLine';

/** Names the products and quantities of a cart, to compare it with another cart or an order. */
export const contentsOf = (lines: Units[]) =>
  lines
    .map(({ ia, qtd }) => `${qtd}x${ia}`)
    .sort()
    .join(' ');

const REMEMBERED_MS = 86_400_000;

/** The last order if its answer never came. After a day it is forgotten: by then its buyer knows whether it exists. */
export const unansweredOrder = <Sent extends { sentAt: number }>({
  unanswered,
}: {
  unanswered: Sent | null;
}) => (unanswered && Math.abs(Date.now() - unanswered.sentAt) < REMEMBERED_MS ? unanswered : undefined);
