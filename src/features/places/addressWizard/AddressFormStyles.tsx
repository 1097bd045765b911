/*
 * Text styles that the wizard's steps share: the heading above a field and the look of inputs and
 * pickers.
 */
import { StyleSheet, Text, type TextProps } from 'react-native';
import { appTheme } from '../../../components/theme';

/**
 * The caller's `style` comes last and so wins over the base style; `big` replaces only the font
 * size of 20, not the margins or the colour.
 */
export const Label = ({ big, style, ...props }: TextProps & { big?: boolean }) => (
  <Text {...props} style={[styles.label, big && { fontSize: appTheme.bigger }, style]} />
);

const styles = StyleSheet.create({
  label: {
    marginTop: 25,
    marginBottom: 5,
    color: appTheme.black,
    fontFamily: appTheme.MontserratBold,
    fontSize: 20,
  },
});

export const formStyles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { flexGrow: 1, padding: 20, paddingBottom: 40 },
  input: {
    padding: 0,
    // High enough for a finger, without moving the text.
    paddingVertical: 5,
    marginVertical: -5,
    color: appTheme.black,
    fontFamily: appTheme.MontserratMedium,
    fontSize: 28,
    textAlignVertical: 'top',
  },
  /** Makes a picker look like the text fields. */
  picker: { marginTop: 1, padding: 0, borderWidth: 0 },
  pickerText: { color: appTheme.black, fontSize: 28 },
});
