/*
 * Draws a white pill with a thin border, holding an optional icon and an optional label. One
 * colour is worked out from the flags and used for both border and label.
 */
import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { type Glyph, Icon } from '../Icon';
import { appTheme, baseColors, baseFonts } from '../theme';

type Props = {
  label?: string;
  onPress?: () => void;
  /**
   * Stands before the label, which then gets a gap of 5. The colour flags don't reach it;
   * iconColor does.
   */
  icon?: Glyph<'FontAwesome'>;
  iconColor?: string;
  disabled?: boolean;
  // The colour of border and label: the last one set wins, also over the look of a disabled button.
  red?: boolean;
  blue?: boolean;
  green?: boolean;
  /**
   * Applied last to the pill, so its border colour beats the flags, but the label keeps theirs.
   */
  style?: StyleProp<ViewStyle>;
};

export function ComponentButtonOutline(props: Props) {
  const { label, icon, disabled = false, red, blue, green } = props;
  // Red with green gives green, and a disabled blue button stays blue. Undefined leaves the
  // stylesheet's colours in place.
  const color = green ? 'green' : blue ? 'blue' : red ? 'red' : disabled ? appTheme.gray48 : undefined;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ disabled }}
      onPress={props.onPress}
      disabled={disabled}
      style={[styles.pill, color && { borderColor: color }, props.style]}
    >
      {icon && <Icon family="FontAwesome" name={icon} size={22} color={props.iconColor} />}
      {!!label && <Text style={[styles.label, icon && { marginLeft: 5 }, color && { color }]}>{label}</Text>}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    flex: 1,
    flexDirection: 'row',
    minHeight: 44,
    paddingVertical: 4,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 50,
    borderWidth: 0.5,
    backgroundColor: baseColors.WHITE,
  },
  label: { ...baseFonts.FONT_15_BOLD, color: baseColors.BLACK, textAlign: 'center' },
});
