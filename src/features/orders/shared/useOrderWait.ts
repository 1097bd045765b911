import { busyText, useAfterChange, useUnderWay } from '../../../services/changes';
import type { Numeric } from '../../../types/values';
import { matterOf } from './changeOrder';

/**
 * The text to show while an order is being changed, on whatever screen the change was started. It may be empty, and is
 * `undefined` if no change is running. The wait lasts until `reload` has loaded the changed order.
 */
export function useOrderWait(orderId: Numeric | undefined, reload: () => unknown): string | undefined {
  const matter = matterOf(orderId);
  const phase = useUnderWay(matter);
  const isOutdated = useAfterChange(matter, reload);
  if (phase) return busyText(phase) ?? '';
  return isOutdated ? '' : undefined;
}
