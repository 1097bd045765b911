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
  disable?: boolean;
  danger?: boolean;
  /** The fill; wins over `danger`. */
  color?: string;
  /** Of the fill. */
  style?: StyleProp<ViewStyle>;
};

/** The main action of a screen, in one colour. Disabled it looks the same: pass a grey `color` to show it. */
export function GradientButton({
  text,
  onPress,
  loading = false,
  disable = false,
  danger,
  color,
  style,
}: Props) {
  const inert = disable || loading;
  const own = StyleSheet.flatten(style);
  const hasTopMargin = (own?.marginTop ?? own?.marginVertical ?? own?.margin) !== undefined;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={text}
      accessibilityState={{ disabled: inert, busy: loading }}
      onPress={onPress}
      disabled={inert}
    >
      <View
        style={[
          styles.fill,
          !hasTopMargin && styles.apart,
          { backgroundColor: color || (danger ? appTheme.cinnabar : appTheme.blue) },
          style,
        ]}
      >
        {loading ? (
          <ActivityIndicator color={appTheme.white} accessibilityLabel="Carregando" />
        ) : (
          <Text style={styles.text}>{text}</Text>
        )}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  fill: { borderRadius: 10, padding: 5, minHeight: 50, alignItems: 'center', justifyContent: 'center' },
  apart: { marginTop: 20 },
  text: {
    color: appTheme.white,
    fontFamily: appTheme.MontserratExtraBold,
    fontSize: appTheme.middle,
    textAlign: 'center',
  },
});
