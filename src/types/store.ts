import type { Flag, Numeric } from './values';

/** Interest, in percent, of paying in `qtd_parc` installments. */
export interface InstallmentRate {
  qtd_parc: number;
  fee_perc: Numeric;
}

/** Service fee of purchases up to `total_value`. */
export interface ServiceFeeBand {
  total_value: Numeric;
  fee_perc: Numeric;
  fee_fixed: Numeric;
}

/** Settings of the pharmacy that serves the user, and the user's benefit balances. */
export interface StoreInfo {
  id: number;
  nm?: string;
  st_open?: Flag;
  vl_refund_free?: Numeric;
  vl_refund_limit?: Numeric;
  vl_refund_total_used?: Numeric;
  dt_refund_renew?: string;
  st_limit_refund_family_group?: Flag;
  /** Subsidy and payroll discount share one limit. */
  st_single_limit?: Flag;
  /** Limit of the payroll discount, and the used part of it. */
  limit_discount?: Numeric;
  value_used?: Numeric;
  st_payroll_discount_medicine_only?: Flag;
  st_buy_in_store_waiting_approval?: Flag;
  st_buy_in_store_in_progress?: Flag;
  refund_request_id_buy_in_store?: number;
  refund_request_invalidate_id?: number;
  vl_min_purchase?: Numeric;
  vl_min_entrega?: Numeric;
  vl_min_parcela?: Numeric;
  tx_juros?: InstallmentRate[];
  dt_day_invoice?: Numeric;
  tx_service?: ServiceFeeBand[];
  tx_service_description?: string;
  tx_min_value?: Numeric;
  tx_max_value?: Numeric;
  st_pay_app?: Flag;
  st_pay_delivery?: Flag;
  st_pay_pix?: Flag;
  tx_alert_locker?: string;
  st_user_admin?: Flag;
  st_accept_laboratory_change?: Flag;
}
