import type { RootState } from '../../store';
import { buyLogic } from '../../store/cartRules/orderTotals';
import { isOn } from '../../utils/amounts';

type State = Pick<RootState, 'cart' | 'persistedCart' | 'store' | 'user'>;

/** What the cart screen shows, checks and orders: one reading of the store for all three. */
export function cartContents({ cart, persistedCart, store, user }: State) {
  const myPayment = persistedCart.my_card;
  const isCardPayment = Boolean(myPayment?.data);
  // The number of installments outlives a change to another way of paying.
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
    myPayment,
    /** Interest of each installment, 0 unless a card pays in several. */
    interestRate_redux,
    store,
    user,
    /** The buyer has to, or may, attach prescriptions. */
    takesPrescriptions,
    /** What was attached for another purchase stays out of this one, and so does a buyer whose files are gone. */
    prescriptions: takesPrescriptions && cart.prescriptions?.list.length ? cart.prescriptions : null,
  };
}

export type CartContents = ReturnType<typeof cartContents>;
