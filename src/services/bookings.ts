import { getItem } from '../platform/keyValueStore';
import type {
  BookedItem,
  BookingHelp,
  BookingKind,
  EmptyNotice,
  HealthBookingReply,
  HealthBookingRequest,
  HealthItem,
  HealthOffer,
  OfferKind,
  Professional,
  ProfessionalDay,
  ProfessionalEvaluation,
  VaccinePatientFields,
} from '../types/bookings';
import { PaymentType } from '../types/payment';
import type { InstallmentRate } from '../types/store';
import type { Numeric } from '../types/values';
import { readAmount } from '../utils/amounts';
import { ApiV2 } from './clients';
import { checkDone, readList, readReply, requireList } from './replies';
import { getUserId } from './userData';

/** A list or, if the service has nothing to list, the notice to show instead. */
export type ListOrNotice<Entry> = { list: Entry[]; notice?: EmptyNotice };

type Position = { lat?: Numeric | null; lng?: Numeric | null };
/** A record whose fields are read by name, as the service sends them. */
type Wire = Record<string, never>;

/** Exams and vaccines have services of their own, whose fields carry the kind in their names. */
const paths = {
  exam: { partner: 'partner', bookings: '/partner/exam-schedule-appointment' },
  vaccine: { partner: 'partner-v2', bookings: '/partner-v2/vaccine-schedule-appointment' },
} as const;

function listOrNotice<Entry>(reply: unknown, list: Entry[]): ListOrNotice<Entry> {
  if (list.length) return { list };
  return { list, notice: (reply as { message?: EmptyNotice }).message ?? {} };
}

/** The items to choose from, without those that lack an id or a name. */
const readItems = (list: unknown, nameField: string): HealthItem[] =>
  readList<Wire>(list)
    .map(each => ({ id: each.id, name: each[nameField] }))
    .filter(({ id, name }) => id && name);

export async function fetchSpecialities(): Promise<ListOrNotice<HealthItem>> {
  const { data } = await ApiV2.get('/partner/healthcare-specialties');
  return listOrNotice(data, readItems(readReply<Wire>(data)?.specialities, 'nm_speciality'));
}

/** NaN for a missing price, since 0 means free. */
const readPrice = (price: Numeric) =>
  readAmount(price) || (Number.parseFloat(String(price)) === 0 ? 0 : Number.NaN);

const readDays = (days: unknown) =>
  readList<ProfessionalDay>(days)
    .map(day => ({
      ...day,
      data: readList<Professional>(day.data)
        .map(each => ({
          ...each,
          vl_consultation: readPrice(each.vl_consultation),
          availables_time: readList<never>(each.availables_time),
        }))
        .filter(({ vl_consultation }) => vl_consultation >= 0),
    }))
    .filter(({ data }) => data.length > 0);

/** The professionals of a speciality, by day, with their free hours. */
export async function fetchProfessionals(
  speciality_id: number,
): Promise<{ days: ProfessionalDay[] } & BookingHelp> {
  const params = { speciality_id, user_id: await getUserId() };
  const { data } = await ApiV2.get('partner/health-professionals-schedule', { params });
  const { health_professionals, ...help } = readReply<Wire & BookingHelp>(data) ?? {};
  return { ...help, days: readDays(health_professionals) };
}

export interface ProfessionalSchedule {
  days: ProfessionalDay[];
  interest_rate: InstallmentRate[];
  evaluation?: ProfessionalEvaluation;
}

export async function fetchProfessional(health_professional_id: number): Promise<ProfessionalSchedule> {
  const params = { health_professional_id };
  const { data } = await ApiV2.get('partner/health-professionals-schedule', { params });
  const { health_professionals, interest_rate, evaluation } = readReply<Wire>(data) ?? {};
  return {
    days: readDays(requireList(health_professionals)),
    interest_rate: readList(interest_rate),
    evaluation,
  };
}

/** The exams or vaccines that laboratories offer around a place. */
export async function fetchHealthItems(
  kind: OfferKind,
  { lat, lng }: Position,
): Promise<ListOrNotice<HealthItem>> {
  const params = { lat, lng, user_id: await getUserId() };
  const { data } = await ApiV2.get(`/${paths[kind].partner}/${kind}s-group`, { params });
  return listOrNotice(data, readItems(readReply<Wire>(data)?.[`${kind}s`], `nm_${kind}`));
}

/** The laboratories that offer an exam or a vaccine around a place, with their free hours. */
export async function fetchOffers(
  kind: OfferKind,
  itemId: number,
  { lat, lng }: Position,
): Promise<ListOrNotice<HealthOffer> & BookingHelp> {
  const params = { [`${kind}_id`]: itemId, lat, lng, user_id: await getUserId() };
  const { data } = await ApiV2.get(`${paths[kind].partner}/${kind}s-schedule`, { params });
  const reply = readReply<Wire & BookingHelp>(data) ?? {};
  const offers = readList<Wire>(reply[`${kind}s`])
    .map(offer => readOffer(kind, offer))
    .filter(({ price }) => Number(price) >= 0);
  return { ...listOrNotice(data, offers), nu_whatsapp: reply.nu_whatsapp, help_url: reply.help_url };
}

function readOffer(kind: OfferKind, { data, ...offer }: Wire): HealthOffer {
  const id: number = offer[`${kind}_configuration_id`];
  return {
    ...(offer as Partial<HealthOffer>),
    id,
    name: offer[`nm_${kind}`],
    tag: offer[`tg_${kind}`],
    price: readPrice(offer[`vl_${kind}`]),
    description: offer[`tx_${kind}_description`],
    lab_name: offer.lab_name,
    photos: readList(offer.photos),
    interest_rate: readList(offer.interest_rate),
    days: readList<Wire>(data).map(({ description_day, available_times }) => ({
      description_day,
      available_times: readList<Wire>(available_times).map(slot => ({
        dt_time: slot.dt_time,
        time_f: slot.time_f,
        dt_time_f: slot.dt_time_f,
        offerId: slot[`${kind}_configuration_id`] ?? id,
      })),
    })),
  };
}

const posts = {
  appointment: {
    path: '/partner/schedule-appointment',
    offer: 'healthcare_professional_id',
    id: 'scheduled_appointment_id',
  },
  exam: {
    path: paths.exam.bookings,
    offer: 'exam_configuration_id',
    id: 'exam_scheduled_appointment_id',
  },
  vaccine: {
    path: paths.vaccine.bookings,
    offer: 'vaccine_configuration_id',
    id: 'vaccine_scheduled_appointment_id',
  },
} as const;

/** The name of the request field with the id of the booked offer. */
export const offerField = (kind: BookingKind) => posts[kind].offer;

/**
 * Books and charges the card. Fails with a `Refusal` when nothing was booked; after any other failure it may have
 * been.
 */
export async function postBooking(
  kind: BookingKind,
  offerId: number,
  booking: HealthBookingRequest & Partial<VaccinePatientFields>,
): Promise<HealthBookingReply> {
  const { path, offer, id } = posts[kind];
  const body = {
    [offer]: offerId,
    iu: await getUserId(),
    ic: await getItem('@Saluvia: user_ic'),
    tp_pgto: PaymentType.card,
    ...booking,
  };
  const reply = readReply<Wire>((await ApiV2.post(path, body)).data) ?? {};
  const { notifications } = reply;
  return { id: reply[id], notifications: notifications && readList(notifications) };
}

/** The user's booked exams or vaccines. */
export async function fetchBookings(kind: OfferKind): Promise<{ list: BookedItem[] } & BookingHelp> {
  const params = { user_id: await getUserId() };
  const reply = readReply<Wire & BookingHelp>((await ApiV2.get(paths[kind].bookings, { params })).data) ?? {};
  // Only `null` means no bookings: a bad reply taken for an empty list would end notices and allow double bookings.
  const list = requireList<Wire>(reply.schedules === null ? [] : reply.schedules).map(booking => ({
    ...(booking as Partial<BookedItem>),
    offerId: booking[`${kind}_configuration_id`],
    itemId: booking[`${kind}_id`],
    name: booking[`nm_${kind}`],
  })) as BookedItem[];
  return { list, nu_whatsapp: reply.nu_whatsapp, help_url: reply.help_url };
}

export async function cancelBooking(kind: OfferKind, booking: BookedItem, reason: string): Promise<void> {
  const data = {
    [posts[kind].id]: booking.id,
    [posts[kind].offer]: booking.offerId,
    tx_cancellation: reason,
    usuario_id: await getUserId(),
    tp_user: 'C',
  };
  checkDone((await ApiV2.delete(paths[kind].bookings, { data })).data);
}

/** The address of an exam's or vaccine's result, which the user can share. */
export async function fetchResultAddress(kind: OfferKind, { itemId, id }: BookedItem): Promise<string> {
  const params = { iu: await getUserId(), ex: itemId, id };
  const { data } = await ApiV2.get(`/users/${kind}-result-share-url`, { params });
  checkDone(data);
  const url = data?.data?.url;
  if (!url) throw new Error('The reply holds no address');
  return url;
}
