import { useState } from 'react';
import { fetchResultAddress } from '../../../services/bookings';
import { tellFailure } from '../../../services/replies';
import type { BookedItem, OfferKind } from '../../../types/bookings';
import { useNavigation } from '../../../utils/useNavigation';

/** Until the document lies over the list. */
const OPENING_MS = 400;

/** Opens the result of an exam, or the proof of a vaccine, with an address to share. */
export function useResult(kind: OfferKind) {
  const navigation = useNavigation();
  const [isOpening, setOpening] = useState(false);

  const open = async (booking: BookedItem) => {
    setOpening(true);
    try {
      const share = await fetchResultAddress(kind, booking);
      if (navigation.isFocused()) {
        const medicine = { nm: booking.name, bl: booking.ds_url_result };
        navigation.navigate('MedicineBottle', { medicine, term: true, share });
      }
      setTimeout(() => setOpening(false), OPENING_MS);
    } catch (cause) {
      setOpening(false);
      if (navigation.isFocused()) tellFailure(cause);
    }
  };
  return { isOpening, open };
}
