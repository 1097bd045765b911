/*
 * Gives the sign-in fields a common look on top of TextField. A caller's styles come last in their
 * arrays and the other props follow the defaults, so both can override what is set here.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { TextField } from '../../../components/inputs/TextField';
import { appTheme, baseColors, baseFonts } from '../../../components/theme';

/** A labelled field for an e-mail or a password, without corrections by the keyboard. */
export const LabelledInput = ({ labelStyle, style, ...props }: ComponentProps<typeof TextField>) => (
  <TextField
    autoCapitalize="none"
    autoCorrect={false}
    labelStyle={[styles.label, labelStyle]}
    style={[styles.input, style]}
    {...props}
  />
);

/**
 * Without vertical padding, the minimum height of 50 sets the size of a one-line field.
 */
const styles = StyleSheet.create({
  label: { ...baseFonts.FONT_15_BOLD, color: appTheme.black, marginTop: 10 },
  input: {
    minHeight: 50,
    marginTop: 8,
    paddingVertical: 0,
    paddingHorizontal: 14,
    borderWidth: 0,
    borderRadius: 10,
    backgroundColor: baseColors.BACKGROUND_DEFAULT,
  },
});
