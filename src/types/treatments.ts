import type { Numeric } from './values';

/** A field of medicine with free treatments. */
export interface SpecialProductCategory {
  id: number;
  nm_product_category: string;
  url_logo?: string | null;
}

type Fact = string | boolean | null;

/** A free treatment, offered through clinical research. */
export interface SpecialProduct {
  id: number;
  nm_product: string;
  ds_product?: string | null;
  nm_product_category: string;
  ds_product_category?: string | null;
  immunotherapy?: Fact;
  sponsor?: Fact;
  need_tumor_block?: Fact;
  treatment_control?: Fact;
  study_medication?: Fact;
  desired_treatment?: Fact;
  /** `st_criteria_type` "1" lists who can take part, "0" who can't. `ds_criteria` is marked-up text. */
  usage_reasons?: { id: number; ds_criteria: string; st_criteria_type: string }[] | null;
  /** The study's public page. */
  treatment_link?: string | null;
  special_partner_nucleos?: SpecialPartnerNucleo[] | null;
}

/** A centre where the treatment is given. */
export interface SpecialPartnerNucleo {
  nucleo_id: number;
  nm_nucleo: string;
  cidade: string;
  estado: string;
  logradouro: string;
  numero: string;
}

/** The user's enrolment for a free treatment. */
export interface SpecialProductSubscription {
  id: number;
  nm_product_category: string;
  nm_product: string;
  created: string;
}

/** A dose that the user is reminded of. */
export interface ReminderInfo {
  /** Id of the dose's notice. */
  id?: string;
  medicine_name: string;
  medicine_id: Numeric;
  /** The dose's day and time without leading zeros: "2026-3-9" and "8:0:00". */
  date_use: string;
  hour_use: string;
  /** 1 for a medicine without an end date; its reminders are renewed from the fields below. */
  continuous: Numeric;
  /** When the last dose with a reminder is due. */
  last_day?: string;
  /** A flag for each weekday, Sunday first. */
  days?: Numeric[];
  /** Times of day, "08:00" or "08:00:00". */
  arr_hours_range?: string[];
}

/** The reminders set for a medicine, stored so that they can be cancelled. */
export interface ScheduledTreatmentEntry {
  /** The medicine's id. */
  id: string;
  continuos: Numeric;
  /** Ids of the notices; an alarm has the same id as its notice. */
  schedules: string[];
  /** When the last planned dose is due; entries stored by older versions lack it. */
  last_day?: string;
  /** The reminders still to come, in order. Empty if an older version has set them, all at once. */
  batches: ReminderBatch[];
}

/** Reminders that differ only in their time; the ids count up from `first`. */
export interface ReminderBatch {
  first: number;
  /** When each dose is due, in milliseconds and in order. */
  times: number[];
  /** How many of the `times`, from the first on, are scheduled on the phone. */
  given: number;
  title: string;
  hasAlarm: boolean;
  reminder: Omit<ReminderInfo, 'id' | 'date_use' | 'hour_use'>;
}

/** How a medicine is to be taken. */
export interface MedicineSchedule {
  medicine_name: string;
  medicine_dosage?: string;
  medicine_type?: string;
  medicine_presentation_id?: Numeric;
  medicine_presentation_code?: Numeric;
  continuous_use: Numeric;
  /** Null for continuous use; the service then returns the text "null". */
  number_days: Numeric | null;
  use_sunday: Numeric;
  use_monday: Numeric;
  use_tuesday: Numeric;
  use_wednesday: Numeric;
  use_thursday: Numeric;
  use_friday: Numeric;
  use_saturday: Numeric;
  /** Hours from one dose to the next. */
  hours_range: Numeric;
  /** The doses of a day, "08:30:00"; the service also lists them as one text, joined by ",". */
  arr_hours_range: string[] | string;
  first_dosing_schedule?: string;
  notes?: string | null;
  notification?: number;
  alarm_sound?: number;
  /** Id that the service gives the medicine. */
  user_medicine_id?: Numeric;
}

export interface TreatmentRecord {
  /** Missing for a new treatment, and for a medicine that is listed without a treatment. */
  treatment_id?: Numeric | null;
  user_id?: Numeric | null;
  treatment_name?: string;
  medicines: MedicineSchedule[];
}
