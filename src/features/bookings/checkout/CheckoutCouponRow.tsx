import { useState } from 'react';
import { SafeAreaModal } from '../../../components/dialogs/SafeAreaModal';
import { AppHeader } from '../../../components/headers/AppHeader';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { CouponKind } from '../../../store/cartRules/couponChoice';
import type { Coupon } from '../../../types/coupons';
import { CouponList } from '../../coupons/shared/CouponList';
import { couponValueText } from '../../coupons/shared/couponWording';
import { PriceRow } from '../../payment/shared/PriceRow';

type Props = {
  /** The coupon chosen for this kind of booking; `no_coupon` if the user wants none, null if there are no coupons. */
  coupon: Coupon | null;
  type: CouponKind;
  /** Shown above the coupon; omitted if the checkout itself shows it. */
  subTotal?: number;
  /** Called when the list of coupons closes, since the chosen one may no longer be in it. */
  onClose: () => void;
};

/** The coupon that a booking uses, with a button to change it. */
export function CheckoutCouponRow({ coupon, type, subTotal, onClose }: Props) {
  const [isChoosing, setChoosing] = useState(false);
  const close = () => {
    setChoosing(false);
    onClose();
  };
  if (!coupon) return null;
  return (
    <View>
      {subTotal !== undefined && (
        <PriceRow label="Subtotal" value={subTotal} color={appTheme.grey60} alwaysShow />
      )}
      <View row alignItems="center" gap={10} mx="20px" mt="10px">
        <Text flex={1}>
          {coupon.no_coupon ? 'Cupom não selecionado' : `Cupom de ${couponValueText(coupon, 'brinde!')}`}
        </Text>
        <TouchableOpacity
          minHeight={24}
          justifyContent="center"
          accessibilityLabel="Trocar cupom"
          onPress={() => setChoosing(true)}
        >
          <Text bold color={appTheme.blue}>
            Trocar
          </Text>
        </TouchableOpacity>
      </View>
      <SafeAreaModal
        visible={isChoosing}
        animationType="slide"
        accessibilityLabel="Cupons"
        onRequestClose={close}
      >
        <AppHeader back modal customText="CUPONS" customTextCenter leftFunc={close} />
        <CouponList actives={1} onCart={1} type={type} select={close} />
      </SafeAreaModal>
    </View>
  );
}
