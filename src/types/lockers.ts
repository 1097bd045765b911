/** What the buyer does at a locker: collect the order, leave a prescription, or leave returned items. */
export const DELIVERY = 'normal_info';
export const PRESCRIPTION = 'prescription_info';
export const REVERSE = 'reverse_info';

/** `DELIVERY`, `PRESCRIPTION` or `REVERSE`; the service may send others. */
export type LockerDeliveryType = string;

export interface LockerOperation {
  /** Text of the QR code; if missing, `ds_qr_code` is used. */
  ds_code_qr_code?: string | null;
  /** The code to type, shown below the QR code. */
  ds_qr_code?: string | null;
  /** Marked-up texts. "<qr_code>" marks where the QR code is shown. */
  steps?: string[] | null;
}

/** Texts that ask the user whether the locker was used. Without `locker_confirm_text_button` the screen doesn't ask. */
export interface LockerConfirmation {
  locker_confirm_text_button?: string | null;
  locker_confirm_desc?: string;
  locker_confirm_button?: string | null;
  locker_cancel_button?: string;
  /** Status to set once the user confirms; if empty, the status stays. */
  next_order_status_id?: string | number | null;
}

/** How an order is handed over at a locker that belongs to another operator. */
export interface LockerShipment extends LockerConfirmation {
  title?: string;
  delivery_info?: Record<LockerDeliveryType, LockerOperation | undefined> | null;
}
