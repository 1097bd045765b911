import type { ComponentType, Ref } from 'react';
import type { TextInputInstance } from 'react-native';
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

type Props = Omit<MaskInputProps, 'mask'> & { kind: MaskKind; ref?: Ref<TextInputInstance> };

/** Corrects the library's type of `ref`, which receives the text field. */
const Input = MaskInput as ComponentType<MaskInputProps & Pick<Props, 'ref'>>;

/** A field for digits that adds the punctuation between them; `onChangeText` receives the text with its punctuation. */
export const MaskedInput = ({ kind, ...input }: Props) => (
  <Input placeholderFillCharacter="" keyboardType="numeric" {...input} mask={masks[kind]} />
);
