import type { ClubPlan, ClubSignature } from '../../types/club';
import type { Numeric } from '../../types/values';
import { readAmount } from '../../utils/amounts';
import { amountToPay, formatMoney } from '../../utils/formatMoney';

/** A pet's name for comparisons: the service may store it without a blank at its end, or with other capitals. */
export const plainName = (name?: string | null) => (name ?? '').trim().toLowerCase();

type Priced = Partial<
  Pick<ClubPlan, 'productValue' | 'full_product_value'> & Pick<ClubSignature, 'totalValue'>
>;

export const planPrice = ({ productValue, totalValue }: Priced) =>
  readAmount(productValue) || readAmount(totalValue);

/** The price for people to read. A plan may cost nothing, so only a missing price is "R$ -". */
export function planPriceText(plan: Priced): string {
  const isZero = (price?: Numeric) => /^0[0.,]*$/.test(String(price));
  const isFree = !planPrice(plan) && [plan.productValue, plan.totalValue].some(isZero);
  return isFree ? formatMoney(0) : amountToPay(planPrice(plan));
}

/** The price before the club's discount, to be struck through; false without a discount. */
export function verifyFullValue(plan: Priced): number | false {
  const full = readAmount(plan.full_product_value);
  return full > planPrice(plan) && full;
}

/** The last day that every month has. */
const LAST_BILLING_DAY = 28;

/** The day of the month on which a plan signed today is charged. */
export const verifyDate = (today = new Date()) => Math.min(today.getDate(), LAST_BILLING_DAY);

export const billingMessage = (today = new Date()) =>
  today.getDate() > LAST_BILLING_DAY ? `A data da sua cobrança será todo dia ${LAST_BILLING_DAY}` : '';
