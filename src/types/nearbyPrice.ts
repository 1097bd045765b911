import type { Flag, Numeric } from './values';

/** What a product costs near the user: a pharmacy's offer, or a price that a member of the community reported. */
export interface NearbyPrice {
  id: number;
  /** Pharmacy of an offer; null for a reported price. */
  store_id: number | null;
  nmf?: string;
  fab?: string;
  /** Strength and form; "-1" stands for a missing one. */
  cc?: string;
  fm?: string;
  /** Prices as "1.234,56"; "-1" stands for a missing one. */
  pc?: string;
  custo?: string;
  pcf?: string;
  st_compra?: Flag;
  st_retirar?: Flag;
  st_delivery?: Flag;
  st_retirar_loja?: Flag;
  /** Id of the report. */
  idpav?: number;
  /** DD/MM/YYYY. */
  dte?: string;
  usr?: string;
  url_img_profile?: string | null;
  qtd_curt?: Numeric;
  curtiu?: Flag;
  qtd_coment?: Numeric;
}
