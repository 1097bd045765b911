/*
 * Draws one card of the reminder list. A record with a `treatment_id` shows its own name, the
 * number of its medicines and a block for each of them; a record without one borrows the name of
 * its first medicine and shows that medicine's notes and times. Both layouts format the times with
 * `times`. Taps leave through two callbacks: the one for the card's body passes a time lock first,
 * the one for the dots goes straight out.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { MedicineSchedule, TreatmentRecord } from '../../../types/treatments';
import { hasText } from '../medicineTexts';

/** Within this time a second tap opens nothing. */
const PAUSE_MS = 3000;

type Props = { item: TreatmentRecord; onPress: () => void; onPressOptions: () => void };

/** A treatment with its medicines, or the single medicine that belongs to none. */
export function Treatment({ item, onPress, onPressOptions }: Props) {
  // A ref keeps the time across renders without causing one. It starts at 0 so that the first tap
  // is never held back.
  const lastTap = useRef(0);
  const { treatment_id, treatment_name, medicines } = item;
  // With no medicines the name is undefined, and the label of the options button falls back to
  // "tratamento".
  const name = treatment_id ? treatment_name : medicines[0]?.medicine_name;
  const open = () => {
    // After a tap that opens at 10000 ms, one at 12999 is dropped and one at 13000 opens again.
    // Dropped taps leave `lastTap` as it is, so they don't extend the pause.
    if (Date.now() - lastTap.current < PAUSE_MS) return;
    lastTap.current = Date.now();
    onPress();
  };
  return (
    <View row style={styles.card}>
      <TouchableOpacity row flex={1} gap={10} onPress={open}>
        <Icon family="MaterialCommunityIcons" name="clock-outline" size={25} color={appTheme.primary} />
        <View flex={1} gap={5}>
          <Text bold>{name}</Text>
          {treatment_id ? (
            <>
              <Text color={appTheme.grey60}>{medicines.length} medicamento(s)</Text>
              {medicines.map(medicine => (
                <View key={String(medicine.user_medicine_id)} mt="5px">
                  <Text>{medicine.medicine_name}</Text>
                  <Text color={appTheme.grey60}>Horarios: {times(medicine)}</Text>
                </View>
              ))}
            </>
          ) : (
            <SingleMedicine medicine={medicines[0]} />
          )}
        </View>
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityLabel={`Opções de ${name ?? 'tratamento'}`}
        onPress={onPressOptions}
        style={styles.options}
      >
        <Icon family="MaterialCommunityIcons" name="dots-vertical" size={25} color={appTheme.grey60} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * `medicine` is optional because the first element of an empty list is undefined; then only the
 * label "Horario:" remains.
 */
const SingleMedicine = ({ medicine }: { medicine?: MedicineSchedule }) => (
  <>
    {hasText(medicine?.notes) && <Text>{medicine?.notes}</Text>}
    <Text color={appTheme.grey60}>Horario: {medicine && times(medicine)}</Text>
  </>
);

/** The times as the service sends them, with seconds. The invisible spaces allow line breaks only between two times. */
const times = ({ arr_hours_range }: MedicineSchedule) =>
  String(arr_hours_range ?? '').replaceAll(',', ',\u200b');

const styles = StyleSheet.create({
  card: {
    padding: 15,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appTheme.gray83,
    backgroundColor: appTheme.white,
  },
  options: { minWidth: 34, minHeight: 34, alignItems: 'center' },
});
