import type { PlaceDetails, PositionAddress, PostalAddress, SavedAddress } from '../../../types/addresses';
import type { SelectOption } from '../../../types/forms';
import type { Position, UserRecord } from '../../../types/user';
import type { Numeric } from '../../../types/values';

/** What the form is filled in from; if several are given, the first one in this order. */
export type AddressSource = {
  /** A saved address that the user changes, or whose position the user confirms. */
  editPlace?: SavedAddress;
  /** The phone's position, if the user chose it. */
  userLocal?: PositionAddress;
  /** A place found by name. */
  chosedPlace?: PlaceDetails;
};

export type AddressForm = {
  /** The postcode with its hyphen, as typed. */
  cep: string;
  address: string;
  number: string;
  complement: string;
  district: string;
  reference: string;
  contact: string;
  contactName: string;
  /** Two-letter code, and the full name. */
  state: string;
  stateFullName: string;
  /** The city's name from the source or the postcode. What is saved is `cityObj`. */
  city: string;
  /** The cities of `state`. */
  cityList: SelectOption<number>[];
  cityObj: SelectOption<number> | null;
  /** Nickname. */
  addressName: string;
  coordinate: Position | null;
  /** The source's postcode, which is suggested to the user, and the source's position. */
  auxCep: string;
  auxCoordinate: Position | null;
};

const readPosition = (lat?: Numeric | null, lng?: Numeric | null): Position | null => {
  const position = { lat: Number.parseFloat(String(lat)), lng: Number.parseFloat(String(lng)) };
  return Number.isFinite(position.lat) && Number.isFinite(position.lng) ? position : null;
};

export function openForm(source: AddressSource, user: Pick<UserRecord, 'nm' | 'nt'>): AddressForm {
  const start = startOf(source);
  return {
    cep: '',
    address: '',
    number: '',
    complement: '',
    district: '',
    reference: '',
    contact: user.nt ?? '',
    contactName: user.nm ?? '',
    state: '',
    stateFullName: '',
    city: '',
    cityList: [],
    cityObj: null,
    addressName: '',
    auxCep: '',
    coordinate: null,
    ...start,
    auxCoordinate: start.coordinate ?? null,
  };
}

function startOf({ editPlace, userLocal, chosedPlace }: AddressSource): Partial<AddressForm> {
  if (editPlace) {
    return {
      cep: editPlace.cep.replace(/^(\d{5})(\d{3})$/, '$1-$2'),
      address: editPlace.address,
      district: editPlace.district_name ?? '',
      number: editPlace.address_number ?? '',
      complement: editPlace.address_complement ?? '',
      reference: editPlace.reference_point ?? '',
      city: editPlace.city_name,
      state: editPlace.uf,
      addressName: editPlace.address_name,
      contact: editPlace.contact_phone ?? '',
      contactName: editPlace.contact_name ?? '',
      coordinate: readPosition(editPlace.lat, editPlace.lng),
    };
  }
  if (userLocal) {
    return { auxCep: userLocal.cep ?? '', coordinate: readPosition(userLocal.lat, userLocal.lng) };
  }
  if (!chosedPlace) return {};
  const parts = new Map(chosedPlace.address_components.map(part => [part.types[0], part]));
  const nameOf = (type: string) => parts.get(type)?.long_name ?? '';
  const number = nameOf('street_number');
  const { lat, lng } = chosedPlace.geometry.location;
  return {
    address: chosedPlace.description,
    state: parts.get('administrative_area_level_1')?.short_name ?? '',
    auxCep: nameOf('postal_code'),
    city: nameOf('administrative_area_level_2'),
    district: nameOf('administrative_area_level_4'),
    number: number === 'S/N' ? '' : number,
    coordinate: readPosition(lat, lng),
  };
}

export const digitsOf = (cep: string) => cep.replace('-', '');

/** Makes city names comparable: the services differ in accents, capitals and blanks. */
const normalizeString = (text?: string) =>
  (text ?? '')
    .trim()
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');

const findCity = (cities: SelectOption<number>[], name: string) =>
  cities.find(city => normalizeString(city.name) === normalizeString(name));

/**
 * Fills in the address and position found for the form's postcode. If the postcode is the one suggested by the form's
 * `AddressSource`, the source's more exact position is kept, unless `noLocation` says that it isn't that of the address.
 */
export function withPostalAddress(form: AddressForm, found: PostalAddress, noLocation = false): AddressForm {
  const isOffered = digitsOf(form.cep) === digitsOf(form.auxCep);
  const inState = withState(form, found.uf ?? '');
  const cityObj = findCity(inState.cityList, found.localidade ?? '') ?? inState.cityObj;
  return {
    ...inState,
    address: found.logradouro ?? '',
    complement: found.complemento ?? '',
    district: found.bairro ?? '',
    number: found.unidade ?? '',
    city: cityObj?.name ?? found.localidade ?? '',
    cityObj,
    coordinate: isOffered && !noLocation ? form.auxCoordinate : readPosition(found.lat, found.lng),
  };
}

/** Changes the state, which clears the cities if it is another one. */
export const withState = (form: AddressForm, state: string): AddressForm =>
  state === form.state ? form : { ...form, state, cityList: [], cityObj: null };

/** Sets the cities of a state, unless the user has changed the state meanwhile. */
export function withCities(form: AddressForm, state: string, cityList: SelectOption<number>[]): AddressForm {
  if (state !== form.state) return form;
  return { ...form, cityList, cityObj: findCity(cityList, form.city) ?? null };
}

export const withCity = (form: AddressForm, cityObj: SelectOption<number>): AddressForm => ({
  ...form,
  cityObj,
  city: cityObj.name ?? '',
});
