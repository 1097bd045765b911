import { chargedDeliveryFee } from '../../../store/cartRules/deliveryFee';
import { isStandingCoupon } from '../../../store/cartRules/linePrice';
import { paysFeeApart } from '../../../store/cartRules/payment';
import type { RootState } from '../../../store/rootReducer';
import type { DeliveryType } from '../../../types/delivery';
import { isOff, isOn, readAmount, toCents } from '../../../utils/amounts';
import { formatMoney } from '../../../utils/formatMoney';

type Cart = RootState['cart'];

const warnings = {
  ALL_ITEMS_EXPRESS_NEEDED:
    'Todos os itens do seu carrinho precisam ser de [b]entrega expressa[b] para você poder utilizar a entrega rápida',
  ALL_ITEMS_IN_STOCK_NEEDED:
    'Todos os itens do seu carrinho precisam estar em estoque (produto disponível) para você poder utilizar esta modalidade de entrega',
  ANY_CONTROLLED_ITEM: [
    'Nenhum dos produtos do seu carrinho podem ser medicamento controlado para este tipo de entrega',
    '[b]Medicamentos controlados:[b]',
  ],
  ANY_ITEM_WITH_THERMOLABILE: [
    'Nenhum dos produtos do seu carrinho podem ser do tipo termolábeis para este tipo de entrega',
    '[b]Produtos termolábeis:[b]',
  ],
};

/** Why the cart can't be delivered in this way; null when it can. */
export function warningAgainst(
  type: DeliveryType,
  cart: Pick<Cart, 'cart' | 'expressOnly' | 'inStockOnly' | 'hasControlledMedicine' | 'refrigerationNeeded'>,
): string | string[] | null {
  if (isOn(type.st_delivery_express) && !cart.expressOnly) return warnings.ALL_ITEMS_EXPRESS_NEEDED;
  if (isOn(type.st_delivery_in_stock) && !cart.inStockOnly) return warnings.ALL_ITEMS_IN_STOCK_NEEDED;
  // A delivery type without these two fields carries everything.
  if (isOff(type.st_delivery_controlled) && cart.hasControlledMedicine) {
    const names = cart.cart.filter(line => isOn(line.st_receita_obrigatoria)).map(({ nm }) => nm);
    return [...warnings.ANY_CONTROLLED_ITEM, ...names];
  }
  if (isOff(type.st_delivery_thermolabile) && cart.refrigerationNeeded) {
    const names = cart.cart.filter(line => isOn(line.st_need_refrigeration)).map(({ nm }) => nm);
    return [...warnings.ANY_ITEM_WITH_THERMOLABILE, ...names];
  }
  return null;
}

/** Whether the delivery type is offered for a cart with these contents. */
export function isOffered(
  type: DeliveryType,
  cart: Pick<
    Cart,
    'hasExpress' | 'isExpressEnable' | 'inStockOnly' | 'isInStockEnable' | 'hasVerify5' | 'verify5Enable'
  >,
): boolean {
  const isOpenExpress = isOn(type.st_open) && cart.hasExpress && cart.isExpressEnable;
  if (isOn(type.st_delivery_express) && !isOpenExpress) return false;
  const needed = [
    cart.inStockOnly && cart.isInStockEnable && 1,
    !cart.inStockOnly && !cart.hasVerify5 && 2,
    cart.hasVerify5 && cart.verify5Enable && 5,
  ];
  return needed.every(status => !status || Number(type.product_status_id) === status);
}

/** Whether the subsidy's balance may pay the delivery fee too. */
export const canSubsidiseDelivery = ({ user, persistedCart, cart }: RootState) =>
  isOn(user.st_delivery_fee_with_subsidy_balance) &&
  !isOn(user.st_company_delivery_fee) &&
  !isStandingCoupon(cart.coupon) &&
  !paysFeeApart(user, persistedCart.my_card);

type Charge = {
  cartTotal: number;
  companyPays: boolean;
  /** What the subsidy pays of the fee; 0 for a type that isn't chosen. */
  subsidy: number;
};

/** What a row says about the price of its delivery type. */
export function feeTexts(type: DeliveryType, { cartTotal, companyPays, subsidy }: Charge) {
  const fullFee = readAmount(type.delivery_fee);
  const minimum = readAmount(type.vl_min_amount_free_shipping);
  const charged = chargedDeliveryFee(type, cartTotal);
  const isCharged = charged > 0;
  const toPay = Math.max(0, charged - subsidy);
  return {
    isCharged,
    /** The full fee, shown struck through; empty if nothing is taken off it. */
    before: toCents(toPay) < toCents(fullFee) ? formatMoney(fullFee) : '',
    price: companyPays ? 'Isento' : isCharged ? formatMoney(toPay) : 'Grátis',
    free:
      minimum > 0 && !companyPays ? `Grátis para compras a partir de ${formatMoney(minimum, 2, 'R$')}` : '',
  };
}
