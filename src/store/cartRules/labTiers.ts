import { readList } from '../../services/replies';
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

/** The laboratory-discount tiers of a product or line, by rising quantity; empty if the first tier is incomplete. */
export function readTiers({ json_pbm }: TierSource): LabDiscountTier[] {
  const tiers = readList<LabDiscountTier>(parse(json_pbm)).map(({ q, v }) => ({
    q: readAmount(q),
    v: readAmount(v),
  }));
  return tiers[0]?.q && tiers[0].v ? tiers : [];
}

/** The tiers to advertise: a later one without a price would be offered for R$ 0,00. */
export const offeredTiers = (source: TierSource) => readTiers(source).filter(({ q, v }) => q && v);
