import { feePaidApart, isPaymentEnough, isPayroll } from '../../store/cartRules/payment';
import { unansweredOrder } from '../../store/cartRules/unansweredOrder';
import type { RootState } from '../../store/rootReducer';
import type { OrderTotals } from '../../types/checkout';
import { isOff, isOn, readAmount, toCents } from '../../utils/amounts';
import { coordinateDistance } from '../../utils/distance';
import { formatMoney } from '../../utils/formatMoney';
import { settings } from '../../utils/settings';
import { subsidyInUseText } from '../../utils/texts';

/** Why the buyer can't go on yet: the dialog, message or alert that says so, or what has to be filled in first. */
export interface Stop {
  dialog?: 'deliveryPayment' | 'pendingPayments' | 'controlled' | 'thermolabile' | 'distance';
  /** Text of the application's message sheet; `size` is the sheet's height. */
  message?: string | string[];
  size?: string;
  /** Also scrolls to the cart's lines, which the message is about. */
  showsLines?: boolean;
  alert?: string;
  /** What opens: at once, or after the buyer has closed the alert. */
  opens?: 'places' | 'payments' | 'prescriptions' | 'phone' | 'confirmation';
}

/** Everything that the checks read. */
export interface Press extends Pick<RootState, 'cart' | 'persistedCart' | 'store' | 'user' | 'location'> {
  totals: Pick<OrderTotals, 'total' | 'subsidyValue'>;
}

type Check = (press: Press) => Stop | false | null | undefined | '' | 0;

const firstStop = (checks: Check[], press: Press): Stop | null => {
  for (const check of checks) {
    const stop = check(press);
    if (stop) return stop;
  }
  return null;
};

const isKnown = (value: unknown) => value !== null && value !== undefined && value !== '';

const orderOf = ({ cart, persistedCart, store, user, totals }: Press) => ({
  user,
  store,
  totals,
  payment: persistedCart.my_card,
  deliveryType: cart.deliveryType,
  cartTotal: cart.cartTotal,
  coupon: cart.coupon,
});

const hasFiles = ({ cart }: Press) => Boolean(cart.prescriptions?.list.length);
/** Nothing is left to pay when the subsidy covers everything. */
export const needsPayment = ({ totals }: Pick<Press, 'totals'>) =>
  totals.total !== 0 || totals.subsidyValue === 0;

const deliveryFeeHasPayment: Check = press =>
  feePaidApart(orderOf(press)) > 0 &&
  !press.persistedCart.my_delivery_payment && { dialog: 'deliveryPayment' };

const subsidyIsFree: Check = ({ totals, store }) =>
  totals.subsidyValue > 0 &&
  isOn(store.st_buy_in_store_waiting_approval) && { message: subsidyInUseText, size: '90%' };

const subsidyHasPeople: Check = ({ cart, store }) =>
  !cart.refundProductsValidated &&
  isOn(store.st_limit_refund_family_group) && {
    message:
      'É preciso confirmar para quem será os produtos subsidiados. Selecione em cada item do carrinho.',
    showsLines: true,
  };

const prescriptionsAreThere: Check = press => {
  const { cart, user, totals } = press;
  const controlled = cart.cart.filter(line => isOn(line.st_receita_obrigatoria));
  if (hasFiles(press)) {
    const isAllPdf = cart.prescriptions?.list.every(({ type }) => type === 'pdf');
    return (
      controlled.length > 0 &&
      isOn(cart.deliveryType?.digital_prescription_only) &&
      !isAllPdf && {
        alert: 'Para este tipo de entrega só é permitido o envio de receita digital válida',
        opens: 'prescriptions',
      }
    );
  }
  const asksForSubsidised = totals.subsidyValue > 0 && !isOn(user.st_req_only_mandatory_prescriptions);
  const lacking = cart.cart.filter(
    line => controlled.includes(line) || (asksForSubsidised && isOn(line.using_st_refund)),
  );
  const [title, end] =
    lacking.length > 1
      ? ['Atenção! Os medicamentos:', ' exigem retenção de receita']
      : ['Atenção! O medicamento:', ' exige retenção de receita'];
  return (
    lacking.length > 0 && {
      alert: `${title}\n${lacking.map(({ nm }) => `\n\t- ${nm}`).join(',')}\n\n${end}`,
      opens: 'prescriptions',
    }
  );
};

const controlledCanGo: Check = ({ cart }) =>
  cart.hasControlledMedicine && isOff(cart.deliveryType?.st_delivery_controlled) && { dialog: 'controlled' };

const refrigeratedCanGo: Check = ({ cart }) =>
  cart.refrigerationNeeded &&
  isOff(cart.deliveryType?.st_delivery_thermolabile) && { dialog: 'thermolabile' };

const farAwayKm = 10;

const placeIsNear: Check = ({ location: { location: phone }, persistedCart: { delivery } }) =>
  phone &&
  isKnown(delivery?.lat) &&
  coordinateDistance(phone, delivery) > farAwayKm && { dialog: 'distance' };

const nothingIsOwed =
  (isInUse: (press: Press) => boolean): Check =>
  press =>
    press.user.refund_request_invalidate_id && isInUse(press) && { dialog: 'pendingPayments' };

/** Checks of the lines, made in both steps: a coupon, another tab or the pharmacy may change the results after step one. */
const linesCanGo: Check[] = [
  subsidyIsFree,
  subsidyHasPeople,
  prescriptionsAreThere,
  controlledCanGo,
  refrigeratedCanGo,
];

/** The first reason against going on to step two. `verifiedDistance`: the buyer has confirmed a place that is far away. */
export const checkFirstStep = (press: Press, { verifiedDistance = false } = {}) =>
  firstStop(
    [
      deliveryFeeHasPayment,
      nothingIsOwed(({ totals }) => totals.subsidyValue > 0),
      ...linesCanGo,
      ...(verifiedDistance ? [] : [placeIsNear]),
    ],
    press,
  );

const payrollHasPrescription: Check = press =>
  isPayroll(press.persistedCart.my_card) &&
  press.cart.coverageProductsOnly &&
  isOn(press.store.st_payroll_discount_medicine_only) &&
  !hasFiles(press) && { message: 'Para utilizar desconto em folha, é preciso adicionar uma receita' };

const payrollIsForMedicines: Check = ({ persistedCart, cart, store }) =>
  isPayroll(persistedCart.my_card) &&
  !cart.coverageProductsOnly &&
  isOn(store.st_payroll_discount_medicine_only) && {
    message:
      'Você só pode utilizar o desconto em folha como forma de pagamento para compras que incluam apenas medicamentos cobertos ou subsidiados pela sua empresa. Para seguir, pague com PIX ou cartão de crédito.',
  };

const placeIsChosen: Check = ({ persistedCart }) => !persistedCart.delivery && { opens: 'places' };

/**
 * Whether the payment covers the order. A payroll balance that is too low passes while an earlier order has no answer:
 * that order may have used the balance, and `buy` looks for it before it sends this one.
 */
const coversOrder = (press: Press) =>
  isPaymentEnough(orderOf(press)) ||
  (isPayroll(press.persistedCart.my_card) && unansweredOrder(press.cart) !== undefined);

const paymentIsChosen: Check = press => needsPayment(press) && !coversOrder(press) && { opens: 'payments' };

const installmentsAreLargeEnough: Check = ({ cart, persistedCart, store, totals }) => {
  // `installments` keeps the number chosen for a card when the buyer changes to another payment.
  const count = persistedCart.my_card?.data ? (cart.installments ?? 1) : 1;
  const least = readAmount(store.vl_min_parcela);
  return (
    count > 1 &&
    totals.total > 0 &&
    toCents(totals.total) < toCents(least) * count && {
      alert: `O valor das parcelas é menor que o valor mínimo permitido de ${formatMoney(least)}.`,
    }
  );
};

const scheduleIsFilledIn: Check = ({ cart }) =>
  cart.isScheduled &&
  !isKnown(cart.scheduledPeriod) &&
  !isKnown(cart.scheduledDay) && {
    alert: 'Preencha os campos de compra programada para concluir o seu pedido',
  };

/** The pharmacy's minimum applies, unless the coupon has a lower one. */
const minimumIsReached: Check = ({ cart, store }) => {
  const ofCoupon = readAmount(cart.coupon?.min_price);
  const ofStore = readAmount(store.vl_min_purchase);
  const isCoupon = ofCoupon > 0 && ofCoupon < ofStore;
  const least = isCoupon ? ofCoupon : ofStore;
  return (
    toCents(cart.cartTotal) < toCents(least) && {
      alert: `Para concluir o pedido${isCoupon ? ' com o cupom,' : ''} é necessário que o valor total seja no mínimo de ${formatMoney(least)}`,
    }
  );
};

const expressSuitsAll: Check = ({ cart }) =>
  isOn(cart.deliveryType?.st_delivery_express) &&
  !cart.expressOnly && {
    alert:
      'Todos os itens do seu carrinho precisam ser de entrega expressa para você poder utilizar a entrega rápida',
  };

const expressIsOpen: Check = ({ cart }) =>
  isOn(cart.deliveryType?.st_delivery_express) &&
  !isOn(cart.deliveryType?.st_open) && {
    alert:
      'Não é possível finalizar a compra com entrega rápida por que a loja está fechada. Selecione outro tipo de entrega.',
  };

/** Demonstration accounts can't buy. They are recognised by ids in the settings, which a build may lack. */
const isRealBuyer: Check = ({ cart, user }) => {
  const { DEMONSTRATION_PARTNER_ID: partner, DEMONSTRATION_COMPANY_ID: company } = settings;
  return (
    ((partner && Number(cart.deliveryType?.partner_id) === Number(partner)) ||
      (company && Number(user.admcomp?.[0]?.compid) === Number(company))) && {
      alert: 'Não é possivel realizar uma compra com este usuário de demonstração.',
    }
  );
};

/**
 * The first reason against sending the order. `phone`: the stored number. `confirmed`: the buyer has agreed to the order
 * in the confirmation sheet; all other checks run again after that.
 */
export const checkSecondStep = (
  press: Press,
  { confirmed, phone }: { confirmed: boolean; phone: string | null },
) =>
  firstStop(
    [
      deliveryFeeHasPayment,
      nothingIsOwed(
        ({ persistedCart, store }) => isPayroll(persistedCart.my_card) && isOn(store.st_single_limit),
      ),
      ...linesCanGo,
      payrollHasPrescription,
      payrollIsForMedicines,
      placeIsChosen,
      paymentIsChosen,
      installmentsAreLargeEnough,
      scheduleIsFilledIn,
      minimumIsReached,
      () => !phone && { opens: 'phone' },
      expressSuitsAll,
      expressIsOpen,
      () => !confirmed && { opens: 'confirmation' },
      isRealBuyer,
    ],
    press,
  );

export function mainButtonText(press: Press, isFirstStep: boolean) {
  const { persistedCart } = press;
  if (isFirstStep) return 'Próximo';
  if (!persistedCart.delivery) return 'Escolher local de entrega';
  if (!needsPayment(press) || coversOrder(press)) return 'Fazer pedido';
  return isPayroll(persistedCart.my_card) ? 'Saldo insuficiente' : 'Escolher forma de pagamento';
}
