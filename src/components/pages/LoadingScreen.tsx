/*
 * Fills a white page with the logo, an optional message and a large spinner, all centred.
 */
import { memo } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { images } from '../images';
import { baseColors, baseFonts, baseStyles } from '../theme';
import { Image } from '../uiKit';

type Props = { message?: string; noLogo?: boolean; color?: string };

/**
 * The props are plain strings and a boolean, so `memo` can skip a new render when the parent
 * renders again with equal values.
 */
export const LoadingScreen = memo(({ message, noLogo = false, color = baseColors.COLOR_END }: Props) => (
  <View style={[baseStyles.page, baseStyles.alignCenter, baseStyles.bgWhite]}>
    {!noLogo && <Image source={images.logoC} style={styles.logo} accessibilityLabel="Saluvia" />}
    {!!message && <Text style={styles.message}>{message}</Text>}
    <ActivityIndicator size="large" color={color} style={styles.spinner} accessibilityLabel="Carregando" />
  </View>
));
// The arrow function inside `memo` has no name of its own for React's tools to show.
LoadingScreen.displayName = 'LoadingScreen';

const styles = StyleSheet.create({
  logo: { width: 150, height: 83, resizeMode: 'contain' },
  message: { ...baseFonts.FONT_23_BOLD, color: baseColors.BLACK, textAlign: 'center', marginHorizontal: 20 },
  spinner: { marginTop: 15 },
});
