import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { fetchProfessionals, fetchSpecialities } from '../../../services/bookings';
import type { HealthItem } from '../../../types/bookings';
import { useNavigation } from '../../../utils/useNavigation';
import { tellBookingFailure } from '../parts/tellBookingFailure';
import { useBookingLoad } from '../parts/useBookingLoad';

/** The specialities of online consultations, and who has time for the chosen one. */
export function useEspecialityChoose() {
  const navigation = useNavigation();
  const { value: specialities, hasFailed, reload } = useBookingLoad(fetchSpecialities);
  const [speciality, setSpeciality] = useState<HealthItem>();
  const [isSearching, setSearching] = useState(false);

  const onChooseSpeciality = async () => {
    if (hasFailed) return reload();
    if (!speciality) return showAlert('Saluvia', 'Selecione alguma especialidade acima');
    setSearching(true);
    try {
      const found = await fetchProfessionals(speciality.id);
      if (navigation.isFocused()) navigation.navigate('Appointments', { ...found, speciality });
    } catch (cause) {
      if (navigation.isFocused()) tellBookingFailure(cause);
    }
    setSearching(false);
  };

  return {
    isLoading: isSearching || !(specialities || hasFailed),
    list: specialities?.list ?? [],
    /** In place of an empty list. */
    notice: specialities?.notice,
    speciality,
    setSpeciality,
    onChooseSpeciality,
  };
}
