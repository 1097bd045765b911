import { useEffect, useEffectEvent, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { fetchProfessionals, fetchSpecialities } from '../../../services/bookings';
import type { HealthItem } from '../../../types/bookings';
import { useLoad } from '../../../utils/useLoad';
import { useNavigation } from '../../../utils/useNavigation';
import { tellBookingFailure } from './tellBookingFailure';

/** The specialities of online consultations, and who has time for the chosen one. */
export function useEspecialityChoose() {
  const navigation = useNavigation();
  const { value: specialities, cause, retry } = useLoad(fetchSpecialities);
  const [speciality, setSpeciality] = useState<HealthItem>();
  const [isSearching, setSearching] = useState(false);

  const tell = useEffectEvent(() => tellBookingFailure(cause, retry));
  useEffect(() => {
    if (cause) tell();
  }, [cause]);

  const onChooseSpeciality = async () => {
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
    isLoading: isSearching || !(specialities || cause),
    list: specialities?.list ?? [],
    /** In place of an empty list. */
    notice: specialities?.notice,
    speciality,
    setSpeciality,
    onChooseSpeciality,
  };
}
