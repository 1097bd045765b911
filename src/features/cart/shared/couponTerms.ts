/*
 * Joins a coupon's conditions into Portuguese sentences, starting with the minimum purchase.
 */
import type { Coupon } from '../../../types/coupons';
import { readAmount } from '../../../utils/amounts';
import { formatMoney } from '../../../utils/formatMoney';

/** The coupon's minimum purchase and maximum discount, in words. */
export function couponTerms({ coupon_type, min_price, max_price }: Coupon): string {
  const terms = `Para compras a partir de ${formatMoney(min_price)}.`;
  // A maximum that reads as zero sets no limit, so neither sentence about it is added.
  if (!readAmount(max_price)) return terms;
  const maximum = formatMoney(max_price);
  const ofFee = coupon_type === 'E' ? ` Isenção para taxas de até ${maximum}.` : '';
  return `${terms}${ofFee} Desconto máximo de ${maximum}.`;
}
