import type { Numeric } from './values';

/** A credit card as the payment gateway keeps it. */
export interface SavedCard {
  /** The gateway's payment-method id. */
  id: string | number;
  item_type?: string;
  data: {
    brand?: string;
    /** Hidden digits are "X". */
    display_number?: string;
    month?: Numeric;
    year?: Numeric;
    holder_name?: string;
  };
}

/** Ids of payment methods. The id of cash differs between pharmacies. */
export const PaymentType = { card: 3, payroll: 4, compounded: 13, pix: 16 } as const;

/** A way of paying that the pharmacy offers. */
export interface PaymentMethodOption {
  id: number;
  tp?: number | null;
  /** The method's name; "Dinheiro" is cash. */
  nm: string;
  bd?: string;
  /** Address of its icon. */
  ic?: string;
  obs?: string | null;
}

/** Any payment method except a saved card; `id` is a `PaymentType`, or the pharmacy's id for cash. */
export interface PaymentMethod {
  id: number;
  name: string;
  /** Address of its icon. */
  ic?: string;
  /** Cash only: the amount that the buyer hands over. */
  change?: number;
  /** Cash only: the buyer needs no change. `change` then holds what the order cost when they chose this. */
  isExact?: boolean;
  data?: undefined;
}

/** Only a saved card has `data`. */
export type SelectedPayment = SavedCard | PaymentMethod;

/** How the delivery fee of a payroll-discount order is paid: by Pix, or with the credit card in `item`. */
export interface DeliveryFeePayment {
  tp_pgto: number;
  item: SavedCard | null;
}
