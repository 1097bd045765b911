import type { Numeric } from './values';

/** A field of medicine with free treatments. */
export interface SpecialProductCategory {
  id: number;
  nm_product_category: string;
  url_logo?: string | null;
}

/** A free treatment, offered through clinical research. */
export interface SpecialProduct {
  id: number;
}

/** A dose that the user is reminded of. */
export interface ReminderInfo {
  /** Of its notice. */
  id?: string;
  medicine_name: string;
  medicine_id: Numeric;
  /** The dose's day and time without leading zeros: "2026-3-9" and "8:0:00". */
  date_use: string;
  hour_use: string;
  /** 1 for a medicine without an end, whose reminders are renewed from the fields below. */
  continuous: Numeric;
  /** When the last dose is due that has a reminder. */
  last_day?: string;
  /** A flag for each weekday, Sunday first. */
  days?: Numeric[];
  /** Times of day, "08:00" or "08:00:00". */
  arr_hours_range?: string[];
}

/** The notices set for a medicine, by which they are cancelled. */
export interface ScheduledTreatmentEntry {
  id: string;
  continuos: Numeric;
  schedules: string[];
}
