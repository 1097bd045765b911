import type { HealthBookingRequest } from '../../../types/bookings';
import type { Coupon } from '../../../types/coupons';
import type { InstallmentRate } from '../../../types/store';
import type { Numeric } from '../../../types/values';
import { readAmount, toCents } from '../../../utils/amounts';
import { installmentsDTO } from '../../payment/shared/installments';

/** In how many instalments, and their interest as a fraction; both 0 until chosen. */
type Plan = { count: number; rate: number };

type Purchase = {
  price: Numeric;
  /** What the visit to the chosen address costs. */
  fee?: Numeric | null;
  coupon: Coupon | null;
  /** The choice may be of an earlier offer: it counts only while the plans offered here hold it. */
  plan: Plan;
  rates: InstallmentRate[];
  /** The least that an instalment may be. */
  minInstallment: number;
  /** The plans are worked out from the price alone, as those of consultations are. */
  plansOnPrice?: boolean;
};

/** What a booking costs, in reais and not rounded. */
export interface BookingPrice {
  subTotal: number;
  /** Missing when there is none; that of a free visit, sent as "0.00", is 0. */
  fee?: number;
  /** May be more than was to be paid. */
  discount: number;
  /** Shown and charged. */
  total: number;
  /** What the plans on offer are worked out from. */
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

/** The interest counts once, however many instalments there are. */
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

/** As the booking sends them. The total holds the interest already, and the instalment counts it again. */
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
