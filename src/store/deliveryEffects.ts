import { call, put, select } from 'redux-saga/effects';
import { showAlert } from '../platform/alert';
import { isDeleted } from '../services/addresses';
import {
  type AddressFees,
  fetchAddressFees,
  fetchCompoundedDelivery,
  fetchSections,
} from '../services/delivery';
import { reportError } from '../services/errorReport';
import { Refusal } from '../services/replies';
import { getUserId } from '../services/userData';
import type { DeliveryChoice, DeliveryType, Section } from '../types/delivery';
import { isOn, readAmount } from '../utils/amounts';
import { samePlace } from '../utils/samePlace';
import { Creators as CartActions } from './cart';
import { chooseDeliveryType, serveCart } from './cartRules/deliveryChoice';
import { paysFeeApart } from './cartRules/payment';
import { updateTotals } from './cartTotalsEffects';
import { Creators as PersistedCartActions } from './persistedCart';
import type { RootState } from './rootReducer';

/** Loads the pharmacy sections of the place that was just chosen. */
export function* getDeliveryTypes() {
  const { persistedCart, user }: RootState = yield select();
  // Without a place nothing is loading any more: the request for the previous place has been cancelled.
  yield put(CartActions.setLoading(persistedCart.delivery !== null));
  if (!persistedCart.delivery) return;
  try {
    const sections: Section[] = yield call(fetchSections, persistedCart.delivery, persistedCart.my_card);
    yield put(CartActions.setSections(sections, persistedCart.delivery));
  } catch (cause) {
    const isGone: boolean = cause instanceof Refusal && (yield call(isDeleted, persistedCart.delivery, user));
    if (isGone) {
      showAlert('Saluvia', 'O seu local de entrega não existe mais. Escolha outro local.');
      // Without a place, the user is asked to choose another one.
      yield put(PersistedCartActions.setDelivery(null));
      return;
    }
    reportError('erro ao carregar as SESSÕES', cause);
    yield put(CartActions.onGetSectionsError());
  }
}

/** Empties the cart if its pharmacy no longer delivers here. Selects the section again, since its types may have changed. */
export function* onSetSections() {
  const { cart }: RootState = yield select();
  if (cart.cart.length > 0 && !serveCart(cart.sections, cart)) {
    yield put(CartActions.eraseCard());
    showAlert('Saluvia', 'A farmácia do seu carrinho não atende este local. O carrinho foi esvaziado.');
  }
  if (cart.sections.length > 0) yield put(CartActions.setSection(cart.sectionIndex));
}

/**
 * Chooses the delivery type that suits the cart, then updates the totals, because the subsidy may pay its fee. While the user
 * looks at another pharmacy's products, the cart keeps its type.
 */
export function* verifyDeliveryType() {
  const { cart, user }: RootState = yield select();
  const types = cart.sections[cart.sectionIndex]?.delivery_types;
  if (!types?.length) return;
  const isOfCart = cart.cart.length === 0 || cart.sectionIndex === cart.sectionIndexCart;
  const companyPays = isOn(user.st_company_delivery_fee);
  const choice = chooseDeliveryType(cart.deliveryType, types, cart, companyPays);
  yield put(
    CartActions.setDeliveryType(
      isOfCart ? choice.type : cart.deliveryType,
      choice.isExpressEnable,
      choice.expressDeliveryTime,
      choice.isInStockEnable,
      choice.verify5Enable,
      choice.isSameDayEnable,
      choice.freeDeliveryMin,
      choice.freeDelivery,
    ),
  );
  if (isOfCart) yield call(setSubsidyDefault, types);
  yield call(updateTotals);
}

/**
 * Where delivery can become free, the subsidy pays for it only on request, and never a fee that the buyer pays apart. The
 * user's choice holds for this cart, until an amount for free delivery changes.
 */
function* setSubsidyDefault(types: DeliveryType[]) {
  const { cart, persistedCart, user }: RootState = yield select();
  const minimums = types.map(type => readAmount(type.vl_min_amount_free_shipping)).filter(Boolean);
  const subsidyDefaultOf = [cart.cartNumber, ...minimums].join();
  if (subsidyDefaultOf === persistedCart.subsidyDefaultOf) return;
  const isUsed = minimums.length === 0 && !paysFeeApart(user, persistedCart.my_card);
  yield put(PersistedCartActions.setSubsidyForDelivery(isUsed, subsidyDefaultOf));
}

export function* getCompoundedDeliveryTypes() {
  try {
    const { persistedCart }: RootState = yield select();
    if (!persistedCart.delivery) return;
    const options: DeliveryType[] | null = yield call(fetchCompoundedDelivery, persistedCart.delivery);
    if (options?.length) yield put(CartActions.setCompoundedDeliveryType(options[0]));
    yield put(CartActions.setCompoundedDeliveryTypeItems(options ?? [], persistedCart.delivery));
  } catch {
    yield put(CartActions.setLoading(false));
  }
}

const feesFor = (fees: AddressFees, examId: unknown, vaccineId: unknown): Partial<DeliveryChoice> => ({
  tx: fees.taxa_entrega,
  ...(examId ? { tx_exam: fees.taxa_exame, pid_exam: fees.pid_exam } : {}),
  ...(vaccineId ? { tx_vaccine: fees.taxa_vacina, pid_vaccine: fees.pid_vaccine } : {}),
});

/** Updates the fees of the chosen address, which also loads its sections again. */
export function* validateDelivery({ payload }: ReturnType<typeof PersistedCartActions.validateDelivery>) {
  const { examId, vaccineId } = payload;
  const { persistedCart, promotionsSearch }: RootState = yield select();
  const { delivery } = persistedCart;
  const userId: string | null = yield call(getUserId);
  if (!userId || !delivery || delivery.type === 'pickUp') return;
  try {
    const fees: AddressFees | undefined = yield call(
      fetchAddressFees,
      userId,
      promotionsSearch.store,
      delivery.address_id,
      examId,
      vaccineId,
    );
    const now: RootState = yield select();
    // Meanwhile the user may have chosen another place.
    if (!fees || !samePlace(now.persistedCart.delivery, delivery)) return;
    yield put(
      PersistedCartActions.setDelivery({
        ...now.persistedCart.delivery,
        ...feesFor(fees, examId, vaccineId),
      }),
    );
  } catch (cause) {
    reportError('Erro ao verificar endereço', cause);
  }
}
