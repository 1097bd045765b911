import { appTheme } from '../../../components/theme';
import type { OrderStatusStep } from '../../../types/orders';

/** Steps count from 1, as the circles show them. A status that is missing leaves the bar where it was. */
const steps: { [status: number]: number } = {
  ...{ 0: 1, 1: 1, 11: 1, 24: 1, 28: 1 },
  ...{ 2: 2, 13: 2, 16: 2, 17: 2, 22: 2, 23: 2, 25: 2, 26: 2, 27: 2 },
  18: 3,
};

const last = { locker: 5, delivery: 4 };

export const stepCount = (locker: boolean) => (locker ? last.locker : last.delivery);

export function stepOf(status: number, locker: boolean): number | undefined {
  if (status === 7 || status === 19) return stepCount(locker);
  if (status === 9) return locker ? 4 : undefined;
  return steps[status];
}

/** How far an order had come before a status that has no step of its own. */
export const lastStepOf = (statuses: OrderStatusStep[], locker: boolean) =>
  Math.max(1, ...statuses.map(({ id }) => stepOf(Number(id), locker) ?? 1));

/** The colour of the active circle. */
export function colorOf(status: number, locker: boolean, usual?: string): string | undefined {
  if ([0, 13, 17, 28].includes(status)) return locker ? appTheme.quaternary : appTheme.attention;
  if (status === 16) return appTheme.moneyRed;
  if (status === 7) return appTheme.cinnabar;
  if (status === 11) return appTheme.pacificBlue;
  return usual;
}
