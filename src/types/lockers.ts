/** What is done at a locker: collect the order, leave a prescription, or leave what is sent back. */
export const DELIVERY = 'normal_info';
export const PRESCRIPTION = 'prescription_info';
export const REVERSE = 'reverse_info';

/** One of the three above; others may come. */
export type LockerDeliveryType = string;

export interface LockerOperation {
  /** What the QR code holds; without it, `ds_qr_code`. */
  ds_code_qr_code?: string | null;
  /** The code in letters, printed below. */
  ds_qr_code?: string | null;
  /** Marked-up texts. "<qr_code>" stands for the code itself. */
  steps?: string[] | null;
}

/** Asks the user whether it is done. Without `locker_confirm_text_button` nobody asks. */
export interface LockerConfirmation {
  locker_confirm_text_button?: string | null;
  locker_confirm_desc?: string;
  locker_confirm_button?: string | null;
  locker_cancel_button?: string;
  /** Where the order goes once it is done; nowhere when empty. */
  next_order_status_id?: string | number | null;
}

/** How an order is handed over at a locker with an operator of its own. */
export interface LockerShipment extends LockerConfirmation {
  title?: string;
  delivery_info?: Record<LockerDeliveryType, LockerOperation | undefined> | null;
}
