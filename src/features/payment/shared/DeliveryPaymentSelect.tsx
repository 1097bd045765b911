/*
 * Shows the chosen payment for the delivery fee and lets the user change it in up to two steps. A
 * press on the row opens a modal with Pix and credit card; Pix is stored at once, whereas the card
 * entry leads on to a sheet with the user's cards. The choice and the visibility of the modal live
 * in the persisted cart, so they follow the store, while the sheet is opened and closed through a
 * ref.
 */
import { useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { BottomSheet, type SheetHandle } from '../../../components/dialogs/BottomSheet';
import { ServiceInfo } from '../../../components/dialogs/ServiceInfo';
import { appTheme } from '../../../components/theme';
import { ArrowButton, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { showToast } from '../../../platform/toast';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import { type DeliveryFeePayment, PaymentType } from '../../../types/payment';
import { settings } from '../../../utils/settings';
import { CreditCardView } from './CreditCardView';
import { MyCards } from './MyCards';
import { SelectPaymentModal } from './SelectPaymentModal';

const explanation = [
  'Para garantir a conclusão do seu pedido, é necessário selecionar uma forma de pagamento para a taxa de entrega quando optar pelo [b]Desconto em Folha[b]. Este procedimento é obrigatório e segue as regras estabelecidas pela empresa contratante.',
  'Caso tenha alguma dúvida ou necessite de assistência, por favor, entre em contato com nosso suporte.',
];

/** Selects how to pay the delivery fee if the company doesn't allow deducting it from the payroll. */
export function DeliveryPaymentSelect() {
  const dispatch = useAppDispatch();
  // The modal has no local open state: whatever changes showSelectDeliveryPayment in the store
  // opens or closes it here.
  const { my_delivery_payment: payment, showSelectDeliveryPayment: isChoosing } = useAppSelector(
    state => state.persistedCart,
  );
  const cards = useRef<SheetHandle>(null);
  // The sheet takes the window height divided by 1.1, so 880 gives 800 and leaves a strip of 80
  // above it. The hook renders again when the window changes, for instance on rotation.
  const { height } = useWindowDimensions();

  // Dispatches only on a real change, so a close reported for a modal that is already closed in
  // the store has no effect.
  const setChoosing = (isOpen: boolean) => {
    if (isOpen !== isChoosing) dispatch(PersistedCartActions.setShowSelectDeliveryPayment(isOpen));
  };
  const choose = (choice: DeliveryFeePayment) => dispatch(PersistedCartActions.setDeliveryPayment(choice));

  return (
    <View my="10px">
      <View row alignItems="center" mb="10px">
        <Text flex={1} mr="10px">
          Selecione a forma de pagamento da taxa de entrega
        </Text>
        <ServiceInfo
          title="Seleção de Forma de Pagamento para Taxa de Entrega em Pedidos com Desconto em Folha"
          description={explanation}
          color={appTheme.blue}
          size="80%"
          textAlignment="left"
        />
      </View>
      <TouchableOpacity
        row
        minHeight={56}
        p="10px"
        bg={appTheme.white}
        borderRadius={5}
        alignItems="center"
        onPress={() => setChoosing(true)}
      >
        <Choice payment={payment} />
        <ArrowButton size={14} />
      </TouchableOpacity>

      <SelectPaymentModal
        open={isChoosing}
        size="40%"
        closeOnPressMask
        closeOnPressBack
        closeOnDragDown
        dragFromTopOnly
        onClose={() => setChoosing(false)}
        paymentMethods={[
          {
            name: 'PIX',
            // Pix needs no further details, so item is null and this single press completes the
            // choice.
            onPress: () => {
              choose({ tp_pgto: PaymentType.pix, item: null });
              setChoosing(false);
              showToast('PIX selecionado');
            },
          },
          {
            name: 'Cartão de Crédito',
            // Nothing is stored yet: the choice is made only when MyCards calls setSelectedCard. A
            // user who closes the sheet without picking a card keeps the earlier choice. The modal
            // is told to close before the sheet opens.
            onPress: () => {
              setChoosing(false);
              cards.current?.open();
            },
          },
        ]}
      />
      <BottomSheet ref={cards} label="Cartões" height={height / 1.1} duration={400}>
        <MyCards
          noPersist
          setSelectedCard={item => choose({ tp_pgto: PaymentType.card, item })}
          back={() => cards.current?.close()}
        />
      </BottomSheet>
    </View>
  );
}

/**
 * Renders the row's content for no choice, for a saved card and for Pix. It passes no onPress to
 * CreditCardView, so the entry stays plain and the press belongs to the row around it.
 */
function Choice({ payment }: { payment: DeliveryFeePayment | null }) {
  if (!payment) return <Text flex={1}>Selecione uma das opções</Text>;
  if (payment.tp_pgto === PaymentType.card && payment.item) {
    return <CreditCardView isCreditCard item={payment.item} />;
  }
  // The name must be exactly 'Pix', since CreditCardView picks its Pix layout by it. As
  // selectedCard is not given, no tick appears.
  return (
    <CreditCardView
      item={{ id: PaymentType.pix, nm: 'Pix', ic: settings.PIX_LOGO_URL }}
      usePixText={false}
      usePixInfo={false}
      width="100%"
    />
  );
}
