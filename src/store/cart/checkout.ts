/*
 * Holds the choices made at checkout as a slice of the cart's state, with the actions that change
 * them. Reducing is split in two: `chosenBy` turns an action that merely stores a value into a
 * partial state, which the cart's reducer merges in its default case, while that reducer handles
 * `SET_COUPON` itself because the line prices depend on it. The checking actions (`CHECK_COUPONS`
 * and the `VALIDATE_` ones) change nothing here. `noPurchase` contains `noTerms`, and the reducer
 * spreads the larger or the smaller set depending on how thoroughly a purchase is ended.
 */
import type { Sponsor } from '../../types/cart';
import type { Coupon } from '../../types/coupons';
import type { Numeric } from '../../types/values';
import type { ActionOf } from '../actions';
import type { CouponKind } from '../cartRules/couponChoice';

/**
 * `as const` keeps each value a literal type, by which the switch in `chosenBy` narrows an action
 * to its payload. The keys are merged with those of the cart's other slices by spreading, so a key
 * used twice would silently replace the earlier one.
 */
export const Types = {
  SET_COUPON: 'cart/SET_COUPON',
  CHECK_COUPONS: 'cart/CHECK_COUPONS',
  VALIDATE_COUPON: 'cart/VALIDATE_COUPON',
  SET_INSTALLMENTS: 'cart/SET_INSTALLMENTS',
  SET_INTEREST_RATE: 'cart/SET_INTEREST_RATE',
  SET_APPOINTMENT_COUPON: 'cart/SET_APPOINTMENT_COUPON',
  VALIDATE_APPOINTMENT_COUPON: 'cart/VALIDATE_APPOINTMENT_COUPON',
  SET_APPOINTMENTS_INSTALLMENTS: 'cart/SET_APPOINTMENTS_INSTALLMENTS',
  SET_APPOINTMENTS_INTEREST_RATE: 'cart/SET_APPOINTMENTS_INTEREST_RATE',
  SET_EXAM_COUPON: 'cart/SET_EXAM_COUPON',
  VALIDATE_EXAM_COUPON: 'cart/VALIDATE_EXAM_COUPON',
  SET_EXAM_INSTALLMENTS: 'cart/SET_EXAM_INSTALLMENTS',
  SET_EXAM_INTEREST_RATE: 'cart/SET_EXAM_INTEREST_RATE',
  SET_VACCINE_COUPON: 'cart/SET_VACCINE_COUPON',
  VALIDATE_VACCINE_COUPON: 'cart/VALIDATE_VACCINE_COUPON',
  SET_VACCINE_INSTALLMENTS: 'cart/SET_VACCINE_INSTALLMENTS',
  SET_VACCINE_INTEREST_RATE: 'cart/SET_VACCINE_INTEREST_RATE',
  SET_SCHEDULED_PURCHASE: 'cart/SET_SCHEDULED_PURCHASE',
  SET_SCHEDULED_PURCHASE_PERIOD: 'cart/SET_SCHEDULED_PURCHASE_PERIOD',
  SET_SCHEDULED_PURCHASE_DAY: 'cart/SET_SCHEDULED_PURCHASE_DAY',
  SET_PURCHASE_WAS_SCHEDULED: 'cart/SET_PURCHASE_WAS_SCHEDULED',
  SET_BOUGHT_WITH_PIX: 'cart/SET_BUY_WITH_PIX',
  SET_SPONSOR: 'cart/SET_SPONSOR',
} as const;

/** The choices made at checkout: for the cart, and separately for consultations, exams and vaccines. */
export interface CheckoutState {
  /** Null, or a record with `no_coupon`, means that no coupon is used. */
  coupon: Coupon | null;
  /**
   * 0 after a reset; null is stored when a caller passes it, so readers must cope with both.
   */
  installments: number | null;
  /**
   * Reset together with `installments` in `noTerms`, so that no rate outlives the number of
   * installments it belongs to.
   */
  interestRate_redux: number | null;
  /**
   * The booking fields, from here to the vaccine's, are reset by `noPurchase` but not by
   * `noTerms`: `ERASE_CART` clears them, `ERASE_CART_DATA` keeps them.
   */
  appointment_coupon: Coupon | null;
  appointment_installments: number | null;
  appointment_interestRate_redux: number | null;
  exam_coupon: Coupon | null;
  exam_installments: number | null;
  exam_interestRate_redux: number | null;
  vaccine_coupon: Coupon | null;
  vaccine_installments: number | null;
  vaccine_interestRate_redux: number | null;

  isScheduled: boolean;
  scheduledPeriod: Numeric | null;
  scheduledDay: Numeric | null;
  /**
   * Not part of `noPurchase`: this and `boughtWithPix` outlive the end of the purchase they
   * describe, until they are set again or the whole cart state is reset.
   */
  purchaseWasScheduled: boolean;
  boughtWithPix: boolean;
  sponsor: Sponsor | null;
}

/** Installments and repetition hold for the very products they were chosen for, so they end when the cart is emptied. */
export const noTerms = {
  installments: 0,
  interestRate_redux: 0,
  isScheduled: false,
  scheduledPeriod: null,
  scheduledDay: null,
};

/** The state without any choice, neither for the cart nor for a booking. */
export const noPurchase = {
  ...noTerms,
  coupon: null,
  appointment_coupon: null,
  appointment_installments: 0,
  appointment_interestRate_redux: 0,
  exam_coupon: null,
  exam_installments: 0,
  exam_interestRate_redux: 0,
  vaccine_coupon: null,
  vaccine_installments: 0,
  vaccine_interestRate_redux: 0,
  sponsor: null,
};

export const initialCheckout: CheckoutState = {
  ...noPurchase,
  purchaseWasScheduled: false,
  boughtWithPix: false,
};

export const Creators = {
  setCoupon: (coupon: Coupon | null) => ({ type: Types.SET_COUPON, payload: { coupon } }),
  /** Updates the chosen coupons to a list of active ones. `kinds`: the kinds of coupons that the list covers. */
  checkCoupons: (active: Coupon[], kinds: CouponKind[] = ['V', 'C', 'E', 'I']) => ({
    type: Types.CHECK_COUPONS,
    payload: { active, kinds },
  }),
  // Stores nothing by itself: the reducer returns the same state for it. A replacement for the
  // coupon arrives later, by another action.
  validateCoupon: (coupon?: Coupon | null) => ({ type: Types.VALIDATE_COUPON, payload: { coupon } }),
  setInstallments: (qtd: number | null) => ({ type: Types.SET_INSTALLMENTS, payload: { qtd } }),
  setInterestRate: (interestRate: number | null) => ({
    type: Types.SET_INTEREST_RATE,
    payload: { interestRate },
  }),
  setAppointmentCoupon: (coupon: Coupon | null) => ({
    type: Types.SET_APPOINTMENT_COUPON,
    payload: { coupon },
  }),
  validateAppointmentCoupon: (coupon?: Coupon | null) => ({
    type: Types.VALIDATE_APPOINTMENT_COUPON,
    payload: { coupon },
  }),
  setAppointmentInstallments: (qtd: number | null) => ({
    type: Types.SET_APPOINTMENTS_INSTALLMENTS,
    payload: { qtd },
  }),
  setAppointmentInterestRate: (interestRate: number | null) => ({
    type: Types.SET_APPOINTMENTS_INTEREST_RATE,
    payload: { interestRate },
  }),
  setExamCoupon: (coupon: Coupon | null) => ({ type: Types.SET_EXAM_COUPON, payload: { coupon } }),
  validateExamCoupon: (coupon?: Coupon | null) => ({ type: Types.VALIDATE_EXAM_COUPON, payload: { coupon } }),
  setExamInstallments: (qtd: number | null) => ({ type: Types.SET_EXAM_INSTALLMENTS, payload: { qtd } }),
  setExamInterestRate: (interestRate: number | null) => ({
    type: Types.SET_EXAM_INTEREST_RATE,
    payload: { interestRate },
  }),
  setVaccineCoupon: (coupon: Coupon | null) => ({ type: Types.SET_VACCINE_COUPON, payload: { coupon } }),
  validateVaccineCoupon: (coupon?: Coupon | null) => ({
    type: Types.VALIDATE_VACCINE_COUPON,
    payload: { coupon },
  }),
  setVaccineInstallments: (qtd: number | null) => ({
    type: Types.SET_VACCINE_INSTALLMENTS,
    payload: { qtd },
  }),
  setVaccineInterestRate: (interestRate: number | null) => ({
    type: Types.SET_VACCINE_INTEREST_RATE,
    payload: { interestRate },
  }),
  // This creator and those below it name their payload fields exactly like the state's fields,
  // because `chosenBy` returns such a payload as it is.
  setScheduledPurchase: (isScheduled: boolean) => ({
    type: Types.SET_SCHEDULED_PURCHASE,
    payload: { isScheduled },
  }),
  setScheduledPurchasePeriod: (scheduledPeriod: Numeric | null) => ({
    type: Types.SET_SCHEDULED_PURCHASE_PERIOD,
    payload: { scheduledPeriod },
  }),
  setScheduledPurchaseDay: (scheduledDay: Numeric | null) => ({
    type: Types.SET_SCHEDULED_PURCHASE_DAY,
    payload: { scheduledDay },
  }),
  setPurchaseWasScheduled: (purchaseWasScheduled: boolean) => ({
    type: Types.SET_PURCHASE_WAS_SCHEDULED,
    payload: { purchaseWasScheduled },
  }),
  setBoughtWithPix: (boughtWithPix: boolean) => ({
    type: Types.SET_BOUGHT_WITH_PIX,
    payload: { boughtWithPix },
  }),
  setSponsor: (sponsor: Sponsor | null) => ({ type: Types.SET_SPONSOR, payload: { sponsor } }),
};

/** The changes of an action that only stores a choice; undefined for others, such as `SET_COUPON`, which changes prices. */
export function chosenBy(action: ActionOf<typeof Creators>): Partial<CheckoutState> | undefined {
  // Without a default case, other actions end in undefined, and the reducer then keeps its state
  // object. That matters because the reducer casts whatever it doesn't handle itself to a checkout
  // action, including actions of other slices.
  switch (action.type) {
    // The payload's `qtd` has to be renamed to the state's field: `setInstallments(3)` gives `{
    // installments: 3 }`.
    case Types.SET_INSTALLMENTS:
      return { installments: action.payload.qtd };
    case Types.SET_INTEREST_RATE:
      return { interestRate_redux: action.payload.interestRate };
    // Unlike the cart's coupon, a booking's coupon can simply be stored, because no line of the
    // cart is priced with it.
    case Types.SET_APPOINTMENT_COUPON:
      return { appointment_coupon: action.payload.coupon };
    case Types.SET_APPOINTMENTS_INSTALLMENTS:
      return { appointment_installments: action.payload.qtd };
    case Types.SET_APPOINTMENTS_INTEREST_RATE:
      return { appointment_interestRate_redux: action.payload.interestRate };
    case Types.SET_EXAM_COUPON:
      return { exam_coupon: action.payload.coupon };
    case Types.SET_EXAM_INSTALLMENTS:
      return { exam_installments: action.payload.qtd };
    case Types.SET_EXAM_INTEREST_RATE:
      return { exam_interestRate_redux: action.payload.interestRate };
    case Types.SET_VACCINE_COUPON:
      return { vaccine_coupon: action.payload.coupon };
    case Types.SET_VACCINE_INSTALLMENTS:
      return { vaccine_installments: action.payload.qtd };
    case Types.SET_VACCINE_INTEREST_RATE:
      return { vaccine_interestRate_redux: action.payload.interestRate };
    case Types.SET_SCHEDULED_PURCHASE:
    case Types.SET_SCHEDULED_PURCHASE_PERIOD:
    case Types.SET_SCHEDULED_PURCHASE_DAY:
    case Types.SET_PURCHASE_WAS_SCHEDULED:
    case Types.SET_BOUGHT_WITH_PIX:
    case Types.SET_SPONSOR:
      return action.payload;
  }
}
