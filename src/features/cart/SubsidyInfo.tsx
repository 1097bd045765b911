/*
 * Compares what this purchase takes from the benefit with the balance that is left. The amount is
 * computed from the cart context, while the balances are shown as the store delivers them. With
 * payroll payment the remaining total is charged to the same balance, so title and amount change.
 */
import { appTheme } from '../../components/theme';
import { View } from '../../components/uiKit';
import { feePaidApart, isPayroll } from '../../store/cartRules/payment';
import { isOn, readAmount } from '../../utils/amounts';
import { PriceRow } from '../payment/shared/PriceRow';
import { useCartContext } from './CartContext';
import { CardView, TitleBig } from './shared/cartStyles';

/** How much of the benefit's balance the purchase uses, and the balance itself. */
export function SubsidyInfo() {
  const { store, user, totalSubsidyValue, subsidyValue, total, myPayment, deliveryType, cartTotal, coupon } =
    useCartContext();
  // Nothing is shown without the wallet or when the subsidy total is zero or missing.
  if (!isOn(user.st_my_wallet) || !totalSubsidyValue) return null;
  // Both are required: a store with the single limit, and payroll as the chosen payment.
  const isOnPayroll = isOn(store.st_single_limit) && isPayroll(myPayment);
  const fee = feePaidApart({ user, payment: myPayment, deliveryType, cartTotal, coupon });
  // On payroll, a subsidy of 30, a total of 100 and a fee of 10 paid apart use 30 + 100 - 10 = 120
  // of the balance. Otherwise it is just the 30.
  const amount = isOnPayroll ? subsidyValue + total - fee : subsidyValue;
  // An amount equal to the free balance still fits and stays black; red starts above it.
  const isTooMuch = amount > readAmount(store.vl_refund_free);
  return (
    <View>
      <TitleBig accessibilityRole="header">{isOnPayroll ? 'Desconto em folha' : 'Subsídio'}</TitleBig>
      <CardView style={{ marginHorizontal: 20 }}>
        <PriceRow
          label="Saldo que será utilizado nesta compra"
          value={amount}
          bold
          color={isTooMuch ? appTheme.redOrange : appTheme.black}
        />
        <PriceRow label="Saldo disponível" value={store.vl_refund_free} />
        <PriceRow label="Saldo utilizado" value={store.vl_refund_total_used} />
        <PriceRow label="Saldo total" value={store.vl_refund_limit} />
        <PriceRow label="Seu saldo será renovado em" value={store.dt_refund_renew} isText />
      </CardView>
    </View>
  );
}
