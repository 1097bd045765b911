import type { Units } from './cartLine';

/** Products and quantities: carts with the same ones are the same purchase. */
export const contentsOf = (lines: Units[]) =>
  lines
    .map(({ ia, qtd }) => `${qtd}x${ia}`)
    .sort()
    .join(' ');

const REMEMBERED_MS = 86_400_000;

/** The last order, while it may exist although it was never answered. After a day its buyer knows. */
export const unansweredOrder = <Sent extends { sentAt: number }>({
  unanswered,
}: {
  unanswered: Sent | null;
}) => (unanswered && Math.abs(Date.now() - unanswered.sentAt) < REMEMBERED_MS ? unanswered : undefined);
