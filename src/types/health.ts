/** The local notices scheduled for one booking, so that they can be cancelled with it. */
export interface BookingNoticeEntry {
  id: number;
  /** How many notices were scheduled. */
  qtd: number;
}

/** A notice that the reply to a booking asks for. */
export interface BookingNotice {
  title: string;
  msg: string;
  /** When it shows. */
  date: string;
}

/** One entry of the server's list of chronic diseases. */
export interface ChronicDisease {
  id: number;
  nm: string;
}

/** The answers of the health form. What is undefined hasn't been answered. */
export interface HealthForm {
  /** M, F or O. */
  user_gender?: string;
  /** Kilograms and metres as typed, such as "75,50" and "1,75". */
  user_weight: string;
  user_height: string;
  user_smoker?: boolean;
  /** Takes medicines all the time. */
  user_continuous?: boolean;
  user_chronic?: boolean;
  user_health_chronic: ChronicDisease[];
  /** Those that the list doesn't have. */
  anotherDiseases: string;
}
