import type { OfferSlot } from '../../../types/bookings';

/** One chip for all vacancies of an hour: it books the first. */
export const oncePerHour = (slots: OfferSlot[]) =>
  slots.filter(({ time_f }, place) => slots.findIndex(slot => slot.time_f === time_f) === place);

export const countVacancies = ({ length }: OfferSlot[]) =>
  `${length} ${length === 1 ? 'vaga disponível' : 'vagas disponíveis'}`;
