/*
 * Answers requests about saved addresses, the stores and sections that can serve a place, and the
 * search for an address by postcode or position. The city matched to an address decides its
 * partners, and from these follow its fees, its sections and whether compounded medicines can be
 * delivered. Saving and deleting put a new array in state.addresses instead of editing the old
 * one, and the other handlers only read. Fees are never stored: they are worked out again for each
 * answer, so they follow the exam or vaccine named in that request.
 */
import type { Address } from './data/addresses';
import { compoundedDelivery, sectionsOf } from './data/partners';
import { type City, pickUpPoints, type Street, servedCities, stores, streets } from './data/places';
import { feeAt } from './healthOffers';
import { distance, nearest, positionOf } from './positions';
import { done, failure, type Handler, refused, success } from './routes';
import { nextId, type State } from './state';

/**
 * Either the id or the name is enough. An address saved without a usable city_id holds 0 there and
 * is then matched by its name, which has to be spelt exactly as in servedCities.
 */
const cityOf = (address: Pick<Address, 'city_id' | 'city_name'>): City | undefined =>
  servedCities.find(({ id, name }) => id === Number(address.city_id) || name === address.city_name);

/** Adds the partners that deliver, examine and vaccinate at an address, and their fees. */
function withFees(address: Address, query: Record<string, unknown>) {
  // Outside the served cities this is undefined. The address then gets a null pid and a
  // taxa_entrega of 0, so a zero fee has to be read together with pid and doesn't by itself mean
  // free delivery.
  const city = cityOf(address);
  const place = { city: city?.name ?? '', district: address.district_name };
  const exam = feeAt('exam', place, query.exam_configuration_id);
  const vaccine = feeAt('vaccine', place, query.vaccine_configuration_id);
  return {
    ...address,
    pid: city?.partners[0] ?? null,
    taxa_entrega: city ? 9.9 : 0,
    taxa_exame: exam.fee,
    pid_exam: exam.partner,
    taxa_vacina: vaccine.fee,
    pid_vaccine: vaccine.partner,
  };
}

/** Whether the requested exam or vaccine is offered at an address. */
const isServed = (query: Record<string, string>) => (address: ReturnType<typeof withFees>) =>
  (!query.exam_configuration_id || address.pid_exam) &&
  (!query.vaccine_configuration_id || address.pid_vaccine);

export const listAddresses: Handler = (state, { query }) => {
  const own = state.addresses.filter(({ user_id }) => user_id === Number(query.iu));
  // Without an address_id the user gets all their addresses, including those where the requested
  // exam or vaccine isn't offered.
  if (!query.address_id) return done(own.map(address => withFees(address, query)));
  // The fees have to be added before the filter, because isServed reads pid_exam and pid_vaccine
  // from the result. An address that can't be served gives an empty list, not an error.
  const asked = own.filter(({ id }) => id === Number(query.address_id)).map(each => withFees(each, query));
  return done(asked.filter(isServed(query)));
};

export const saveAddress: Handler = (state, { body }) => {
  // Both 01310-100 and 01310100 pass. A missing postcode becomes an empty text and is refused.
  if (!/^\d{5}-?\d{3}$/.test(body.address_cep ?? '')) return refused('Informe um CEP válido.');
  // Looks for the id among the user's own addresses only, so a request can't overwrite an address
  // of somebody else. The id has to arrive as a number, since it is compared without conversion.
  const known = state.addresses.find(({ id, user_id }) => id === body.id && user_id === Number(body.iu));
  if (body.id && !known) return refused('Endereço não encontrado.');
  // Needed only for its city, when the request names none. An empty city_name is kept as it is,
  // because ?? replaces just null and undefined.
  const street = nearest(streets, positionOf(body))[0];
  const address: Address = {
    id: known?.id ?? nextId(state),
    user_id: Number(body.iu),
    contact_name: body.ctname,
    contact_phone: body.ctphone,
    address_name: body.address_name,
    address: body.address,
    cep: body.address_cep,
    address_number: body.address_number,
    address_complement: body.address_complement,
    reference_point: body.reference_point,
    district_name: body.district_name ?? '',
    city_id: Number(body.city_id) || 0,
    city_name: body.city_name ?? street.city,
    uf: body.uf,
    ...positionOf(body),
    st_verified_location: 1,
  };
  // Covers both cases: for a new id the filter removes nothing, and for a known one the old entry
  // goes first, so there are no duplicates. An edited address moves to the end of the list.
  state.addresses = [...state.addresses.filter(({ id }) => id !== address.id), address];
  const { pid, taxa_entrega, taxa_exame, pid_exam, taxa_vacina, pid_vaccine } = withFees(address, body);
  return {
    ...done(),
    address_id: address.id,
    taxa_entrega,
    pid,
    taxa_exame,
    pid_exam,
    taxa_vacina,
    pid_vaccine,
  };
};

export const deleteAddress: Handler = (state, { body }) => {
  const isDeleted = (address: Address) =>
    address.id === Number(body.id) && address.user_id === Number(body.iu);
  if (!state.addresses.some(isDeleted)) return refused('Endereço não encontrado.');
  state.addresses = state.addresses.filter(address => !isDeleted(address));
  return done();
};

/** `tp` "p": the company's pick-up points, nearest first; "d": the partner's stores for an address. */
export const listStores: Handler = (_, { query }) => {
  const position = positionOf(query);
  // A latitude of 0 counts as no position, and the pick-up points then keep their stored order.
  const isKnown = position.lat !== 0;
  if (query.tp === 'p') {
    const points = pickUpPoints.filter(({ company_id }) => company_id === Number(query.ic));
    return done(isKnown ? nearest(points, position) : points);
  }
  // A missing or unreadable pid becomes 0, which is in the list for every store, so all partners
  // pass. With pid 3 only the stores of partner 3 do. Either way the store must be less than 50 km
  // away.
  const near = stores.filter(
    store => distance(store, position) < 50 && [0, store.partner_id].includes(Number(query.pid) || 0),
  );
  return done(nearest(near, position));
};

/** The place that a request names: `is` a pick-up point, `address_id` a saved address. */
function placeOf(state: State, query: Record<string, string>) {
  // The pick-up point is tried first and wins if the request names both. A missing id becomes NaN,
  // which equals no id.
  const point = pickUpPoints.find(({ id }) => id === Number(query.is));
  if (point) return { isPickUp: true, partners: [point.pid] };
  const address = state.addresses.find(({ id }) => id === Number(query.address_id));
  return address && { isPickUp: false, partners: cityOf(address)?.partners ?? [] };
}

export const listSections: Handler = (state, { query }) => {
  // Fails only if the place is unknown. A saved address outside the served cities is still a
  // place, with an empty list of partners.
  const place = placeOf(state, query);
  return place
    ? success(sectionsOf(place.partners, place.isPickUp))
    : failure('Não encontramos este local de entrega.');
};

export const listCompoundedDelivery: Handler = (state, { query }) => {
  const place = placeOf(state, query);
  return done(place && !place.isPickUp && place.partners.length > 0 ? compoundedDelivery : null);
};

const postalAddress = (street: Street) => ({
  logradouro: street.name,
  complemento: '',
  bairro: street.district,
  localidade: street.city,
  uf: street.uf,
  unidade: '',
  lat: street.lat,
  lng: street.lng,
});

export const findPostcode: Handler = (_, { query }) => {
  // Compares digits only, so the hyphen may be left out on either side. No match gives an empty
  // list, as in findPosition.
  const digits = (query.cep ?? '').replace(/\D/g, '');
  const street = streets.find(each => each.postcode.replace('-', '') === digits);
  return done(street ? [postalAddress(street)] : []);
};

/** Returns the address at a position; an empty list if no known street is within 100 km. */
export const findPosition: Handler = (_, { query }) => {
  const position = positionOf(query);
  const [street] = nearest(streets, position);
  if (distance(street, position) > 100) return done([]);
  const { name, district, city, uf, postcode } = street;
  // The position is the one asked for, not that of the street, so the caller gets its own point
  // back with the nearest known address.
  return done([{ full_address: `${name} - ${district}, ${city} - ${uf}`, cep: postcode, ...position }]);
};
