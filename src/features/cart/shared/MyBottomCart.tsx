/*
 * Draws a bar from values selected out of the cart state and changes none of them. Nothing is
 * drawn while the cart has no lines or no sections. A press reports an event to the tracker and
 * then navigates to the cart, and a warning strip sits above the bar while the order is an express
 * one.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../../components/Icon';
import { appTheme, baseFonts } from '../../../components/theme';
import { tracker } from '../../../services/tracking';
import { useAppSelector } from '../../../store';
import { isOn } from '../../../utils/amounts';
import { formatMoney } from '../../../utils/formatMoney';
import { useNavigation } from '../../../utils/useNavigation';

/** The bar at the foot of every screen that sells: shows the cart's number of products and price, and opens the cart. */
export function MyBottomCart() {
  const navigation = useNavigation();
  // Counts lines, not units: a single line with a qtd of 3 gives 1.
  const count = useAppSelector(state => state.cart.cart.length);
  // Selects a boolean instead of the array, so new sections alone don't render the bar again.
  const hasSections = useAppSelector(state => state.cart.sections.length > 0);
  // The price of the products minus their subsidy. The delivery fee is shown only in the cart itself.
  const amount = useAppSelector(
    ({ cart }) => cart.cartTotal - cart.totalSubsidyValue + cart.deliverySubsidyValue,
  );
  // Both parts must hold: the cart takes express products only, and the chosen delivery type is an
  // express one. Without a delivery type, isOn gets undefined.
  const isExpress = useAppSelector(
    ({ cart }) => cart.expressOnly && isOn(cart.deliveryType?.st_delivery_express),
  );
  // This return has to stay below the selectors, because hooks must run in the same order at every
  // render.
  if (count === 0 || !hasSections) return null;

  // A subsidy larger than the products never shows as a negative price: a cartTotal of 50, a
  // totalSubsidyValue of 60 and a deliverySubsidyValue of 5 make -5, which is shown as 0.
  const price = formatMoney(Math.max(0, amount));
  const open = () => {
    tracker('open_cart');
    navigation.navigate('Cart');
  };
  return (
    <View style={styles.all}>
      {isExpress && (
        <View style={styles.strip}>
          <Icon family="MaterialIcons" name="warning" size={30} color={appTheme.grey60} />
          <Text style={styles.stripText}>
            Para garantir sua entrega rápida, apenas adicione produtos com essa modalidade de entrega
            disponível
          </Text>
        </View>
      )}
      <TouchableOpacity
        style={styles.bar}
        activeOpacity={0.8}
        accessibilityRole="button"
        accessibilityLabel={`Ver carrinho: ${count} ${count === 1 ? 'produto' : 'produtos'}, ${price}`}
        onPress={open}
      >
        <View style={styles.count}>
          <Text style={styles.countText}>{count}</Text>
        </View>
        <Text style={styles.label}>Ver carrinho</Text>
        <Text style={styles.price}>{price}</Text>
      </TouchableOpacity>
    </View>
  );
}

const white = { color: appTheme.white };

const styles = StyleSheet.create({
  all: { width: '100%' },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: appTheme.quaternary,
  },
  stripText: { ...baseFonts.FONT_13_BOLD, flex: 1, color: appTheme.grey60 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    padding: 10,
    backgroundColor: appTheme.blue,
  },
  count: { width: 30, paddingVertical: 3, borderWidth: 1, borderRadius: 5, borderColor: appTheme.white },
  countText: { ...baseFonts.FONT_10_BOLD, ...white, textAlign: 'center' },
  label: { ...baseFonts.FONT_13_MEDIUM, ...white, textAlign: 'center' },
  price: { ...baseFonts.FONT_15_BOLD, ...white, textAlign: 'right' },
});
