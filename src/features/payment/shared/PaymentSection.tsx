import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { SafeAreaModal } from '../../../components/dialogs/SafeAreaModal';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { ArrowButton, Image, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { useAppDispatch, useAppSelector } from '../../../store';
import {
  changeTooLow,
  feePaidApart,
  isPaymentEnough,
  isPayroll,
  payrollBalance,
} from '../../../store/cartRules/payment';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import type { SelectedPayment } from '../../../types/payment';
import type { StoreInfo } from '../../../types/store';
import { readAmount } from '../../../utils/amounts';
import { CardView, TitleBig } from '../../cart/shared/cartStyles';
import { brandPicture } from './cardTexts';
import { DeliveryPaymentSelect } from './DeliveryPaymentSelect';
import type { DialogOpener } from './InstallmentsModal';
import { InstallmentsSelector } from './InstallmentsSelector';
import { MyCards } from './MyCards';
import { PriceRow } from './PriceRow';

type Props = {
  /** The pharmacy; undefined for bookings and club plans, which can't be paid from the payroll. */
  store?: Partial<StoreInfo>;
  /** The amount that the payment has to cover. */
  total: number;
  /** `total` less the coupon, if `total` doesn't include it yet. Cash has to cover only this amount. */
  paid?: number;
  subsidyValue?: number;
  /** The cart's totals with and without the interest of the instalments. */
  totalWithFee?: number;
  totalForInstallment?: number;
  /** Called once with the function that opens or closes the list of payment methods. */
  chooseCard?: (open: (isOpen: boolean) => void) => void;
  /**
   * Called with true when a card is chosen, and with false after the window for its instalments has closed. No other
   * window may open in between.
   */
  onOffer?: (isOffering: boolean) => void;
  at_appointments_cart?: boolean;
};

/** Time for the list of cards to slide away, before the instalments open. */
const NEXT_DIALOG_MS = 700;

/** The block "Pagamento" of every checkout. */
export function PaymentSection({
  store,
  total,
  paid = total,
  subsidyValue = 0,
  totalWithFee = 0,
  totalForInstallment,
  chooseCard,
  onOffer,
  at_appointments_cart = false,
}: Props) {
  const dispatch = useAppDispatch();
  const payment = useAppSelector(state => state.persistedCart.my_card);
  const user = useAppSelector(state => state.user);
  const { deliveryType, cartTotal, coupon } = useAppSelector(state => state.cart);
  const [isChoosing, setChoosing] = useState(false);
  const installments = useRef<DialogOpener>(null);

  const handOver = useEffectEvent(() => chooseCard?.(setChoosing));
  useEffect(() => handOver(), []);

  /** Bookings can't be paid with the Pix or cash that was chosen in the cart. */
  const shown = at_appointments_cart && !payment?.data ? null : payment;
  const paysByPayroll = isPayroll(payment);
  const isRefused = !store && paysByPayroll;
  useEffect(() => {
    if (isRefused) dispatch(PersistedCartActions.setCard(null));
  }, [isRefused, dispatch]);

  /** Only in the cart does `total` include the fee of the cart's delivery type. */
  const isCart = totalForInstallment !== undefined;
  const order = { user, payment, cartTotal, coupon, deliveryType: isCart ? deliveryType : null };
  const covered = { total: paysByPayroll ? total : paid, subsidyValue };
  const hasInstallments = Boolean(store && payment?.data && totalWithFee);
  const least = readAmount(store?.vl_min_parcela);

  const endOffer = () => onOffer?.(false);
  const offerInstallments = useEffectEvent(() => {
    if (hasInstallments && least <= totalWithFee / 2) installments.current?.open();
    else endOffer();
  });
  const [cardChoices, setCardChoices] = useState(0);
  useEffect(() => {
    if (!cardChoices) return;
    const timer = setTimeout(() => offerInstallments(), NEXT_DIALOG_MS);
    return () => clearTimeout(timer);
  }, [cardChoices]);

  return (
    <View>
      <TitleBig accessibilityRole="header">Pagamento</TitleBig>
      <View mx="20px">
        <CardView>
          <TouchableOpacity row minHeight={44} alignItems="center" onPress={() => setChoosing(true)}>
            <PaymentPicture payment={shown} />
            <Text bold flex={1}>
              {nameOf(shown)}
            </Text>
            <ArrowButton size={14} />
          </TouchableOpacity>
          {store && payment && !isPaymentEnough({ ...order, store, totals: covered }) && (
            <TouchableOpacity
              p="10px"
              my="10px"
              borderRadius={5}
              bg={appTheme.background_red}
              onPress={() => setChoosing(true)}
            >
              <Text bold>{paysByPayroll ? 'Atenção: Saldo insuficiente!' : changeTooLow}</Text>
              <Text style={{ textDecorationLine: 'underline' }}>
                Por favor, altere seu método de pagamento
              </Text>
            </TouchableOpacity>
          )}
          {store && paysByPayroll && (
            <>
              <PriceRow label="Saldo disponível" value={Math.max(0, payrollBalance(store))} noMargin />
              <PriceRow label="Seu saldo será renovado em" value={store.dt_day_invoice} isText noMargin />
            </>
          )}
          {hasInstallments && (
            <InstallmentsSelector
              value={totalForInstallment ?? total}
              valueForShow={totalWithFee}
              minInstallmentValue={least}
              interestRate={store?.tx_juros}
              open={opener => {
                installments.current = opener;
              }}
              onClose={endOffer}
            />
          )}
        </CardView>
        {store && feePaidApart(order) > 0 && <DeliveryPaymentSelect />}
      </View>
      <SafeAreaModal
        visible={isChoosing}
        animationType="slide"
        onRequestClose={() => setChoosing(false)}
        accessibilityLabel="Formas de pagamento"
      >
        <MyCards
          // Used to calculate the change for cash, so without the interest of a card.
          total={isCart ? Math.max(0, totalForInstallment) : paid}
          at_cart={!at_appointments_cart}
          store={store}
          back={() => setChoosing(false)}
          onSelectCard={() => {
            setCardChoices(cardChoices + 1);
            onOffer?.(true);
          }}
        />
      </SafeAreaModal>
    </View>
  );
}

function nameOf(payment: SelectedPayment | null) {
  if (!payment) return 'Formas de pagamento';
  return payment.data ? payment.data.display_number?.slice(-9) : payment.name;
}

function PaymentPicture({ payment }: { payment: SelectedPayment | null }) {
  if (!payment) return null;
  const source = payment.data ? brandPicture(payment.data.brand) : payment.ic && { uri: payment.ic };
  return (
    <View width={40} mr="10px" alignItems="center">
      {source ? (
        <Image source={source} width={40} height={26} resizeMode="contain" />
      ) : (
        <Icon family="FontAwesome" name="credit-card" size={24} color={appTheme.grey60} />
      )}
    </View>
  );
}
