import type { NegotiationParams } from '../../types/navigation';
import type { Order } from '../../types/orders';

/** The parameters of the screen on which the user answers a change of an order. */
export const negotiationOf = (order: Order): NegotiationParams => ({
  purchaseId: order.id,
  deliveryType: order.no_delivery_type,
  st_prescription_two_steps: order.st_prescription_two_steps,
  prescription_recall_date: order.prescription_recall_date ?? undefined,
  delivery_modes: order.delivery_modes,
  ds_delivery_date: order.ds_delivery_date ?? undefined,
});
