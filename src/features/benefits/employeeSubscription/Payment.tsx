/*
 * Draws one payment method as a row with a radio button. It keeps no state: the caller decides
 * through `isChosen` which row is marked and hears of a press through `onPress`, so keeping a
 * single row marked is up to the caller.
 */
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity } from '../../../components/uiKit';
import type { SubscriptionPayment } from '../../../types/membership';

type Props = { item: SubscriptionPayment; isChosen: boolean; onPress: () => void };

/** A way to pay the subscription. */
export const Payment = ({ item, isChosen, onPress }: Props) => (
  <TouchableOpacity
    row
    alignItems="center"
    gap={10}
    minHeight={44}
    accessibilityRole="radio"
    aria-checked={isChosen}
    onPress={onPress}
  >
    <Icon
      family="MaterialIcons"
      name={isChosen ? 'radio-button-checked' : 'radio-button-unchecked'}
      size={24}
      color={appTheme.electricBlue}
    />
    <Text flex={1}>{item.desc}</Text>
  </TouchableOpacity>
);
