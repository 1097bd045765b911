/*
 * Lists specialities, and professionals by the days on which they still have free times.
 * `freeDays` works out each professional's vacancies from `state`; these become one entry per
 * professional and day, which are then regrouped by date.
 */
import { bookingPlans } from './data/healthOffers';
import { professionals, specialities } from './data/professionals';
import { support } from './healthOffers';
import { type Handler, success } from './routes';
import { freeDays } from './vacancies';

export const findProfessional = (id: unknown) =>
  professionals.find(each => each.health_professional_id === Number(id));

export const listSpecialities: Handler = () => success({ specialities });

/** Lists a speciality's professionals, or one of them with ratings and card interest rates. */
export const listProfessionals: Handler = (state, { query }) => {
  const one = findProfessional(query.health_professional_id);
  // A known professional id wins over the speciality; an unknown one falls back to it.
  const asked = one
    ? [one]
    : professionals.filter(each => each.speciality_id === Number(query.speciality_id));
  const entries = asked.flatMap(({ speciality_id, hours, days, rating: _, nu_evaluations: __, ...shown }) => {
    const speciality = specialities.find(({ id }) => id === speciality_id)?.nm_speciality;
    // Days without vacancies are dropped, so a fully booked professional doesn't appear at all.
    return freeDays(state, 'appointment', shown.health_professional_id, hours, days)
      .filter(({ vacancies }) => vacancies.length > 0)
      .map(({ date, description_day, vacancies }) => ({
        date,
        description_day,
        professional: {
          ...shown,
          speciality,
          availables_time: vacancies.map(({ dt_time_f: _, ...vacancy }) => vacancy),
        },
      }));
  });
  // Removes repeated dates. The default sort compares text, which follows time for year-first
  // dates: 2030-01-31 comes before 2030-02-01.
  const dates = [...new Set(entries.map(({ date }) => date))].sort();
  const health_professionals = dates.map(date => {
    // Each date was taken from an entry, so `ofDay` has at least one.
    const ofDay = entries.filter(entry => entry.date === date);
    return {
      description_day: ofDay[0].description_day,
      data: ofDay.map(({ professional }) => professional),
    };
  });
  if (!one) return success({ health_professionals, ...support });
  const { rating, nu_evaluations } = one;
  return success({
    health_professionals,
    interest_rate: bookingPlans,
    evaluation: { rating, nu_evaluations },
  });
};
