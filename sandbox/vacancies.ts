import type { BookingKind } from '../src/types/bookings';
import type { State } from './state';

/** Brasília is always three hours behind universal time. */
const OFFSET = '-03:00';
const timeZone = 'America/Sao_Paulo';
const DAY_MS = 86_400_000;

/** `time` is as in `dt_time`: "2027-01-31 08:00:00". */
export const instantOf = (time: string) => new Date(time.replace(' ', 'T') + OFFSET);

/** "Sexta-feira, 1 de janeiro" */
export function dayInWords(time: string) {
  const words = instantOf(time).toLocaleDateString('pt-BR', {
    timeZone,
    weekday: 'long',
    day: 'numeric',
    month: 'long',
  });
  return words[0].toUpperCase() + words.slice(1);
}

/** The day in Brasília: "2027-01-31". */
const isoDay = (daysFromNow: number) =>
  new Date(Date.now() + daysFromNow * DAY_MS).toLocaleDateString('sv-SE', { timeZone });

function vacancyAt(day: string, hour: string) {
  const [year, month, date] = day.split('-');
  const date_f = `${date}/${month}/${year}`;
  return { dt_time: `${day} ${hour}:00`, time_f: hour, date_f, dt_time_f: `${date_f} às ${hour}` };
}

export type Vacancy = ReturnType<typeof vacancyAt>;

/** Lists the free vacancies of each day, from tomorrow on. Each booking takes one vacancy of its hour. */
export function freeDays(state: State, kind: BookingKind, offerId: number, hours: string, count = 4) {
  const taken = state.healthBookings
    .filter(booking => booking.kind === kind && booking.offerId === offerId)
    .map(({ dt_time }) => dt_time);
  const isFree = ({ dt_time }: Vacancy) => {
    const index = taken.indexOf(dt_time);
    if (index >= 0) taken.splice(index, 1);
    return index < 0;
  };
  return Array.from({ length: count }, (_, index) => {
    const date = isoDay(index + 1);
    const vacancies = hours
      .split(' ')
      .map(hour => vacancyAt(date, hour))
      .filter(isFree);
    return { date, description_day: dayInWords(`${date} 12:00:00`), vacancies };
  });
}
