import { StyleSheet } from 'react-native';
import { StatusTag } from '../../../components/texts/StatusTag';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { formatMoney } from '../../../utils/formatMoney';

type Props = {
  title: string;
  description?: string;
  /** A saving in reais; 0 shows none. */
  discount: number;
  feedBackTitle: string;
  feedBackDescription: string;
  onPress?: () => void;
};

/** Says what is compared, and what can be saved. */
export function ComparisonHeader({ title, description, discount, onPress, ...feedBack }: Props) {
  return (
    <View row flexWrap="wrap" bg={appTheme.white} p="15px" gap={10} alignItems="center">
      <View flex={1} style={styles.title} accessibilityRole="header">
        <Text bold mediumTiny color={appTheme.blue}>
          {title}
        </Text>
        <Text bold>{description}</Text>
      </View>
      {!!discount && (
        <TouchableOpacity
          activeOpacity={1}
          disabled={!onPress}
          accessibilityRole={onPress ? 'button' : 'none'}
          onPress={onPress}
          style={styles.saving}
        >
          <Text bold mediumTiny>
            {feedBack.feedBackTitle}
          </Text>
          <StatusTag bold status={formatMoney(discount)} color={appTheme.economyGreen} />
          <Text mediumTiny>{feedBack.feedBackDescription}</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Keeps words whole: with large texts the saving stands below.
  title: { minWidth: 130 },
  saving: { marginLeft: 'auto', alignItems: 'flex-end' },
});
