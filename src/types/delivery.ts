import type { Flag, Numeric } from './values';

/** Where the order goes: a pick-up point, or one of the user's saved addresses. */
export interface DeliveryChoice {
  /** "pickUp" for a pick-up point; an address has no type. */
  type?: 'pickUp';
  /** Store id of a pick-up point. */
  id?: number;
  /** Id of a saved address. */
  address_id?: number;
  /** Title of the place: the point's name or the address's nickname. */
  local?: string;
  lat?: Numeric | null;
  lng?: Numeric | null;
  uf?: string;
  /** Partner that serves the place; null when none does. */
  pid?: number | null;
  city_id?: number;
  city_name?: string;
  /** Contact person and telephone at the address. */
  name?: string;
  number?: string;
  address?: string;
  address_cep?: string;
  st_verified_location?: Flag;
  /** Fees for delivery, exam and vaccine visits to the address, in reais. */
  tx?: Numeric | null;
  tx_exam?: Numeric | null;
  pid_exam?: number | null;
  tx_vaccine?: Numeric | null;
  pid_vaccine?: number | null;
}

/** A pharmacy's notice about a delivery type; title and body are marked-up text. */
export interface DeliveryNotice {
  id: number;
  title?: string;
  body?: string;
  background_color?: string;
  text_color?: string;
}

/** One way of delivering an order of a section. */
export interface DeliveryType {
  id: number;
  partner_id?: number;
  distribution_center_id?: number;
  delivery_fee?: Numeric | null;
  /** The fee that the user's company pays in place of the user; the services never send it. */
  vl_company_delivery_fee?: Numeric | null;
  vl_min_amount_free_shipping?: Numeric | null;
  st_delivery_express?: Flag;
  st_open?: Flag;
  /** Longest delivery time of an express type, in hours. */
  nu_max_delivery_time?: number;
  st_delivery_in_stock?: Flag;
  st_delivery_sameday?: Flag;
  /** The product status that the type serves: 1 available, 2 to be confirmed, 5 at the supplier. */
  product_status_id?: number;
  /** 0 when the type can't carry controlled or refrigerated products. */
  st_delivery_controlled?: Flag;
  st_delivery_thermolabile?: Flag;
  digital_prescription_only?: Flag;
  ds_delivery_time?: string;
  ds_delivery_close?: string;
  alert_cart?: DeliveryNotice[];
  no_delivery_group_app?: string;
  /** The option of a compounded medicine; 16 has no price of its own. */
  delivery_id?: number;
}

export interface DeliveryForecastEntry {
  dt_delivery?: string;
  dt_delivery_post?: string;
  nu_day_sending_time?: number;
  msg?: string;
}

/** Forecasts by delivery-type id. */
export type DeliveryForecast = Record<string, DeliveryForecastEntry>;

/** A pharmacy group that serves the delivery place, with its own catalogue and delivery types. */
export interface Section {
  id: number;
  partner_id: number;
  request_type_id?: number;
  nm_section?: string;
  /** In order of preference. */
  delivery_types?: DeliveryType[];
  /** Texts by product status in the first entries, the `DeliveryForecast` in the last one. */
  forecast_info?: DeliveryForecast[];
}
