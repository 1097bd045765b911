import type { CartItem } from '../../types/cart';
import type { Coupon } from '../../types/coupons';
import { isOn, readAmount, toCents } from '../../utils/amounts';
import { isStandingCoupon } from './linePrice';

/** Whether the company pays a part of the line if the buyer wants it to. */
export const canBeSubsidised = (line: CartItem, coupon: Coupon | null | undefined, isDependent: boolean) =>
  !isStandingCoupon(coupon) &&
  !isDependent &&
  isOn(line.st_refund) &&
  readAmount(line.perc_co_payment_purchase) > 0;

/** Whether the company pays a part of the line: the buyer can turn the subsidy off for each line. */
export const isSubsidised = (line: CartItem, coupon: Coupon | null | undefined, isDependent: boolean) =>
  isOn(line.using_st_refund) && canBeSubsidised(line, coupon, isDependent);

/**
 * The subsidy for all units of the line, whether or not the balance is sufficient. Without `preco_discount` the company
 * pays the whole price.
 */
export const askedSubsidy = (line: CartItem, unitPrice: number) =>
  Math.max(0, unitPrice - readAmount(line.preco_discount)) * line.qtd;

/**
 * Distributes the cart's product subsidy among its lines, from the first one on, until it is used up. `productSubsidy` is
 * `totalSubsidyValue` minus `deliverySubsidyValue`.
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
