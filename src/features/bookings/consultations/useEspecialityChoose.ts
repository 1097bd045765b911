/*
 * Loads the specialities, keeps the chosen one and searches for its professionals. The result goes
 * to the next screen as params, so that screen opens with its list already there.
 */
import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { fetchProfessionals, fetchSpecialities } from '../../../services/bookings';
import type { HealthItem } from '../../../types/bookings';
import { useNavigation } from '../../../utils/useNavigation';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { tellBookingFailure } from '../parts/tellBookingFailure';
import { useBookingLoad } from '../parts/useBookingLoad';

/** The specialities of online consultations, and the search for professionals of the chosen one. */
export function useEspecialityChoose() {
  const navigation = useNavigation();
  const { value: specialities, hasFailed, reload } = useBookingLoad(fetchSpecialities);
  const [speciality, setSpeciality] = useState<HealthItem>();
  const [isSearching, run] = useOneAtATime();

  // Both outcomes count only while this screen is in front: a late answer neither opens a screen
  // nor shows an alert over another one.
  const search = async (wanted: HealthItem) => {
    try {
      const found = await fetchProfessionals(wanted.id);
      if (navigation.isFocused()) navigation.navigate('Appointments', { ...found, speciality: wanted });
    } catch (cause) {
      if (navigation.isFocused()) tellBookingFailure(cause);
    }
  };
  // The failure comes first, because without a list there is nothing to choose and asking for a
  // choice would lead nowhere.
  const onChooseSpeciality = () => {
    if (hasFailed) reload();
    else if (!speciality) showAlert('Saluvia', 'Selecione alguma especialidade acima');
    else run(() => search(speciality));
  };

  // A failed load ends the loading state, so that the button can be reached to try again.
  return {
    isLoading: isSearching || !(specialities || hasFailed),
    list: specialities?.list ?? [],
    /** Shown instead of an empty list. */
    notice: specialities?.notice,
    speciality,
    setSpeciality,
    onChooseSpeciality,
  };
}
