import { useState } from 'react';
import { fetchProfessional, fetchProfessionals, type ProfessionalSchedule } from '../../../services/bookings';
import { pause } from '../../../services/session';
import type { ConsultationSlot, HealthItem, Professional } from '../../../types/bookings';
import { useNavigation } from '../../../utils/useNavigation';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { tellBookingFailure } from '../parts/tellBookingFailure';

/** How long the loading view stays, until the professional's page has covered it. */
const SLIDE_MS = 500;

type Opened = ProfessionalSchedule & { professional: Professional };

/** The professional's page has the record just loaded, because the price may have changed since the list was loaded. */
async function load(professional: Professional): Promise<Opened> {
  const found = await fetchProfessional(professional.health_professional_id);
  return { ...found, professional: found.days[0]?.data[0] ?? professional };
}

/** The chosen hour, and the professional whose page is open. */
export function useAppointments(speciality?: HealthItem) {
  const navigation = useNavigation();
  const [schedule, setSchedule] = useState<ConsultationSlot>();
  const [opened, setOpened] = useState<Opened>();
  const [isOpen, setOpen] = useState(false);
  const [isLoading, run] = useOneAtATime();

  const onPressSchedule = (slot: ConsultationSlot, { health_professional_id }: Professional) =>
    setSchedule({ ...slot, professional: health_professional_id });

  const openProfessional = (professional: Professional, slot?: ConsultationSlot) =>
    run(async () => {
      if (slot) onPressSchedule(slot, professional);
      try {
        const found = await load(professional);
        if (!navigation.isFocused()) return;
        setOpened(found);
        setOpen(true);
        await pause(SLIDE_MS);
      } catch (cause) {
        if (navigation.isFocused()) tellBookingFailure(cause);
      }
    });

  const reloadHours = async () => {
    if (!speciality || !opened) return;
    try {
      const [list, found] = await Promise.all([fetchProfessionals(speciality.id), load(opened.professional)]);
      if (navigation.isFocused()) navigation.setParams(list);
      // Another professional's page may be open by now.
      setOpened(now => (now === opened ? found : now));
    } catch {
      // The old hours stay. The service refuses one that is taken.
    }
  };

  return {
    schedule,
    opened,
    isOpen,
    close: () => setOpen(false),
    isLoading,
    onPressSchedule,
    openProfessional,
    reloadHours,
  };
}
