import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { fetchOffers } from '../../../services/bookings';
import { tracker } from '../../../services/tracking';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import type { HealthOffer, OfferKind, OfferSlot } from '../../../types/bookings';
import { useBookingLoad } from '../parts/useBookingLoad';

/** The offers of an exam or a vaccine around the delivery address, and the hour that the user chooses. */
export function useOffers(kind: OfferKind, itemId: number) {
  const dispatch = useAppDispatch();
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  const { value, hasFailed, reload } = useBookingLoad(() => fetchOffers(kind, itemId, delivery ?? {}));
  const [choice, setChoice] = useState<{ offer: HealthOffer; schedule: OfferSlot }>();
  const [isCheckoutOpen, setCheckoutOpen] = useState(false);
  const isFocused = useIsFocused();

  const book = () => {
    if (!choice) return showAlert('Saluvia', 'Escolha um Horário');
    const { offerId } = choice.schedule;
    dispatch(
      kind === 'exam'
        ? PersistedCartActions.validateDelivery(offerId)
        : PersistedCartActions.validateDelivery(null, offerId),
    );
    setCheckoutOpen(true);
    tracker(`add_${kind}`);
  };

  return {
    found: value,
    hasFailed,
    reload,
    choice,
    setChoice,
    book,
    /** Whether the checkout is shown: it is hidden while another screen is in front. */
    visible: isCheckoutOpen && isFocused,
    onRequestClose: () => setCheckoutOpen(false),
  };
}
