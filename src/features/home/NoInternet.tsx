/*
 * Draws a full page with a lifeless copy of the home's search bar above a failure message. The
 * copy is hidden from screen readers, since it would announce a search field that does nothing.
 * The only working control comes from `LoadFailed`, whose retry calls `onPress`.
 */
import { StyleSheet } from 'react-native';
import { useStatusBarHeight } from '../../components/headers/useStatusBarHeight';
import { Icon } from '../../components/Icon';
import { BarcodeIcon } from '../../components/illustrations/BarcodeIcon';
import { LoadFailed } from '../../components/pages/LoadFailed';
import { appTheme } from '../../components/theme';
import { Text, View } from '../../components/uiKit';

/**
 * Both texts are optional; they are gathered as `words` and passed on as they are, so `LoadFailed`
 * decides what a missing one means.
 */
type Props = { onPress: () => void; title?: string; subtitle?: string };

/** Shown instead of the home if its data failed to load, with a button that tries again. */
export const NoInternet = ({ onPress, ...words }: Props) => (
  <View flex={1} style={[styles.page, { paddingTop: 20 + useStatusBarHeight() }]}>
    {/* Looks like the home's header, but can't be used. */}
    <View row gap={10} aria-hidden importantForAccessibility="no-hide-descendants">
      <View row flex={1} gap={10} style={[styles.frame, styles.search]}>
        <Icon family="FontAwesome" name="search" size={15} color={appTheme.nobel} />
        <Text color={appTheme.gray48} flex={1}>
          Pesquise seu produto
        </Text>
      </View>
      <View style={[styles.frame, styles.barcode]}>
        <BarcodeIcon width={35} height={35} />
      </View>
    </View>
    <LoadFailed {...words} onRetry={onPress} />
  </View>
);

/**
 * The inline `paddingTop` wins over the page's `padding` at the top: a status bar of 24 gives 44
 * there and leaves 20 elsewhere.
 */
const styles = StyleSheet.create({
  page: { padding: 20, backgroundColor: appTheme.background },
  frame: {
    minHeight: 53,
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 7,
    borderColor: appTheme.gray83,
    backgroundColor: appTheme.white,
  },
  search: { paddingHorizontal: 15 },
  barcode: { width: 53, justifyContent: 'center' },
});
