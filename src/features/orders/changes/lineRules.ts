import type { NegotiationInfo, NegotiationLine } from '../../../types/orders';
import { isOn } from '../../../utils/amounts';

/** The kind of change whose lines aren't grouped, and which can be confirmed without answering any of them. */
const UNGROUPED = 3;

export const isUngrouped = (info: NegotiationInfo | null) => info?.action_change_id === UNGROUPED;

/**
 * Whether a divider follows the line. A removed product and its replacements form a group, with a divider at its end.
 */
export function hasDivider(lines: NegotiationLine[], index: number, info: NegotiationInfo | null): boolean {
  const { tp_change, origin_item_id } = lines[index];
  if (isUngrouped(info) || tp_change === 'A') return true;
  if (index === 0) return false;
  if (index === lines.length - 1) return true;
  const isInside = [lines[index - 1], lines[index + 1]].every(line => line.origin_item_id === origin_item_id);
  return !isInside && tp_change !== 'R';
}

/** The removed product that the line replaces. */
export const replacedBy = (lines: NegotiationLine[], index: number): NegotiationLine | undefined =>
  lines
    .slice(0, index)
    .filter(
      ({ tp_change, origin_item_id }) => tp_change === 'R' && origin_item_id === lines[index].origin_item_id,
    )
    .at(-1);

export type Use = { isManipulate?: boolean; isPrescriptionProblem?: boolean };

/** Whether the user can accept or refuse the line. */
export function canAnswer(line: NegotiationLine, info: NegotiationInfo | null, use: Use): boolean {
  if (line.item_options?.length || use.isManipulate) return true;
  const refund = info?.vl_partner_refund;
  const hasNoSubsidy = refund != null && refund !== '' && Number(refund) === 0;
  return Boolean(
    use.isPrescriptionProblem && isOn(line.st_prescription) && line.tp_change !== 'R' && hasNoSubsidy,
  );
}
