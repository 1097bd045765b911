/*
 * Lays out two lists of labelled values side by side on a raised card; a list that isn't given
 * leaves its half empty.
 */
import { StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';

type Info = { label: string; value?: string | number; color?: string; bold?: boolean };

type Props = { leftInfoList?: Info[]; rightInfoList?: Info[] };

/** A card of labelled values in two columns. */
export const SubscriptionItem = ({ leftInfoList = [], rightInfoList = [] }: Props) => (
  <View row gap={10} elevation={3} style={styles.card}>
    <Column list={leftInfoList} />
    <Column list={rightInfoList} />
  </View>
);

/**
 * The labels are the keys, so they must differ within a column. An entry without a value still
 * shows its label, above an empty text.
 */
const Column = ({ list }: { list: Info[] }) => (
  <View flex={1} gap={12}>
    {list.map(({ label, value, color, bold }) => (
      <View key={label}>
        <Text bold color={appTheme.pbm}>
          {label}
        </Text>
        <Text numberOfLines={2} color={color} bold={bold}>
          {value}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { padding: 15, paddingBottom: 10, borderRadius: 10, backgroundColor: appTheme.white },
});
