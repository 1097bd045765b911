import { type ComponentProps, memo, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { SheetHandle } from '../dialogs/BottomSheet';
import { Icon } from '../Icon';
import { baseColors, baseFonts } from '../theme';
import { Text, TouchableOpacity } from '../uiKit';
import { BottomSheetSelector, type SelectorProps } from './BottomSheetSelector';

type Props<Value> = Pick<SelectorProps<Value>, 'selected' | 'onSelect' | 'list'> & {
  /** Shown in place of `selected`. */
  selectedText?: string;
  placeholder?: string;
  /** What is chosen here, for a screen reader; the placeholder when not given. */
  label?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  fontStyle?: StyleProp<TextStyle>;
  /** Drawn at the right end. */
  icon?: ComponentProps<typeof Icon<'MaterialIcons'>>['name'];
  iconColor?: string;
};

function Field<Value>({
  selected,
  selectedText,
  placeholder = '',
  label = placeholder,
  onSelect,
  list,
  disabled,
  style,
  fontStyle,
  icon,
  iconColor,
}: Props<Value>) {
  const sheet = useRef<SheetHandle>(null);
  const choice = selectedText || (selected ? String(selected) : '');
  return (
    <>
      <TouchableOpacity
        row
        activeOpacity={1}
        disabled={disabled}
        accessibilityLabel={[label, choice].filter(Boolean).join(': ')}
        onPress={() => sheet.current?.open()}
        style={[styles.field, style]}
      >
        <Text style={[baseFonts.FONT_15_MEDIUM, styles.text, fontStyle]}>{choice || placeholder}</Text>
        {icon && <Icon family="MaterialIcons" name={icon} size={25} color={iconColor} style={styles.icon} />}
      </TouchableOpacity>
      <BottomSheetSelector modalRef={sheet} selected={selected} onSelect={onSelect} list={list} />
    </>
  );
}

/** Shows the current choice and opens the sheet of options. */
export const SelectField = memo(Field) as typeof Field;

const styles = StyleSheet.create({
  field: {
    marginTop: 10,
    padding: 15,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: baseColors.GREY_LIGHTEN_4,
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  text: { flexShrink: 1 },
  /** The icon is higher than the text, and would make this field higher than text fields. */
  icon: { marginVertical: -5 },
});
