import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { tellFailure } from '../../../services/replies';
import { cancelSchedule, changeScheduleCard, getSchedules } from '../../../services/scheduledPurchases';
import type { ScheduledPurchase } from '../../../types/orders';
import type { SavedCard } from '../../../types/payment';

/** Why it failed; nothing when it was done. */
const failureOf = (request: Promise<unknown>) =>
  request.then(
    () => undefined,
    (cause: Error) => cause,
  );

export function useScheduledPurchases() {
  /** Nothing until the list could be loaded once. */
  const [data, setData] = useState<ScheduledPurchase[]>();
  const [isLoading, setLoading] = useState(true);
  /** Out of sight while the service is asked to cancel them. */
  const [leaving, setLeaving] = useState<ScheduledPurchase['id'][]>([]);

  /** Counts the requests for the list: one that comes late must not bring back what has been cancelled since. */
  const turns = useRef({ asked: 0, shown: 0 });

  /** Answers the list; nothing when it couldn't be loaded, and the one shown stays. */
  const refresh = async () => {
    const turn = ++turns.current.asked;
    const found = await getSchedules().catch(() => undefined);
    if (found && turn > turns.current.shown) {
      turns.current.shown = turn;
      setData(found);
    }
    return found;
  };
  const load = async () => {
    setLoading(true);
    await refresh();
    setLoading(false);
  };
  const start = useEffectEvent(load);
  useEffect(() => {
    start();
  }, []);

  const cancel = async ({ id }: ScheduledPurchase) => {
    setLeaving(now => [...now, id]);
    const failure = await failureOf(cancelSchedule(id));
    // Only the list tells whether it goes on buying: an answer may be lost, or none of the service's.
    const now = await refresh();
    if (now ? now.some(each => each.id === id) : failure) tellFailure(failure);
    else if (!now) setData(known => known?.filter(each => each.id !== id));
    setLeaving(now => now.filter(each => each !== id));
  };

  const changeCard = async ({ id }: ScheduledPurchase, card: SavedCard) => {
    const failure = await failureOf(changeScheduleCard(id, card.id));
    const now = await refresh();
    const paying = now?.find(each => each.id === id)?.credit_card_number;
    if (failure && paying !== card.data.display_number) tellFailure(failure);
  };

  return { data: data?.filter(({ id }) => !leaving.includes(id)), isLoading, load, cancel, changeCard };
}
