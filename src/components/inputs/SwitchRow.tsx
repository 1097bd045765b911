import { Platform, Pressable, StyleSheet, Switch, View } from 'react-native';
import { appTheme } from '../theme';
import { Text } from '../uiKit';

type Props = { label: string; value: boolean; onValueChange: (value: boolean) => void };

/** A switch at the end of its words; both turn it. */
export const SwitchRow = ({ label, value, onValueChange }: Props) => (
  <View style={styles.row}>
    {/* The switch bears the words too: screen readers and keyboards stop at it only. */}
    <Pressable
      accessible={false}
      focusable={false}
      style={styles.label}
      onPress={() => onValueChange(!value)}
    >
      <Text bold size={13}>
        {label}
      </Text>
    </Pressable>
    <Switch
      accessibilityLabel={label}
      value={value}
      onValueChange={onValueChange}
      trackColor={{ false: appTheme.dimGray, true: appTheme.purple }}
      thumbColor={appTheme.white}
      {...(Platform.OS === 'web' && { activeThumbColor: appTheme.white })}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { flex: 1, minHeight: 44, marginRight: 10, justifyContent: 'center' },
});
