import type { BookingNotice } from './health';
import type { InstallmentRate } from './store';
import type { Flag, Numeric } from './values';

/** An online consultation, a laboratory exam or a vaccine. */
export type BookingKind = 'appointment' | 'exam' | 'vaccine';

/** The kinds that laboratories offer near an address; both work in the same way. */
export type OfferKind = Exclude<BookingKind, 'appointment'>;

/** Shown as a page in place of an empty list. */
export interface EmptyNotice {
  title?: string;
  description?: string;
}

/** Where people get help with a kind of booking. */
export interface BookingHelp {
  /** A WhatsApp number without the country code. */
  nu_whatsapp?: string;
  /** The page that explains how the booking works. */
  help_url?: string;
}

/** A speciality, an exam or a vaccine to choose from. */
export interface HealthItem {
  id: number;
  name: string;
}

/** A time that can be booked, as the service's texts in Brasília time, which are never converted. */
export interface BookingSlot {
  /** Sent back unchanged with the booking. */
  dt_time: string;
  /** The hour as shown on the button. */
  time_f: string;
}

/** A laboratory's price and free times for an exam or a vaccine. */
export interface HealthOffer {
  /** The laboratory's configuration of the exam or vaccine. */
  id: number;
  name: string;
  tag?: string;
  price: Numeric;
  description?: string;
  lab_name: string;
  photos: { ds_url: string }[];
  days: OfferDay[];
  /** Set when the exam or vaccine takes place at the user's address. */
  tp_service_location?: Flag;
  service_location?: string;
  /** Exams only: days until the result. */
  nu_days_result?: Numeric;
  interest_rate: InstallmentRate[];
  vl_min_installment?: Numeric;
}

export interface OfferDay {
  description_day: string;
  available_times: OfferSlot[];
}

export interface OfferSlot extends BookingSlot {
  /** The date and hour as the checkout shows them. */
  dt_time_f: string;
  /** Id of the slot's `HealthOffer`: two laboratories can have the same time. */
  offerId: number;
}

export interface Professional {
  health_professional_id: number;
  name: string;
  council_number?: string;
  state?: string;
  city?: string;
  speciality?: string;
  service_description?: string;
  vl_consultation: Numeric;
  vl_min_installment?: Numeric;
  /** In minutes. */
  session_duration?: Numeric;
  url_img_profile?: string | null;
  availables_time: ConsultationSlot[];
}

export interface ConsultationSlot extends BookingSlot {
  date_f: string;
  /** Id of the slot's professional, set when the user chooses the slot. */
  professional?: number;
}

export interface ProfessionalDay {
  description_day: string;
  data: Professional[];
}

export interface ProfessionalEvaluation {
  rating?: Numeric;
  nu_evaluations?: Numeric;
}

/** What is sent to book a consultation, an exam or a vaccine; amounts in reais, not rounded. */
export interface HealthBookingRequest {
  dt_time: string;
  value: number;
  /** 0 without a coupon. */
  coupon_id: Numeric;
  discount_value: number;
  /** The saved card that is charged. */
  payment_hash: Numeric;
  total_installment: number;
  value_installment_fee: number | null;
  perc_installment_fee: number;
  /** Exams and vaccines at the user's address: id of that address. */
  address_id?: number | null;
}

/** The person who gets the vaccine, and the person named on the invoice. */
export interface VaccinePatientFields {
  /** 1 when the buyer is the patient. */
  st_personal_user: 0 | 1;
  nm_patient: string;
  ds_email_patient: string;
  /** Year-month-day. */
  dt_birthday: string;
  nm_doctor: string;
  nm_mother: string;
  nm_father: string;
  nm_for_invoice: string;
  nu_personal_id_invoice: string;
}

export interface HealthBookingReply {
  id: number;
  notifications?: BookingNotice[];
}

/** A booked exam or vaccine. */
export interface BookedItem {
  id: number;
  /** The same number as `id`; the booking's notices are stored under this one. */
  scheduled_appointment_id: number;
  offerId: number;
  /** Id of the exam or vaccine. */
  itemId: number;
  name: string;
  lab_name: string;
  description_day: string;
  time_f: string;
  /** The result is available. */
  st_result?: Flag;
  /** The exam is done, its result isn't available yet. */
  st_closed?: Flag;
  /** The booking can still be cancelled. */
  st_cancel?: Flag;
  /** Address of the result's PDF. */
  ds_url_result?: string;
}
