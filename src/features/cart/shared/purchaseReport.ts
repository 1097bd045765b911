import type { Purchase } from '../../../types/checkout';

const paymentKind = ({ payment }: Purchase) => {
  if (!payment) return null;
  return payment.data ? 'card' : { id: payment.id, name: payment.name };
};

/** The purchase as error reports and usage events may hold it: without the buyer's identity and payment data. */
export const withoutPersonalData = (purchase: Purchase) => ({
  cart: purchase.cart.map(({ employee_name: _, ...line }) => line),
  delivery: {
    type: purchase.delivery.type,
    id: purchase.delivery.id,
    address_id: purchase.delivery.address_id,
    pid: purchase.delivery.pid,
  },
  payment: paymentKind(purchase),
  totalPrice: purchase.totalPrice,
  prescriptions: purchase.prescriptions?.list.map(({ type }) => type ?? 'photo') ?? null,
  // The other fields of `store` include the buyer's balances.
  store: { id: purchase.store.id },
  tax: purchase.tax,
  parc: purchase.parc,
  fee_percent: purchase.fee_percent,
  juros: purchase.juros,
  coupomValue: purchase.coupomValue,
  coupon: purchase.coupon,
  requestId: purchase.requestId,
  obs: Boolean(purchase.obs),
  total_economy: purchase.total_economy,
  deliveryType: purchase.deliveryType,
  isScheduled: purchase.isScheduled,
  scheduledPeriod: purchase.scheduledPeriod,
  scheduledDay: purchase.scheduledDay,
  checkLab: purchase.checkLab,
});
