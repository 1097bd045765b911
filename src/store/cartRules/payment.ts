import type { OrderTotals } from '../../types/checkout';
import type { Coupon } from '../../types/coupons';
import type { DeliveryType } from '../../types/delivery';
import { PaymentType, type SelectedPayment } from '../../types/payment';
import type { StoreInfo } from '../../types/store';
import type { UserRecord } from '../../types/user';
import { isOff, isOn, readAmount, roundToCents, toCents } from '../../utils/amounts';
import type { CheckoutState } from '../cart/checkout';
import { chargedDeliveryFee, deliveryCouponValue } from './deliveryFee';

/** Checks `data`, too, because a saved card may have the same id as the payroll discount. */
export const isPayroll = (payment: SelectedPayment | null | undefined) =>
  Boolean(payment && !payment.data && Number(payment.id) === PaymentType.payroll);

/** Whether the pharmacy doesn't offer the payment. Saved cards always stay chosen, because they also pay for bookings. */
export function isRuledOut(
  payment: SelectedPayment | null,
  { st_pay_pix, st_pay_delivery }: Partial<StoreInfo>,
) {
  if (!payment || payment.data) return false;
  return isOff(Number(payment.id) === PaymentType.pix ? st_pay_pix : st_pay_delivery);
}

/** Whether the pharmacy offers this number of installments at this interest. Anybody may pay at once. */
export const offersInstallments = (
  { tx_juros }: Partial<StoreInfo>,
  { installments, interestRate_redux }: Pick<CheckoutState, 'installments' | 'interestRate_redux'>,
) =>
  (installments ?? 0) <= 1 ||
  Boolean(
    tx_juros?.some(
      ({ qtd_parc, fee_perc }) =>
        Number(qtd_parc) === installments && readAmount(fee_perc) / 100 === (interestRate_redux ?? 0),
    ),
  );

/** Whether the buyer pays the delivery fee by card or Pix, because the company deducts only products from the payroll. */
export const paysFeeApart = (user: Partial<UserRecord>, payment: SelectedPayment | null) =>
  isOn(user.st_not_payroll_disc_deliv_fee) && isPayroll(payment);

type Order = {
  user: Partial<UserRecord>;
  store: Partial<StoreInfo>;
  payment: SelectedPayment | null;
  deliveryType: DeliveryType | null;
  /** What the products cost, before subsidy and coupons. */
  cartTotal: number;
  coupon: Coupon | null | undefined;
  totals: Pick<OrderTotals, 'total' | 'subsidyValue'>;
};

/** The delivery fee, minus a coupon, if it is paid separately from the payroll discount; otherwise 0. */
export function feePaidApart({
  user,
  payment,
  deliveryType,
  cartTotal,
  coupon,
}: Pick<Order, 'user' | 'payment' | 'deliveryType' | 'cartTotal' | 'coupon'>): number {
  if (!paysFeeApart(user, payment)) return 0;
  const fee = chargedDeliveryFee(deliveryType, cartTotal);
  return roundToCents(fee - deliveryCouponValue(coupon, fee, cartTotal));
}

/** The amount left for payroll discounts; negative if the limit was lowered. */
export const payrollBalance = ({ limit_discount, value_used }: Partial<StoreInfo>) =>
  roundToCents(readAmount(limit_discount) - readAmount(value_used));

/** Whether the remaining payroll discount covers the order. An order that costs nothing is always covered. */
export function hasPayrollBalance(order: Order) {
  const { store, totals } = order;
  const subsidy = isOn(store.st_single_limit) ? totals.subsidyValue : 0;
  return toCents(totals.total + subsidy - feePaidApart(order)) <= Math.max(0, toCents(payrollBalance(store)));
}

/** The cash that the buyer hands over to the courier. A buyer who needs no change pays the current total. */
export function cashFor(payment: SelectedPayment | null, total: number) {
  if (!payment || payment.data) return 0;
  return payment.isExact ? roundToCents(total) : readAmount(payment.change);
}

/** Whether the buyer has counted cash for one purchase. Its amount would be sent with the next one, too. */
export const getsChange = (payment: SelectedPayment | null) =>
  Boolean(payment && !payment.data && payment.change && !payment.isExact);

export const changeTooLow = 'O valor informado é menor que o valor total do pedido';

/** Whether the chosen payment covers the order. Cash covers it with the amount that the buyer hands over. */
export function isPaymentEnough(order: Order) {
  const { payment, totals } = order;
  if (!payment) return false;
  if (isPayroll(payment)) return hasPayrollBalance(order);
  const change = cashFor(payment, totals.total);
  return change === 0 || toCents(change) >= toCents(totals.total);
}

/** Shown to a buyer who has to pay back a subsidy, and until then can't use it, nor a payroll discount with the same limit. */
export const pendingPaymentsText = (payment: SelectedPayment | null, store: Partial<StoreInfo>) =>
  `Identificamos que você possui valores pendentes a pagar. Para continuar e realizar um novo pedido, é necessário regularizar seu débito ou não utilizar o subsídio${
    isPayroll(payment) && isOn(store.st_single_limit) ? '/desconto em folha' : ''
  }. Por favor, verifique a seção de "Minha Carteira" para mais informações.`;
