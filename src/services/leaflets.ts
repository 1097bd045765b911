import type { Numeric } from '../types/values';
import { ApiV3 } from './clients';
import { readList } from './replies';

export type LeafletSection = { secao_id: number; no_secao: string; tx_informacao_bula: string };

/** A medicine's digital leaflet; nothing when it has none or can't be loaded. */
export async function getBula(id: Numeric): Promise<LeafletSection[] | undefined> {
  try {
    const { data } = await ApiV3.get(`/medicine/bula/${encodeURIComponent(id)}`);
    return data?.data ? readList(data.data) : undefined;
  } catch {
    return undefined;
  }
}
