import dayjs from 'dayjs';
import type { OrderPaymentInfo } from '../../../types/orders';
import { PaymentType } from '../../../types/payment';

const DAY_MS = 86_400_000;

/** A delivery fee that is paid apart from its order. */
export const isDeliveryFee = ({ origin_type }: { origin_type?: string | null }) =>
  origin_type === 'OTHER_PAYMENT';

/** The page on which a pending payment can be made. */
export function paymentPageOf(info: OrderPaymentInfo): 'pix' | 'slip' | 'deliveryFee' | 'choose' {
  const type = Number(info.brand_tp_payment_id);
  if (type === PaymentType.pix) return 'pix';
  if (type === PaymentType.card && isDeliveryFee(info)) return 'deliveryFee';
  // Nobody can pay these from outside: the change to a card or to payroll was begun, and refused half-way.
  if ((type === PaymentType.card || type === PaymentType.payroll) && !isDeliveryFee(info)) return 'choose';
  return 'slip';
}

/** Banks take a code for one more day; that of a delivery fee lasts. */
export const isExpired = (info: OrderPaymentInfo, now = Date.now()) =>
  !isDeliveryFee(info) && now > dayjs(info.dt_due_date ?? null).valueOf() + DAY_MS;
