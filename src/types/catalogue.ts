import type { Flag, Numeric } from './values';

/** The fields that may hold a product's pictures, in order of preference. */
export interface ProductPictures {
  /** One address, a list of them, or a list printed as text: "{first,second}". */
  img_url?: string | string[] | null;
  foto_url?: { url: string }[] | null;
  img_prod?: string | null;
}

/** One tier of a laboratory discount: from `q` units on, a unit costs `v`. */
export interface LabDiscountTier {
  q: number;
  v: number;
}

export interface ProductTag {
  tag_nm?: string;
  tag_color?: string;
  tag_font_color?: string;
}

/** Availability, prices and conditions, the same in lists and on product pages. */
interface ProductOffer extends ProductPictures {
  ean?: string;
  ap?: string;
  /** The partner that sells at this price. */
  partner_id?: number;
  pa?: string;
  fab?: string;
  tj?: unknown;
  tags?: ProductTag[];
  uf?: string;
  preco?: Numeric | null;
  custo?: Numeric | null;
  pcf?: Numeric | null;
  pmc?: Numeric | null;
  pc_med?: Numeric | null;
  vl_min?: Numeric | null;
  vl_economy?: Numeric | null;
  preco_discount?: Numeric | null;
  perc_co_payment_purchase?: Numeric | null;
  vl_price_refund?: Numeric | null;
  json_pbm?: LabDiscountTier[] | string | null;
  /** 1 available, 2 to be confirmed, 3 and 4 unavailable, 5 available at the supplier. */
  product_status_id?: number;
  /** The status that replaces 1 once the stock has run out. */
  next_product_status_id?: number;
  no_product_status?: string;
  /** Units in stock; empty when the partner doesn't tell. */
  qt_real_stock?: number | null;
  st_compra?: Flag;
  st_lock_buy?: Flag;
  tx_lock_buy?: string;
  st_refund?: Flag;
  st_delivery_express?: Flag | string;
  st_receita_obrigatoria?: Flag;
  st_need_refrigeration?: Flag;
  st_retirar_loja?: Flag;
  st_delivery?: Flag;
  /** "S" for a medicine. */
  st_medicamento?: string;
  st_med?: string;
  ds_alert_message?: string;
  tx_alert_message_confirm?: string;
  tx_alert_message_cancel?: string;
}

/** One product of a list. */
export interface ProductSummary extends ProductOffer {
  /** Presentation id: the product's key in lists and in the cart. */
  ia: number;
  nome_medicamento?: string;
  forma?: string;
  concentracao?: string;
  /** "G" for a generic. */
  tp?: string;
  cat_id?: number;
  st_promocao?: Flag;
  has_generic?: Flag;
}

/** One offer of a product, as the product page gets it. */
export interface ProductDetail extends ProductOffer {
  /** Presentation id, called `ia` in lists. */
  id: number;
  nm?: string;
  /** Pharmacy of the offer. */
  nmf?: string;
  cc?: string;
  fm?: string;
  /** Address of the leaflet. */
  bl?: string | null;
  desc?: string;
  alert_phrases?: string[] | string;
  ds_info_partner?: string;
  st_favorito?: Flag;
  pc?: Numeric | null;
  justo?: Numeric | null;
}

/** An aisle: a group of catalogue categories. */
export interface Corridor {
  id: Numeric;
  no_category_group: string;
  /** Address of its picture. */
  ds_icon_url?: string;
  name?: string;
  image?: string;
}
