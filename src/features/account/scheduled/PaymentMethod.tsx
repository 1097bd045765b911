/*
 * Shows how a scheduled purchase is paid and, when a card pays, lets the user swap it for another
 * saved card. The button opens a modal with the saved cards; the list calls back with the chosen
 * card or with nothing, and a choice is handed to the parent's `changeCard`. What is shown comes
 * from `purchase`, so the new card appears once the parent passes a refreshed purchase.
 */
import { useState } from 'react';
import { SafeAreaModal } from '../../../components/dialogs/SafeAreaModal';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Image, Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { ScheduledPurchase } from '../../../types/orders';
import type { SavedCard } from '../../../types/payment';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { brandPicture, formatCreditCardNumber } from '../../payment/shared/cardTexts';
import { MyCards } from '../../payment/shared/MyCards';

type Props = { purchase: ScheduledPurchase; changeCard: (card: SavedCard) => Promise<void> };

/** The payment method of a scheduled purchase. Only a card can be changed, and only to another card. */
export function PaymentMethod({ purchase, changeCard }: Props) {
  // Both card fields must be filled for the row with the button. If either is missing, the plain
  // `ds_tp_payment` text is shown and nothing can be changed.
  const { credit_brand, credit_card_number, ds_tp_payment } = purchase;
  const [isChoosing, setChoosing] = useState(false);
  const [isChanging, run] = useOneAtATime();
  const picture = brandPicture(credit_brand);

  // Runs with a card when one was picked and without one when the list was just left. The modal
  // closes in both cases, before the change starts, so the wait is visible on the disabled button
  // as "Trocando…".
  const switchPayment = (card?: SavedCard) => {
    setChoosing(false);
    if (card) run(() => changeCard(card));
  };

  return (
    <View mt={10}>
      <Text>Forma de Pagamento:</Text>
      {credit_brand && credit_card_number ? (
        <View row alignItems="center" flexWrap="wrap">
          {picture ? (
            <Image source={picture} width={40} height={30} resizeMode="contain" />
          ) : (
            <Icon family="FontAwesome" name="credit-card" size={26} color={appTheme.gray48} />
          )}
          <Text flex={1} ml={10}>
            {formatCreditCardNumber(credit_card_number)}
          </Text>
          <TouchableOpacity disabled={isChanging} onPress={() => setChoosing(true)}>
            <Text size={17} fontFamily={appTheme.MontserratExtraBold} color={appTheme.primary}>
              {isChanging ? 'Trocando…' : 'Trocar cartão'}
            </Text>
          </TouchableOpacity>
        </View>
      ) : (
        <Text>{ds_tp_payment}</Text>
      )}
      <SafeAreaModal
        visible={isChoosing}
        animationType="slide"
        accessibilityLabel="Trocar cartão"
        onRequestClose={() => setChoosing(false)}
      >
        <MyCards back={switchPayment} />
      </SafeAreaModal>
    </View>
  );
}
