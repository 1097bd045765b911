import type { Numeric } from './values';

export interface GiftProduct {
  ia: number;
  ean?: string;
  nm?: string;
  quantity?: number;
  vl?: Numeric;
  img_url?: string[];
}

export interface Coupon {
  id?: number;
  coupon_hash?: string;
  /** V amount, P percentage, E no delivery fee, S no service fee, B gift. */
  coupon_type?: string;
  coupon_value?: Numeric;
  /** V products, C consultations, E exams, I vaccines. */
  coupon_destination?: string;
  /** A used at checkout, B a standing percentage on every purchase. */
  tp_use_coupon?: string;
  min_price?: Numeric;
  max_price?: Numeric;
  valid_until?: string;
  usage_coupon?: string;
  brindes?: { prod?: GiftProduct[] };
  rules?: string[];
  banner_url?: string | null;
  /** The user chose to buy without a coupon; the fields above are then missing. */
  no_coupon?: boolean;
  /** The user chose this coupon; missing if the application did. */
  isUsersChoice?: boolean;
}
