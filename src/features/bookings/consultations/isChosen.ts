import type { ConsultationSlot, Professional } from '../../../types/bookings';

/** Also compares the professional, since two of them can be free at the same hour. */
export const isChosen = (slot: ConsultationSlot, owner: Professional, chosen?: ConsultationSlot) =>
  chosen?.professional === owner.health_professional_id && chosen.dt_time === slot.dt_time;
