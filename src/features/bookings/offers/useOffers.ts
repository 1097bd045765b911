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
  const { value, hasFailed, reload, refresh } = useBookingLoad(() =>
    fetchOffers(kind, itemId, delivery ?? {}),
  );
  const [choice, setChoice] = useState<{ offer: HealthOffer; schedule: OfferSlot }>();
  const [isCheckoutOpen, setCheckoutOpen] = useState(false);
  const isFocused = useIsFocused();
  /** The latest record of the chosen offer; undefined if its chosen hour is taken by now. */
  const offer = value?.list.find(
    ({ id, days }) =>
      id === choice?.offer.id &&
      days.some(day => day.available_times.some(({ dt_time }) => dt_time === choice.schedule.dt_time)),
  );

  const book = () => {
    if (!choice || !offer) return showAlert('Saluvia', 'Escolha um Horário');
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
    choice: choice && { ...choice, offer: offer ?? choice.offer },
    setChoice,
    book,
    /** Whether the checkout is shown: it is hidden while another screen is in front. */
    visible: isCheckoutOpen && isFocused,
    onRequestClose: () => setCheckoutOpen(false),
    /** After a failure the old hours stay. The service refuses one that is taken. */
    reloadHours: refresh,
  };
}
