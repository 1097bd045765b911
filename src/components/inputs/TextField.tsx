/*
 * Draws an optional label above a field, which is a `MaskedInput` when `mask` is given and a plain
 * `TextInput` otherwise; both receive the same props.
 */
import type { Ref } from 'react';
import {
  type StyleProp,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { appTheme, baseColors, baseFonts } from '../theme';
import { Text, View } from '../uiKit';
import { MaskedInput, type MaskKind } from './MaskedInput';

type Props = TextInputProps & {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  mask?: MaskKind;
  ref?: Ref<TextInputInstance>;
};

/** A bordered field under its label. */
export function TextField({ label, labelStyle, mask, style, ...input }: Props) {
  // The order counts: the caller's props replace the two defaults above them, while `style` is
  // joined to the base look, and wins where both set the same property.
  const field = {
    accessibilityLabel: label || input.placeholder,
    placeholderTextColor: appTheme.dimGray,
    ...input,
    style: [baseFonts.FONT_15_MEDIUM, look, style],
  };
  return (
    <View mb={3}>
      {!!label && <Text style={[baseFonts.FONT_15_MEDIUM, labelStyle]}>{label}</Text>}
      {mask ? <MaskedInput {...field} kind={mask} /> : <TextInput {...field} />}
    </View>
  );
}

const look: TextStyle = {
  marginTop: 10,
  padding: 15,
  borderWidth: 1,
  borderRadius: 5,
  borderColor: baseColors.GREY_LIGHTEN_4,
  color: baseColors.BLACK,
};
