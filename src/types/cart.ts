import type { LabDiscountTier, ProductDetail, ProductPictures, ProductSummary } from './catalogue';
import type { Flag, Numeric } from './values';

/** One product line of the cart. */
export interface CartItem extends ProductPictures {
  /** Position of the line, from 1. */
  id: number;
  /** Presentation id: the key of `cartDict`. */
  ia: number;
  nm: string;
  ean?: string;
  ap?: string;
  pa?: string;
  fab?: string;
  cc?: string;
  fm?: string;
  tj?: unknown;
  qtd: number;
  /** `vl` is the unit price that all calculations start from, `origin_vl` the one before any subsidy. */
  vl: number;
  origin_vl?: number;
  tt?: number;
  vl_economy?: Numeric | null;
  /** Unit price before and after a standing percentage coupon, recalculated with every total. */
  realValue?: number;
  usedValue?: number;
  json_pbm?: LabDiscountTier[] | null;
  image?: string;
  /** "S" for a medicine. */
  st_medicamento?: string;
  st_receita_obrigatoria?: Flag;
  st_need_refrigeration?: Flag;
  st_retirar_loja?: Flag;
  st_delivery_express?: Flag | string;
  st_delivery_in_stock?: Flag | string;
  product_status_id?: number;
  /** The line's status once its quantity exceeds the stock. */
  next_product_status_id?: number;
  /** Empty when the partner doesn't tell its stock. */
  qt_real_stock?: number | null;
  /** In this order: the line can be subsidised, the benefit covers it, its subsidy is used. */
  st_refund?: Flag;
  st_coverage?: Flag;
  using_st_refund?: Flag;
  price_refund?: number;
  perc_co_payment_purchase?: Numeric | null;
  /** Unit price left to pay after the subsidy. */
  preco_discount?: Numeric | null;
  /** The employee or dependent who gets the subsidised product; `st_personal`: it is for the user's own use. */
  employee_id?: Numeric | null;
  employee_name?: string | null;
  st_personal?: boolean;
}

/** An item of an earlier order, at today's price. The rest of its fields are those of a line. */
export type OrderedItem = Omit<CartItem, 'vl' | 'qtd'> & {
  vl: Numeric;
  qtd: Numeric;
  vl_price_refund?: Numeric | null;
};

/** What can be added to the cart; a `CartItem` when the user confirms a stock warning about that line. */
export type CartProduct = ProductSummary | ProductDetail | CartItem;

/** Units in the cart by presentation id; a removed product stays with 0. */
export type CartQuantities = Record<string, number>;

export interface AddToCartWarning {
  openMessage: boolean;
  /** One text or several paragraphs, "[b]" around bold pieces. */
  message: string | string[];
  /** Without a text there is no confirm button. */
  messageConfirm: string;
  messageCancel: string;
  selectedProduct: CartProduct | null;
  from: string;
  /** Height of the sheet, such as "85%"; null for the usual one. */
  size?: string | null;
  addedToCart?: boolean;
  /** Confirming empties the cart first. */
  differentSection?: boolean;
  /** The warning asks for consent to share the CPF with laboratories; confirming grants it, cancelling denies it. */
  messageCpfPermission?: boolean;
}

/** What the lines add up to, before balances and delivery. */
export interface CartCheck {
  total: number;
  economy: number;
  totalSubsidyValue: number;
  hasMedicine: boolean;
  hasMedicineOnly: boolean;
  hasExpress: boolean;
  expressOnly: boolean;
  hasInStock: boolean;
  inStockOnly: boolean;
  /** Some line comes from the supplier, or will once its stock has run out. */
  hasVerify5: boolean;
  refrigerationNeeded: boolean;
  hasControlledMedicine: boolean;
  /** Some line has a laboratory-discount price. */
  hasPbm: boolean;
  /** Every subsidised line names who it is for. */
  refundProductsValidated: boolean;
  hasCoverage: boolean;
  coverageProductsOnly: boolean;
}

/** The totals that the cart keeps. `totalSubsidyValue` includes `deliverySubsidyValue`. */
export interface CartTotals extends Omit<CartCheck, 'total'> {
  cartTotal: number;
  /** Number of lines. */
  cartSize: number;
  deliverySubsidyValue: number;
}

export interface PrescriptionFile {
  /** Address of the file, on the phone or on the server. */
  id: string;
  /** Anything but "pdf" is a picture. */
  type?: 'pdf' | null;
  name?: string;
  urlS3?: string;
  st_digital_pdf?: 0 | 1;
  from_api?: boolean;
  prescription_id?: number;
  /** Why the pharmacy refused the file. */
  reasons?: { tx_note?: string; nm_action_message?: string }[];
}

/** The prescriptions of one purchase, with the buyer's data. */
export interface PrescriptionSet {
  list: PrescriptionFile[];
  ds_buyer_name?: string;
  ds_buyer_personal_id?: string;
  ds_buyer_identity?: string;
  ds_buyer_identity_issuer?: string;
  ds_buyer_uf_orgao_expedidor?: string;
  ds_buyer_phone?: string;
  ds_buyer_address?: string;
  /** YYYY-MM-DD. */
  ds_buyer_birth_date?: string;
  /** Id of the order, when the set belongs to one already placed. */
  id?: number;
}

/** The sponsor whose products the search shows. */
export interface Sponsor {
  id: Numeric;
  name: string;
}
