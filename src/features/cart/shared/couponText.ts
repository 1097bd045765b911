/*
 * Words a coupon for display, as a name made from its type and value and as terms made from its
 * limits.
 */
import type { Coupon } from '../../../types/coupons';
import { readAmount } from '../../../utils/amounts';
import { formatMoney } from '../../../utils/formatMoney';

const kinds: Record<string, string> = {
  E: 'isenção da taxa de entrega',
  S: 'isenção da taxa de serviço',
  B: 'brinde!',
};

/** What the coupon is, and on which terms. */
export function couponText(coupon: Coupon): { name: string; terms: string } {
  if (coupon.no_coupon) return { name: 'Cupom não selecionado', terms: '' };
  const { coupon_type: type = '', coupon_value, max_price } = coupon;
  const percentage = `${String(Number(coupon_value)).replace('.', ',')}% de desconto`;
  // Type V is an amount, and the types in `kinds` have fixed words; what remains reads as a
  // percentage.
  const value = type === 'V' ? formatMoney(coupon_value) : (kinds[type] ?? percentage);
  // Left empty without a maximum, so that `filter` below drops both sentences that mention it.
  const maximum = readAmount(max_price) > 0 ? formatMoney(max_price) : '';
  return {
    name: `Cupom de ${value}`,
    terms: [
      `Para compras a partir de ${formatMoney(coupon.min_price)}.`,
      maximum && type === 'E' && `Isenção para taxas de até ${maximum}.`,
      maximum && `Desconto máximo de ${maximum}.`,
    ]
      .filter(Boolean)
      .join(' '),
  };
}
