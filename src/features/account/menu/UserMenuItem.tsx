/*
 * Draws one row of the menu: icon with an optional badge, label with an optional description, and
 * an arrow. It holds no state; what a press does is up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { appTheme, baseColors, customStyles } from '../../../components/theme';
import { ArrowButton, Image, Text, TouchableOpacity } from '../../../components/uiKit';
import type { MenuOption } from './menuOptions';

type Props = { item: MenuOption; onPress: () => void };

/**
 * Both conditions produce a real boolean. A bare `count &&` would yield 0 and a bare `description
 * &&` an empty string, and React Native doesn't accept such values outside a `Text`.
 */
export const UserMenuItem = ({ item: { icon, label, description, count = 0 }, onPress }: Props) => (
  <TouchableOpacity row style={styles.row} onPress={onPress}>
    <View>
      <Image source={icon} style={styles.icon} />
      {count > 0 && (
        <View style={[customStyles.positionNotificationPill, styles.pill]}>
          <Text size={10} color={appTheme.white}>
            {count}
          </Text>
        </View>
      )}
    </View>
    <View style={styles.words}>
      <Text>{label}</Text>
      {!!description && (
        <Text size={10} color={baseColors.GREY_LIGHTEN_6}>
          {description}
        </Text>
      )}
    </View>
    <ArrowButton size={13} />
  </TouchableOpacity>
);

/**
 * `pill` comes after the shared badge style, so its zero margins override any set there and only
 * `top` and `right` place the badge.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    paddingVertical: 10,
    paddingHorizontal: 20,
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: appTheme.gray,
  },
  icon: { width: 30, height: 30 },
  pill: { position: 'absolute', top: -6, right: -8, marginRight: 0, marginBottom: 0 },
  words: { flex: 1, marginHorizontal: 15 },
});
