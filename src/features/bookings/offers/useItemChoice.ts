import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { fetchHealthItems, type ListOrNotice } from '../../../services/bookings';
import { useAppSelector } from '../../../store';
import type { HealthItem, OfferKind } from '../../../types/bookings';
import { useNavigation } from '../../../utils/useNavigation';
import { usePlaceChosen } from '../../places/shared/usePlaceChoice';
import { useBookingLoad } from '../parts/useBookingLoad';

/** Until the screen that was opened covers this one. */
const OPENING_MS = 500;

/** The exams or vaccines that are offered around the delivery address. */
export function useItemChoice(kind: OfferKind) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  const address = delivery?.type === 'pickUp' ? null : delivery;
  const [picked, setPicked] = useState<HealthItem>();
  const [known, setKnown] = useState<ListOrNotice<HealthItem>>({ list: [] });

  const openOffers = ({ id }: HealthItem) => {
    if (kind === 'exam') navigation.navigate('ExamDetails', { exam_id: id });
    else navigation.navigate('VaccineDetails', { vaccine_id: id });
  };

  const { value, hasFailed, retry } = useBookingLoad(async () => {
    if (!address) return known;
    const found = await fetchHealthItems(kind, address);
    // With the checkout above, another address may have been chosen there.
    if (found.list.length === 1 && navigation.isFocused()) {
      openOffers(found.list[0]);
      await new Promise(resolve => setTimeout(resolve, OPENING_MS));
    }
    return found;
  });
  // What was found last stays when the next search fails.
  if (value && value !== known) setKnown(value);
  usePlaceChosen(retry);

  const { list, notice } = known;
  const chosen = list.length === 1 ? list[0] : list.find(({ id }) => id === picked?.id);

  /** Only in front: the chooser is a window, and would lie over any other screen. */
  const isAddressMissing = !address && isFocused;
  useEffect(() => {
    if (!isAddressMissing) return;
    const timer = setTimeout(() => showAlert('Saluvia', 'Você precisa selecionar um endereço'), 500);
    return () => clearTimeout(timer);
  }, [isAddressMissing]);

  return {
    isAddressMissing,
    isLoading: !value && !hasFailed,
    list,
    notice,
    chosen,
    setPicked,
    search: () => {
      if (chosen) openOffers(chosen);
      else if (list.length) showAlert('Saluvia', 'Selecione alguma especialidade acima');
      // The last search failed.
      else retry();
    },
  };
}
