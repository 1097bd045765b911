/*
 * Draws one weekday as a round checkbox whose state belongs to the parent.
 */
import { StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity } from '../../../components/uiKit';

type Props = {
  /**
   * The form passes a single letter, which can't tell "segunda" from "sexta"; that is why `name`
   * is needed, too.
   */
  label: string;
  /** The full name of the weekday, for screen readers. */
  name: string;
  selected: boolean;
  onPress: () => void;
};

export const Day = ({ label, name, selected, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="checkbox"
    accessibilityLabel={name}
    aria-checked={selected}
    onPress={onPress}
    style={[styles.day, { backgroundColor: selected ? appTheme.third : appTheme.gray93 }]}
  >
    <Text bold color={selected ? appTheme.white : appTheme.black}>
      {label}
    </Text>
  </TouchableOpacity>
);

/**
 * The radius is half of the side, 18 of 36, which makes a circle; change them together.
 */
const styles = StyleSheet.create({
  day: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
});
