import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { getItem, setItem } from '../../../platform/keyValueStore';
import { fetchFeatureNews } from '../../../services/featureNews';
import type { FeatureNews } from '../../../types/home';

/** Key that is "true" once the user has finished the news; without the application's prefix, so a logout keeps it. */
const seenKey = (news: FeatureNews) => `Feature ${news.id}`;

/** The first announcement with slides that wasn't finished on this phone; with `showSeen`, finished ones count, too. */
async function chooseNews(list: FeatureNews[] | undefined, showSeen: boolean) {
  for (const news of list ?? []) {
    if (news.steps?.length && (showSeen || !(await getItem(seenKey(news))))) return news;
  }
}

type Source = { info?: FeatureNews[]; openUrl?: string; openAgain: boolean };

/** Loads the announcements, and opens the sheet if there is one to show. */
export function useFeatureNews(sheet: RefObject<SheetHandle | null>, { info, openUrl, openAgain }: Source) {
  const [news, setNews] = useState<FeatureNews>();

  /** Shows an announcement of the list once it has loaded; returns a function that cancels this. */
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
