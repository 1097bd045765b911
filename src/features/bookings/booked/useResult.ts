import { fetchResultAddress } from '../../../services/bookings';
import { tellFailure } from '../../../services/replies';
import { pause } from '../../../services/session';
import type { BookedItem, OfferKind } from '../../../types/bookings';
import { useNavigation } from '../../../utils/useNavigation';
import { useOneAtATime } from '../../../utils/useOneAtATime';

/** How long the loading view stays, until the document covers the list. */
const OPENING_MS = 400;

/** Opens the result of an exam, or the proof of a vaccine, with an address to share. */
export function useResult(kind: OfferKind) {
  const navigation = useNavigation();
  const [isOpening, run] = useOneAtATime();

  const open = (booking: BookedItem) =>
    run(async () => {
      try {
        const share = await fetchResultAddress(kind, booking);
        if (!navigation.isFocused()) return;
        const medicine = { nm: booking.name, bl: booking.ds_url_result };
        navigation.navigate('MedicineBottle', { medicine, term: true, share });
        await pause(OPENING_MS);
      } catch (cause) {
        if (navigation.isFocused()) tellFailure(cause);
      }
    });
  return { isOpening, open };
}
