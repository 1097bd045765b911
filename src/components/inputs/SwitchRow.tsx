import { Platform, Pressable, StyleSheet, Switch, View } from 'react-native';
import { appTheme } from '../theme';
import { Text, type TextProps } from '../uiKit';

type Props = {
  label: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
  /** Paints the switch while it is on. */
  color?: string;
  textProps?: TextProps;
};

/** The width of a switch in browsers; phones draw it somewhat wider. */
const SWITCH_WIDTH = 40;

/** A label with a switch at its end; a press on either turns the switch. */
export const SwitchRow = ({
  label,
  value,
  onValueChange,
  color = appTheme.purple,
  textProps = { bold: true, size: 13 },
}: Props) => (
  <View style={styles.row}>
    {/* Screen readers and keyboards stop only at the switch, which has the label, too. */}
    <Pressable
      accessible={false}
      tabIndex={-1}
      hitSlop={{ right: 24 }}
      style={styles.label}
      onPress={() => onValueChange(!value)}
    >
      <Text {...textProps}>{label}</Text>
    </Pressable>
    <Switch
      accessibilityLabel={label}
      value={value}
      onValueChange={onValueChange}
      trackColor={{ false: appTheme.dimGray, true: color }}
      thumbColor={appTheme.white}
      {...(Platform.OS === 'web' && { activeThumbColor: appTheme.white })}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: {
    flex: 1,
    minHeight: 44,
    justifyContent: 'center',
    // Lies behind the switch, too: a press just above or below the switch turns it.
    marginRight: -SWITCH_WIDTH,
    paddingRight: SWITCH_WIDTH + 10,
  },
});
