/*
 * Finds the exam and vaccine offers that serve an address, and the fee for travelling to it. Both
 * list handlers start from the offers of one kind in the nearest city: one reduces them to their
 * distinct items, the other details the offers of a chosen item with their free hours. Response
 * fields are named after the kind. The fee is looked up by a stricter test, which also considers
 * the district.
 */
import type { OfferKind } from '../src/types/bookings';
import { bookingPlans, healthItems, healthOffers, type SeededOffer } from './data/healthOffers';
import { cityNear } from './positions';
import { type Handler, success } from './routes';
import { freeDays } from './vacancies';

export const support = {
  nu_whatsapp: '11900000000',
  help_url: '/files/documents/como-agendar.pdf',
};

/** Ids of the partners that bill exams and vaccines. */
const partners = { exam: 51, vaccine: 52 };

const nothingHere = {
  exam: 'Ainda não temos laboratórios que atendam [b]o seu endereço[b].',
  vaccine: 'Ainda não temos clínicas que atendam [b]o seu endereço[b].',
};

/**
 * The id may come as text from a request, so it is converted before the comparison.
 */
export const findOffer = (kind: OfferKind, id: unknown) =>
  healthOffers.find(offer => offer.kind === kind && offer.id === Number(id));

const offersNear = (kind: OfferKind, query: Record<string, string>) => {
  // Where no city is near, the search is for an empty name, which no named city equals.
  const city = cityNear(query);
  return healthOffers.filter(offer => offer.kind === kind && offer.cities.includes(city ?? ''));
};

export const listHealthItems =
  (kind: OfferKind): Handler =>
  (_, { query }) => {
    // The set keeps the first appearance of each item: offers of items 3, 1 and 3 give 3 and 1.
    const ids = [...new Set(offersNear(kind, query).map(({ itemId }) => itemId))];
    const items = ids.map(id => ({ id, [`nm_${kind}`]: healthItems[kind][id] }));
    // Having no offers counts as a success too, with an empty list and a title and message to show
    // in its place.
    if (items.length) return success({ [`${kind}s`]: items });
    return success({ [`${kind}s`]: [] }, 'Ainda não chegamos aí', nothingHere[kind]);
  };

export const listOffers =
  (kind: OfferKind): Handler =>
  (state, { query }) => {
    const offers = offersNear(kind, query).filter(({ itemId }) => itemId === Number(query[`${kind}_id`]));
    if (!offers.length) return success({ [`${kind}s`]: [] }, 'Ainda não chegamos aí', nothingHere[kind]);
    // A `travelFee` of 0 still means a visit at home, one without charge, so the tests compare
    // with undefined and not for truth. Each free hour loses its `date_f` and gains the offer's
    // id.
    const shown = offers.map(offer => ({
      [`${kind}_configuration_id`]: offer.id,
      [`nm_${kind}`]: healthItems[kind][offer.itemId],
      [`tg_${kind}`]: offer.tag,
      [`vl_${kind}`]: offer.price,
      [`tx_${kind}_description`]: offer.text,
      lab_name: offer.lab,
      photos: offer.photos.map(path => ({ ds_url: `/files/${path}.png` })),
      tp_service_location: offer.travelFee === undefined ? 0 : 1,
      service_location: offer.travelFee === undefined ? 'No estabelecimento' : 'Na sua casa',
      nu_days_result: offer.resultDays,
      interest_rate: bookingPlans,
      vl_min_installment: 10,
      data: freeDays(state, kind, offer.id, offer.hours).map(({ vacancies, ...day }) => ({
        ...day,
        available_times: vacancies.map(({ date_f: _, ...vacancy }) => ({
          ...vacancy,
          [`${kind}_configuration_id`]: offer.id,
        })),
      })),
    }));
    return success({ [`${kind}s`]: shown, ...support });
  };

type Place = { city: string; district: string };

/**
 * An offer without a district covers the whole of its cities.
 */
const isDoneAt = ({ cities, district }: SeededOffer, place: Place) =>
  cities.includes(place.city) && (!district || district === place.district);

/** Returns an offer's travel fee at a place and the partner that bills it; `null` where it isn't offered. */
export function feeAt(kind: OfferKind, place: Place, offerId: unknown) {
  const offer = findOffer(kind, offerId);
  // The null partner tells an offer that isn't available here from one whose fee is 0.
  if (!offer || !isDoneAt(offer, place)) return { fee: 0, partner: null };
  return { fee: offer.travelFee ?? 0, partner: partners[kind] };
}
