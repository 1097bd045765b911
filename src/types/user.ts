import type { CompanyOffer } from './company';
import type { Flag, Numeric } from './values';

/** The signed-in user as the server knows them. */
export interface UserRecord {
  /** 0 while nobody is signed in. */
  id: number;
  /** Client id of the user's company; 0 without one. */
  ic: number;
  uf: string;
  /** Name, e-mail, CPF, telephone, birth date (YYYY-MM-DD), gender, photo. */
  nm?: string;
  em?: string;
  cp?: string;
  nt?: string;
  dn?: string;
  ge?: string;
  up?: string;
  isub?: Numeric;
  as?: Numeric;
  ds_identidade?: string;
  ds_orgao_expedidor?: string;
  last_buyer_address?: string;
  admcomp?: { compid: number }[];
  employee_id?: Numeric;
  employee_group_id?: Numeric;
  preB2B?: CompanyOffer | null;
  /** The company's programme lists the user as an employee's dependent. */
  st_dependent?: Flag;
  st_family_member?: Flag;
  st_buy?: Flag;
  st_covered_products_only?: Flag;
  st_my_wallet?: Flag;
  st_enable_manipulate?: Flag;
  st_saluclube?: Flag;
  st_special_products?: Flag;
  st_show_logo_in_app?: Flag;
  st_company_delivery_fee?: Flag;
  st_delivery_fee_with_subsidy_balance?: Flag;
  st_not_payroll_disc_deliv_fee?: Flag;
  st_payroll_deduction?: Flag;
  st_req_only_mandatory_prescriptions?: Flag;
  st_schedule_purchase?: Flag;
  st_verify_credit_card_zero_auth?: Flag;
  st_buy_in_store?: Flag;
  st_refund_service?: Flag;
  refund_request_invalidate_id?: number | null;
  url_regulation_refund?: string;
  nu_validate_image_quality_rate?: Numeric;
  /** Longest session in days, and the server's time, by which the session's age is measured. */
  nu_days_user_session_duration?: number;
  date_time_server?: string;
  /** The user was blocked or unblocked: a notice has to be shown before anything else. */
  st_block?: Flag;
  st_user_after_block?: Flag;
  user_block_id?: number;
  tx_user_block_reason_user?: string;
}

/** What sign-up, activation and profile send of a user. */
export interface AccountRequest {
  /** Links the account to the company; null without one. */
  company_id?: number | null;
  /** Id of the device. */
  iv: string | null;
  tl: 1;
  nm: string | null;
  em: string | null;
  /** YYYY-MM-DD */
  dn: string | null;
  /** 11 digits. */
  cp: string | null;
  up: string | null;
  /** With its mask. */
  nt: string | null;
  ge?: string | null;
  /** Code of the user who recommended the application. */
  code_user?: string;
  /** The code, or e-mail, by which the company identifies its employee. */
  custom_field_value?: string;
  /** Missing for a new account. */
  id?: number;
  /** For a new account: the digest of its password, and the current time in milliseconds. */
  ps?: string;
  da?: number;
}

/** What the user may correct of their record. */
export interface ProfileUpdate {
  id: number;
  nm: string;
  em: string;
  uf: string;
  /** YYYY-MM-DD, or empty. */
  dn: string;
  /** M, F, O or empty. */
  ge: string;
  /** Id of the device. */
  iv: string | null;
  tl: 1;
  /** Digits only. */
  cp: string;
  /** With its mask. */
  nt: string;
  /** An address, or a new photo as a data address. */
  up: string;
}

/** A person whose purchases the company subsidises. Lists begin with the user, followed by the dependents. */
export interface RefundPerson {
  employee_id: Numeric;
  user_name: string;
  /** Empty if the person has no account. */
  user_id?: number | null;
  user_personal_id?: string;
  vl_refund_limit?: Numeric;
  vl_refund_free?: Numeric;
  vl_refund_total_used?: Numeric;
  st_limit_refund_family_group?: Flag;
}

/** Degrees. */
export interface Position {
  lat: number;
  lng: number;
}

/** What the user earns for each colleague who joins. */
export interface InvitationCampaign {
  coupon_value?: Numeric;
  /** The smallest purchase that the coupon is valid for. */
  min_price?: Numeric;
  code_user: string;
  /** The text to share; it contains the code. */
  sharing_text: string;
  /** Address of the campaign's rules. */
  regulation_pdf: string;
}
