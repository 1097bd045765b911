import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import { formatCreditCardNumber } from '../../payment/shared/cardTexts';

/** The card of a failed payment. */
export const UsedCard = ({ label, number }: { label: string; number?: string | null }) => (
  <View mt="5px">
    <Text bold>{label}</Text>
    <View row alignItems="center" gap={8}>
      <Icon family="MaterialCommunityIcons" name="credit-card" size={22} color={appTheme.gray48} />
      <Text>{formatCreditCardNumber(number ?? '')}</Text>
    </View>
  </View>
);
