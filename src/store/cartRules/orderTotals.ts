import type { CheckoutInput, OrderTotals } from '../../types/checkout';
import type { Coupon } from '../../types/coupons';
import type { ServiceFeeBand, StoreInfo } from '../../types/store';
import type { Numeric } from '../../types/values';
import { readAmount, roundToCents, toCents } from '../../utils/amounts';
import { chargedDeliveryFee, deliveryCouponValue } from './deliveryFee';
import { isStandingCoupon } from './linePrice';

/** Two decimals of the exact double, so 2.675, stored a little below, gives 2.67; `roundToCents` gives 2.68. */
const toDecimals = (amount: number) => Number(amount.toFixed(2));

/** The coupon, or null if it isn't one of these types or the cart doesn't reach its minimum. */
function applicable(coupon: Coupon | null, types: string, isReached: boolean) {
  const applies =
    coupon && !coupon.no_coupon && coupon.tp_use_coupon === 'A' && isReached && coupon.coupon_type;
  return applies && types.includes(applies) ? coupon : null;
}

/** The coupon's discount, limited to its maximum if it has one. */
const upToMaximum = (amount: number, { max_price }: Coupon): Numeric => {
  const maximum = readAmount(max_price);
  return maximum > 0 && amount > maximum ? (max_price as Numeric) : amount;
};

function serviceFee({ tx_service, tx_min_value, tx_max_value }: Partial<StoreInfo>, net: number) {
  const bands: ServiceFeeBand[] = Array.isArray(tx_service) ? tx_service : [];
  const band = bands.find(({ total_value }) => readAmount(total_value) >= net);
  if (!band) return 0;
  const fee = toDecimals((net * readAmount(band.fee_perc)) / 100) + readAmount(band.fee_fixed);
  const [least, most] = [readAmount(tx_min_value), readAmount(tx_max_value)];
  if (fee === 0) return 0;
  if (least && fee < least) return least;
  return most && fee > most ? most : fee;
}

/**
 * The amounts of the checkout. Together with a subsidy, only coupons for the delivery or service fee apply, but none with an
 * amount, a percentage or a gift.
 */
export function buyLogic({
  store,
  coupon,
  delivery_fee,
  vl_min_amount_free_shipping,
  cartTotal,
  interestRate_redux,
  installments,
  isCardPayment,
  useCoupon = false,
  totalSubsidyValue = 0,
  subsidyUsed = 0,
}: CheckoutInput): OrderTotals {
  const rate = interestRate_redux ?? 0;
  const count = installments ?? 0;
  const subsidyValue = Math.min(
    readAmount(totalSubsidyValue),
    readAmount(store.vl_refund_free) + readAmount(subsidyUsed),
  );
  let net = isStandingCoupon(coupon) ? cartTotal : cartTotal - toDecimals(subsidyValue);
  let coupomValue: Numeric = 0;
  let presentProducts: OrderTotals['presentProducts'] = [];

  const reachesMinimum = cartTotal >= readAmount(coupon?.min_price);
  const onProducts = subsidyValue === 0 ? applicable(coupon, 'VPB', reachesMinimum || useCoupon) : null;
  if (onProducts) {
    const value = readAmount(onProducts.coupon_value);
    if (onProducts.coupon_type === 'B') {
      presentProducts = onProducts.brindes?.prod ?? [];
      coupomValue = value.toFixed(2);
    } else {
      coupomValue =
        onProducts.coupon_type === 'V' ? value : upToMaximum((cartTotal * value) / 100, onProducts);
      net -= toDecimals(Number(coupomValue));
    }
  }

  const fee = serviceFee(store, net);
  const tax = fee * (1 + rate);
  const waivesFee = applicable(coupon, 'S', reachesMinimum);
  if (waivesFee) coupomValue = tax * (1 + rate);

  const delivery_tx = chargedDeliveryFee({ delivery_fee, vl_min_amount_free_shipping }, cartTotal);
  const waivedDelivery = deliveryCouponValue(coupon, delivery_tx, cartTotal);
  if (waivedDelivery) {
    coupomValue = waivedDelivery;
    net -= toDecimals(waivedDelivery);
  }

  const totalForInstallment = net + (waivesFee ? 0 : fee) + delivery_tx;
  const interest = Math.max(0, totalForInstallment) * rate * count;
  const totalWithFee = roundToCents(totalForInstallment + interest);
  const paysInterest = isCardPayment && count > 1 && rate !== 0;
  const total = paysInterest ? totalWithFee : totalForInstallment;
  return {
    // Negative if a coupon is worth more than the order, and a tiny rounding error if the subsidy pays everything.
    total: toCents(total) > 0 ? total : 0,
    tax,
    presentProducts,
    coupomValue,
    totalWithFee,
    totalForInstallment,
    tx_deliv_juros: delivery_tx * (1 + rate),
    delivery_tx,
    juros: roundToCents(interest),
    subsidyValue,
  };
}
