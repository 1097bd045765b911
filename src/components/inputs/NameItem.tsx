/*
 * Draws one row of a list of names, with a magnifier, as `SearchNamesModal` does for its results.
 * `memo` skips a redraw only while both `name` and `onPress` stay the same, so a caller that
 * writes `onPress` inline draws the row again each time.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '../Icon';
import { appTheme } from '../theme';
import { Text, TouchableOpacity } from '../uiKit';

type Props = { name: string; onPress: () => void };

/** A row of a list of names. */
export const NameItem = memo(function NameItem({ name, onPress }: Props) {
  return (
    <TouchableOpacity row onPress={onPress} style={styles.row}>
      <Icon family="Ionicons" name="search" size={20} style={styles.icon} />
      <Text flex={1} fontFamily={appTheme.MontserratExtraBold}>
        {name}
      </Text>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: 70,
    marginVertical: 5,
    marginHorizontal: 10,
    padding: 10,
    borderRadius: 10,
    alignItems: 'center',
    backgroundColor: appTheme.white,
    boxShadow: '0px 1px 2px rgba(0, 0, 0, 0.1)',
  },
  icon: { marginRight: 10 },
});
