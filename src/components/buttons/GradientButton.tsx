/*
 * Draws a filled button that shows either its text or, while loading, a spinner with an optional
 * reason. The two flags `disable` and `loading` are joined into one that blocks presses, while
 * screen readers are told of the loading separately. The margin above is added only if the
 * caller's style sets none that covers the top.
 */
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { appTheme } from '../theme';

type Props = {
  text?: string;
  onPress?: () => void;
  loading?: boolean;
  /** Shown while loading: the reason for a wait that takes longer than people expect. */
  loadingText?: string;
  disable?: boolean;
  danger?: boolean;
  /** The fill; wins over `danger`. */
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** The main action of a screen, in one colour. Disabled it looks the same: pass a grey `color` to show it. */
export function GradientButton({
  text,
  onPress,
  loading = false,
  loadingText,
  disable = false,
  danger,
  color,
  style,
}: Props) {
  // Loading blocks presses too, so a second tap can't start the action twice.
  const inert = disable || loading;
  // `style` may be an array or missing; flattening gives one object or undefined.
  const own = StyleSheet.flatten(style);
  // `??` lets 0 through, so `marginTop: 0` counts as a margin. The shorthands are checked too,
  // because the default `marginTop` of 20 would win over a caller's `margin: 8`.
  const hasTopMargin = (own?.marginTop ?? own?.marginVertical ?? own?.margin) !== undefined;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={loading && loadingText ? `${text}: ${loadingText}` : text}
      accessibilityState={{ disabled: inert, busy: loading }}
      onPress={onPress}
      disabled={inert}
      style={[
        styles.fill,
        !hasTopMargin && styles.apart,
        { backgroundColor: color || (danger ? appTheme.cinnabar : appTheme.blue) },
        style,
      ]}
    >
      {loading ? (
        <View style={styles.busy}>
          <ActivityIndicator color={appTheme.white} accessibilityLabel="Carregando" />
          {!!loadingText && (
            <Text style={[styles.text, styles.reason]} accessibilityLiveRegion="polite">
              {loadingText}
            </Text>
          )}
        </View>
      ) : (
        <Text style={styles.text}>{text}</Text>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  fill: { borderRadius: 10, padding: 5, minHeight: 50, alignItems: 'center', justifyContent: 'center' },
  apart: { marginTop: 20 },
  busy: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 10,
  },
  reason: { flexShrink: 1 },
  text: {
    color: appTheme.white,
    fontFamily: appTheme.MontserratExtraBold,
    fontSize: appTheme.middle,
    textAlign: 'center',
  },
});
