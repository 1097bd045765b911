/*
 * Collects what an order needs into one object, partly straight from the store and partly from the
 * amounts that cartContents derives. It reads the store directly, so it also works outside
 * components, and later changes of the cart need a new call. The address is passed on as it is, so
 * one must have been chosen before.
 */
import { store } from '../../store';
import type { Purchase } from '../../types/checkout';
import { cartContents } from './cartContents';

/** The cart as it is now, with the buyer's note. */
export function purchaseNow(obs: string): Purchase {
  // Read once, so that the amounts and the lines belong to the same moment.
  const state = store.getState();
  const { cart, persistedCart, user } = state;
  const contents = cartContents(state);
  // Without a current section, availability is null and request_type_id undefined.
  const section = cart.sections[cart.sectionIndex];
  return {
    cart: cart.cart,
    cartNumber: cart.cartNumber,
    user,
    store: state.store,
    delivery: persistedCart.delivery as NonNullable<typeof persistedCart.delivery>,
    deliveryType: cart.deliveryType,
    payment: contents.myPayment,
    totalPrice: contents.total,
    tax: contents.tax,
    juros: contents.juros,
    parc: cart.installments,
    fee_percent: contents.interestRate_redux,
    coupomValue: contents.coupomValue,
    presentProducts: contents.presentProducts,
    subsidyValue: contents.subsidyValue,
    vl_delivery_fee_refund: cart.deliverySubsidyValue,
    total_economy: cart.economy,
    coupon: cart.coupon,
    prescriptions: contents.prescriptions,
    sectionIndex: cart.sectionIndex,
    availability: section?.forecast_info?.at(-1) ?? null,
    request_type_id: section?.request_type_id,
    deliveryPaymentSelected: persistedCart.my_delivery_payment,
    isScheduled: cart.isScheduled,
    scheduledPeriod: cart.scheduledPeriod,
    scheduledDay: cart.scheduledDay,
    requestId: cart.requestId,
    obs,
    checkLab: persistedCart.checkLab,
    hasCoverage: cart.hasCoverage,
  };
}
