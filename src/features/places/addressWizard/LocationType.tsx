/*
 * Draws one row of the nickname list, either a radio button with a fixed name or a text field for
 * a free one. The row keeps no state: the parent passes `selected` and gets presses and typed text
 * back through the callbacks.
 */
import { StyleSheet, TextInput } from 'react-native';
import { type Glyph, Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';

type Props = {
  icon: Glyph<'MaterialIcons'>;
  name: string;
  selected: boolean;
  onPress: () => void;
  /** Shows a field for another nickname. */
  isOther?: boolean;
  /**
   * Matters only with `isOther`, as does `setOtherName`.
   */
  otherName?: string;
  setOtherName?: (name: string) => void;
};

/** A nickname that the user can choose, or the field for another one. */
export function LocationType({ icon, name, selected, onPress, isOther, otherName, setOtherName }: Props) {
  const style = [styles.row, selected && styles.selected];
  const picture = <Icon family="MaterialIcons" name={icon} size={35} />;
  if (!isOther) {
    return (
      <TouchableOpacity row accessibilityRole="radio" aria-checked={selected} onPress={onPress} style={style}>
        {picture}
        <Text bold big ml="10px">
          {name}
        </Text>
      </TouchableOpacity>
    );
  }
  // Focusing the field selects this option, in place of a press on the row. Here `name` is only
  // the placeholder and the accessibility label.
  return (
    <View row style={style}>
      {picture}
      <TextInput
        value={otherName}
        onFocus={onPress}
        onChangeText={setOtherName}
        placeholder={name}
        placeholderTextColor={appTheme.dimGray}
        accessibilityLabel={name}
        style={styles.field}
      />
    </View>
  );
}

/**
 * An unselected row has a border, too, in white, so selecting it changes colours but not the size.
 */
const styles = StyleSheet.create({
  row: {
    marginTop: 15,
    padding: 13,
    borderWidth: 2,
    borderColor: appTheme.white,
    borderRadius: 7,
    alignItems: 'center',
    backgroundColor: appTheme.white,
    boxShadow: '0px 1px 2px rgba(0, 0, 0, 0.2)',
  },
  selected: { borderColor: appTheme.third, boxShadow: 'none' },
  field: {
    flex: 1,
    minHeight: 35,
    marginLeft: 10,
    color: appTheme.black,
    fontFamily: appTheme.MontserratMedium,
    fontSize: appTheme.middle,
  },
});
