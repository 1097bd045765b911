import type { ClubPlan } from './club';
import type { Numeric } from './values';

/** A plan as one of a pet's choices; `value` is the partner's code of it. */
export type ClubPlanOption = {
  name: string;
  value: Numeric;
  price?: Numeric;
} & Pick<ClubPlan, 'partnerSaluClubId' | 'id' | 'imgUrl' | 'productObservation' | 'nameCity' | 'uf'>;

type Choice = { value: string; name: string };

export interface ClubPet {
  /** Unique within its form, also after others were removed. */
  id: number;
  plan: ClubPlanOption;
  /** DD/MM/YYYY as typed, or empty. */
  birthDate: string;
  gender: Choice;
  name: string;
  specie: Choice;
}

export interface ClubSignUpData {
  client_name: string;
  client_email: string;
  client_phone: string;
  pets: ClubPet[];
}

/** The orders of one sign-up. It lives as long as the form does, so that no pet is signed twice. */
export interface SignUp {
  /** Ids of the pets that have their plan. */
  signed: Set<number>;
  /** What each pet was called when it was ordered for: an order without an answer is found under that name. */
  names: Map<number, string[]>;
}
