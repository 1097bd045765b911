import type { Flag, Numeric } from './values';

/** Why a prescription was refused. */
export type InvalidReason = { tx_note?: string | null; nm_action_message?: string | null };

/** A medicine of a request; `qt_return` and `vl_return` are the quantity and amount that the user has to pay back. */
export interface RequestItem {
  nu_ean: Numeric;
  nm?: string;
  /** Its presentation, such as "500 mg, 20 comprimidos". */
  ap?: string;
  qt?: Numeric;
  refund_value?: Numeric;
  qt_return?: Numeric;
  vl_return?: Numeric;
}

export type StatusMessage = { refund_message_id: Numeric; ds_message?: string; tp_prescription?: Numeric };

/** What the user asked the benefit for: a reimbursement (type 1), or a purchase at a pharmacy by Pix (type 2). */
export interface RefundRequest {
  refund_request_id: number;
  refund_request_type_id: Numeric;
  nm_refund_request_type: string;
  /** 1 to 11, see `features/benefits/requestRows.ts`. */
  refund_request_status_id: Numeric;
  refund_request_status_name: string;
  refund_request_created_f?: string;
  vl_refund?: Numeric | null;
  vl_return?: Numeric | null;
  dt_expiration_f?: string | null;
  st_expirated?: Flag;
  is_payment_in_processing?: Flag;
  is_only_payroll_discount?: Flag;
  tx_note?: string | null;
  prescriptions?: {
    prescription_url: string;
    tp_prescription: Numeric;
    invalidate_reasons_messages?: InvalidReason[];
  }[];
  /** The file's address; if `tp_receipt` is 3 (a digital invoice), the text of its QR code. */
  receipt_url?: string | null;
  tp_receipt?: Numeric | null;
  document_url?: string | null;
  tp_document?: Numeric | null;
  refund_request_eans?: RequestItem[];
  eans?: RequestItem[];
  refund_request_return_eans?: RequestItem[];
  status_refund_messages?: StatusMessage[];
}

/** What a balance was spent on. */
export interface TransactionEntry {
  /** For a purchase in the application, the id of its order. */
  id: number;
  ds_origin: string;
  created_f?: string;
  value: Numeric;
  ds_type?: string;
  /** 1 a purchase in the application, 2 a reimbursement, 3 a Pix at a pharmacy. */
  origin_type: Numeric;
  refund_request_id?: Numeric | null;
}

/** A month that has entries in the wallet's statement. */
export type InvoicePeriod = { ds_period: string; nu_month: Numeric; nu_year: Numeric };

/** The Pix key and account that receive the user's reimbursements. */
export interface PixInfo {
  nm_bank_client?: string;
  nm_bank?: string;
  pix_key?: string;
  /** 1 e-mail, 2 CPF, 3 telephone, 4 random. */
  tp_pix_key?: Numeric;
}

/** A Pix payment that the user has yet to confirm. */
export interface PixTransaction {
  transaction_pix_id: Numeric;
  transaction_identification: string;
  end_to_end_id: string;
  vl_pix?: Numeric;
  ds_name?: string;
  /** Digits only. */
  nu_document?: string;
  ds_pix_key?: string;
  ds_pix_key_type?: string;
  nu_account?: Numeric;
  nm_bank?: string | null;
}

/** `prescriptions_urls` is the JSON text of a list of {url, type}: 1 for a PDF, 2 for a picture. */
type RequestedFor = { recipient_employee_id: Numeric; prescriptions_urls: string };

export type NewPharmacyPurchase = RequestedFor & { refund_request_type_id: 2 };

export type NewReimbursement = RequestedFor & {
  recipient_user_id?: Numeric | null;
  receipt_url: string;
  /** 1 a PDF, 2 a picture, 3 anything else. */
  receipt_type: 1 | 2 | 3;
  document_url: string;
  document_type: 1 | 2;
  bank_client_name: string;
  bank_name: string;
  pix_key: string;
  pix_key_type: Numeric;
};

/** A file of a request; `type` is 1 for a PDF, 2 for a picture. */
export type RequestFile = { url: string; type: Numeric };

/** `url` is the text of a digital invoice's QR code, which may hold a web address. */
export type FileGroup = { label: string; items: RequestFile[]; url?: string };

/** A button on a request's row. The page that it opens gets the row as its parameter. */
export type RowButton = {
  label: string;
  opens: 'BuyOnStoreReadPixQRCode' | 'BuyOnStoreSendReceipt' | 'SubsidyDetails';
  color?: string;
  /** Hides the button on the request's own page. */
  notShow?: boolean;
};

/** A row of the wallet's lists. It holds only plain data, because it is passed as a page's parameter. */
export interface SubsidyActivityRow {
  id: number;
  name: string;
  description?: string;
  status: string;
  statusColor?: string;
  substatus?: string;
  substatusColor?: string;
  icon?: 'phone-iphone' | 'replay' | 'pix';
}

/** The row of a request. */
export interface RequestRow extends SubsidyActivityRow {
  statusId: Numeric;
  type: Numeric | 'payroll_discount';
  note?: string | string[] | null;
  vl_return?: Numeric | null;
  /** The services are processing a payment for this request. */
  isBeingPaid?: boolean;
  eans?: RequestItem[];
  eans_invalidated?: RequestItem[];
  files: FileGroup[];
  buttons: RowButton[];
  motivesList?: StatusMessage[];
}
