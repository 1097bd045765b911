/*
 * Draws a card for the coupon in the cart state, with the list of coupons in a modal behind it.
 * The coupon comes from the store, but the total and the subsidy come from the caller, so they
 * must belong to the same cart. The list receives only a function that closes the modal; the card
 * shows another coupon once the store holds one.
 */
import { useState } from 'react';
import { SafeAreaModal } from '../../../components/dialogs/SafeAreaModal';
import { AppHeader } from '../../../components/headers/AppHeader';
import { CouponIcon } from '../../../components/illustrations/CouponIcon';
import { appTheme } from '../../../components/theme';
import { ArrowButton, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { useAppSelector } from '../../../store';
import { isStandingCoupon } from '../../../store/cartRules/linePrice';
import { readAmount } from '../../../utils/amounts';
import { CouponList } from '../../coupons/shared/CouponList';
import { cardTitle } from '../../coupons/shared/couponWording';
import { CardView, TitleBig } from './cartStyles';
import { couponTerms } from './couponTerms';

/**
 * Without `subsidyValue` the subsidy counts as 0 and doesn't hide the card.
 */
type Props = { isCompounded?: boolean; cartTotal: number; subsidyValue?: number };

/** The coupon that the purchase uses. A press opens the list of coupons to choose another one. */
export function CartCouponCard({ isCompounded = false, cartTotal, subsidyValue = 0 }: Props) {
  const coupon = useAppSelector(state => state.cart.coupon);
  // This hook has to stay above the early return, since React needs the same hooks in the same
  // order on every render.
  const [isChoosing, setChoosing] = useState(false);
  const close = () => setChoosing(false);
  // The prices already include a standing coupon, and with a subsidy no coupon takes anything off the products.
  if (!coupon || isStandingCoupon(coupon) || subsidyValue > 0) return null;

  // Reaching the minimum exactly is enough: with a minimum of 50, a total of 50 makes the coupon
  // usable and 49.90 doesn't. The result only dims the icon and the title. The card can still be
  // pressed, so the buyer can always get to the list and choose another coupon.
  const isUsable = !coupon.no_coupon && cartTotal >= readAmount(coupon.min_price);
  return (
    <View>
      <TitleBig accessibilityRole="header">Cupons</TitleBig>
      <TouchableOpacity onPress={() => setChoosing(true)}>
        <CardView style={{ marginHorizontal: 20 }}>
          <View row alignItems="center" gap={12}>
            <CouponIcon width={36} height={36} opacity={isUsable ? 1 : 0.6} />
            <View flex={1}>
              <Text bold color={isUsable ? appTheme.black : appTheme.dimGray}>
                {coupon.no_coupon ? 'Cupom não selecionado' : cardTitle(coupon)}
              </Text>
              {!coupon.no_coupon && (
                <Text mediumTiny color={appTheme.dimGray} mt="5px">
                  {couponTerms(coupon)}
                </Text>
              )}
            </View>
            <ArrowButton size={16} color={appTheme.gray48} />
          </View>
        </CardView>
      </TouchableOpacity>
      <SafeAreaModal
        visible={isChoosing}
        animationType="slide"
        accessibilityLabel="Cupons"
        onRequestClose={close}
      >
        <AppHeader back modal customText="CUPONS" customTextCenter leftFunc={close} />
        <CouponList isCompounded={isCompounded} select={close} actives={1} onCart type="V" />
      </SafeAreaModal>
    </View>
  );
}
