import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { getItem, setItem } from '../../../platform/keyValueStore';
import { fetchFeatureNews } from '../../../services/featureNews';
import type { FeatureNews } from '../../../types/home';

/** Holds "true" once the announcement was finished; without the application's prefix it outlives a logout. */
const seenKey = (news: FeatureNews) => `Feature ${news.id}`;

/** The first announcement with slides that the phone hasn't finished, or the first one at all with `showSeen`. */
async function chooseNews(list: FeatureNews[] | undefined, showSeen: boolean) {
  for (const news of list ?? []) {
    if (news.steps?.length && (showSeen || !(await getItem(seenKey(news))))) return news;
  }
}

type Source = { info?: FeatureNews[]; openUrl?: string; openAgain: boolean };

/** Opens the sheet when there is an announcement to show. */
export function useFeatureNews(sheet: RefObject<SheetHandle | null>, { info, openUrl, openAgain }: Source) {
  const [news, setNews] = useState<FeatureNews>();

  /** Shows the choice unless the answer comes too late; returns the way to give up waiting for it. */
  const show = useEffectEvent((list: Promise<FeatureNews[] | undefined>) => {
    let isWanted = true;
    list
      .then(found => chooseNews(found, openAgain))
      .then(chosen => {
        if (!chosen || !isWanted) return;
        setNews(chosen);
        sheet.current?.open();
      })
      .catch(() => undefined);
    return () => {
      isWanted = false;
    };
  });
  useEffect(() => {
    const giveUp = show(Promise.resolve(info));
    return () => {
      giveUp();
      sheet.current?.close();
    };
  }, [info, sheet]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: asking for help fetches the announcements again
  useEffect(() => (openUrl ? show(fetchFeatureNews(openUrl)) : undefined), [openUrl, openAgain]);

  const finish = () => {
    sheet.current?.close();
    if (news) setItem(seenKey(news), 'true').catch(() => undefined);
  };
  return { news, finish };
}
