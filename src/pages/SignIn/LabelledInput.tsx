/*
 * Draws a label and a text input as siblings, without a view around them, so the parent's layout
 * places both. The label's text is also the input's accessibility label, and a `ref` reaches the
 * input with the other props.
 */
import type { Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { appTheme, baseColors, baseFonts } from '../../components/theme';

type Props = TextInputProps & { label: string; labelStyle?: StyleProp<TextStyle>; ref?: Ref<TextInput> };

/** A field for an e-mail or a password, which no keyboard may correct, under its label. */
export function LabelledInput({ label, labelStyle, style, ...props }: Props) {
  // The props are spread last, so a caller can override the defaults, while `style` is taken out
  // first and merged with the base style.
  return (
    <>
      <Text style={[styles.label, labelStyle]}>{label}</Text>
      <TextInput
        accessibilityLabel={label}
        autoCapitalize="none"
        autoCorrect={false}
        placeholderTextColor={appTheme.dimGray}
        style={[styles.input, style]}
        {...props}
      />
    </>
  );
}

const styles = StyleSheet.create({
  label: { ...baseFonts.FONT_15_BOLD, color: appTheme.black, marginTop: 20, marginBottom: 8 },
  input: {
    ...baseFonts.FONT_15_MEDIUM,
    height: 50,
    paddingHorizontal: 14,
    borderRadius: 10,
    color: appTheme.black,
    backgroundColor: baseColors.BACKGROUND_DEFAULT,
  },
});
