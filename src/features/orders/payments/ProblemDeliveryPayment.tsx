/*
 * Lets the user pay a delivery fee again after its card was refused: with the same card, another
 * card or Pix. `info` supplies the card that was charged, and a card picked here takes its place
 * for a retry. A retry and the change to Pix are sent from here, while a new card goes to the
 * caller's `payFeeWithCard`. A running change swaps the page for a loading view but leaves the
 * card list mounted.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { IconButton } from '../../../components/buttons/IconButton';
import { images } from '../../../components/images';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { UsedCard as Card } from '../../../services/orderPayments';
import type { OrderPaymentInfo } from '../../../types/orders';
import type { SavedCard } from '../../../types/payment';
import { amountToPay } from '../../../utils/formatMoney';
import { CardList } from '../shared/CardList';
import { PaymentFailedHeader } from '../shared/PaymentFailedHeader';
import { PaymentWarningModal } from '../shared/PaymentWarningModal';
import { UsedCard } from '../shared/UsedCard';
import { CancelOrderButton, OrderInfoButton } from './OrderButtons';
import type { PaymentPageProps } from './PaymentPages';
import { otherPaymentRequests } from './paymentRequests';

type Props = Omit<PaymentPageProps, 'order'> & {
  info: OrderPaymentInfo;
  payFeeWithCard: (card: SavedCard) => void;
};

/**
 * Shown both for a retry with the same card and for the change to Pix.
 */
const CHANGING = 'Trocando pagamento da taxa de entrega...';

/** Shown if the delivery fee, which is paid separately, couldn't be charged to its card. */
export function ProblemDeliveryPayment({ info, change, orderInfoRef, payFeeWithCard }: Props) {
  const { height } = useWindowDimensions();
  // One value for the card list and the Pix warning, so that they can't be open together.
  const [open, setOpen] = useState<'cards' | 'pix'>();
  const close = () => setOpen(undefined);
  const [chosen, setChosen] = useState<Card>();
  // Both the number and the id are required. If either is absent the object stays empty, and
  // neither the used card nor the retry button is shown.
  const charged: Card =
    info.credit_card_number && info.forma_pagamento_id
      ? { id: info.forma_pagamento_id, number: info.credit_card_number }
      : {};
  // The picked card wins over the charged one. If `info` names card A and the user picks B, a
  // retry charges B at once, but the line with the used card is hidden until `info` names B as
  // well.
  const { id, number } = chosen ?? charged;

  const page = (
    <View flex={1} p="20px">
      <PaymentFailedHeader
        title="Seu pagamento da taxa de entrega não foi processado corretamente"
        description="Por favor, escolha novamente sua forma de pagamento da taxa de entrega para que possamos seguir com o pedido"
      />
      <View pt="20px">
        <Text>
          <Text bold>Valor da taxa de entrega: </Text>
          {amountToPay(info.vl_payment)}
        </Text>
        {!!id && id === info.forma_pagamento_id && (
          <UsedCard label="Forma de pagamento da taxa de entrega: " number={number} />
        )}
      </View>
      <View pt="20px">
        <IconButton
          border
          icon="credit-card"
          label="Trocar cartão de crédito"
          color={appTheme.primary}
          onPress={() => setOpen('cards')}
        />
        <IconButton
          border
          image={images.pix_big}
          label="Pagar com PIX à vista"
          color={appTheme.third}
          onPress={() => setOpen('pix')}
        />
        {!!id && (
          <IconButton
            border
            icon="credit-card"
            label="Tentar novamente"
            color={appTheme.primary}
            onPress={() => change.send(() => otherPaymentRequests.creditCardPayment(info, id), CHANGING)}
          />
        )}
        <OrderInfoButton orderInfoRef={orderInfoRef} />
        <CancelOrderButton info={info} change={change} />
      </View>

      <PaymentWarningModal
        open={open === 'pix'}
        onConfirmText="Alterar para PIX"
        onConfirm={() => change.send(() => otherPaymentRequests.pixPayment(info), CHANGING)}
        onCancel={close}
      />
    </View>
  );
  // Only the page is swapped for the loading view. The card list is a sibling, so a reload doesn't
  // discard what is being typed in it.
  return (
    <>
      {change.waiting === undefined ? (
        page
      ) : (
        <View flex={1} pt={height / 6}>
          <LoadingScreen message={change.waiting} />
        </View>
      )}
      <CardList
        noPersist
        open={open === 'cards'}
        back={card => {
          // Comes before the check, so that the list also closes when it is left without a card.
          close();
          if (!card) return;
          // Remembered before the payment is sent: if this card is refused too, "Tentar novamente"
          // charges it and not the earlier one.
          setChosen({ id: card.id, number: card.data.display_number });
          payFeeWithCard(card);
        }}
      />
    </>
  );
}
