/*
 * Draws the cart's total as a pressable row and, in a bottom sheet, the amounts that lead to it.
 * Both parts read the cart context, so the row and the sheet's last line show the same `total`.
 * Nothing is stored here; the amounts are worked out again on each render. The help texts are
 * handed to the price rows as components, which is why the service fee one fetches the store from
 * the context itself.
 */
import { useRef } from 'react';
import { BottomSheet, type SheetHandle } from '../../components/dialogs/BottomSheet';
import { ServiceInfo } from '../../components/dialogs/ServiceInfo';
import { Icon } from '../../components/Icon';
import { appTheme } from '../../components/theme';
import { ScrollView, TouchableOpacity, View } from '../../components/uiKit';
import { cashFor } from '../../store/cartRules/payment';
import { PriceRow } from '../payment/shared/PriceRow';
import { useCartContext } from './CartContext';

/** The total, above the main button. A press opens the list of amounts that it consists of. */
export function CartTotalsRow() {
  // The press opens the sheet through this handle, so no open flag is kept in state.
  const sheet = useRef<SheetHandle>(null);
  const { total } = useCartContext();
  return (
    <>
      <View accessibilityLiveRegion="polite">
        <TouchableOpacity row alignItems="center" pr="20px" onPress={() => sheet.current?.open()}>
          <View flex={1}>
            <PriceRow label="Total com entrega" value={total} big alwaysShow />
          </View>
          <Icon family="MaterialIcons" name="keyboard-arrow-down" size={25} color={appTheme.gray48} />
        </TouchableOpacity>
      </View>
      <BottomSheet ref={sheet} height={300} label="Resumo do pedido">
        <ScrollView contentContainerStyle={{ paddingBottom: 20 }}>
          <Breakdown />
        </ScrollView>
      </BottomSheet>
    </>
  );
}

export function Breakdown() {
  const cart = useCartContext();
  // `rate` lowers the service fee shown below: a `tax` of 10 with a rate of 0.2 is listed as 8.
  const { economy, cartTotal, interestRate_redux: rate } = cart;
  // Converted before the sums, because `+` joins text: 80 + '10' would give '8010' instead of 90.
  const coupomValue = Number(cart.coupomValue);
  // The value of a type 'B' coupon is added to both subtotals and then listed as a discount. With
  // `cartTotal` 80, coupon 10 and `economy` 5, the struck-out line is 95, the subtotal 90 and the
  // coupon 10. For other types the subtotal stays at 80.
  const gifts = cart.coupon?.coupon_type === 'B' ? coupomValue : 0;
  return (
    <>
      {economy > 0 && (
        <PriceRow
          label="Subtotal sem desconto"
          value={cartTotal + economy + gifts}
          style={{ textDecorationLine: 'line-through' }}
        />
      )}
      <PriceRow label="Subtotal Saluvia" value={cartTotal + gifts} />
      <PriceRow label="Cupom" value={coupomValue} discount />
      <PriceRow label="Taxa de entrega" value={cart.delivery_tx} />
      <PriceRow label="Subsídio Saluvia" value={cart.subsidyValue} discount IconInfo={SubsidyHelp} />
      <PriceRow label="Troco para" value={cashFor(cart.myPayment, cart.total)} />
      <PriceRow label="Taxa de serviço" value={cart.tax * (1 - rate)} IconInfo={ServiceFeeHelp} />
      <PriceRow label="Juros de parcelamento" value={cart.juros} />
      <PriceRow label="Total com entrega" value={cart.total} big alwaysShow />
    </>
  );
}

const SubsidyHelp = () => (
  <ServiceInfo
    title="Subsídio Saluvia"
    description="Este é o valor que a Saluvia vai subsidiar na sua compra."
  />
);

function ServiceFeeHelp() {
  const { store } = useCartContext();
  return <ServiceInfo description={store.tx_service_description ?? ''} />;
}
