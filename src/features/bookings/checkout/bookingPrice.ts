import type { HealthBookingRequest } from '../../../types/bookings';
import type { Coupon } from '../../../types/coupons';
import type { InstallmentRate } from '../../../types/store';
import type { Numeric } from '../../../types/values';
import { readAmount, toCents } from '../../../utils/amounts';
import { installmentsDTO } from '../../payment/shared/installments';

/** The number of instalments, and their interest as a fraction; both 0 until chosen. */
type Plan = { count: number; rate: number };

type Purchase = {
  price: Numeric;
  /** The price of a visit to the chosen address. */
  fee?: Numeric | null;
  coupon: Coupon | null;
  /** The chosen plan. It may be from an earlier offer, and is ignored if this offer doesn't have it. */
  plan: Plan;
  rates: InstallmentRate[];
  /** The smallest amount of an instalment. */
  minInstallment: number;
  /** Calculates the plans from the price alone, as for consultations. */
  plansOnPrice?: boolean;
};

/** What a booking costs, in reais and not rounded. */
export interface BookingPrice {
  subTotal: number;
  /** `undefined` without a visit; 0 for a free visit, sent as "0.00". */
  fee?: number;
  /** May be more than the price. */
  discount: number;
  /** The amount that is shown and charged. */
  total: number;
  /** The amount from which the offered plans are calculated. */
  forPlans: number;
  plan: Plan;
}

export function bookingPrice(purchase: Purchase): BookingPrice {
  const { plan, rates, minInstallment } = purchase;
  const price = priceWith(plan, purchase);
  const isOffered = installmentsDTO(rates, price.forPlans, minInstallment).some(
    ({ installmentsQuantity, interestRate }) =>
      installmentsQuantity === plan.count && interestRate === plan.rate,
  );
  return isOffered ? price : priceWith({ count: 0, rate: 0 }, purchase);
}

/** The interest is added once, whatever the number of instalments. */
function priceWith(plan: Plan, { price, fee, coupon, plansOnPrice }: Purchase): BookingPrice {
  const subTotal = readAmount(price);
  const base = subTotal + readAmount(fee);
  const withInterest = base * (1 + plan.rate);
  const discount = discountOf(coupon, withInterest);
  return {
    subTotal,
    fee: fee ? readAmount(fee) : undefined,
    discount,
    total: Math.max(0, withInterest - discount),
    forPlans: plansOnPrice ? subTotal : Math.max(0, base - discount),
    plan,
  };
}

function discountOf(coupon: Coupon | null, total: number) {
  if (!coupon || coupon.no_coupon || toCents(total) < toCents(readAmount(coupon.min_price))) return 0;
  const value = readAmount(coupon.coupon_value);
  if (coupon.coupon_type === 'V') return value;
  if (coupon.coupon_type !== 'P') return 0;
  return Math.min((total * value) / 100, readAmount(coupon.max_price) || Number.POSITIVE_INFINITY);
}

type Amounts = Pick<
  HealthBookingRequest,
  | 'value'
  | 'coupon_id'
  | 'discount_value'
  | 'total_installment'
  | 'value_installment_fee'
  | 'perc_installment_fee'
>;

/** The amounts in the booking's request. `value` includes the interest, and `value_installment_fee` adds it again. */
export const bookingAmounts = (
  { total, discount, plan: { count, rate } }: BookingPrice,
  coupon: Coupon | null,
): Amounts => ({
  value: total,
  coupon_id: (discount && coupon?.id) || 0,
  discount_value: discount,
  total_installment: count,
  value_installment_fee: count ? (total * (1 + rate)) / count : null,
  perc_installment_fee: rate * 100,
});
