import { StyleSheet, View } from 'react-native';
import type { BookingSlot } from '../../../types/bookings';
import { HourChip } from './HourChip';

type Props<Slot> = {
  /** The day and the professional or laboratory, for screen readers, which otherwise read only the hours. */
  label: string;
  slots: Slot[];
  isChosen: (slot: Slot) => boolean;
  onPress: (slot: Slot) => void;
};

/** The free times of a day, four in a row. */
export const HourGrid = <Slot extends BookingSlot>({ label, slots, isChosen, onPress }: Props<Slot>) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={label} style={styles.grid}>
    {slots.map((slot, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the list may hold a time twice
      <View key={`${slot.dt_time}${place}`} style={styles.column}>
        <HourChip hour={slot.time_f} isChosen={isChosen(slot)} onPress={() => onPress(slot)} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'stretch' },
  column: { width: '25%', alignItems: 'center', paddingVertical: 6 },
});
