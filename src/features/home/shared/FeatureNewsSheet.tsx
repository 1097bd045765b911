/*
 * Draws one announcement in a bottom sheet: its slides, a button and, if there is a text for it, a
 * link. `useFeatureNews` gets the sheet's handle and supplies both the announcement and `finish`,
 * which the button and the end of the slides share. Skipping the slides just closes the sheet and
 * doesn't call `finish`, so the announcement isn't marked as done. Without slides the sheet has no
 * content.
 */
import type { Ref } from 'react';
import { BottomSheet, type SheetHandle } from '../../../components/dialogs/BottomSheet';
import { useOwnHandle } from '../../../components/dialogs/useOwnHandle';
import { NewsSlider } from '../../../components/lists/NewsSlider';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { openAddress } from '../../../platform/openAddress';
import type { FeatureNews } from '../../../types/home';
import { useFeatureNews } from './useFeatureNews';

type Props = {
  /**
   * Announcements that the caller already has, as an alternative to loading them from `openUrl`.
   */
  info?: FeatureNews[];
  /** Path of the main service from which the announcements are loaded. */
  openUrl?: string;
  /** Also shows announcements that the user has already finished. */
  openAgain?: boolean;
  /**
   * Handed to the sheet itself, not to `finish` or the skip handler.
   */
  onClose?: () => void;
  reference?: Ref<SheetHandle>;
};

/** Announces new features in slides: once per phone, or whenever the user opens them with `openAgain`. */
export function FeatureNewsSheet({ info, openUrl, openAgain = false, onClose, reference }: Props) {
  // The handle is needed here even if the parent passes no `reference`: the skip handler closes
  // the sheet through it, and the hook works with it.
  const [sheet, attachSheet] = useOwnHandle(reference);
  const { news, finish } = useFeatureNews(sheet, { info, openUrl, openAgain });
  return (
    <BottomSheet ref={attachSheet} onClose={onClose} label="Novidades">
      {!!news?.steps?.length && (
        <View flex={1} pb={20}>
          <NewsSlider steps={news.steps} onSkip={() => sheet.current?.close()} onDone={finish} />
          <TouchableOpacity
            onPress={finish}
            bg={news.background_color_button}
            style={{ minHeight: 44, marginHorizontal: 20, borderRadius: 7, justifyContent: 'center' }}
          >
            <Text center color={news.text_color_button}>
              {news.text_button}
            </Text>
          </TouchableOpacity>
          {!!news.text_link && (
            <TouchableOpacity
              accessibilityRole="link"
              onPress={() => news.url_link && openAddress(news.url_link)}
              p={10}
            >
              <Text center color={appTheme.gray48} style={{ textDecorationLine: 'underline' }}>
                {news.text_link}
              </Text>
            </TouchableOpacity>
          )}
        </View>
      )}
    </BottomSheet>
  );
}
