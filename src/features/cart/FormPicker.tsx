/*
 * Offers the periods from `schedule` in a select field and hands the picked number of months to
 * the parent, which keeps it.
 */
import { SelectField } from '../../components/inputs/SelectField';
import { Text, View } from '../../components/uiKit';
import type { Numeric } from '../../types/values';
import { periods } from './schedule';

type Props = { selected: Numeric | null; selectItem: (months: number) => void };

/** Asks for how many months the purchase is repeated. */
export function FormPicker({ selected, selectItem }: Props) {
  // Null is sorted out first because `Number(null)` is 0, not "nothing chosen". Text such as '6'
  // becomes 6, so that the strict search in `periods` can match it.
  const months = selected === null ? undefined : Number(selected);
  return (
    <View mt="15px">
      <Text>Durante quantos meses?</Text>
      <SelectField
        list={periods}
        selected={months}
        selectedText={periods.find(({ value }) => value === months)?.name ?? 'Selecione um período'}
        onSelect={({ value }) => selectItem(value)}
        icon="keyboard-arrow-down"
      />
    </View>
  );
}
