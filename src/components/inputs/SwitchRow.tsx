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

/** A switch at the end of its words; both turn it. */
export const SwitchRow = ({
  label,
  value,
  onValueChange,
  color = appTheme.purple,
  textProps = { bold: true, size: 13 },
}: Props) => (
  <View style={styles.row}>
    {/* The switch bears the words too: screen readers and keyboards stop at it only. */}
    <Pressable accessible={false} tabIndex={-1} style={styles.label} onPress={() => onValueChange(!value)}>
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
  label: { flex: 1, minHeight: 44, marginRight: 10, justifyContent: 'center' },
});
