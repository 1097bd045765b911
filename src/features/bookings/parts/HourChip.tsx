/*
 * Draws one time as a chip with the role of a radio button. It keeps no state: the parent tells
 * whether it is chosen and is told of a press, so keeping a single chip chosen is up to the
 * parent.
 */
import { StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity } from '../../../components/uiKit';

type Props = { hour: string; isChosen: boolean; onPress: () => void };

/** A time that can be booked. */
export const HourChip = ({ hour, isChosen, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.chip, isChosen && styles.chosen]}
  >
    <Text bold center color={isChosen ? appTheme.white : appTheme.black}>
      {hour}
    </Text>
  </TouchableOpacity>
);

/**
 * `chosen` follows `chip` in the style list, so its colours win. It leaves the border's width
 * alone, and a chip keeps its size when chosen.
 */
const styles = StyleSheet.create({
  chip: {
    minWidth: 60,
    minHeight: 40,
    paddingHorizontal: 5,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: appTheme.gray83,
    backgroundColor: appTheme.white,
  },
  chosen: { borderColor: appTheme.blue, backgroundColor: appTheme.blue },
});
