/*
 * Draws a white strip with a title and description and, for a `discount` other than 0, the saving
 * beside them. The amount passes through `formatMoney` into a coloured tag between the two
 * `feedBack` texts, which the component gathers with a rest parameter. It keeps no state: a press
 * on the saving goes straight to the caller's `onPress`.
 */
import { StyleSheet } from 'react-native';
import { StatusTag } from '../../../components/texts/StatusTag';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { formatMoney } from '../../../utils/formatMoney';

type Props = {
  title: string;
  description?: string;
  /** The saving in reais; not shown if 0. */
  discount: number;
  feedBackTitle: string;
  feedBackDescription: string;
  /**
   * Without it the saving stays visible, but it is disabled and isn't announced as a button.
   */
  onPress?: () => void;
};

/** Names the compared product or pharmacies, and the possible saving. */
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

/**
 * The automatic left margin keeps the saving at the right edge, also after it has wrapped.
 */
const styles = StyleSheet.create({
  // Keeps words whole: if the texts are large, the saving moves below.
  title: { minWidth: 130 },
  saving: { marginLeft: 'auto', alignItems: 'flex-end' },
});
