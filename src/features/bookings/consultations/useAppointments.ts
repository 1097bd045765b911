import { useState } from 'react';
import { fetchProfessional, type ProfessionalSchedule } from '../../../services/bookings';
import { pause } from '../../../services/session';
import type { ConsultationSlot, Professional } from '../../../types/bookings';
import { useNavigation } from '../../../utils/useNavigation';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { tellBookingFailure } from '../parts/tellBookingFailure';

/** How long the loading view stays, until the professional's page has covered it. */
const SLIDE_MS = 500;

/** The chosen hour, and the professional whose page is open. */
export function useAppointments() {
  const navigation = useNavigation();
  const [schedule, setSchedule] = useState<ConsultationSlot>();
  const [opened, setOpened] = useState<ProfessionalSchedule & { professional: Professional }>();
  const [isOpen, setOpen] = useState(false);
  const [isLoading, run] = useOneAtATime();

  const onPressSchedule = (slot: ConsultationSlot, { health_professional_id }: Professional) =>
    setSchedule({ ...slot, professional: health_professional_id });

  const openProfessional = (professional: Professional, slot?: ConsultationSlot) =>
    run(async () => {
      if (slot) onPressSchedule(slot, professional);
      try {
        const found = await fetchProfessional(professional.health_professional_id);
        if (!navigation.isFocused()) return;
        setOpened({ ...found, professional });
        setOpen(true);
        await pause(SLIDE_MS);
      } catch (cause) {
        if (navigation.isFocused()) tellBookingFailure(cause);
      }
    });

  return {
    schedule,
    opened,
    isOpen,
    close: () => setOpen(false),
    isLoading,
    onPressSchedule,
    openProfessional,
  };
}
