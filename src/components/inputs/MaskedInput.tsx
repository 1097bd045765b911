import type { Ref } from 'react';
import type { TextInput } from 'react-native';
import MaskInput, { type Mask, type MaskInputProps } from 'react-native-mask-input';

const typedAs = (pattern: string) => [...pattern].map(sign => (sign === '9' ? /\d/ : sign));

const LANDLINE = typedAs('(99) 9999-9999');
const MOBILE = typedAs('(99) 99999-9999');

const masks: Record<'date' | 'time' | 'cpf' | 'phone' | 'cep', Mask> = {
  date: typedAs('99/99/9999'),
  time: typedAs('99:99'),
  cpf: typedAs('999.999.999-99'),
  cep: typedAs('99999-999'),
  phone: (text = '') => (text.replace(/\D/g, '').length > 10 ? MOBILE : LANDLINE),
};

export type MaskKind = keyof typeof masks;

type Props = Omit<MaskInputProps, 'mask'> & { kind: MaskKind; ref?: Ref<TextInput> };

/** A field of digits that puts the signs between them; `onChangeText` receives the text with its signs. */
export const MaskedInput = ({ kind, ...input }: Props) => (
  <MaskInput placeholderFillCharacter="" keyboardType="numeric" {...input} mask={masks[kind]} />
);
