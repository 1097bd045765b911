import { call, put, select } from 'redux-saga/effects';
import { showAlert } from '../platform/alert';
import { hideToast, showToast } from '../platform/toast';
import { logPurchase } from '../services/searchLog';
import { tracker } from '../services/tracking';
import type { AddToCartWarning, CartProduct } from '../types/cart';
import { isOn } from '../utils/amounts';
import { Creators as CartActions, type CartState } from './cart';
import { verifyStock, warningBeforeAdding } from './cartRules/addWarnings';
import { addMedicineToStorage, type CartContents, changeLine, findLine } from './cartRules/cartLine';
import { sellingPrice } from './cartRules/sellingPrice';
import type { RootState } from './rootReducer';

/** 0.33 hours. */
const longestCartAgeMs = 1_188_000;

const cartOf = (state: RootState) => state.cart;

const isWarning = (result: AddToCartWarning | CartContents): result is AddToCartWarning =>
  'openMessage' in result;

/** Why the product can't be added to the cart at all; undefined if it can. */
function refuseToAdd(
  product: CartProduct,
  { sections, loading, sectionError }: CartState,
): string | undefined {
  if (sections.length === 0) {
    return loading || sectionError
      ? 'Ainda não sabemos quais farmácias atendem este local. Tente novamente em instantes.'
      : 'Nenhuma farmácia atende este local. Escolha outro local para comprar.';
  }
  // A product with `qtd` is a cart line, which already has its price.
  const isForSale = 'qtd' in product || sellingPrice(product) > 0;
  return isForSale ? undefined : 'Este produto não está à venda no momento.';
}

export function* addToCart({ payload }: ReturnType<typeof CartActions.addToCart>) {
  const { cartItem: product, confirmedByUser, onCart, from } = payload;
  hideToast();
  const { cart, user, refund }: RootState = yield select();
  const line = findLine(cart.cart, product);
  if ('qtd' in product && line === -1) {
    // The product is a cart line that was removed meanwhile. Its price came from the old cart's pharmacy, so don't add it again.
    yield put(CartActions.setOpenMessage(false));
    return;
  }
  const refusal = refuseToAdd(product, cart);
  if (refusal) {
    showAlert('Saluvia', refusal);
    return;
  }
  if ('st_delivery' in product && isOn(product.st_retirar_loja) && isOn(product.st_delivery)) {
    showAlert(
      'Saluvia',
      'Este medicamento só pode ser retirado em loja. Caso exija retenção de receita, apresente-a no momento da retirada.',
    );
  }
  const question = confirmedByUser || onCart ? undefined : warningBeforeAdding(product, cart);
  const result =
    question ?? addMedicineToStorage(product, cart, from, refund.refund_people, isOn(user.st_dependent));
  if (isWarning(result)) {
    yield put(CartActions.invalidAddToCart(result));
    return;
  }
  showToast('Adicionado com sucesso!');
  const section = cart.sections[cart.sectionIndex] ?? cart.sections[0];
  const added = result.cart.at(line);
  tracker('add_to_cart', {
    item_id: product.ean,
    partner_id: section?.partner_id,
    value: line === -1 ? added?.origin_vl : added?.vl,
  });
  yield put(CartActions.setCart(result));
}

export function* onAdd({ payload: { index } }: ReturnType<typeof CartActions.onAdd>) {
  hideToast();
  const cart: CartState = yield select(cartOf);
  const line = cart.cart[index];
  const warning = verifyStock('', line, line.qtd);
  yield put(
    warning
      ? CartActions.invalidAddToCart(warning)
      : CartActions.setCart(changeLine(cart, index, { qtd: line.qtd + 1 })),
  );
}

export function* onSubstract({ payload: { index } }: ReturnType<typeof CartActions.onSubstract>) {
  const cart: CartState = yield select(cartOf);
  yield put(CartActions.setCart(changeLine(cart, index, { qtd: cart.cart[index].qtd - 1 })));
}

export function* onRemove({ payload: { index } }: ReturnType<typeof CartActions.onRemove>) {
  const { cart, cartDict }: CartState = yield select(cartOf);
  // An index after the last line is a coupon's gift, which can't be removed on its own.
  if (!cart[index]) return;
  const left = cart.filter((_, place) => place !== index).map((line, place) => ({ ...line, id: place + 1 }));
  yield put(CartActions.setCart({ cart: left, cartDict: { ...cartDict, [cart[index].ia]: 0 } }));
}

export function* setUseRefund({ payload: { index } }: ReturnType<typeof CartActions.setUseRefund>) {
  const cart: CartState = yield select(cartOf);
  const using_st_refund = isOn(cart.cart[index].using_st_refund) ? 0 : 1;
  yield put(CartActions.setCart(changeLine(cart, index, { using_st_refund })));
}

export function* setRefundPerson({ payload }: ReturnType<typeof CartActions.setRefundPerson>) {
  const { index, employee_id, employee_name } = payload;
  const { cart, user }: RootState = yield select();
  const st_personal = Number(employee_id) === Number(user.employee_id);
  yield put(CartActions.setCart(changeLine(cart, index, { employee_id, employee_name, st_personal })));
}

/**
 * Runs when the application starts. Closes the dialogs that were open when it ended, and empties a cart that is too old,
 * because prices and stock have changed. A cart from the future (the clock was set back) is too old as well.
 */
export function* verifyCartTime() {
  const { cart, cartTime, openMessage, hasOpenExpressModal, purchaseWasScheduled }: CartState =
    yield select(cartOf);
  if (openMessage) yield put(CartActions.setOpenMessage(false));
  if (hasOpenExpressModal) yield put(CartActions.setHasOpenExpressModal(false));
  if (purchaseWasScheduled) yield put(CartActions.setPurchaseWasScheduled(false));
  if (!cartTime) return;
  if (Math.abs(Date.now() - new Date(cartTime).getTime()) >= longestCartAgeMs)
    // A returning buyer may have chosen a coupon before filling the cart: an empty one keeps it.
    yield put(cart.length > 0 ? CartActions.eraseCard() : CartActions.eraseCardData());
}

/** Logs the product that was just added to the cart, with its pharmacy and the delivery place. */
export function* saveProductLog() {
  const { cart, persistedCart }: RootState = yield select();
  const line = cart.cart.at(-1);
  const place = persistedCart.delivery;
  if (!cart.addedToCart || !line || !place) return;
  try {
    yield call(logPurchase, line.ia, cart.sections[cart.sectionIndex]?.partner_id, place);
  } catch {
    // The cart works without the log.
  }
}
