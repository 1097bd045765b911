import type { PrescriptionSet } from './cart';
import type { LabDiscountTier, ProductPictures } from './catalogue';
import type { Coupon } from './coupons';
import type { SavedCard } from './payment';
import type { Flag, Numeric } from './values';

/** Header of an order that the pharmacy has changed. */
export interface NegotiationInfo {
  coupon_info?: Coupon | null;
  tp_request?: number;
  delivery_fee_origin?: Numeric;
  /** See `PaymentType`. */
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
  /** The pharmacy set `vl` apart from the laboratory's tiers: it stays the same for every quantity. */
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
  /** Position in `item_options`; undefined stands for 0. */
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

/** One pharmacy's answer to a request for a compounded medicine. */
export interface CompoundedQuote {
  partner_id: Numeric;
  /** Id of the pharmacy's own order for this quote. */
  partner_request_id: number;
  /** Id of the order that asked for quotes. */
  parent_request_id: number;
  partner_name: string;
  logo?: string;
  order_value?: Numeric | null;
  st_name?: string;
  /** `nu_delivery_days` is the day of the delivery, YYYY-MM-DD. */
  delivery_modes?: { id: number; nu_delivery_days: string; nu_value: Numeric }[] | null;
}

export interface CompoundedQuotes {
  req_waiting_user_confirmation: CompoundedQuote[];
  req_prescription_problem: CompoundedQuote[];
  req_waiting_partner_confirmation: CompoundedQuote[];
}

/** The chat of one order. */
export interface ChatRoom {
  roomId: string;
  pedidoId: number;
}

/** A `Flag` that may also come as text. */
type Mark = Flag | string;

/** The reason named "Outro motivo" is sent with a typed note. */
export interface CancelReason {
  id: number;
  nm_action_message: string;
}

/** A step that an order has taken. */
export interface OrderStatusStep {
  id: number;
  st_color?: string;
  /** Who received the order, and where it was left. */
  ds_delivery_doc_number?: string | null;
  ds_delivery_receiver_name?: string | null;
  ds_delivery_local_details?: string | null;
}

export interface OrderProduct {
  id: number;
  /** Id of the product; `id` is that of the line. */
  ia?: number;
  qtd: Numeric;
  nm?: string;
  cc?: string;
  fm?: string;
  /** Presentation. */
  ap?: string;
  /** Price of the line. */
  value?: Numeric;
  st_prescription?: Mark;
}

/** The buyer's data, which go with the prescriptions. */
type OrderBuyer = { [Field in keyof Omit<PrescriptionSet, 'list' | 'id'>]?: string | null };

/** Ids of the order statuses that the application treats specially; the services also send others. */
export const OrderStatus = {
  registering: 0,
  placed: 1,
  confirmed: 2,
  pickedUp: 5,
  received: 6,
  cancelled: 7,
  inLocker: 9,
  changed: 11,
  awaitsPayment: 13,
  paymentFailed: 16,
  /** The buyer has to leave the paper prescription in the locker. */
  awaitsDeposit: 17,
  onTheWay: 18,
  finished: 19,
  picking: 20,
  packed: 21,
  readyToShip: 22,
  /** A courier will fetch the paper prescription from the buyer. */
  awaitsCollection: 23,
  prescriptionSent: 24,
  prescriptionInReview: 25,
  quoteReady: 26,
  compounding: 27,
  asksSupplier: 28,
  prescriptionProblem: 29,
} as const;

/** An order, as the main service sends it: lists and screens get the same record. */
export interface Order extends OrderBuyer {
  id: number;
  /** The buyer's user id. */
  iu?: Numeric;
  /** An `OrderStatus` as text. Only the number 0, not the text "0", means that the order is being registered. */
  status_id?: string | 0;
  status_name?: string;
  status_color?: string;
  status_code?: string;
  status_st?: Numeric;
  /** Lines are separated by "<br>". */
  status_note?: string | null;
  statuses?: OrderStatusStep[] | null;
  /** Status to set once another payment has been accepted. */
  next_status_id?: Numeric;
  /** "OTHER_PAYMENT" if only the delivery fee, paid separately, is still due. */
  origin_type?: string | null;
  /** A new value after every change of the order. */
  request_hash?: string;
  /** 7 is an order of compounded medicines. */
  request_type_id?: Numeric;
  /** 2 is the workflow of compounded medicines: prescription, quotes, order. */
  request_workflow_id?: Numeric;
  /** P for picked up, D for delivered. */
  tp_req?: string;
  partner_id?: number;
  store?: string;
  store_phone?: string | null;
  /** The address in a line, and in full. */
  end?: string;
  full_address?: string;
  /** Without the country's code. */
  nu_whatsapp?: string | null;
  /** Date and time of the order, as text to show. */
  dt_time?: string;
  /** 0 for a finished order, 1 while its receipt can still be confirmed. */
  st_ret?: Numeric;
  st_show_footer?: Mark;

  /** `is_editing` is 1 while the buyer has to answer the pharmacy's change, `is_edited` also afterwards. */
  is_editing?: Numeric;
  is_edited?: Numeric;

  /** YYYY-MM-DD; set when the delivery was put off. */
  new_dt_delivery?: string | null;
  reason_delay_delivery?: string | null;
  /** Expected day, YYYY-MM-DD. */
  delivery_date?: string | null;
  /** Expected and actual delivery, as texts to show. */
  ds_delivery_date?: string | null;
  dt_delivered?: string | null;
  delivery_modes?: { id: number; dt_delivery: string; nu_value: Numeric }[];
  no_delivery_type?: string;
  is_post_office?: Mark;
  ds_tracking_code?: string | null;

  itens?: OrderProduct[] | null;
  /** Items to be returned; if there are any, the order's page lists them instead of `itens`. */
  reverse_itens?: OrderProduct[] | null;
  client_note?: string | null;

  prescriptions?: { st_digital_pdf?: Flag; url?: string }[] | null;
  st_prescription?: Mark;
  st_show_prescription?: Mark;
  st_prescription_two_steps?: Flag;
  /** A text to show, or YYYY-MM-DD. */
  prescription_recall_date?: string | null;
  prescription_collected_date?: string | null;
  /** Status to set once the buyer has replaced the prescriptions. */
  next_status_prescription_problem?: Numeric;

  st_locker?: Mark;
  /** Anything but 0: the buyer has something to do at the locker. */
  st_show_locker?: Mark;
  /** The locker belongs to another operator and opens by QR code. */
  st_other_lockers?: Mark;
  /** What the buyer does at the locker: "normal" (collect the order), "prescription" or "reverse" (return). */
  locker_delivery_info?: string;
  locker_desc?: string;
  st_chat_delivery?: Mark;
  txt_chat_button?: string;

  /** Name of the payment method; "PIX" for Pix. */
  nm_tp_pg?: string;
  /** 16 is Pix. */
  brand_tp_payment_id?: Numeric;
  st_start_message_pix_bankslip?: Mark;
  /** 1 if the delivery fee is paid separately. */
  st_other_payments?: Numeric;
  qtd_installment?: Numeric;
  change_to?: Numeric | null;
  /** Without the service fee. */
  vl_total?: Numeric | null;
  vl_service_fee?: Numeric;
  delivery_fee?: Numeric;
  coupon_id?: Numeric | null;
  /** A for a coupon used at the checkout; B for one that lowers each price by `coupon_value` percent. */
  tp_use_coupon?: string | null;
  coupon_value?: Numeric | null;
  discount_value?: Numeric | null;
  /** What the company pays. */
  vl_partner_refund?: Numeric | null;
  vl_total_savings?: Numeric | null;
  ds_pix_refund_key?: string | null;
  nm_holder_pix_refund_key?: string | null;

  qtd_evaluation?: Numeric;
  rate?: Numeric | null;
  comment?: string | null;
}

/** The payment that an order is waiting for. */
export interface OrderPaymentInfo {
  /** The order's id. */
  request_id: number;
  /** 16 Pix, 3 credit card, 4 payroll deduction; anything else is a bank slip. */
  brand_tp_payment_id: Numeric;
  /** "OTHER_PAYMENT" for a delivery fee paid separately, anything else for the order itself. */
  origin_type?: string | null;
  nm_amount?: Numeric;
  /** The delivery fee. */
  vl_payment?: Numeric;
  dt_due_date?: string;
  /** `dt_due_date` as text to show. */
  due_date_formated?: string;
  /** The Pix code, or the digits of the bank slip. */
  ds_gateway_charge_id?: string;
  /** Address of the QR code's picture. */
  ds_url_qrcode?: string;
  /** Id of the delivery fee's own payment. */
  other_payment_id?: number;
  /** The card that the delivery fee was charged to. */
  forma_pagamento_id?: SavedCard['id'] | null;
  credit_card_number?: string | null;
}

/** An order that is repeated every month. Dates and amounts are shown as the service sends them. */
export interface ScheduledPurchase {
  id: number;
  dt_next_purchase: string;
  dt_scheduled_purchase: string;
  purchase_items: { nm: string; concentracao?: string; quantidade: Numeric }[];
  /** With a decimal point. */
  vl_effective_purchase: string;
  address?: string;
  /** Shown without an `address`. */
  delivery_place?: string;
  /** The card that pays, which may have been deleted since. */
  credit_brand?: string;
  credit_card_number?: string;
  /** Payment method, if not by card. */
  ds_tp_payment?: string;
}
