import { appTheme } from '../../../components/theme';
import { OrderStatus, type OrderStatusStep } from '../../../types/orders';

/** The step of each status, counted from 1. A status that is missing here leaves the bar at its previous step. */
const steps: { [status: number]: number } = {
  [OrderStatus.registering]: 1,
  [OrderStatus.placed]: 1,
  [OrderStatus.changed]: 1,
  [OrderStatus.prescriptionSent]: 1,
  [OrderStatus.asksSupplier]: 1,
  [OrderStatus.confirmed]: 2,
  [OrderStatus.awaitsPayment]: 2,
  [OrderStatus.paymentFailed]: 2,
  [OrderStatus.awaitsDeposit]: 2,
  [OrderStatus.readyToShip]: 2,
  [OrderStatus.awaitsCollection]: 2,
  [OrderStatus.prescriptionInReview]: 2,
  [OrderStatus.quoteReady]: 2,
  [OrderStatus.compounding]: 2,
  [OrderStatus.onTheWay]: 3,
};

const last = { locker: 5, delivery: 4 };

export const stepCount = (locker: boolean) => (locker ? last.locker : last.delivery);

export function stepOf(status: number, locker: boolean): number | undefined {
  if (status === OrderStatus.cancelled || status === OrderStatus.finished) return stepCount(locker);
  if (status === OrderStatus.inLocker) return locker ? 4 : undefined;
  return steps[status];
}

/** The furthest step that an order has reached, for a current status without a step. */
export const lastStepOf = (statuses: OrderStatusStep[], locker: boolean) =>
  Math.max(1, ...statuses.map(({ id }) => stepOf(Number(id), locker) ?? 1));

/** Statuses in which the user has to act, or to wait. */
const yellow: number[] = [
  OrderStatus.registering,
  OrderStatus.awaitsPayment,
  OrderStatus.awaitsDeposit,
  OrderStatus.asksSupplier,
];

/** The colour of the active circle. */
export function colorOf(status: number, locker: boolean, usual?: string): string | undefined {
  if (yellow.includes(status)) return locker ? appTheme.quaternary : appTheme.attention;
  if (status === OrderStatus.paymentFailed) return appTheme.moneyRed;
  if (status === OrderStatus.cancelled) return appTheme.cinnabar;
  if (status === OrderStatus.changed) return appTheme.pacificBlue;
  return usual;
}
