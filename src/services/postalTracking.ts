import { ApiV2 } from './clients';
import { readList } from './replies';

/** An event of a parcel. All fields are texts ready to show. */
export interface TrackingEvent {
  status: string;
  data: string;
  hora: string;
  origem: string;
  destino?: string | null;
}

/** A parcel's events, oldest first; empty while the post has none. Fails without an answer. */
export async function fetchTracking(codigo_rastreio: string): Promise<TrackingEvent[]> {
  const { data } = await ApiV2.get('/partner-v2/correios-rastreio', { params: { codigo_rastreio } });
  if (typeof data !== 'object' || data === null) throw new Error('The reply can’t be read');
  return data.success === true ? readList(data.data?.data) : [];
}
