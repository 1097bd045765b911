/*
 * Shows one medicine as a heading that unfolds its details. `Medicine` holds the open state,
 * `Details` turns the fields into texts and picks the rows, and `Detail` draws a label with its
 * value. Rows for the interval, the notes and the times disappear when the service has no value,
 * while those for the duration and the weekdays are always drawn.
 */
import { useState } from 'react';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { MedicineSchedule } from '../../../types/treatments';
import { daysOfUse, hasText, shortTimes } from '../medicineTexts';

type Props = {
  medicine: MedicineSchedule;
  /** True for the only medicine of a treatment, which is always open. */
  disabled: boolean;
};

/** A medicine that opens to show how it is taken. */
export function Medicine({ medicine, disabled }: Props) {
  // Each medicine has its own state, so several can be open at once.
  const [isOpened, setOpened] = useState(false);
  // `disabled` overrides the state instead of changing it, so the details of an only medicine show
  // from the first render.
  const isOpen = disabled || isOpened;
  const { medicine_name, medicine_dosage, medicine_type } = medicine;
  // When there is nothing to toggle, the heading is announced as a header and carries neither an
  // expanded state nor a caret.
  return (
    <View py={15}>
      <TouchableOpacity
        row
        alignItems="center"
        justifyContent="space-between"
        disabled={disabled}
        accessibilityRole={disabled ? 'header' : 'button'}
        aria-expanded={disabled ? undefined : isOpen}
        onPress={() => setOpened(!isOpened)}
      >
        <View flex={1}>
          <Text bold middle>
            {[medicine_name, medicine_dosage].filter(Boolean).join(' ')}
          </Text>
          {!!medicine_type && <Text color={appTheme.grey60}>{medicine_type}</Text>}
        </View>
        {!disabled && (
          <Icon
            family="FontAwesome"
            name={isOpen ? 'caret-up' : 'caret-down'}
            size={25}
            color={appTheme.black}
          />
        )}
      </TouchableOpacity>
      {isOpen && <Details medicine={medicine} />}
    </View>
  );
}

/**
 * `hasText` also rejects the text "null", so that a `number_days` of "null" reads "uso contínuo"
 * and "3" reads "3 dias". Times of "08:00:00,20:00:00" become "08:00 - 20:00".
 */
const Details = ({ medicine }: Pick<Props, 'medicine'>) => (
  <>
    <Detail
      label="Utilizar o medicamento por"
      value={hasText(medicine.number_days) ? `${medicine.number_days} dias` : 'uso contínuo'}
    />
    {hasText(medicine.hours_range) && (
      <Detail label="Intervalo para uso da medicação" value={`${medicine.hours_range} horas`} />
    )}
    <Detail label="Dias para uso da medicação" value={daysOfUse(medicine)} />
    {hasText(medicine.notes) && <Detail label="Observações" value={medicine.notes ?? ''} />}
    {hasText(medicine.arr_hours_range) && (
      <Detail label="Seu horário para tomar o medicamento" value={shortTimes(medicine.arr_hours_range)} />
    )}
  </>
);

/**
 * Takes finished text only. `Details` adds `?? ''` to the notes because `hasText` returns a plain
 * boolean and doesn't narrow their type.
 */
const Detail = ({ label, value }: { label: string; value: string }) => (
  <View mt={15}>
    <Text color={appTheme.grey60}>{label}</Text>
    <Text bold>{value}</Text>
  </View>
);
