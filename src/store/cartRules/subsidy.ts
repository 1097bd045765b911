import type { CartItem } from '../../types/cart';
import type { Coupon } from '../../types/coupons';
import { isOn, readAmount, toCents } from '../../utils/amounts';
import { isStandingCoupon } from './linePrice';

/** Whether the company would pay a part of the line. */
export const canBeSubsidised = (line: CartItem, coupon: Coupon | null | undefined, isDependent: boolean) =>
  !isStandingCoupon(coupon) &&
  !isDependent &&
  isOn(line.st_refund) &&
  readAmount(line.perc_co_payment_purchase) > 0;

/** Whether it does: the buyer may turn the subsidy of a line off. */
export const isSubsidised = (line: CartItem, coupon: Coupon | null | undefined, isDependent: boolean) =>
  isOn(line.using_st_refund) && canBeSubsidised(line, coupon, isDependent);

/** What the subsidy would pay of the whole line if the balance were endless. */
export const askedSubsidy = (line: CartItem, unitPrice: number) =>
  Math.max(0, unitPrice - readAmount(line.preco_discount)) * line.qtd;

/**
 * How the cart's product subsidy falls to its lines: in their order, each takes what it asks for until nothing is
 * left. `productSubsidy` is `totalSubsidyValue` less `deliverySubsidyValue`.
 */
export function subsidyShares(
  lines: CartItem[],
  productSubsidy: number,
  coupon: Coupon | null | undefined,
  isDependent: boolean,
): number[] {
  let left = toCents(productSubsidy);
  return lines.map(line => {
    if (!isSubsidised(line, coupon, isDependent)) return 0;
    const share = Math.min(left, toCents(askedSubsidy(line, line.usedValue ?? line.vl)));
    left -= share;
    return share / 100;
  });
}
