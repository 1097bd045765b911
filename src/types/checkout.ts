import type { CartItem, PrescriptionSet } from './cart';
import type { Coupon, GiftProduct } from './coupons';
import type { DeliveryChoice, DeliveryForecast, DeliveryType } from './delivery';
import type { DeliveryFeePayment, SelectedPayment } from './payment';
import type { StoreInfo } from './store';
import type { UserRecord } from './user';
import type { Numeric } from './values';

/** Input of `buyLogic`. Amounts in reais, rates as fractions (0.0199 for 1.99 %). */
export interface CheckoutInput {
  store: Partial<StoreInfo>;
  coupon: Coupon | null;
  delivery_fee: Numeric | null | undefined;
  /** Order value from which delivery is free; 0 for never. */
  vl_min_amount_free_shipping?: Numeric | null;
  /** Price of the lines, before subsidy and coupons. */
  cartTotal: number;
  /** Interest of each installment. */
  interestRate_redux: number | null;
  installments: number | null;
  /** Paid with a saved card. */
  isCardPayment: boolean;
  /** If set, coupons with an amount, a percentage or a gift apply even below their minimum. */
  useCoupon?: boolean;
  /** Requested subsidy, including the part for the delivery fee. */
  totalSubsidyValue?: Numeric;
  /** Subsidy that this order has already taken from the balance. */
  subsidyUsed?: Numeric;
}

export interface OrderTotals {
  /** What the buyer pays. */
  total: number;
  /** Service fee before a coupon takes it off, with interest. */
  tax: number;
  /** What a gift coupon adds to the order. */
  presentProducts: GiftProduct[];
  /** What the coupon takes off; a text with two decimals for a gift. */
  coupomValue: Numeric;
  /** `totalWithFee` is the total when paid in installments, `totalForInstallment` when paid at once. */
  totalWithFee: number;
  totalForInstallment: number;
  /** Charged delivery fee, first with interest, then without. */
  tx_deliv_juros: number;
  delivery_tx: number;
  /** Interest of the installments. */
  juros: number;
  /** Subsidy that this order uses. */
  subsidyValue: number;
}

/** All data that an order is made from. */
export interface Purchase {
  cart: CartItem[];
  /** The `cartNumber` of the cart when its buyer pressed; missing for compounded medicines. */
  cartNumber?: number;
  user: Partial<UserRecord>;
  store: Partial<StoreInfo>;
  delivery: DeliveryChoice;
  deliveryType: DeliveryType | null;
  payment: SelectedPayment | null;

  totalPrice: number;
  tax: number;
  juros: number;
  /** Number of installments, and the interest of each as a fraction. */
  parc: number | null;
  fee_percent: number | null;
  coupomValue?: Numeric;
  presentProducts?: GiftProduct[];
  subsidyValue?: number;
  /** The part of the subsidy that pays the delivery fee. */
  vl_delivery_fee_refund?: number;
  total_economy?: number;

  coupon?: Coupon | null;
  prescriptions?: PrescriptionSet | null;
  /** Position of the pharmacy's section in the cart's `sections`, and its latest delivery forecast. */
  sectionIndex?: number;
  availability?: DeliveryForecast | null;
  /** "manipulado" asks for quotes of a compounded medicine: without prices, dates and payment. */
  request_type?: 'normal' | 'manipulado';
  request_type_id?: number;
  deliveryPaymentSelected?: DeliveryFeePayment | null;

  isScheduled?: boolean;
  /** `scheduledPeriod` is the number of months, 0 for no end; `scheduledDay` the day of the month. */
  scheduledPeriod?: Numeric | null;
  scheduledDay?: Numeric | null;

  /** Id of the earlier order that is bought again. */
  requestId?: number | null;
  /** The buyer's note to the pharmacy. */
  obs?: string;
  /** The buyer accepts an equivalent product of another laboratory. */
  checkLab?: boolean | number;
  hasCoverage?: boolean;

  /** Opens the page of order `id`; without an id, the list of orders. */
  openOrder?: (id?: number) => void;
}

/** Returned instead of an order's id when the service refuses the order as a duplicate. */
export const DUPLICATE = 1;

/**
 * Result of a purchase: the new order's id, `DUPLICATE`, 0 without an order, undefined when a last check stopped it. In
 * the latter two cases the buyer has already been told why.
 */
export type PurchaseResult = number | undefined;
