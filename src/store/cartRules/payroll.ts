import { PaymentType, type SelectedPayment } from '../../types/payment';
import type { StoreInfo } from '../../types/store';
import type { UserRecord } from '../../types/user';
import { isOn, readAmount, toCents } from '../../utils/amounts';

/** The company's balance pays, and takes it from the salary. */
export const isPayroll = (payment: SelectedPayment | null | undefined) =>
  Boolean(payment && !payment.data && Number(payment.id) === PaymentType.payroll);

/** The company lets only the products go on the payroll: the delivery fee is paid by Pix or card. */
export const paysFeeApart = (user: Partial<UserRecord>, payment: SelectedPayment | null | undefined) =>
  isOn(user.st_not_payroll_disc_deliv_fee) && isPayroll(payment);

/** What is left to spend on the payroll, in reais; below 0 when the limit was lowered. */
export const payrollBalance = (store: Partial<StoreInfo>) =>
  (toCents(readAmount(store.limit_discount)) - toCents(readAmount(store.value_used))) / 100;

type Purchase = {
  total: number;
  subsidyValue?: number;
  /** The delivery fee charged by other means; see `paysFeeApart`. */
  feePaidApart?: number;
};

/** Whether the balance covers the purchase. With a single limit the subsidy is taken from it too. */
export function coversPurchase(
  store: Partial<StoreInfo>,
  { total, subsidyValue = 0, feePaidApart = 0 }: Purchase,
) {
  const needed = isOn(store.st_single_limit) ? total + subsidyValue - feePaidApart : total;
  return toCents(needed) <= Math.max(0, toCents(payrollBalance(store)));
}
