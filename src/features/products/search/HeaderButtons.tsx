/*
 * Draws a rounded chip whose colours and accessibility role follow from its props alone. With a
 * handler it is announced as a button, or as a checkbox if it is a switch. It keeps no state, so
 * after a press the caller has to pass the new `selected` itself.
 */
import { StyleSheet } from 'react-native';
import { type Glyph, Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity } from '../../../components/uiKit';

type Props = {
  /** Without it the chip is only a text. */
  onPress?: () => void;
  /**
   * Colours the border in both states, but fills the chip only while it is selected. Without it
   * the border is blue and the filling primary.
   */
  backgroundColor?: string;
  textColor?: string;
  icon?: Glyph<'MaterialIcons'>;
  iconColor?: string;
  /**
   * Called during rendering, and only if `name` is undefined; an empty `name` is kept.
   */
  nameFunction?: () => string;
  name?: string;
  showArrow?: boolean;
  selected?: boolean;
  /** The chip turns a filter on and off. */
  isSwitch?: boolean;
};

/** A chip above the product list. */
export function HeaderButtons({
  onPress,
  backgroundColor,
  textColor = appTheme.primary,
  icon,
  iconColor = appTheme.primary,
  nameFunction,
  name = nameFunction?.(),
  showArrow = true,
  selected = false,
  isSwitch = false,
}: Props) {
  // White replaces `iconColor` and `textColor` while the chip is selected, so those two show only
  // on an unselected chip.
  const glyphColor = selected ? appTheme.white : iconColor;
  return (
    <TouchableOpacity
      row
      disabled={!onPress}
      accessibilityRole={onPress ? (isSwitch ? 'checkbox' : 'button') : 'text'}
      aria-checked={isSwitch ? selected : undefined}
      onPress={onPress}
      style={[
        styles.chip,
        { borderColor: backgroundColor ?? appTheme.blue },
        selected && { backgroundColor: backgroundColor ?? appTheme.primary },
      ]}
    >
      {icon && <Icon family="MaterialIcons" name={icon} size={22} color={glyphColor} />}
      <Text color={selected ? appTheme.white : textColor}>{name}</Text>
      {showArrow && <Icon family="MaterialIcons" name="keyboard-arrow-down" size={22} color={glyphColor} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  chip: {
    minHeight: 40,
    paddingHorizontal: 12,
    gap: 5,
    borderWidth: 1,
    borderRadius: 20,
    alignItems: 'center',
  },
});
