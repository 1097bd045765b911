import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, TextInput, type TextInputInstance, type TextInputProps } from 'react-native';
import { Icon } from '../Icon';
import { appTheme } from '../theme';
import { TouchableOpacity, View, type ViewProps } from '../uiKit';

type Props = TextInputProps & {
  ref?: Ref<TextInputInstance>;
  boxStyle?: ViewProps['style'];
  /** Drawn at the right end. */
  children?: ReactNode;
};

/** A white field with a magnifier. */
export function SearchBox({ boxStyle, children, style, ...field }: Props) {
  const [isFocused, setFocused] = useState(false);
  return (
    <View row style={[styles.box, boxStyle, isFocused && styles.focused]}>
      <Icon family="FontAwesome" name="search" size={15} color="#088ABE" />
      <TextInput
        selectTextOnFocus
        returnKeyType="search"
        accessibilityLabel={field.placeholder}
        {...field}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[styles.field, style]}
      />
      {children}
    </View>
  );
}

/** The cross at the right end of a `SearchBox`, which empties it. */
export const ClearSearch = ({ onPress }: { onPress?: () => void }) => (
  <TouchableOpacity onPress={onPress} accessibilityLabel="Limpar a pesquisa" style={styles.clear}>
    <Icon family="MaterialCommunityIcons" name="close-circle" size={17} color={appTheme.gray48} />
  </TouchableOpacity>
);

/** Left and right in the field. */
const PADDING = 15;

const styles = StyleSheet.create({
  box: {
    minHeight: 44,
    paddingHorizontal: PADDING,
    borderRadius: 7,
    alignItems: 'center',
    backgroundColor: appTheme.white,
    boxShadow: '0px 1px 5px rgba(0, 0, 0, 0.3)',
  },
  // Large enough for a finger: reaches to the edges of the box.
  clear: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    marginRight: -PADDING,
    paddingHorizontal: PADDING,
  },
  // Replaces the browser's focus ring, which would surround only the text field.
  focused: { outlineWidth: 1, outlineStyle: 'solid', outlineColor: appTheme.blue148 },
  field: {
    flex: 1,
    // Otherwise a browser's field keeps a width of its own, and pushes the `children` out of the box.
    minWidth: 0,
    outlineWidth: 0,
    // As high as the box, so that a press above or below the text reaches the field.
    alignSelf: 'stretch',
    marginLeft: 10,
    color: appTheme.nobel,
    fontFamily: appTheme.MontserratMedium,
    fontSize: appTheme.medium,
  },
});
