import { useEffect, useEffectEvent } from 'react';
import { validateEmail, validBirthDate, validPhone, validTypedCpf } from '../../utils/validators';
import { baseColors, baseFonts } from '../theme';
import type { MaskKind } from './MaskedInput';
import { TextField } from './TextField';

type Checks = { email?: boolean; date?: boolean; cpf?: boolean; phone?: boolean };

type Props = Checks & {
  label?: string;
  value?: string;
  changeValue: (text: string) => void;
  placeholder?: string;
  /** An error found by the caller, usually that the form was sent with this field empty. */
  hasError?: boolean;
  /** Called at first, and whenever the field becomes right or wrong. */
  catchError?: (hasError: boolean) => void;
  big?: boolean;
  multiline?: boolean;
  disable?: boolean;
};

const fails = (value: string, { email, date, cpf, phone }: Checks) =>
  (email && !validateEmail(value)) ||
  (date && !validBirthDate(value)) ||
  (cpf && !validTypedCpf(value)) ||
  (phone && !validPhone(value));

/** A labelled field that checks what is typed, and turns red if it is wrong. The caller shows the message about it. */
export function FormInput({
  label,
  value,
  changeValue,
  placeholder = '',
  hasError = false,
  catchError,
  big,
  multiline = false,
  disable = false,
  ...checks
}: Props) {
  const isWrong = Boolean(hasError || (value && fails(value, checks)));
  const tellOwner = useEffectEvent((state: boolean) => catchError?.(state));
  useEffect(() => tellOwner(isWrong), [isWrong]);

  const mask: MaskKind | undefined =
    (checks.date && 'date') || (checks.cpf && 'cpf') || (checks.phone && 'phone') || undefined;
  const font = big ? baseFonts.FONT_18_MEDIUM : baseFonts.FONT_15_MEDIUM;
  return (
    <TextField
      label={label}
      labelStyle={[font, isWrong && { color: baseColors.DANGER }]}
      mask={mask}
      value={value ?? ''}
      onChangeText={changeValue}
      editable={!disable}
      placeholder={placeholder}
      aria-invalid={isWrong}
      style={[font, isWrong && { borderColor: baseColors.DANGER }]}
      {...(mask
        ? { autoCorrect: false, returnKeyType: 'done' }
        : {
            autoCapitalize: checks.email ? 'none' : 'words',
            keyboardType: checks.email ? 'email-address' : 'default',
            multiline,
          })}
    />
  );
}
