import type { CartItem, CartTotals } from '../../types/cart';
import type { Coupon } from '../../types/coupons';
import type { DeliveryType } from '../../types/delivery';
import type { UserRecord } from '../../types/user';
import type { Numeric } from '../../types/values';
import { isOn, readAmount, roundToCents } from '../../utils/amounts';
import { checkOrder } from './checkOrder';
import { calculateDeliverySubsidy } from './deliveryFee';
import { isStandingCoupon } from './linePrice';

type Purchase = {
  lines: CartItem[];
  /** The user shares the CPF for laboratory discounts. */
  consent: boolean;
  coupon: Coupon | null;
  deliveryType: DeliveryType | null;
  user: Partial<UserRecord>;
  /** What is left of the company subsidy. */
  freeBalance: Numeric | null | undefined;
  useSubsidyForDelivery: boolean;
};

/**
 * The cart's totals. The subsidy balance pays for products first, then for the delivery. Rounded to cents, because a tiny
 * negative amount would be shown with a minus sign.
 */
export function cartTotals({
  lines,
  consent,
  coupon,
  deliveryType,
  user,
  freeBalance,
  useSubsidyForDelivery,
}: Purchase): CartTotals {
  const { total, ...check } = checkOrder(lines, consent, coupon, isOn(user.st_dependent));
  const free = readAmount(freeBalance);
  const productSubsidy = Math.min(check.totalSubsidyValue, free);
  const paysDelivery =
    lines.length > 0 &&
    !isStandingCoupon(coupon) &&
    isOn(user.st_delivery_fee_with_subsidy_balance) &&
    !isOn(user.st_company_delivery_fee) &&
    useSubsidyForDelivery;
  const left = free - productSubsidy;
  const deliverySubsidy = calculateDeliverySubsidy(paysDelivery, deliveryType, left, {
    cartTotal: total,
    coupon,
  });
  return {
    ...check,
    cartTotal: roundToCents(total),
    economy: roundToCents(check.economy),
    totalSubsidyValue: roundToCents(productSubsidy + deliverySubsidy),
    deliverySubsidyValue: roundToCents(deliverySubsidy),
    cartSize: lines.length,
  };
}
