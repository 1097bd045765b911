/*
 * Puts together the second step: payment, coupon, subsidy, schedule, notes and notices. Most
 * amounts come from the cart context and are passed down to the payment and coupon parts, while
 * the other blocks read what they need themselves. The one piece of local state links two
 * siblings: the payment section reports when it makes an offer, and the schedule card then holds
 * back its explanation.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TextField } from '../../components/inputs/TextField';
import { ApiText } from '../../components/texts/ApiText';
import { appTheme } from '../../components/theme';
import { Text, View } from '../../components/uiKit';
import { PaymentType } from '../../types/payment';
import { isOn } from '../../utils/amounts';
import { PaymentSection } from '../payment/shared/PaymentSection';
import { useCartContext } from './CartContext';
import { LabCheckbox } from './LabCheckbox';
import { ScheduledPurchaseCard } from './ScheduledPurchaseCard';
import { SubsidyInfo } from './SubsidyInfo';
import { CartCouponCard } from './shared/CartCouponCard';
import { TitleBig } from './shared/cartStyles';

/** Step two of the cart: payment, coupon and notes. `paymentRef` is called with the function that opens the payments. */
export function SecondScreen({ paymentRef }: { paymentRef?: (open: (open: boolean) => void) => void }) {
  // The notes are edited straight in the context through `setObs`, so they outlast this step and
  // appear in the confirmation as well.
  const cart = useCartContext();
  // The schedule card needs both a payment with `data`, that is a saved card, and the user's
  // `st_schedule_purchase`. Changing to Pix makes the card invisible, which also clears the
  // schedule.
  const { myPayment, user } = cart;
  // Without this flag the offer and the explanation could be open as two windows at the same time.
  const [isOffering, setOffering] = useState(false);
  return (
    <View>
      <PaymentSection
        store={cart.store}
        total={cart.total}
        subsidyValue={cart.subsidyValue}
        totalWithFee={cart.totalWithFee}
        totalForInstallment={cart.totalForInstallment}
        chooseCard={paymentRef}
        onOffer={setOffering}
      />
      {myPayment?.id === PaymentType.pix && (
        <Text style={styles.note}>
          A chave para pagamento pelo Pix será liberada assim que seu pedido for confirmado pela Saluvia!
        </Text>
      )}
      <CartCouponCard cartTotal={cart.cartTotal} subsidyValue={cart.subsidyValue} />
      <SubsidyInfo />
      <ScheduledPurchaseCard
        isVisible={!!myPayment?.data && isOn(user.st_schedule_purchase)}
        mayExplain={!isOffering}
      />
      <TitleBig accessibilityRole="header">Observações</TitleBig>
      <View mx="20px">
        <TextField
          accessibilityLabel="Observações"
          placeholder="(Opcional)"
          multiline
          value={cart.obs}
          onChangeText={cart.setObs}
          style={styles.obs}
        />
      </View>
      <LabCheckbox />
      <Notices />
    </View>
  );
}

/** What the pharmacy says about the chosen delivery. */
function Notices() {
  // Two sources are shown one below the other: the closing text if the delivery type is not open,
  // and its `alert_cart` entries, which bring their own colours. Both can appear together.
  const { deliveryType } = useCartContext();
  // Before a delivery type is chosen there is nothing to say, and the reads below rely on it being
  // set.
  if (!deliveryType) return null;
  return (
    <>
      {!isOn(deliveryType.st_open) && (
        <View bg={appTheme.attention} style={styles.notice}>
          <ApiText text={deliveryType.ds_delivery_close ?? ''} />
        </View>
      )}
      {deliveryType.alert_cart?.map(({ id, title = '', body = '', background_color, text_color }) => (
        <View key={id} bg={background_color} style={styles.notice}>
          <ApiText bold text={title} color={text_color} />
          <ApiText text={body} color={text_color} />
        </View>
      ))}
    </>
  );
}

/**
 * `textAlignVertical` starts the notes at the top of the tall field on Android, where the text
 * would otherwise be centred.
 */
const styles = StyleSheet.create({
  note: { marginHorizontal: 20, marginBottom: 10 },
  obs: { minHeight: 90, backgroundColor: appTheme.white, textAlignVertical: 'top' },
  notice: { marginHorizontal: 20, marginTop: 10, padding: 15, borderRadius: 10 },
});
