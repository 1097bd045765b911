/*
 * Connects action types to the sagas that answer them, and starts those sagas afresh after each
 * sign-out. `effects` turns every row of `bindings` into a watcher whose handler is wrapped by
 * `guarded`, then waits for `SIGNED_OUT`, cancels the watchers and begins again. The reducers
 * handle an action before the watchers see it, so a handler that selects the state finds that
 * action already applied. Handlers put further actions, and these can match other rows, so a new
 * row may also run in the middle of an existing chain.
 */
import type { Task } from 'redux-saga';
import { all, call, cancel, take, takeLatest } from 'redux-saga/effects';
import { reportError } from '../services/errorReport';
import { SIGNED_OUT } from '../services/storeLink';
import { Types as Cart } from './cart';
import * as lines from './cartEffects';
import * as totals from './cartTotalsEffects';
import * as catalogue from './catalogueEffects';
import { Types as Colaboration } from './communityColaboration';
import { Types as Comments } from './communityComments';
import { Types as Likes } from './communityLikes';
import { Types as Raking } from './communityRaking';
import * as coupons from './couponEffects';
import * as delivery from './deliveryEffects';
import { Types as Dosage } from './dosage';
import { Types as Generics } from './genericMedicines';
import { Types as Location } from './location';
import { getUserLocation } from './locationEffects';
import { Types as Negotiation } from './negotiation';
import * as negotiation from './negotiationEffects';
import { Types as PersistedCart } from './persistedCart';
import { Types as Presentation } from './presentation';
import { Types as Search } from './promotionsSearch';
import { Types as QtdOrder } from './qtdOrder';
import { Types as Refund } from './refund';
import { fetchRefundPeople } from './refundEffects';
import { Types as Store } from './store';
import * as stores from './storeEffects';

/**
 * The parameter type `never` lets sagas with differently typed actions stand in one table. The
 * price is that the compiler doesn't check whether a row's handler fits the payload of its action
 * type, so compare the two when adding a row.
 */
type Handler = (action: never) => Generator;

/**
 * The handlers of all actions that have effects. If an action type has two rows, the upper handler starts first. A new
 * action cancels the run that the same row started for an older action, but not the runs of other rows.
 */
const bindings: [type: string, handler: Handler][] = [
  [Search.GET_CATEGORIES, catalogue.getCategories],
  [Dosage.GET_REQUEST, catalogue.getDosage],
  [Presentation.GET_REQUEST, catalogue.getPresentation],
  [Generics.GET_REQUEST, catalogue.getGenericMedicines],
  [Raking.GET_REQUEST, catalogue.getCommunityRaking],
  [Colaboration.GET_REQUEST, catalogue.getCommunityColaboration],
  [Colaboration.LIKE_GET_REQUEST, catalogue.likeColaboration],
  [Colaboration.DESLIKE_GET_REQUEST, catalogue.deslikeColaboration],
  [Comments.GET_REQUEST, catalogue.getCommunityComments],
  [Comments.REQUEST_COMMENT, catalogue.newComment],
  [Likes.GET_REQUEST, catalogue.getCommunityLikes],
  [QtdOrder.GET_REQUEST, catalogue.getQtdOrderSaga],
  [Cart.CHECK_COUPONS, coupons.checkCoupons],
  [Cart.VALIDATE_COUPON, coupons.validateCoupon],
  [Cart.VALIDATE_APPOINTMENT_COUPON, coupons.validateAppointmentCoupon],
  [Cart.VALIDATE_EXAM_COUPON, coupons.validateExamCoupon],
  [Cart.VALIDATE_VACCINE_COUPON, coupons.validateVaccineCoupon],
  [Cart.ON_ADD, lines.onAdd],
  [Cart.ON_REMOVE, lines.onRemove],
  [Cart.SET_USE_REFUND, lines.setUseRefund],
  [Cart.SET_REFUND_PERSON, lines.setRefundPerson],
  [Cart.ON_SUBSTRACT, lines.onSubstract],
  [Cart.SET_CART, totals.calculateTotal],
  [Cart.TAKE_ORDERED, totals.calculateTotal],
  [Cart.ADD_TO_CART, lines.addToCart],
  [Cart.SET_CPF_PERMISSIONS, totals.calculateTotal],
  [Cart.SET_COUPON, totals.calculateTotal],
  [Cart.SET_DELIVERY_TYPE, totals.deliveryTypeSaga],
  [Cart.SET_PRODUCT_INFORMATION, totals.verifyRefundLimit],
  [Store.SET_STORE_INFO, totals.calculateTotal],
  [Cart.SET_CART, lines.saveProductLog],
  [Cart.VERIFY_DELIVERY_TYPE, delivery.verifyDeliveryType],
  [PersistedCart.VALIDATE_DELIVERY, delivery.validateDelivery],
  [PersistedCart.SET_DELIVERY, delivery.getDeliveryTypes],
  [PersistedCart.SUBSIDY_FOR_DELIVERY, totals.calculateTotal],
  [Negotiation.GET_PURCHASE, negotiation.getNegotiationInfo],
  [Negotiation.SAVE_INFO, negotiation.checkPrices],
  [Negotiation.UPDATE_LIST, negotiation.calculateTotal],
  [Negotiation.ON_ADD, negotiation.onAdd],
  [Negotiation.ON_SUBSTRACT, negotiation.onSubstract],
  [Negotiation.SET_ACTION, negotiation.setAction],
  [Negotiation.SET_SELECTED_OPTION, negotiation.setSelectedOption],
  [Location.GET_LOCATION, getUserLocation],
  [Cart.SET_SECTIONS, delivery.onSetSections],
  [Cart.SET_SECTIONS, stores.getStore],
  [Cart.SET_SELECTED_SECTION, delivery.verifyDeliveryType],
  [Cart.GET_COMPOUNDED_DELIVERY_TYPE, delivery.getCompoundedDeliveryTypes],
  [Store.GET_STORE_INFO, stores.getStoreInfo],
  [Search.STORE, stores.getStoreInfo],
  [Cart.VERIFY_CART_TIME, lines.verifyCartTime],
  [Refund.GET_REFUND_PEOPLE, fetchRefundPeople],
  [Refund.SET_REFUND_PEOPLE, totals.updateTotals],
];

/** Catches and reports an error of a handler, which would otherwise stop all other handlers, too. */
const guarded = (handler: Handler) =>
  function* (action: { type: string }) {
    // The `try` lies inside the forked run, so an error ends that run alone and its watcher takes
    // the next action. Cancellation doesn't pass through `catch`, because redux-saga ends a
    // cancelled generator as `return` would; a run replaced by a newer one is therefore not
    // reported.
    try {
      // `call` waits for the handler and keeps it a part of this run, so that its errors arrive in
      // the `catch` and a cancellation reaches it.
      yield call(handler, action as never);
    } catch (cause) {
      // Nothing is put into the store here. A handler that must end a loading state after an error
      // does so itself, as `getNegotiationInfo` does with `LOAD_FAILED`.
      reportError(`Erro em ${action.type}`, cause);
    }
  };

export function* effects() {
  // Each round lasts until the next sign-out. Without the loop, no action would have effects after
  // the first one.
  while (true) {
    // `takeLatest` forks without blocking, so `all` returns the watchers' tasks at once, in the
    // order of the rows. The runs are attached to their watchers, so cancelling these tasks also
    // cancels the handlers still at work.
    const handlers: Task[] = yield all(bindings.map(([type, handler]) => takeLatest(type, guarded(handler))));
    yield take(SIGNED_OUT);
    // Drops responses to requests of the former user, which the next user must not see.
    yield cancel(handlers);
  }
}
