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
  /** Names of the pets that are signed, by the pet's id. */
  accepted: Map<number, string>;
  /** Names of those whose order got no answer and hasn't been found among the signed plans. */
  unanswered: Map<number, string>;
  /** Ids of the plans that the user had before. */
  before?: Set<string>;
  running?: Promise<unknown>;
}
