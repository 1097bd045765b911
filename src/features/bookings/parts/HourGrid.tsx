import { StyleSheet, View } from 'react-native';
import { appTheme, baseColors } from '../../../components/theme';
import { Text, TouchableOpacity } from '../../../components/uiKit';
import type { BookingSlot } from '../../../types/bookings';

type Props<Slot> = {
  slots: Slot[];
  isChosen: (slot: Slot) => boolean;
  onPress: (slot: Slot) => void;
};

/** The free times of a day, four in a row. */
export const HourGrid = <Slot extends BookingSlot>({ slots, isChosen, onPress }: Props<Slot>) => (
  <View style={styles.grid}>
    {slots.map((slot, place) => {
      const chosen = isChosen(slot);
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list may hold a time twice
        <View key={`${slot.dt_time}${place}`} style={styles.column}>
          <TouchableOpacity
            accessibilityRole="radio"
            aria-checked={chosen}
            onPress={() => onPress(slot)}
            style={[styles.chip, chosen && styles.chosen]}
          >
            <Text bold center color={chosen ? appTheme.white : appTheme.black}>
              {slot.time_f}
            </Text>
          </TouchableOpacity>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'stretch' },
  column: { width: '25%', alignItems: 'center', paddingVertical: 6 },
  chip: {
    minWidth: 60,
    minHeight: 40,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: baseColors.GREY_LIGHTEN_3,
    backgroundColor: appTheme.white,
  },
  chosen: { borderColor: appTheme.blue, backgroundColor: appTheme.blue },
});
