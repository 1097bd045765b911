import type { ClubPlan } from './club';
import type { Numeric } from './values';

/** A plan as an option of a pet's selector; `value` is the partner's code of the plan. */
export type ClubPlanOption = {
  name: string;
  value: Numeric;
  price?: Numeric;
} & Pick<
  ClubPlan,
  'partnerSaluClubId' | 'id' | 'imgUrl' | 'productObservation' | 'nameCity' | 'uf' | 'cityId'
>;

type Choice = { value: string; name: string };

export interface ClubPet {
  /** Unique within the form, even after other pets were removed. */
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

/** The orders of one sign-up form. Kept as long as the form is open, so that no pet is signed up twice. */
export interface SignUp {
  /** Ids of the pets whose plan has been ordered. */
  signed: Set<number>;
  /** By pet id, the names under which a plan was ordered: an order without an answer is looked up by them. */
  names: Map<number, string[]>;
}
