/*
 * Lists an order's items with quantity, name and the price that `priceOf` gives after a coupon for
 * all products.
 */
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { Order } from '../../../types/orders';
import { formatMoney } from '../../../utils/formatMoney';
import { priceOf } from './detailRules';

/** The order's items. If some are being returned, only these are listed. */
export function Products({ order }: { order: Order }) {
  // An empty `reverse_itens` means no return, so its length is tested and not just its presence.
  // Without either list nothing is shown.
  const items = order.reverse_itens?.length ? order.reverse_itens : (order.itens ?? []);
  return (
    <View gap={10} my="10px">
      {items.map(item => (
        <View key={item.id} row alignItems="center" gap={8}>
          <View style={quantity}>
            <Text mediumTiny>{item.qtd}</Text>
          </View>
          <Text flex={1} numberOfLines={2}>{`${item.nm ?? 'Produto'} ${item.ap ?? ''}`}</Text>
          <Text right>{formatMoney(priceOf(item, order))}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Minimum sizes let the box grow with a longer number.
 */
const quantity = {
  minWidth: 24,
  minHeight: 24,
  padding: 3,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 5,
  backgroundColor: appTheme.gray93,
} as const;
