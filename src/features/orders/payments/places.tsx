import { IconButton } from '../../../components/buttons/IconButton';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { Order } from '../../../types/orders';

// Each holds the place of a page that isn't written yet.

type Props = {
  order: Order;
  /** Shows what else is known of the order. */
  openOrderInfo: () => void;
};

/** Status 13: the order waits for a payment by Pix or bank slip. */
export const PayOrder = (props: Props) => <Place {...props} name="PayOrder" />;

/** Status 16: the payment didn't go through. */
export const ProblemPaymentOrder = (props: Props) => <Place {...props} name="ProblemPaymentOrder" />;

/** Status 26: the quote of a compounded medicine waits for an answer. */
export const AwaitingConfirm = (_: Pick<Props, 'order'>) => <Text center>AwaitingConfirm</Text>;

const Place = ({ name, openOrderInfo }: Props & { name: string }) => (
  <View flex={1} p={20} justifyContent="center">
    <Text center>{name}</Text>
    <IconButton
      icon="information-outline"
      label="Informações do pedido"
      color={appTheme.grey60}
      onPress={openOrderInfo}
    />
  </View>
);
