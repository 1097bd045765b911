/*
 * Renders the bottom sheet in which the user picks a coupon and a payment and confirms the price
 * of a quote. Address, payment and coupon are read from the Redux store, and quoteTotal turns the
 * coupon and the two amounts in the props into the figures shown. The owner opens the sheet
 * through the ref. Confirming checks the address, then the payment, then the payroll rules, and
 * hands the settled figures to onRequestClose only if nothing stands in the way.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { Animation } from '../../../components/Animation';
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { BottomSheet, type SheetHandle } from '../../../components/dialogs/BottomSheet';
import { images } from '../../../components/images';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import { showAlert } from '../../../platform/alert';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { isStandingCoupon } from '../../../store/cartRules/linePrice';
import { isPayroll, payrollBalance } from '../../../store/cartRules/payment';
import type { StoreInfo } from '../../../types/store';
import { isOn, toCents } from '../../../utils/amounts';
import { CartCouponCard } from '../../cart/shared/CartCouponCard';
import { Divisor } from '../../cart/shared/cartStyles';
import { PaymentSection } from '../../payment/shared/PaymentSection';
import { PriceRow } from '../../payment/shared/PriceRow';
import { quoteTotal } from './quoteTotal';

type Props = {
  reference: Ref<SheetHandle>;
  /** Called when a valid choice is confirmed. The sheet stays open until the caller closes it. */
  onRequestClose: (total: number, discount: number, couponId: number | null) => void;
  /**
   * Used for the payroll rules here and passed on to PaymentSection.
   */
  store: Partial<StoreInfo>;
  /** Includes the delivery fee. */
  total: number;
  /**
   * Already part of total, so it must not be added again. It is needed apart for the coupon's
   * minimum and for coupons that pay for the delivery.
   */
  delivery_fee: number;
};

/** Asks how to pay the quote of a compounded medicine. Uses the coupon and the payment of the cart. */
export function CompoundCart({ reference, onRequestClose, store, total, delivery_fee }: Props) {
  const dispatch = useAppDispatch();
  const { width, height } = useWindowDimensions();
  const { delivery, my_card: payment } = useAppSelector(state => state.persistedCart);
  const coupon = useAppSelector(state => state.cart.coupon);
  const sheet = useRef<SheetHandle>(null);
  // Opens or closes the choice of payment inside PaymentSection. It is null until that section has
  // handed its function over.
  const chooseCard = useRef<(isOpen: boolean) => void>(null);
  // The owner gets this handle instead of the inner sheet's own, so that opening cannot skip the
  // check of the coupon.
  useImperativeHandle(reference, () => ({
    open: () => {
      // The coupon may have been used since it was loaded.
      dispatch(CartActions.validateCoupon());
      sheet.current?.open();
    },
    close: () => sheet.current?.close(),
  }));

  // Worked out anew at each render, so when the check drops the coupon or the user picks another,
  // the rows below and the confirmed amounts change together.
  const settled = quoteTotal(coupon, total, delivery_fee);
  // Stops at the first obstacle, so the user sees one message at a time and the sheet stays open
  // for a correction.
  const confirm = () => {
    if (!delivery) return showAlert('Saluvia', 'Selecione um endereço para entrega');
    if (!payment) return showAlert('Saluvia', 'Selecione uma forma de pagamento');
    // Gets the total before the coupon on purpose. With a total of 110, a coupon of 15 and a
    // balance of 100, payroll is refused although 95 would be left to pay. Other payments skip
    // this check.
    const obstacle = isPayroll(payment) && payrollObstacle(store, total);
    if (obstacle) {
      // Closing the message leads straight to the choice of another payment.
      return showAlert('Saluvia', obstacle, [{ text: 'OK', onPress: () => chooseCard.current?.(true) }]);
    }
    onRequestClose(settled.total, settled.discount, settled.couponId);
  };

  return (
    <BottomSheet
      ref={sheet}
      height={height * 0.75}
      dragFromTopOnly
      label="Confirme forma de pagamento"
      style={{ borderTopLeftRadius: 20, borderTopRightRadius: 20 }}
    >
      <ScrollView flex={1}>
        <Animation
          source={images.awaiting_confirmation}
          style={{ width: 80, height: 80, alignSelf: 'center' }}
        />
        <Text subtitle bold center mx="40px" mb="20px" accessibilityRole="header">
          Confirme forma de pagamento
        </Text>
        {coupon && !isStandingCoupon(coupon) && (
          <Text big m="20px" color={appTheme.gray48} style={{ fontFamily: appTheme.MontserratExtraBold }}>
            Cupom
          </Text>
        )}
        {/* The coupon's minimum price excludes the delivery fee. */}
        <CartCouponCard isCompounded cartTotal={total - delivery_fee} />
        <PaymentSection
          store={store}
          total={total}
          paid={settled.total}
          chooseCard={open => {
            // Kept in a ref because nothing shown depends on it, so storing it causes no further
            // render.
            chooseCard.current = open;
          }}
        />
        <Divisor />
        <PriceRow label="Cupom" value={settled.discount} discount />
        <PriceRow label="Valor total" value={settled.total} big alwaysShow />
        <View alignItems="center" my="20px">
          <BtnGradientDefault
            btnLabel="Confirmar"
            onPress={confirm}
            btnSize={{ width: width * 0.8, minHeight: 43 }}
            btnRadius={{ borderRadius: 8 }}
            btnTextSize={{ fontSize: 18 }}
          />
          <UnderlineBtn
            btnLabel="Cancelar"
            size={17}
            textColor={appTheme.gray44}
            onPress={() => sheet.current?.close()}
          />
        </View>
      </ScrollView>
    </BottomSheet>
  );
}

/** Why the order can't be paid by payroll discount. The balance must cover the price before the coupon. */
function payrollObstacle(store: Partial<StoreInfo>, total: number) {
  // Compared in cents, so that fractions left by decimal arithmetic do not decide. A balance equal
  // to the total is enough.
  if (toCents(payrollBalance(store)) < toCents(total)) {
    return 'Saldo insuficiente! Por favor, altere sua forma de pagamento';
  }
  // Comes second, so a user whose balance is too low is told about the balance first. Without an
  // obstacle the function returns undefined and confirm goes on.
  if (isOn(store.st_payroll_discount_medicine_only)) {
    return 'Não é possível realizar a compra de produto manipulado com desconto em folha';
  }
}
