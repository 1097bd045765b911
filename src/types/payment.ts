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

/** Any way of paying but a saved card: 16 is Pix, 4 the payroll discount. */
export interface PaymentMethod {
  id: number;
  name: string;
  /** Address of its icon. */
  ic?: string;
  /** Cash only: the amount that the buyer hands over. */
  change?: number;
  data?: undefined;
}

/** Only a saved card has `data`. */
export type SelectedPayment = SavedCard | PaymentMethod;

/** How the delivery fee of a payroll-discount order is paid: 16 Pix, 3 the credit card in `item`. */
export interface DeliveryFeePayment {
  tp_pgto: number;
  item: SavedCard | null;
}
