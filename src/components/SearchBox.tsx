/*
 * Puts a text input in a row between a magnifier and the caller's children. The remaining props
 * are spread after the defaults, so a caller can replace the return key or the accessibility
 * label, which otherwise repeats the placeholder.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { Icon } from './Icon';
import { appTheme } from './theme';
import { View, type ViewProps } from './uiKit';

/**
 * The inherited style goes to the input itself, not to the box.
 */
type Props = TextInputProps & {
  ref?: Ref<TextInput>;
  /** Of the box around the field. */
  boxStyle?: ViewProps['style'];
  /** Drawn at the right end. */
  children?: ReactNode;
};

/** A white field with a magnifier. */
export const SearchBox = ({ boxStyle, children, style, ...field }: Props) => (
  <View row style={[styles.box, boxStyle]}>
    <Icon family="FontAwesome" name="search" size={15} color="#088ABE" />
    <TextInput
      selectTextOnFocus
      returnKeyType="search"
      accessibilityLabel={field.placeholder}
      {...field}
      style={[styles.field, style]}
    />
    {children}
  </View>
);

/**
 * The input takes the width that icon and children leave, and the box's full height, so touches
 * above or below the text reach it too.
 */
const styles = StyleSheet.create({
  box: {
    height: 44,
    paddingHorizontal: 15,
    borderRadius: 7,
    alignItems: 'center',
    backgroundColor: appTheme.white,
    boxShadow: '0px 1px 5px rgba(0, 0, 0, 0.3)',
  },
  field: {
    flex: 1,
    height: '100%',
    marginLeft: 10,
    color: appTheme.nobel,
    fontFamily: appTheme.MontserratMedium,
    fontSize: appTheme.medium,
  },
});
