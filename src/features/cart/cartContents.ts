import type { RootState } from '../../store';
import { buyLogic } from '../../store/cartRules/orderTotals';
import { isOn } from '../../utils/amounts';
import { needsPayment } from './checks';

type State = Pick<RootState, 'cart' | 'persistedCart' | 'store' | 'user'>;

/** The values that the cart screen shows, checks and orders, read here for all three so that they never differ. */
export function cartContents({ cart, persistedCart, store, user }: State) {
  const myPayment = persistedCart.my_card;
  const isCardPayment = Boolean(myPayment?.data);
  // `installments` keeps the number chosen for a card when the buyer changes to another payment.
  const paysInParts = isCardPayment && (cart.installments ?? 0) > 1;
  const interestRate_redux = paysInParts ? (cart.interestRate_redux ?? 0) : 0;
  const totals = buyLogic({
    store,
    coupon: cart.coupon,
    delivery_fee: cart.deliveryType?.delivery_fee,
    vl_min_amount_free_shipping: cart.deliveryType?.vl_min_amount_free_shipping,
    cartTotal: cart.cartTotal,
    interestRate_redux,
    installments: cart.installments,
    isCardPayment,
    totalSubsidyValue: cart.totalSubsidyValue,
  });
  const takesPrescriptions =
    cart.hasControlledMedicine ||
    totals.subsidyValue > 0 ||
    (cart.coverageProductsOnly && isOn(store.st_payroll_discount_medicine_only));
  return {
    ...totals,
    cartData: cart.cart,
    cartTotal: cart.cartTotal,
    totalSubsidyValue: cart.totalSubsidyValue,
    coverageProductsOnly: cart.coverageProductsOnly,
    coupon: cart.coupon,
    economy: cart.economy,
    deliveryType: cart.deliveryType,
    sections: cart.sections,
    sectionIndex: cart.sectionIndex,
    delivery: persistedCart.delivery,
    /** Only a card is kept if the subsidy pays everything: it may pay for later repetitions of the order. */
    myPayment: isCardPayment || needsPayment({ totals }) ? myPayment : null,
    /** Interest of each installment; 0 unless a card pays in several installments. */
    interestRate_redux,
    store,
    user,
    /** The buyer has to, or may, attach prescriptions. */
    takesPrescriptions,
    /** The files and the buyer's data; null if this purchase takes no prescriptions or has no files. */
    prescriptions: takesPrescriptions && cart.prescriptions?.list.length ? cart.prescriptions : null,
  };
}

export type CartContents = ReturnType<typeof cartContents>;
