/*
 * Loads a changed order and turns each of the user's answers into new lines and new totals. After
 * a load, `SAVE_INFO` leads to `checkPrices`, whose `UPDATE_LIST` leads to `calculateTotal`, whose
 * `SET_TOTAL` ends the chain. Answers to a line join it at `UPDATE_LIST` by way of `changeLine`,
 * so no handler has to ask for new totals itself.
 */
import { call, put, select } from 'redux-saga/effects';
import { reportError } from '../services/errorReport';
import { type ChangedOrder, fetchChangedOrder } from '../services/orderChanges';
import { fetchStoreInfo } from '../services/pharmacyStores';
import type { NegotiationLine } from '../types/orders';
import type { StoreInfo } from '../types/store';
import { addUp, markSetPrices } from './cartRules/changedOrder';
import { Creators as Negotiation } from './negotiation';
import type { RootState } from './rootReducer';

export function* getNegotiationInfo({ payload }: ReturnType<typeof Negotiation.getPurchase>) {
  try {
    const { store_id, info, list }: ChangedOrder = yield call(fetchChangedOrder, payload.purchaseId);
    // Comes second because the store's id arrives with the order. If either request fails, neither
    // result is saved.
    const store: StoreInfo = yield call(fetchStoreInfo, store_id);
    // An order placed without the subsidy doesn't begin to use it now.
    const balance = info.vl_partner_refund ? store.vl_refund_free : 0;
    yield put(Negotiation.setPurchaseInfo({ store: { ...store, vl_refund_free: balance }, info, list }));
  } catch (cause) {
    reportError('Erro no get das informações da negociação', cause);
    // The error is caught here and doesn't reach the wrapper in `effects.ts`; without this action
    // `loading` would stay true.
    yield put(Negotiation.onLoadFailed());
  }
}

export function* checkPrices({ payload }: ReturnType<typeof Negotiation.setPurchaseInfo>) {
  yield put(Negotiation.updateList(markSetPrices(payload.list)));
}

/**
 * Reads the list from the state, where the reducer has already put the new one. The consent comes
 * from the cart's slice, since it also decides on prices here.
 */
export function* calculateTotal() {
  const { negotiation, cart }: RootState = yield select();
  const { list, info } = negotiation;
  yield put(Negotiation.setTotalPrice(addUp(list, info?.coupon_info, cart.cpfPermissions)));
}

/**
 * Replaces one line by a changed copy and keeps the others as they are. `change` returns only the
 * fields that differ. If no line has the index, the list keeps its content, but the totals are
 * still calculated again.
 */
function* changeLine(index: number, change: (line: NegotiationLine) => Partial<NegotiationLine>) {
  const { negotiation }: RootState = yield select();
  const list = negotiation.list.map((line, place) => (place === index ? { ...line, ...change(line) } : line));
  yield put(Negotiation.updateList(list));
}

/** Changes the quantity of the chosen option only: each option has its own. */
const withUnits = (line: NegotiationLine, more: 1 | -1): Partial<NegotiationLine> => ({
  item_options: line.item_options?.map((option, place) =>
    // At least 1: a quick second press on minus may come before the button disappears.
    place === (line.selectedOption ?? 0) ? { ...option, qtd: Math.max(1, option.qtd + more) } : option,
  ),
});

export function* onAdd({ payload }: ReturnType<typeof Negotiation.onAdd>) {
  yield* changeLine(payload.index, line => withUnits(line, 1));
}

export function* onSubstract({ payload }: ReturnType<typeof Negotiation.onSubstract>) {
  yield* changeLine(payload.index, line => withUnits(line, -1));
}

export function* setAction({ payload }: ReturnType<typeof Negotiation.setAction>) {
  // A refused line stays in the list with its mark, so the user can still accept it; the totals
  // leave it out.
  yield* changeLine(payload.index, () => ({ action: payload.userAction }));
}

export function* setSelectedOption({ payload }: ReturnType<typeof Negotiation.setSelectedOption>) {
  // Quantities stay with their options, so going back to an earlier option also brings back its
  // quantity.
  yield* changeLine(payload.index, () => ({ selectedOption: payload.option }));
}
