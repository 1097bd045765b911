/** The notices that the phone shows for a booking, stored so that they can be cancelled with the booking. */
export interface BookingNoticeEntry {
  id: number;
  /** How many notices were scheduled. */
  qtd: number;
}

/** A notice that the reply to a booking asks for. */
export interface BookingNotice {
  title: string;
  msg: string;
  /** When the notice is shown. */
  date: string;
}

/** One entry of the server's list of chronic diseases. */
export interface ChronicDisease {
  id: number;
  nm: string;
}

/** The answers of the health form; undefined for an unanswered question. */
export interface HealthForm {
  /** M, F or O. */
  user_gender?: string;
  /** Kilograms and metres as typed, such as "75,50" and "1,75". */
  user_weight: string;
  user_height: string;
  user_smoker?: boolean;
  /** The user takes medicines continuously. */
  user_continuous?: boolean;
  user_chronic?: boolean;
  user_health_chronic: ChronicDisease[];
  /** Diseases that the server's list lacks, as typed. */
  anotherDiseases: string;
}
