import type { Flag, Numeric } from './values';

/** Where a company's employees collect their orders. */
export interface PickUpPoint {
  /** Store id. */
  id: number;
  nm: string;
  /** Address text. */
  end: string;
  lat: Numeric;
  lng: Numeric;
  uf: string;
  /** Partner that serves the point. */
  pid: number;
  city_id: number;
  /** 0 while the store is closed. */
  st_open: Flag;
  /** A smart locker. */
  st_locker: Flag;
}

/** An address of the user, with the partners that deliver, examine and vaccinate there, and their fees. */
export interface SavedAddress {
  id: number;
  /** Nickname. */
  address_name: string;
  address: string;
  cep: string;
  contact_name?: string;
  contact_phone?: string;
  address_number?: string;
  address_complement?: string;
  reference_point?: string;
  district_name?: string;
  city_id: number;
  city_name: string;
  uf: string;
  lat: Numeric;
  lng: Numeric;
  /** The position was confirmed by the user. */
  st_verified_location: Flag;
  /** Partner that delivers there; null when none does. */
  pid: number | null;
  taxa_entrega: Numeric;
  taxa_exame?: Numeric | null;
  pid_exam?: number | null;
  taxa_vacina?: Numeric | null;
  pid_vaccine?: number | null;
}

/** The address of the phone's position. */
export interface PositionAddress {
  full_address: string;
  cep: string;
  lat?: Numeric;
  lng?: Numeric;
}

/** What the postal service knows of a postcode. */
export interface PostalAddress {
  logradouro?: string | null;
  complemento?: string | null;
  bairro?: string | null;
  localidade?: string | null;
  uf?: string | null;
  /** House number. */
  unidade?: string | null;
  lat?: Numeric | null;
  lng?: Numeric | null;
}

/** A suggestion of the places service. */
export interface PlacePrediction {
  place_id: string;
  description: string;
  structured_formatting: { main_text: string; secondary_text?: string };
}

export interface PlaceDetails {
  /** The suggestion's text. */
  description: string;
  geometry: { location: { lat: Numeric; lng: Numeric } };
  address_components: { types: string[]; long_name: string; short_name: string }[];
}

export interface AddressSaveRequest {
  /** Null for a new address. */
  id: number | null;
  ctname: string;
  ctphone: string;
  address_name: string;
  address: string;
  address_cep: string;
  iu: number;
  address_number: string;
  address_complement: string;
  reference_point: string;
  lat?: number;
  lng?: number;
  uf: string;
  city_name?: string;
  city_id?: number;
  district_name?: string;
  exam_configuration_id: Numeric | null;
  vaccine_configuration_id: Numeric | null;
}

/** `st` is 0 for success; otherwise `ms` tells why the address was refused. */
export interface AddressSaveReply {
  st: number;
  ms?: string;
  address_id: number;
  taxa_entrega: Numeric;
  pid: number | null;
  taxa_exame: Numeric | null;
  pid_exam: number | null;
  taxa_vacina: Numeric | null;
  pid_vaccine: number | null;
}
