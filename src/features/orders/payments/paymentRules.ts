import dayjs from 'dayjs';
import type { OrderPaymentInfo } from '../../../types/orders';
import { PaymentType } from '../../../types/payment';

const DAY_MS = 86_400_000;

/** Whether the payment is for a delivery fee, which is paid separately from its order. */
export const isDeliveryFee = ({ origin_type }: { origin_type?: string | null }) =>
  origin_type === 'OTHER_PAYMENT';

/** The page on which a pending payment can be made. */
export function paymentPageOf(info: OrderPaymentInfo): 'pix' | 'slip' | 'deliveryFee' | 'choose' {
  const type = Number(info.brand_tp_payment_id);
  if (type === PaymentType.pix) return 'pix';
  if (type === PaymentType.card && isDeliveryFee(info)) return 'deliveryFee';
  // A change to a card or to payroll was refused at its second step: the user has to choose a payment again.
  if ((type === PaymentType.card || type === PaymentType.payroll) && !isDeliveryFee(info)) return 'choose';
  return 'slip';
}

/** Banks accept a Pix code until one day after its due date. The code of a delivery fee doesn't expire. */
export const isExpired = (info: OrderPaymentInfo, now = Date.now()) =>
  !isDeliveryFee(info) && now > dayjs(info.dt_due_date ?? null).valueOf() + DAY_MS;
