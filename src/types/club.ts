import type { Numeric } from './values';

/** `value` is the state's abbreviation. */
export interface ClubStateOption {
  value: string;
  name?: string;
}

/** `value` is the city's id. */
export interface ClubCityOption {
  value: Numeric;
  name: string;
}

/** A city where the club has partners. */
export interface ClubRegion {
  uf: string;
  cityId: Numeric;
  cityName: string;
}

/** A partner whose plans the club offers at a place. */
export interface ClubPartner {
  id: Numeric;
  partnerName: string;
  partnerSubtitle?: string;
  partnerDescription?: string;
  logoUrl?: string;
  bannerUrl?: string;
}

/** A plan of a partner, for a state and city. */
export interface ClubPlan {
  id: Numeric;
  /** The partner's own code of the plan. */
  externalId: Numeric;
  productName: string;
  productDescription?: string;
  /** The price: `productValue` is shown, `product_value` is sent with an order. */
  productValue?: Numeric;
  product_value?: Numeric;
  /** The price before the club's discount. */
  full_product_value?: Numeric | null;
  productObservation?: string;
  imgUrl?: string;
  docUrl?: string | null;
  /** Missing in lists of plans. */
  descriptionHtml?: string;
  partnerSaluClubId: Numeric;
  nameCity?: string;
  uf: string;
  cityId: Numeric;
}

/** A plan that the user has signed, one for each pet. */
export interface ClubSignature {
  id: Numeric;
  imgUrl?: string;
  productName: string;
  productDescription?: string;
  nameCity?: string;
  uf: string;
  totalValue?: Numeric;
  full_product_value?: Numeric | null;
  productObservation?: string;
  brandPaymentId?: string;
  created?: string;
  petName?: string;
  /** Why the last payment failed; empty once it is paid. */
  reasonPaymentError?: string | null;
  docUrl?: string | null;
}

/** A signature with the fields that lists of signatures lack. */
export interface ClubSignatureDetail extends ClubSignature {
  descriptionHtml?: string;
  /** The card that pays: its id, and its masked number. */
  hashPayment: string | number;
  cardNumber?: string;
  vl_total?: Numeric;
  clientEmail?: string;
  clientName?: string;
  clientPhone?: string;
  personalId?: string;
  petGender?: string;
  petBirthDate?: string;
  petSpecie?: string;
}

export interface ClubOrderRequest {
  user_id: number;
  partner_salu_club_id: Numeric;
  payment_hash_id: string | number;
  product_id: Numeric;
  total_installment: 1;
  vl_total?: Numeric;
  quantity: 1;
  /** 1 to 28. */
  payment_day: number;
  method_payment_id: 3;
  uf?: string;
  city_id?: Numeric;
  client_email?: string;
  client_name?: string;
  client_phone?: string;
  /** Either `address_id` (a saved address) or `store_id` (a pick-up point) is set. */
  address_id?: number;
  store_id?: number;
  personal_id?: string;
  /** Always one pet. */
  pets: { birth_date?: string; gender?: string; name?: string; plan_id: Numeric; specie?: string }[];
}
