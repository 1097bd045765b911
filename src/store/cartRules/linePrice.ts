import type { CartItem } from '../../types/cart';
import type { Coupon } from '../../types/coupons';
import type { Numeric } from '../../types/values';
import { isOn, readAmount } from '../../utils/amounts';
import { readTiers } from './labTiers';

/** A line of the cart, or of an order that the pharmacy changed; only the latter has a `vl_origin`. */
export type PricedLine = Pick<CartItem, 'vl' | 'qtd' | 'json_pbm' | 'st_refund' | 'using_st_refund'> & {
  vl_origin?: Numeric | null;
};

/** The amount minus the percentage, in whole cents. */
export const getPercentage = (amount: Numeric, percentage: Numeric) =>
  Number(((Number(amount) * (100 - Number(percentage))) / 100).toFixed(2));

/** Whether the coupon takes a percentage off everything the user buys, which rules out the company subsidy. */
export const isStandingCoupon = (coupon: Coupon | null | undefined) => coupon?.tp_use_coupon === 'B';

export const usesSubsidy = (line: Pick<CartItem, 'st_refund' | 'using_st_refund'>) =>
  isOn(line.st_refund) && isOn(line.using_st_refund);

/**
 * Unit price of a line. `consent`: the user shares the CPF for laboratory discounts. `pbm`: these discounts apply to the
 * line, even if its quantity lies between two tiers and so keeps the base price.
 */
export function getValue(line: PricedLine, consent: boolean): { value: number; pbm: boolean } {
  const tiers = readTiers(line);
  const last = tiers.at(-1);
  if (!last) return { value: readAmount(line.vl), pbm: false };
  const base = readAmount(line.vl_origin) || readAmount(line.vl);
  if (usesSubsidy(line) || !consent) return { value: base, pbm: false };
  const tier = tiers.find(({ q }) => q === line.qtd) ?? (line.qtd > last.q ? last : undefined);
  return { value: tier?.v || base, pbm: true };
}

/** `realValue`: unit price; `usedValue`: the same after a standing coupon, which is what the user is charged. */
export function priceLine(line: PricedLine, consent: boolean, coupon: Coupon | null | undefined) {
  const { value: realValue, pbm } = getValue(line, consent);
  const usedValue = isStandingCoupon(coupon)
    ? getPercentage(realValue, coupon?.coupon_value ?? 0)
    : realValue;
  return { realValue, usedValue, pbm };
}

/** Sets the prices of the lines. A line whose price is unchanged stays the same record, so that it isn't drawn again. */
export const priceLines = (lines: CartItem[], consent: boolean, coupon: Coupon | null): CartItem[] =>
  lines.map(line => {
    const { realValue, usedValue } = priceLine(line, consent, coupon);
    const isPriced = line.realValue === realValue && line.usedValue === usedValue;
    return isPriced ? line : { ...line, realValue, usedValue };
  });
