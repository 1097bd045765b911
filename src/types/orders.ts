import type { LabDiscountTier, ProductPictures } from './catalogue';
import type { Coupon } from './coupons';
import type { Flag, Numeric } from './values';

/** Header of an order that the pharmacy has changed. */
export interface NegotiationInfo {
  coupon_info?: Coupon | null;
  tp_request?: number;
  delivery_fee_origin?: Numeric;
  /** 3 is a credit card. */
  tp_pgto?: number;
  /** Value before the change, without the service fee. */
  prior_value?: Numeric;
  description_change?: string;
  action_change_id?: number;
  ds_action_change?: string;
  total_installment?: number;
  ds_reason_change?: string;
  ds_reason_change_message?: string;
  vl_partner_refund?: Numeric;
}

/** A product as the pharmacy offers it now. */
export interface NegotiationItemOption extends ProductPictures {
  id: number;
  nm?: string;
  cc?: string;
  fm?: string;
  fab?: string;
  vl: number;
  vl_origin?: number;
  qtd: number;
  json_pbm?: LabDiscountTier[] | null;
  st_refund?: Flag;
  preco_discount?: Numeric | null;
  perc_co_payment_purchase?: Numeric | null;
  /** The price doesn't follow the laboratory's tiers, so it stands as it is. */
  changedValue?: boolean;
  /** Unit price before and after a standing percentage coupon. */
  realValue?: number;
  usedValue?: number;
}

export interface NegotiationLine extends ProductPictures {
  id: number;
  /** Lines with the same value belong together: a removed item and what replaces it. */
  origin_item_id?: number;
  /** R removed, I included, A changed in place. */
  tp_change?: string;
  /** The user's answer: A accept, R refuse. No answer yet counts as A. */
  action?: 'A' | 'R';
  /** Position in `item_options`; the first one without a choice. */
  selectedOption?: number;
  item_options?: NegotiationItemOption[];
  nm?: string;
  cc?: string;
  fm?: string;
  fab?: string;
  vl?: number;
  qtd?: number;
  value?: Numeric;
  st_refund?: Flag;
  preco_discount?: Numeric | null;
  st_prescription?: Flag;
  tag_text?: string;
  tag_color?: string;
  tag_font_color?: string;
  realValue?: number;
  usedValue?: number;
}

/** The chat of one order. */
export interface ChatRoom {
  roomId: string;
  pedidoId: number;
}

/** An order as the lists of orders give it. */
export interface Order {
  id: number;
  status_name?: string;
  /** When it was placed, written out. */
  dt_time?: string;
  prescriptions?: { st_digital_pdf?: Flag; url?: string }[] | null;
}
