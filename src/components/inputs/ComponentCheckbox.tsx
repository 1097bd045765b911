/*
 * Draws a checkbox, either as a control of its own or as the bare square for rows that handle the
 * press themselves.
 */
import { StyleSheet, View } from 'react-native';
import { appTheme, baseColors } from '../theme';
import { TouchableOpacity } from '../uiKit';

type Props = { checked?: boolean; onPress?: () => void; accessibilityLabel?: string };

/**
 * Keeps no state: a press only calls `onPress`, and the mark changes once the caller passes a new
 * `checked`.
 */
export function ComponentCheckbox({ checked = false, onPress, accessibilityLabel = 'Selecionar' }: Props) {
  return (
    <TouchableOpacity
      style={styles.box}
      onPress={onPress}
      accessibilityRole="checkbox"
      accessibilityState={{ checked }}
      aria-checked={checked}
      accessibilityLabel={accessibilityLabel}
    >
      {checked && <View style={styles.mark} />}
    </TouchableOpacity>
  );
}

/** The square of a checkbox, for a row that is itself the control. */
export const CheckMark = ({ checked }: { checked: boolean }) => (
  <View style={styles.box}>{checked && <View style={styles.mark} />}</View>
);

/**
 * Inside its 1-unit border the box has 28 units, so the mark of 20 leaves 4 on each side.
 */
const styles = StyleSheet.create({
  box: {
    width: 30,
    height: 30,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: appTheme.nobel,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: baseColors.GREY_LIGHTEN_3,
  },
  mark: { width: 20, height: 20, borderRadius: 5, backgroundColor: baseColors.COLOR_END },
});
