import type { ConsultationSlot, Professional } from '../../../types/bookings';

/** Two professionals can have time at the same hour. */
export const isChosen = (slot: ConsultationSlot, owner: Professional, chosen?: ConsultationSlot) =>
  chosen?.professional === owner.health_professional_id && chosen.dt_time === slot.dt_time;
