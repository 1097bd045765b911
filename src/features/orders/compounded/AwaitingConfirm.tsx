/*
 * Presents an order for which quotes have arrived: an animation, the delivery fee, the total and
 * the expected dates, above a button that leads to the quotes. The figures come straight from the
 * order in the props, so nothing is loaded or stored here. The button hands that same order on as
 * the route parameters of CompoundedPartners.
 */
import { Animation } from '../../../components/Animation';
import { GradientBtn } from '../../../components/buttons/GradientBtn';
import { images } from '../../../components/images';
import { Text, View } from '../../../components/uiKit';
import type { Order } from '../../../types/orders';
import { readableDate } from '../../../utils/dates';
import { formatMoney } from '../../../utils/formatMoney';
import { useNavigation } from '../../../utils/useNavigation';
import { totalText } from '../details/detailRules';
import { isInHome, openOrderRoute } from '../openOrderRoute';

/** Shown once a compounded medicine has quotes: its price, and the button to choose a quote. */
export function AwaitingConfirm({ order }: { order: Order }) {
  const navigation = useNavigation();
  // Where isInHome holds, the quotes are opened through openOrderRoute. Elsewhere this screen is
  // replaced, so going back from the quotes does not return to it.
  const openQuotes = () => {
    if (isInHome(navigation)) openOrderRoute(navigation, 'CompoundedPartners', order);
    else navigation.replace('CompoundedPartners', order);
  };
  return (
    <View flex={1} px="20px" py="10px" gap={20}>
      <View flex={1} gap={12} alignItems="center" justifyContent="center">
        <Animation source={images.awaiting_confirmation} style={{ width: 100, height: 100 }} />
        <Text center>
          {'Taxa de entrega: '}
          <Text bold>{formatMoney(order.delivery_fee)}</Text>
        </Text>
        <Text center>O valor total do seu pedido é de:</Text>
        <Text bold center>
          {totalText(order)}
        </Text>
        <Expected
          text="A previsão de recolhimento de receita está para:"
          date={order.prescription_recall_date}
        />
        <Expected text="A previsão de entrega está para:" date={order.delivery_date} />
      </View>
      <GradientBtn btnLabel="Ver orçamento" onPress={openQuotes} />
    </View>
  );
}

/**
 * Renders nothing when the date is missing, null or empty, so that no sentence is left without its
 * date.
 */
const Expected = ({ text, date }: { text: string; date?: string | null }) =>
  date ? (
    <Text center>
      {`${text}\n`}
      <Text bold>{readableDate(date)}</Text>
    </Text>
  ) : null;
