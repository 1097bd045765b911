/*
 * Handlers that book, list, cancel and share appointments, exams and vaccines, all of them held in
 * `state.healthBookings`. Each exported function takes a kind and returns the handler for it, so
 * the same code answers under field names that depend on the kind. Booking passes a chain of
 * checks before it changes the state, and answers with the reminders to show later. Listing,
 * cancelling and sharing match both the kind and the user of a booking, so an id alone isn't
 * enough to reach one.
 */
import type { BookingKind, OfferKind } from '../src/types/bookings';
import { findProfessional } from './consultations';
import { spendCoupon } from './coupons';
import type { HealthBooking } from './data/healthBookings';
import { healthItems } from './data/healthOffers';
import { findOffer, support } from './healthOffers';
import { failure, type Handler, Reply, success } from './routes';
import { nextId, type State } from './state';
import { dayInWords, freeDays, instantOf } from './vacancies';

/**
 * `offer` and `booking` are field names in requests and answers. `book` returns the new id under
 * `booking`, and `cancelBooking` reads it back from the same field, so the two change together.
 */
const names = {
  appointment: { offer: 'healthcare_professional_id', booking: 'scheduled_appointment_id', noun: 'consulta' },
  exam: { offer: 'exam_configuration_id', booking: 'exam_scheduled_appointment_id', noun: 'exame' },
  vaccine: { offer: 'vaccine_configuration_id', booking: 'vaccine_scheduled_appointment_id', noun: 'vacina' },
};

const HOUR_MS = 3_600_000;

/** Returns the notices for a day and an hour before a booking, without those whose time has passed. */
function noticesOf({ kind, dt_time }: HealthBooking) {
  // Notices are counted back from the start in milliseconds: 24 hours are 24 × 3,600,000 =
  // 86,400,000.
  const start = instantOf(dt_time).getTime();
  const notice = (hoursBefore: number, msg: string) => ({
    title: 'Lembrete da Saluvia',
    msg,
    date: new Date(start - hoursBefore * HOUR_MS).toISOString(),
  });
  // The hour is cut out of the text, so `2030-05-04 09:30:00` gives `09:30`. This relies on a date
  // of ten characters and one separator before it.
  const hour = dt_time.slice(11, 16);
  // A booking made five hours ahead keeps just the second notice, and one made half an hour ahead
  // keeps neither.
  return [
    notice(24, `Amanhã, às ${hour}: ${names[kind].noun}.`),
    notice(1, `Hoje, às ${hour}: ${names[kind].noun}.`),
  ].filter(({ date }) => new Date(date) > new Date());
}

function isFree(state: State, { kind, offerId, dt_time }: HealthBooking) {
  // Professionals carry their own hours and number of days, while offers have hours alone. An
  // unknown id goes on with empty hours instead of throwing.
  const { hours, days } =
    kind === 'appointment'
      ? (findProfessional(offerId) ?? { hours: '', days: 0 })
      : { hours: findOffer(kind, offerId)?.hours ?? '', days: undefined };
  // The hours are compared as text, so a request must repeat a vacancy's `dt_time` exactly as it
  // was listed.
  return freeDays(state, kind, offerId, hours, days).some(({ vacancies }) =>
    vacancies.some(vacancy => vacancy.dt_time === dt_time),
  );
}

/** Books an offer. A user can book it only once for the same hour, except a vaccine for another patient. */
export const book =
  (kind: BookingKind): Handler =>
  (state, { body }) => {
    // The patient is kept for vaccines alone. For the other kinds it stays undefined, so a name in
    // the request can't make two equal bookings look different.
    const booking: HealthBooking = {
      id: nextId(state),
      user_id: Number(body.iu),
      kind,
      offerId: Number(body[names[kind].offer]),
      dt_time: String(body.dt_time),
      patient: kind === 'vaccine' ? body.nm_patient : undefined,
    };
    // `id` is left out because it is new for each booking, and would keep any two from being
    // equal.
    const fields = ['user_id', 'kind', 'offerId', 'dt_time', 'patient'] as const;
    const isSame = (each: HealthBooking) => fields.every(field => each[field] === booking[field]);
    if (state.healthBookings.some(isSame)) return failure('Este horário já está agendado para você.');
    if (!isFree(state, booking)) return failure('Este horário não está mais disponível. Escolha outro.');
    // A user without cards gives undefined here, which is refused like an unknown card.
    const isOwnCard = state.cards[booking.user_id]?.some(({ id }) => id === body.payment_hash);
    if (!isOwnCard) return failure('Não encontramos o cartão escolhido. Escolha outro.');
    // The state changes from here on. Spending the coupon after the last check means that a
    // refused booking doesn't use it up.
    spendCoupon(state, body.coupon_id);
    state.healthBookings.push(booking);
    return success({ [names[kind].booking]: booking.id, notifications: noticesOf(booking) });
  };

const flag = (isSet: boolean) => (isSet ? 1 : 0);

/**
 * Field names follow the kind: for an exam they are `exam_configuration_id`, `exam_id` and
 * `nm_exam`.
 */
const listed = ({ id, offerId, dt_time, result }: HealthBooking, kind: OfferKind) => {
  const offer = findOffer(kind, offerId);
  // `st_closed` and `st_cancel` are opposites drawn from this one test, which `cancelBooking`
  // repeats, so a booking shown as cancellable can still be refused once its hour has come.
  const isOver = instantOf(dt_time) < new Date();
  return {
    id,
    scheduled_appointment_id: id,
    [`${kind}_configuration_id`]: offerId,
    [`${kind}_id`]: offer?.itemId,
    [`nm_${kind}`]: healthItems[kind][offer?.itemId ?? 0],
    lab_name: offer?.lab,
    description_day: dayInWords(dt_time),
    time_f: dt_time.slice(11, 16),
    st_result: flag(Boolean(result)),
    st_closed: flag(isOver),
    st_cancel: flag(!isOver),
    ds_url_result: result ?? '',
  };
};

/** The latest first. */
export const listBookings =
  (kind: OfferKind): Handler =>
  (state, { query }) => {
    // `filter` makes a new array, so the sort doesn't reorder the bookings in the state.
    const own = state.healthBookings
      .filter(each => each.kind === kind && each.user_id === Number(query.user_id))
      .sort((a, b) => b.dt_time.localeCompare(a.dt_time));
    return success({ schedules: own.map(each => listed(each, kind)), ...support });
  };

export const cancelBooking =
  (kind: OfferKind): Handler =>
  (state, { body }) => {
    const id = Number(body[names[kind].booking]);
    const found = state.healthBookings.find(
      each => each.kind === kind && each.id === id && each.user_id === Number(body.usuario_id),
    );
    if (!found) return failure('Este agendamento não existe mais.');
    if (instantOf(found.dt_time) < new Date())
      return failure('Este agendamento não pode mais ser cancelado.');
    // The array is replaced, not changed in place, and the booking is recognised by identity.
    state.healthBookings = state.healthBookings.filter(each => each !== found);
    return success();
  };

/** Returns the address at which a result can be shared. */
export const shareResult =
  (kind: OfferKind): Handler =>
  (state, { query }) => {
    const found = state.healthBookings.find(
      each => each.kind === kind && each.id === Number(query.id) && each.user_id === Number(query.iu),
    );
    // A booking that isn't found and one that has no result yet both answer 404.
    return found?.result ? { data: { url: found.result } } : new Reply(404);
  };
