/*
 * Draws a filled button and picks the label's colour by the fill. The comparison is with the
 * theme's exact amber, so the same shade written differently gets a white label.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { appTheme } from '../theme';
import { Text, TouchableOpacity } from '../uiKit';

type Props = {
  label: string;
  /**
   * Without it the button has no fill of its own, unless `style` brings one.
   */
  color?: string;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The one-colour button of the dialogs. */
export function MainButton({ label, color, onPress, disabled, style }: Props) {
  return (
    <TouchableOpacity
      onPress={onPress}
      disabled={disabled}
      accessibilityLabel={label}
      style={[styles.button, { backgroundColor: color }, style]}
    >
      {/* White can't be read on amber. */}
      <Text bold middle center color={color === appTheme.amber ? appTheme.black : appTheme.white}>
        {label}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 50, padding: 10, borderRadius: 7, alignItems: 'center', justifyContent: 'center' },
});
