import { all, call, takeLatest } from 'redux-saga/effects';
import { ErrorHandling } from '../services/errorReport';
import { Types as Cart } from './cart';
import { verifyCartTime } from './cartEffects';
import * as catalogue from './catalogueEffects';
import { Types as Colaboration } from './communityColaboration';
import { Types as Comments } from './communityComments';
import { Types as Likes } from './communityLikes';
import { Types as Raking } from './communityRaking';
import { Types as Dosage } from './dosage';
import { Types as Generics } from './genericMedicines';
import { Types as Location } from './location';
import { getUserLocation } from './locationEffects';
import * as missing from './missingEffects';
import { Types as Negotiation } from './negotiation';
import { Types as PersistedCart } from './persistedCart';
import { Types as Presentation } from './presentation';
import { Types as Search } from './promotionsSearch';
import { Types as QtdOrder } from './qtdOrder';
import { Types as Refund } from './refund';
import { fetchRefundPeople } from './refundEffects';
import { Types as Store } from './store';

type Handler = (action: never) => Generator;

/**
 * Which handler serves which action, the only place that says so. Where a type stands twice, the upper handler
 * starts first. A newer action of a type cancels only what the same row started for an older one.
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
  [Cart.VALIDATE_COUPON, missing.validateCoupon],
  [Cart.VALIDATE_APPOINTMENT_COUPON, missing.validateAppointmentCoupon],
  [Cart.VALIDATE_EXAM_COUPON, missing.validateExamCoupon],
  [Cart.VALIDATE_VACCINE_COUPON, missing.validateVaccineCoupon],
  [Cart.ON_ADD, missing.onAdd],
  [Cart.ON_REMOVE, missing.onRemove],
  [Cart.SET_USE_REFUND, missing.setUseRefund],
  [Cart.SET_REFUND_PERSON, missing.setRefundPerson],
  [Cart.ON_SUBSTRACT, missing.onSubstract],
  [Cart.SET_CART, missing.calculateTotal],
  [Cart.ADD_TO_CART, missing.addToCart],
  [Cart.SET_CPF_PERMISSIONS, missing.calculateTotal],
  [Cart.SET_COUPON, missing.calculateTotal],
  [Cart.SET_DELIVERY_TYPE, missing.deliveryTypeSaga],
  [Cart.SET_PRODUCT_INFORMATION, missing.verifyRefundLimit],
  [Store.SET_STORE_INFO, missing.calculateTotal],
  [Cart.SET_CART, missing.saveProductLog],
  [Cart.VERIFY_DELIVERY_TYPE, missing.verifyDeliveryType],
  [PersistedCart.VALIDATE_DELIVERY, missing.validateDelivery],
  [PersistedCart.SET_DELIVERY, missing.getDeliveryTypes],
  [PersistedCart.SUBSIDY_FOR_DELIVERY, missing.calculateTotal],
  [Negotiation.GET_PURCHASE, missing.getNegotiationInfo],
  [Negotiation.SAVE_INFO, missing.checkPrices],
  [Negotiation.UPDATE_LIST, missing.calculateNegotiationTotal],
  [Negotiation.ON_ADD, missing.onAddNegotiation],
  [Negotiation.ON_SUBSTRACT, missing.onSubstractNegotiation],
  [Negotiation.SET_ACTION, missing.setAction],
  [Negotiation.SET_SELECTED_OPTION, missing.setSelectedOption],
  [Location.GET_LOCATION, getUserLocation],
  [Cart.SET_SECTIONS, missing.onSetSections],
  [Cart.SET_SECTIONS, missing.getStore],
  [Cart.SET_SELECTED_SECTION, missing.verifyDeliveryType],
  [Cart.GET_COMPOUNDED_DELIVERY_TYPE, missing.getCompoundedDeliveryTypes],
  [Store.GET_STORE_INFO, missing.getStoreInfo],
  [Search.STORE, missing.getStoreInfo],
  [Cart.VERIFY_CART_TIME, verifyCartTime],
  [Refund.GET_REFUND_PEOPLE, fetchRefundPeople],
];

/** A failure that leaves a handler would stop every other one: it ends that run only, and is reported. */
const guarded = (handler: Handler) =>
  function* (action: { type: string }) {
    try {
      yield call(handler, action as never);
    } catch (cause) {
      const { message, stack } = cause instanceof Error ? cause : new Error(String(cause));
      ErrorHandling(`Erro em ${action.type}`, message, stack);
    }
  };

export function* effects() {
  yield all(bindings.map(([type, handler]) => takeLatest(type, guarded(handler))));
}
