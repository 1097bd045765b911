import type { OfferSlot } from '../../../types/bookings';

/** Only the first slot of each hour, since all vacancies of an hour are shown as one chip. */
export const oncePerHour = (slots: OfferSlot[]) =>
  slots.filter(({ time_f }, place) => slots.findIndex(slot => slot.time_f === time_f) === place);

export const countVacancies = ({ length }: OfferSlot[]) =>
  `${length} ${length === 1 ? 'vaga disponível' : 'vagas disponíveis'}`;
