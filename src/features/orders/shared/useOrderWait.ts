import { busyText, useAfterChange, useUnderWay } from '../../../services/changes';
import type { Numeric } from '../../../types/values';
import { matterOf } from './changeOrder';

/**
 * Says in words that an order is being changed, on whatever screen that was asked for; nothing when it isn't. The wait
 * lasts until `reload` has brought what became of the order.
 */
export function useOrderWait(orderId: Numeric | undefined, reload: () => unknown): string | undefined {
  const matter = matterOf(orderId);
  const phase = useUnderWay(matter);
  const isOutdated = useAfterChange(matter, reload);
  if (phase) return busyText(phase) ?? '';
  return isOutdated ? '' : undefined;
}
