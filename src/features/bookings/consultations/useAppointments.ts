import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { fetchProfessional, type ProfessionalSchedule } from '../../../services/bookings';
import type { ConsultationSlot, Professional } from '../../../types/bookings';
import { useNavigation } from '../../../utils/useNavigation';
import { tellBookingFailure } from '../parts/tellBookingFailure';

/** The loading view stays until the professional's page has slid over it. */
const SLIDE_MS = 500;

/** The chosen hour, and the professional whose page is open. */
export function useAppointments() {
  const navigation = useNavigation();
  const [schedule, setSchedule] = useState<ConsultationSlot>();
  /** Kept together: two quick taps must not show one professional with the hours of another. */
  const [opened, setOpened] = useState<ProfessionalSchedule & { professional: Professional }>();
  const [isOpen, setOpen] = useState(false);
  const [isLoading, setLoading] = useState(false);
  const isFocused = useIsFocused();

  const onPressSchedule = (slot: ConsultationSlot, { health_professional_id }: Professional) =>
    setSchedule({ ...slot, professional: health_professional_id });

  const onPressProfessinalsListItem = async (professional: Professional) => {
    setLoading(true);
    try {
      const found = await fetchProfessional(professional.health_professional_id);
      if (navigation.isFocused()) {
        setOpened({ ...found, professional });
        setOpen(true);
      }
    } catch (cause) {
      if (navigation.isFocused()) tellBookingFailure(cause);
    }
    setTimeout(() => setLoading(false), SLIDE_MS);
  };

  const onPressHour = (professional: Professional, slot: ConsultationSlot) => {
    onPressSchedule(slot, professional);
    onPressProfessinalsListItem(professional);
  };

  return {
    schedule,
    opened,
    /** After another screen it counts as opened anew, so that no double tap on the way back books. */
    isOpen: isOpen && isFocused,
    close: () => setOpen(false),
    isLoading,
    onPressSchedule,
    onPressProfessinalsListItem,
    onPressHour,
  };
}
