import type { LabDiscountTier } from '../../types/catalogue';
import { readAmount } from '../../utils/amounts';

type TierSource = { json_pbm?: LabDiscountTier[] | string | null };

function parse(json_pbm: TierSource['json_pbm']): unknown {
  if (typeof json_pbm !== 'string') return json_pbm;
  try {
    return JSON.parse(json_pbm);
  } catch {
    return null;
  }
}

/** The laboratory-discount tiers of a product or line, by rising quantity; none when the first is incomplete. */
export function readTiers({ json_pbm }: TierSource): LabDiscountTier[] {
  const list = parse(json_pbm);
  if (!Array.isArray(list)) return [];
  const tiers = list.map(tier => ({ q: readAmount(tier?.q), v: readAmount(tier?.v) }));
  return tiers[0]?.q && tiers[0].v ? tiers : [];
}
