/*
 * Fills a screen with a picture, a message and a retry button, whose press goes straight to the
 * caller's onPress. The header above them only looks like a search field with a barcode button: it
 * has no press handlers and is hidden from screen readers. The component keeps no loading state,
 * so the caller decides when to show it and when to take it away.
 */
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { Icon } from './Icon';
import { BarcodeIcon } from './illustrations/BarcodeIcon';
import { NoInternetPicture } from './illustrations/NoInternetPicture';
import { MainButton } from './MainButton';
import { appTheme } from './theme';
import { Text, View } from './uiKit';

/**
 * The default texts apply only when a prop is left out or undefined; an empty string leaves its
 * line blank.
 */
type Props = { onPress: () => void; title?: string; subtitle?: string };

/** In place of a screen whose data can't be loaded, with the way to try again. */
export function NoInternet({
  onPress,
  title = 'Parece que você não está conectado à internet',
  subtitle = 'Verifique sua conexão e tente novamente',
}: Props) {
  // The picture's box follows the window: 400 by 800 gives 320 by 240.
  const { width, height } = useWindowDimensions();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {/* The home's header as it was, out of use. */}
      <View row gap={10} style={styles.header} aria-hidden importantForAccessibility="no-hide-descendants">
        <View row flex={1} gap={10} style={styles.search}>
          <Icon family="FontAwesome" name="search" size={15} color={appTheme.nobel} />
          <Text color={appTheme.gray48} flex={1}>
            Pesquise seu produto
          </Text>
        </View>
        <View style={styles.barcode}>
          <BarcodeIcon width={35} height={35} />
        </View>
      </View>
      <NoInternetPicture width={width * 0.8} height={height * 0.3} />
      <View gap={10} px="30px">
        <Text middle bold center accessibilityRole="header">
          {title}
        </Text>
        <Text center color={appTheme.gray48}>
          {subtitle}
        </Text>
      </View>
      <MainButton
        label="Tentar de novo"
        color={appTheme.primary}
        onPress={onPress}
        style={{ paddingHorizontal: 40 }}
      />
    </ScrollView>
  );
}

/**
 * In the content style, flexGrow fills a tall page, where space-between spreads the parts, yet
 * lets the content outgrow a low one and scroll. The header needs its own stretch because the
 * content centres its children, which would shrink it to its natural width.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appTheme.background },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-between', padding: 20, gap: 20 },
  header: { alignSelf: 'stretch' },
  search: {
    height: 53,
    alignItems: 'center',
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 7,
    borderColor: appTheme.gray83,
    backgroundColor: appTheme.white,
  },
  barcode: {
    width: 53,
    height: 53,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 7,
    borderColor: appTheme.gray83,
    backgroundColor: appTheme.white,
  },
});
