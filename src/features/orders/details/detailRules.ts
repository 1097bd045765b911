/*
 * Turns an order into what its detail page shows: an animation, dated lines, item prices, cost
 * rows and the total, along with the conditions for prescriptions and negotiation. The functions
 * keep no state and read amounts through `readAmount`, since these may arrive as texts. A coupon
 * of type 'B' is dealt with in `priceOf` and any other in `valueRows`, so the two must agree, or a
 * discount shows twice or not at all.
 */
import type { images } from '../../../components/images';
import { getPercentage } from '../../../store/cartRules/linePrice';
import { type Order, type OrderProduct, OrderStatus } from '../../../types/orders';
import type { Numeric } from '../../../types/values';
import { isOn, readAmount } from '../../../utils/amounts';
import { readableDate } from '../../../utils/dates';
import { formatMoney } from '../../../utils/formatMoney';
import { hasStatus } from '../status/statusRules';

type Playing = { animation: keyof typeof images & string; width: number; height: number; once?: boolean };

const small = { width: 50, height: 50 };
const middle = { width: 80, height: 80 };
const high = { width: 80, height: 100 };

/**
 * `as const satisfies` checks the entries yet keeps their exact types. An entry must leave `once`
 * out to loop: `StatusAnimation` tests whether the key is there, so `once: false` would still play
 * a single time.
 */
const animations = {
  [OrderStatus.placed]: { animation: 'cart_animation', ...small },
  [OrderStatus.confirmed]: { animation: 'confirm_order', ...small },
  [OrderStatus.cancelled]: { animation: 'cancelled', ...small, once: true },
  [OrderStatus.inLocker]: { animation: 'lock_blue', ...high },
  [OrderStatus.changed]: { animation: 'negotiate', ...middle },
  [OrderStatus.awaitsPayment]: { animation: 'awaiting_payment', ...high },
  [OrderStatus.paymentFailed]: { animation: 'payment_failed', ...high },
  [OrderStatus.awaitsDeposit]: { animation: 'lock_blue', ...high },
  [OrderStatus.onTheWay]: { animation: 'moving_truck', ...small },
  [OrderStatus.awaitsCollection]: { animation: 'doctor_prescription', ...middle },
  [OrderStatus.prescriptionSent]: { animation: 'doctor_prescription', ...middle },
  [OrderStatus.prescriptionInReview]: { animation: 'compounded_prescription_analysis', ...middle },
  [OrderStatus.quoteReady]: { animation: 'awaiting_confirmation', ...middle },
  [OrderStatus.compounding]: { animation: 'mortar_pestle', ...middle },
  [OrderStatus.asksSupplier]: { animation: 'time', ...middle },
} as const satisfies Record<number, Playing>;

const usual = { animation: 'completed_check', ...small, once: true } as const;

/**
 * The cast merely lets any number serve as a key. A status without an entry, NaN included, gets
 * `usual`.
 */
export const animationOf = (status: number) => animations[status as keyof typeof animations] ?? usual;

export type DateLine = { text: string; date: string; motive?: string | null };

export function prescriptionDate(order: Order): DateLine | undefined {
  const { prescription_collected_date: collected, prescription_recall_date: expected } = order;
  // Once the prescription has been collected, the expected date no longer matters, so this check
  // comes first.
  if (collected) return { text: 'Data que a receita foi recolhida', date: readableDate(collected) };
  if (expected) return { text: 'Data de previsão de recolhimento de receita', date: readableDate(expected) };
}

/** The first available date counts: postponed, delivered, expected. */
export function deliveryDate(order: Order): DateLine | undefined {
  const { new_dt_delivery: putOff, dt_delivered: delivered, ds_delivery_date: expected } = order;
  if (putOff) {
    return {
      text: 'Nova previsão de entrega',
      date: readableDate(putOff),
      motive: order.reason_delay_delivery,
    };
  }
  if (delivered) return { text: 'Data de entrega do pedido', date: readableDate(delivered) };
  if (expected) return { text: 'Previsão de entrega', date: readableDate(expected) };
}

/** A coupon for all products ("B") lowers each price; any other coupon has its own row. */
export function priceOf({ value }: OrderProduct, { tp_use_coupon, coupon_value }: Order): number {
  const price = readAmount(value);
  // A price of 10.00 with a coupon value of 15 gives 8.5. A missing coupon value takes off 0%.
  return tp_use_coupon === 'B' ? getPercentage(price, coupon_value ?? 0) : price;
}

export type ValueRow = { label: string; value: Numeric; isText?: boolean; discount?: boolean };

/** The rows of an order's costs, without the total. `PriceRow` hides amounts of 0. */
export function valueRows(order: Order): ValueRow[] {
  const money = (label: string, value?: Numeric | null) => ({ label, value: readAmount(value) });
  const text = (label: string, value?: string) => ({ label, value: value ?? '', isText: true });
  // Serves as a condition alone: a missing or zero `coupon_id` means no coupon row.
  const hasCoupon = order.coupon_id && order.tp_use_coupon !== 'B';
  // `PriceRow` would hide an amount of 0, so a coupon without one gets the text 'Brinde' under the
  // same label.
  const discount = money('Cupom utilizado', order.discount_value);
  return [
    money('Taxa de entrega', order.delivery_fee),
    ...(isOn(order.is_post_office) ? [text('Tipo de entrega', order.no_delivery_type)] : []),
    money('Taxa de serviço', order.vl_service_fee),
    ...(hasCoupon ? [discount.value ? discount : text(discount.label, 'Brinde')] : []),
    { ...money('Valor subsidiado', order.vl_partner_refund), discount: true },
    text('Pagamento', order.nm_tp_pg),
    money('Troco para', order.change_to),
  ];
}

export const totalOf = ({ vl_total, vl_service_fee }: Partial<Order>) =>
  readAmount(vl_total) + readAmount(vl_service_fee);

/** The text of an order's total. If `vl_total` is missing, the service fee alone must not look like the total. */
export const totalText = (order: Partial<Order>) =>
  order.vl_total == null ? 'R$ -' : formatMoney(totalOf(order));

export const hasPrescriptionProblem = (order: Order) => hasStatus(order, OrderStatus.prescriptionProblem);

/**
 * One of the three grounds is enough. A refused prescription counts even if the order's own flag
 * is off, so that the user still reaches it.
 */
export const showsPrescriptions = (order: Order) =>
  isOn(order.st_show_prescription) ||
  hasPrescriptionProblem(order) ||
  Number(order.request_workflow_id) === 2;

/** Whether the user can remove an item that needs a prescription and still has another item left. */
export function canNegotiate({ itens }: Order): boolean {
  // Two items that both need a prescription pass the first test, as 2 > 1. One of each kind passes
  // the second, as 2 items > 1 lacking. A single item that needs one fails both (1 > 1), and so
  // does an empty order.
  const lacking = (itens ?? []).filter(({ st_prescription }) => isOn(st_prescription)).length;
  return lacking > 1 || (itens ?? []).length > lacking;
}
