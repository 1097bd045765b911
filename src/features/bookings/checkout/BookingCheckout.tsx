/*
 * Draws the checkout modal that consultations, exams and vaccines share. useBookingCheckout
 * supplies the state and the actions, and the modal picks one view from them, tested in this
 * order: success, change under way, checking, form. The form's button calls the hook's `confirm`.
 * The back arrow and the modal's close request both go through `checkout.leave` instead of calling
 * `onRequestClose` directly.
 */
import type { ReactNode } from 'react';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { SafeAreaModal } from '../../../components/dialogs/SafeAreaModal';
import { AppHeader } from '../../../components/headers/AppHeader';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { SuccessShareView } from '../../../components/pages/SuccessShareView';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import { busyText } from '../../../services/changes';
import { formatMoney } from '../../../utils/formatMoney';
import { Divisor } from '../../cart/shared/cartStyles';
import { DeliveryPlaceBox } from '../../cart/shared/DeliveryPlaceBox';
import { InstallmentsSelector } from '../../payment/shared/InstallmentsSelector';
import { PaymentSection } from '../../payment/shared/PaymentSection';
import { PriceRow } from '../../payment/shared/PriceRow';
import { CheckoutCouponRow } from './CheckoutCouponRow';
import { checkoutKinds } from './checkoutKinds';
import { type CheckoutInput, useBookingCheckout } from './useBookingCheckout';

type Props = CheckoutInput & {
  /**
   * Lines about the booking: label, value, and 'below' if the value goes below its label. Lines without a value are
   * hidden.
   */
  summary: [label: string, value?: string | false, place?: 'below'][];
  /** Shown between the price and the payment. */
  children?: ReactNode;
};

/**
 * The hook is called here, above the form, so that its state outlives the change of views. Form is
 * unmounted while a loading view or the success is shown, and `children` with it: state kept
 * inside them starts afresh when the form returns, so a caller should hold what must last above
 * this component.
 */
export function BookingCheckout(props: Props) {
  const checkout = useBookingCheckout(props);
  return (
    <SafeAreaModal
      visible={props.visible}
      animationType="slide"
      accessibilityLabel="Confirmar agendamento"
      onRequestClose={checkout.leave}
    >
      {checkout.isBooked ? (
        <SuccessShareView message="Compra realizada com sucesso!" />
      ) : (
        <View flex={1} bg={appTheme.white}>
          <AppHeader back modal leftFunc={checkout.leave} />
          {checkout.phase ? (
            <LoadingScreen message={busyText(checkout.phase) ?? 'Realizando agendamento...'} />
          ) : checkout.isChecking ? (
            <LoadingScreen />
          ) : (
            <Form {...props} {...checkout} />
          )}
        </View>
      )}
    </SafeAreaModal>
  );
}

/**
 * The hook's result is spread after the props, so its value wins where both have the same name.
 * Labels serve as React keys and must differ within one summary. The address box, shown only if
 * `isAtHome`, gets props named after the kind: an exam offer with id 6 gives `exam: true` and
 * `examId: 6`. The instalments are given `price.forPlans` to work with, and `price.total` just for
 * show.
 */
function Form({
  kind,
  offer,
  summary,
  children,
  coupon,
  checkCoupon,
  price,
  minInstallment,
  isAtHome,
  confirm,
}: Props & ReturnType<typeof useBookingCheckout>) {
  const { coupons, selector } = checkoutKinds[kind];
  // A consultation's subtotal is passed to CheckoutCouponRow, the other kinds get theirs from the
  // PriceRow below, so it doesn't appear twice. As the coupon row draws nothing without a coupon,
  // a consultation then has no subtotal line.
  const isConsultation = kind === 'appointment';
  // Without a fee or discount the subtotal row is left out. The fee is compared with undefined, so
  // a fee of 0 still counts as an extra and gets its row.
  const hasExtras = price.discount !== 0 || price.fee !== undefined;
  return (
    <>
      <ScrollView flex={1} contentContainerStyle={{ paddingVertical: 20 }}>
        <Text bold center mx="20px" accessibilityRole="header">
          Confirme seus dados para finalizar seu agendamento
        </Text>
        <View mx="20px" mt="20px" gap={6}>
          <Text bold color={appTheme.grey60} accessibilityRole="header">
            Resumo
          </Text>
          {summary
            .filter(([, value]) => value)
            .map(([label, value, place]) => (
              <Text key={label}>
                <Text bold>{label}</Text>
                {place ? '\n' : ' '}
                {value}
              </Text>
            ))}
        </View>

        {!isConsultation && hasExtras && (
          <PriceRow label="Subtotal" value={price.subTotal} color={appTheme.grey60} alwaysShow />
        )}
        {price.fee !== undefined && (
          <PriceRow label="Taxa de deslocamento" value={price.fee} color={appTheme.grey60} alwaysShow />
        )}
        <CheckoutCouponRow
          coupon={coupon}
          type={coupons}
          subTotal={isConsultation ? price.subTotal : undefined}
          onClose={checkCoupon}
        />
        <View row flexWrap="wrap" justifyContent="space-between" gap={10} mx="20px" my="20px">
          <Amount label="Valor Total" text={formatMoney(price.total)} />
          {price.discount !== 0 && (
            <Amount
              label="Com desconto de:"
              text={`- ${formatMoney(price.discount)}`}
              color={appTheme.blue}
            />
          )}
        </View>
        <Divisor noMargin />

        {children}
        {isAtHome && (
          <>
            <DeliveryPlaceBox showItems={false} {...{ [kind]: true, [`${kind}Id`]: offer.id }} />
            <Divisor />
          </>
        )}
        <PaymentSection total={price.subTotal} at_appointments_cart />
        <View mx="20px">
          <InstallmentsSelector
            {...selector}
            value={price.forPlans}
            valueForShow={price.total}
            minInstallmentValue={minInstallment}
            interestRate={offer.interest_rate}
          />
        </View>
      </ScrollView>
      <View px="20px" pb="20px">
        <GradientButton text="Confirmar agendamento" onPress={confirm} />
      </View>
    </>
  );
}

/**
 * Form puts up to two of these in a wrapping row, so the discount moves below the total when the
 * width is too small for both.
 */
const Amount = ({ label, text, color }: { label: string; text: string; color?: string }) => (
  <View>
    <Text>{label}</Text>
    <Text bold middle color={color}>
      {text}
    </Text>
  </View>
);
