/*
 * Shows the chosen day of the month in a field that opens a sheet with the selectable days. The
 * choice itself belongs to the parent: it comes in as `selected` and goes out through
 * `setSelected`. On mount a day is proposed if none is set, so the parent can receive a value
 * before the buyer touches anything.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { BottomSheet, type SheetHandle } from '../../components/dialogs/BottomSheet';
import { Icon } from '../../components/Icon';
import { appTheme } from '../../components/theme';
import { ScrollView, Text, TouchableOpacity, View } from '../../components/uiKit';
import type { Numeric } from '../../types/values';
import { days, firstDay } from './schedule';

/**
 * Null means that no day is set yet; a day of text type is accepted too.
 */
type Props = { selected: Numeric | null; setSelected: (day: number) => void };

/** Asks on which day of the month the purchase is repeated. */
export function DateSelector({ selected, setSelected }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const { height } = useWindowDimensions();
  // An effect event sees the current props without being a dependency. The proposal therefore does
  // not run again when `setSelected` is a new function, as it is with an inline callback. A day
  // that is already set is left alone.
  const suggest = useEffectEvent(() => {
    if (selected === null) setSelected(firstDay(new Date()));
  });
  // The empty list limits the proposal to the mount. Later changes to null are not answered with a
  // new day.
  useEffect(() => suggest(), []);

  // One tap both stores the day and closes the sheet; there is no separate confirmation.
  const choose = (day: number) => {
    setSelected(day);
    sheet.current?.close();
  };
  return (
    <View mt="15px">
      <Text>Em qual dia do mês você quer receber?</Text>
      <TouchableOpacity row onPress={() => sheet.current?.open()} style={styles.field}>
        <Text>{selected === null ? 'Selecione um dia' : `Dia ${selected}`}</Text>
        <Icon family="MaterialIcons" name="keyboard-arrow-down" size={25} />
      </TouchableOpacity>
      <BottomSheet ref={sheet} height={(height * 9) / 12} duration={400} label="Dia do mês">
        <ScrollView contentContainerStyle={styles.sheet}>
          <Text bold middle center mb="20px">
            Selecione o dia do mês que deseja receber sua compra programada
          </Text>
          <View row flexWrap="wrap">
            {days.map(day => {
              // `selected` may be text, and a strict comparison of 5 with '5' would leave the
              // chosen day unmarked.
              const isChosen = day === Number(selected);
              return (
                <View key={day} style={styles.cell}>
                  <TouchableOpacity
                    accessibilityRole="radio"
                    aria-checked={isChosen}
                    onPress={() => choose(day)}
                    style={[styles.day, isChosen && styles.chosen]}
                  >
                    <Text color={isChosen ? appTheme.white : appTheme.black}>{day}</Text>
                  </TouchableOpacity>
                </View>
              );
            })}
          </View>
        </ScrollView>
      </BottomSheet>
    </View>
  );
}

/**
 * A cell width of 25% puts four days on a row, and a radius of 25, half of the 50 by 50 button,
 * makes it a circle.
 */
const styles = StyleSheet.create({
  field: {
    marginTop: 10,
    padding: 15,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: appTheme.grey20,
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  sheet: { padding: 20 },
  cell: { width: '25%', alignItems: 'center', marginBottom: 12 },
  day: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appTheme.background,
  },
  chosen: { backgroundColor: appTheme.blue },
});
