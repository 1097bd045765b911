import type { CartItem, PrescriptionSet } from './cart';
import type { Coupon, GiftProduct } from './coupons';
import type { DeliveryChoice, DeliveryForecast, DeliveryType } from './delivery';
import type { DeliveryFeePayment, SelectedPayment } from './payment';
import type { StoreInfo } from './store';
import type { UserRecord } from './user';
import type { Numeric } from './values';

/** What `buyLogic` works out from. Amounts in reais, rates as fractions (0.0199 for 1.99 %). */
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
  /** Amount and gift coupons count below their minimum too. */
  useCoupon?: boolean;
  /** Subsidy asked for, the part for the delivery fee included. */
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
  /** The total paid in installments, and the one paid at once. */
  totalWithFee: number;
  totalForInstallment: number;
  /** Delivery fee that is charged, with and without interest. */
  tx_deliv_juros: number;
  delivery_tx: number;
  /** Interest of the installments. */
  juros: number;
  /** Subsidy that this order uses. */
  subsidyValue: number;
}

/** All that an order is made of. */
export interface Purchase {
  cart: CartItem[];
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
  /** Position of the pharmacy among the sections, and its last forecast. */
  sectionIndex?: number;
  availability?: DeliveryForecast | null;
  /** "manipulado" asks for quotes of a compounded medicine: without prices, dates and payment. */
  request_type?: 'normal' | 'manipulado';
  request_type_id?: number;
  deliveryPaymentSelected?: DeliveryFeePayment | null;

  isScheduled?: boolean;
  /** Months, 0 for no end, and day of the month. */
  scheduledPeriod?: Numeric | null;
  scheduledDay?: Numeric | null;

  /** The earlier order that is bought again. */
  requestId?: number | null;
  /** The buyer's note to the pharmacy. */
  obs?: string;
  /** The buyer takes an equivalent of another laboratory. */
  checkLab?: boolean | number;
  hasCoverage?: boolean;

  /** Runs once the order exists. */
  eraseCard: () => unknown;
  /** Opens the page of an earlier order, or without its number the list of all. */
  openOrder?: (id?: number) => void;
}

/** Stands in place of an order's id where the service had that order already. */
export const DUPLICATE = 1;

/**
 * What became of a purchase: the new order's id, `DUPLICATE`, 0 when there is no order, nothing when a last check
 * stopped it. The buyer has been told in each case but the first two.
 */
export type PurchaseResult = number | undefined;
