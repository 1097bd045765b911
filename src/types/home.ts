import type { Flag, Numeric } from './values';

/** One tile of the home; `id` says what it opens. */
export interface MenuTile {
  id: string;
  label?: string;
  label_size?: number;
  label_color?: string;
  /** Address of an SVG picture. */
  icon?: string;
  color1?: string;
  color2?: string;
  color3?: string;
  url?: string;
  min_version?: number;
  max_version?: number;
  ios?: boolean;
  android?: boolean;
}

export interface MenuSection {
  title?: string;
  label_size?: number;
  label_color?: string;
  items?: MenuTile[];
}

/** Flags, counters and texts that come with the main menu. */
export interface HomeConfig {
  /** False once the delivery place is no longer served. */
  local_is_valid?: Flag;
  st_phone_update?: Flag;
  nu_user_phone?: string;
  requests_evaluation?: { request_id: number }[];
  st_whatsapp?: Flag;
  st_login_vitacoop_expired?: Flag;
  popups?: { ds_url_img: string; ds_action?: string }[];
  update_version?: Flag;
  messages_modal?: FeatureNews[];
  url_logo_company?: string;
  qt_open_payments?: number;
  reqid_open_payment?: number;
  qt_problem_prescription?: number;
  reqid_problem_prescription?: number;
  qt_schedule_purchase?: number;
  email_refund?: string;
  subject_refund?: string;
  txt_whatsapp_refund?: string;
  address_refund?: string;
  url_refund_terms?: string;
  txt_refund_terms?: string;
}

/** What the home's notices tell: how many orders or purchases need the user, and the order to open. */
export type HomeNotices = Pick<
  HomeConfig,
  | 'qt_open_payments'
  | 'reqid_open_payment'
  | 'qt_problem_prescription'
  | 'reqid_problem_prescription'
  | 'qt_schedule_purchase'
>;

/** The latest main menu. Before the first response it has only an empty `header`. */
export interface HomeInfo {
  header: { title?: string };
  body_1?: MenuSection;
  body_2?: MenuSection;
  body_3?: MenuSection;
  extras?: { whatsapp_number?: string };
  benefit?: Record<string, unknown>;
  config?: HomeConfig;
}

/** An announcement of something new, shown once per phone. */
export interface FeatureNews {
  id: Numeric;
  steps?: {
    title?: string;
    body?: string;
    image?: string;
    background_color?: string;
    text_color?: string;
  }[];
  text_button?: string;
  background_color_button?: string;
  text_color_button?: string;
  text_link?: string;
  url_link?: string;
}

/** One slide of the home's banners. */
export interface Banner {
  id?: number;
  origin_id?: number;
  type?: string;
  /** What a press does: the `action` of a `FeedAction`. */
  action: string;
  /** Address of an SVG picture. */
  banner_url: string;
  /** Smallest purchase with free delivery, in reais; shown on the picture. */
  free_delivery_value?: number;
  acessibility_label?: string;
}

/** An order that can be bought again from the home. */
export interface LatestOrder {
  request_id: number;
  request_type_id?: Numeric;
  dt_request: string;
  items: { nm?: string; img?: string }[];
}
