import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { fetchHealthItems, type ListOrNotice } from '../../../services/bookings';
import { useAppSelector } from '../../../store';
import type { HealthItem, OfferKind } from '../../../types/bookings';
import { useNavigation } from '../../../utils/useNavigation';
import { usePlaceChosen } from '../../places/shared/usePlaceChoice';
import { useBookingLoad } from '../parts/useBookingLoad';

/** How long the loading view stays, until the opened screen covers it. */
const OPENING_MS = 500;

/** The exams or vaccines that are offered around the delivery address. */
export function useItemChoice(kind: OfferKind) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  const address = delivery?.type === 'pickUp' ? null : delivery;
  const [picked, setPicked] = useState<HealthItem>();

  const openOffers = ({ id }: HealthItem) => {
    if (kind === 'exam') navigation.navigate('ExamDetails', { exam_id: id });
    else navigation.navigate('VaccineDetails', { vaccine_id: id });
  };

  const { value, isLoading, reload } = useBookingLoad<ListOrNotice<HealthItem>>(async () => {
    if (!address) return { list: [] };
    const found = await fetchHealthItems(kind, address);
    // If another address was chosen in a checkout above this screen, the user stays there.
    if (found.list.length === 1 && navigation.isFocused()) {
      openOffers(found.list[0]);
      await new Promise(resolve => setTimeout(resolve, OPENING_MS));
    }
    return found;
  });
  usePlaceChosen(reload);

  const { list, notice } = value ?? { list: [] };
  const chosen = list.length === 1 ? list[0] : list.find(({ id }) => id === picked?.id);

  /** Only while this screen has the focus, since the dialog to choose an address would cover any other screen. */
  const isAddressMissing = !address && isFocused;
  useEffect(() => {
    if (!isAddressMissing) return;
    const timer = setTimeout(() => showAlert('Saluvia', 'Você precisa selecionar um endereço'), 500);
    return () => clearTimeout(timer);
  }, [isAddressMissing]);

  return {
    isAddressMissing,
    isLoading,
    list,
    notice,
    chosen,
    setPicked,
    search: () => {
      if (chosen) openOffers(chosen);
      else if (list.length) showAlert('Saluvia', 'Selecione alguma especialidade acima');
      // The last search failed.
      else reload();
    },
  };
}
