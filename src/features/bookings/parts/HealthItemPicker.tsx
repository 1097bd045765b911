import { SelectField } from '../../../components/inputs/SelectField';
import type { HealthItem } from '../../../types/bookings';

type Props = {
  list: HealthItem[];
  /** The name of the chosen item. */
  selected: string | null;
  placeholder: string;
  onSelect: (item: HealthItem) => void;
};

/** A field to choose a speciality, an exam or a vaccine. */
export const HealthItemPicker = ({ list, selected, placeholder, onSelect }: Props) => (
  <SelectField
    list={list.map(item => ({ name: item.name, value: item }))}
    selected={selected}
    placeholder={placeholder}
    onSelect={({ value }) => onSelect(value)}
  />
);
