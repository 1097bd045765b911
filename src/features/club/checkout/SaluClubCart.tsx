import { GradientButton } from '../../../components/buttons/GradientButton';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import { busyText } from '../../../services/changes';
import type { ScreenProps } from '../../../types/navigation';
import { CartHeader } from '../../cart/shared/CartHeader';
import { CartItemRow } from '../../cart/shared/CartItemRow';
import { PaymentSection } from '../../payment/shared/PaymentSection';
import { useClubCart } from './useClubCart';

/** The plans that are about to be signed, and the card that pays them. */
export function SaluClubCart({ route }: ScreenProps<'SaluClubCart'>) {
  const cart = useClubCart(route.params);
  return (
    <View flex={1} bg={appTheme.background_smooth}>
      <CartHeader onPress={cart.goBackPage} onClean={cart.goBackPage} />
      <ScrollView flex={1} contentContainerStyle={{ paddingVertical: 20 }}>
        {cart.cartItems.map((item, index) => (
          <CartItemRow key={item.id} item={item} index={index} useQtd={false} useOnPress={false} />
        ))}
        {/* Set up as for a booking, because a plan is also charged to a saved card at once. */}
        <PaymentSection total={cart.total} at_appointments_cart />
        {!!cart.messageDate && (
          <Text center color={appTheme.redOrange} m="20px">
            {cart.messageDate}
          </Text>
        )}
      </ScrollView>
      <View px="20px" pb="20px">
        <GradientButton
          text="Assinar plano"
          onPress={cart.sendBoughtPlan}
          loading={Boolean(cart.phase)}
          loadingText={busyText(cart.phase)}
        />
      </View>
    </View>
  );
}
