/*
 * Loads the scheduled purchases and offers cancelling one or changing its card. A cancelled
 * purchase is hidden at once by its id and shown again if the cancellation fails, while a card
 * change reloads the list and shows what the server says.
 */
import { useState } from 'react';
import { makeChange, tellUnknown } from '../../../services/changes';
import { tellFailure } from '../../../services/replies';
import { cancelSchedule, changeScheduleCard, getSchedules } from '../../../services/scheduledPurchases';
import type { ScheduledPurchase } from '../../../types/orders';
import type { SavedCard } from '../../../types/payment';
import { useLoad } from '../../../utils/useLoad';

export function useScheduledPurchases() {
  const { value, isLoading, reload } = useLoad(getSchedules);
  /** Purchases that are cancelled or being cancelled. A list that arrives late may still contain them. */
  const [hidden, setHidden] = useState<ScheduledPurchase['id'][]>([]);

  const cancel = async ({ id }: ScheduledPurchase) => {
    // Updates from the current state, so that two cancellations at the same time both keep their
    // id in the list.
    setHidden(now => [...now, id]);
    const show = () => setHidden(now => now.filter(each => each !== id));
    try {
      const outcome = await makeChange({
        about: `scheduled purchase ${id}`,
        contents: 'cancelled',
        isFinal: true,
        // Asks the server again instead of using `value`, which may be outdated. A purchase that
        // is gone from the list counts as cancelled.
        traces: async () => ((await getSchedules()).some(each => each.id === id) ? [] : ['cancelled']),
        send: () => cancelSchedule(id),
      });
      // Returns without `show()`, so the purchase stays hidden; an unknown outcome or an error
      // goes on to the end and brings it back.
      if (outcome !== 'unknown') return;
      tellUnknown();
    } catch (cause) {
      tellFailure(cause);
    }
    show();
  };

  const changeCard = async ({ id }: ScheduledPurchase, card: SavedCard) => {
    // Turns a rejection into a value, so that the reload below runs after a failure too.
    const failure = await changeScheduleCard(id, card.id).then(
      () => undefined,
      (cause: Error) => cause,
    );
    // The change may have succeeded even if its response was lost: check the list for the card that pays.
    const paying = (await reload())?.find(each => each.id === id)?.credit_card_number;
    // If the reload yields no list, `paying` is undefined and doesn't match the card's number, so
    // the failure is reported.
    if (failure && paying !== card.data.display_number) tellFailure(failure);
  };

  return {
    data: value?.filter(({ id }) => !hidden.includes(id)),
    isLoading: isLoading && !value,
    load: reload,
    cancel,
    changeCard,
  };
}
