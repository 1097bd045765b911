/*
 * Picks the control for one form field from its `type`: a `SelectField` for "select", a
 * `MaskedInput` for the types in `MASKED`, a plain `TextInput` otherwise. `InputList` decides
 * whether a value is missing and draws the message; `error` adds only the border here.
 */
import { StyleSheet, TextInput } from 'react-native';
import type { InputListField, SelectOption } from '../../types/forms';
import { appTheme } from '../theme';
import { MaskedInput } from './MaskedInput';
import { SelectField } from './SelectField';

type Props = Pick<InputListField, 'type' | 'value' | 'placeholder' | 'list'> & {
  /** Gets the text; from a "select" field the whole chosen option. */
  onChangeText: (value: string | SelectOption) => void;
  error?: boolean;
  accessibilityLabel?: string;
};

/**
 * Leaves out the other kinds of `MaskedInput`, "time" and "cep": a type not listed here gets no
 * mask.
 */
const MASKED = ['date', 'phone', 'cpf'] as const;

/** A white form field of the given type. */
export function SaluInput({
  type,
  value = '',
  placeholder,
  onChangeText,
  list,
  error,
  accessibilityLabel = placeholder,
}: Props) {
  if (type === 'select') {
    return (
      <SelectField
        selected={value}
        onSelect={onChangeText}
        list={list}
        placeholder={placeholder}
        label={accessibilityLabel}
        icon="keyboard-arrow-down"
        style={[styles.picker, error && styles.wrong]}
      />
    );
  }
  // Text fields need a string, so a value of 0 shows as "0", while `SelectField` takes 0 as no
  // choice and shows its placeholder.
  const field = {
    value: String(value),
    placeholder,
    onChangeText,
    accessibilityLabel,
    style: [styles.input, error && styles.wrong],
  };
  // `find` gives the narrow type that `kind` demands, which a check with `includes` would not.
  const mask = MASKED.find(kind => kind === type);
  return mask ? <MaskedInput {...field} kind={mask} /> : <TextInput {...field} />;
}

const box = {
  marginHorizontal: 16,
  marginVertical: 0,
  borderWidth: 0,
  borderRadius: 10,
  backgroundColor: 'white',
};

const styles = StyleSheet.create({
  input: {
    ...box,
    minHeight: 50,
    paddingVertical: 5,
    paddingHorizontal: 10,
    color: appTheme.black,
    fontFamily: appTheme.MontserratMedium,
    fontSize: appTheme.medium,
  },
  picker: { ...box, marginTop: 0, minHeight: 44 },
  wrong: { borderWidth: 1, borderColor: appTheme.redOrange },
});
