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

/** A partner whose plans the club offers at the delivery place. */
export interface ClubPartner {
  partnerName: string;
  partnerSubtitle?: string;
  logoUrl?: string;
}
