import type { Numeric } from '../types/values';
import { ApiV3 } from './clients';
import { requireList } from './replies';

export type LeafletSection = { secao_id: number; no_secao: string; tx_informacao_bula: string };

/**
 * A medicine's digital leaflet; `undefined` if there is none or it can't be loaded. Throws on an unreadable leaflet.
 */
export async function getBula(id: Numeric): Promise<LeafletSection[] | undefined> {
  const reply = await ApiV3.get(`/medicine/bula/${encodeURIComponent(id)}`).catch(() => undefined);
  const sections = reply?.data?.data;
  return sections ? requireList(sections) : undefined;
}
