/*
 * Holds the cart slice of the store: the lines and their totals, the coupon and payment choices,
 * the pharmacy sections and delivery types, and the orders still waiting for an answer. Creators
 * turn calls into plain actions, and the reducer answers with a new state object or, where nothing
 * applies, with the same one. Lines pass through `priceLines` whenever they, the CPF consent or
 * the cart coupon change, while the totals arrive separately through `setProductsInformation`. An
 * order is recorded by `orderSent` and later cleared by `orderAnswered` or `takeOrdered`, which
 * must lead to the same contents key.
 */
import type {
  AddToCartWarning,
  CartItem,
  CartProduct,
  CartQuantities,
  CartTotals,
  PrescriptionFile,
  PrescriptionSet,
  Sponsor,
} from '../types/cart';
import type { Coupon } from '../types/coupons';
import type { DeliveryChoice, DeliveryType, Section } from '../types/delivery';
import type { Numeric } from '../types/values';
import { getImageFromProduct } from '../utils/productImage';
import type { ActionOf } from './actions';
import { countUnits, type Units, withoutUnits } from './cartRules/cartLine';
import type { CouponKind } from './cartRules/couponChoice';
import { findSection } from './cartRules/deliveryChoice';
import { priceLines } from './cartRules/linePrice';
import { contentsOf } from './cartRules/unansweredOrder';

/**
 * `as const` keeps every value a literal type, which lets the reducer's switch narrow the payload
 * case by case. Compare against these constants rather than typed-out strings, since some values
 * differ from their keys: `SET_BOUGHT_WITH_PIX` holds 'cart/SET_BUY_WITH_PIX', and
 * `RESET_SECTIONS` has another prefix than the rest.
 */
export const Types = {
  SET_CART: 'cart/SET_CART',
  ADD_TO_CART: 'cart/ADD_TO_CART',
  INVALID_ADD_TO_CART: 'cart/INVALID_ADD_TO_CART',
  ON_ADD: 'cart/ON_ADD',
  ON_SUBSTRACT: 'cart/ON_SUBSTRACT',
  ON_REMOVE: 'cart/ON_REMOVE',
  SET_USE_REFUND: 'cart/SET_USE_REFUND',
  SET_REFUND_PERSON: 'cart/SET_REFUND_PERSON',
  SET_OPEN_MESSAGE: 'cart/SET_OPEN_MESSAGE',
  SET_PRODUCT_INFORMATION: 'cart/SET_PRODUCT_INFORMATION',
  SET_CPF_PERMISSIONS: 'cart/SET_CPF_PERMISSIONS',
  ERASE_CART: 'cart/ERASE_CART',
  ERASE_CART_DATA: 'cart/ERASE_CART_DATA',
  TAKE_ORDERED: 'cart/TAKE_ORDERED',
  RESET_CART: 'cart/RESET_CART',
  VERIFY_CART_TIME: 'cart/VERIFY_CART_TIME',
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
  SET_SECTIONS: 'cart/SET_SECTIONS',
  SET_SELECTED_SECTION: 'cart/SET_SELECTED_SECTION',
  SET_LOADING: 'cart/SET_LOADING',
  SECTIONS_ON_ERROR: 'cart/SECTIONS_ON_ERROR',
  RESET_SECTIONS: 'sections/RESET_SECTIONS',
  SET_DELIVERY_TYPE: 'cart/SET_DELIVERY_TYPE',
  SET_DELIVERY_TYPE_ITEMS: 'cart/SET_DELIVERY_TYPE_ITEMS',
  VERIFY_DELIVERY_TYPE: 'cart/VERIFY_DELIVERY_TYPE',
  SET_COMPOUNDED_DELIVERY_TYPE_ITEMS: 'cart/SET_COMPOUNDED_DELIVERY_TYPE_ITEMS',
  SET_COMPOUNDED_DELIVERY_TYPE: 'cart/SET_COMPOUNDED_DELIVERY_TYPE',
  GET_COMPOUNDED_DELIVERY_TYPE: 'cart/GET_COMPOUNDED_DELIVERY_TYPE',
  SAVE_AVAILABILITY: 'cart/SAVE_AVAILABILITY',
  SET_PRESCRIPTIONS: 'cart/SET_PRESCRIPTIONS',
  SET_REQUEST_ID: 'cart/SET_REQUEST_ID',
  ORDER_SENT: 'cart/ORDER_SENT',
  ORDER_ANSWERED: 'cart/ORDER_ANSWERED',
  SET_SCHEDULED_PURCHASE: 'cart/SET_SCHEDULED_PURCHASE',
  SET_SCHEDULED_PURCHASE_PERIOD: 'cart/SET_SCHEDULED_PURCHASE_PERIOD',
  SET_SCHEDULED_PURCHASE_DAY: 'cart/SET_SCHEDULED_PURCHASE_DAY',
  SET_PURCHASE_WAS_SCHEDULED: 'cart/SET_PURCHASE_WAS_SCHEDULED',
  SET_BOUGHT_WITH_PIX: 'cart/SET_BUY_WITH_PIX',
  SET_SPONSOR: 'cart/SET_SPONSOR',
  SET_HAS_OPEN_EXPRESS_MODAL: 'cart/SET_HAS_OPEN_MODAL',
  SET_OPEN_MODAL: 'cart/SET_OPEN_MODAL',
} as const;

/** When an order last went out, and which ones its buyer had in progress before. */
export type OrderTrace = { sentAt: number; before: number[] };

/**
 * The inherited totals are not worked out by the reducer. They are stored when
 * `setProductsInformation` is dispatched, so after a change of lines they may still describe the
 * earlier ones until that happens.
 */
export interface CartState extends CartTotals {
  cart: CartItem[];
  /**
   * Has to agree with `cart`. `SET_CART` counts it from the lines when the caller passes none, and
   * `TAKE_ORDERED` counts it again from what is left.
   */
  cartDict: CartQuantities;
  /** When the lines last changed: 0 before the first, a text after a restart. */
  cartTime: Date | string | 0;
  /** The last change made a new line. */
  addedToCart: boolean;
  /** The section that sells the lines: its position now, its id and partner. Set by the first line. */
  sectionIndexCart: number;
  /**
   * Used with `partner_id` to find the section again when a new list arrives. It is kept even if
   * that list lacks the section, so a later list can still match it.
   */
  sectionId: number;
  partner_id?: number;

  /** Null or the marker `no_coupon` mean none. */
  coupon: Coupon | null;
  /**
   * Goes back to 0, not null, when the purchase choices are cleared; null can still be stored
   * through the setter. The same holds for the other installments and interest rates.
   */
  installments: number | null;
  interestRate_redux: number | null;
  appointment_coupon: Coupon | null;
  appointment_installments: number | null;
  appointment_interestRate_redux: number | null;
  exam_coupon: Coupon | null;
  exam_installments: number | null;
  exam_interestRate_redux: number | null;
  vaccine_coupon: Coupon | null;
  vaccine_installments: number | null;
  vaccine_interestRate_redux: number | null;

  /**
   * `sectionIndex` and `sectionIndexCart` are positions in this list, so replacing it means
   * finding both again, as `movedTo` does.
   */
  sections: Section[];
  /** The place that they serve: those of a new place come later than the place, or fail to come. */
  sectionsPlace: DeliveryChoice | null;
  /** Position of the section in use; -1 for none. */
  sectionIndex: number;
  /** The sections are being loaded, or loading them failed. */
  loading: boolean;
  /**
   * Set when loading fails, and cleared by the next list of sections or by `RESET_SECTIONS`.
   */
  sectionError: boolean;
  deliveryType: DeliveryType | null;
  deliveryTypeItems: DeliveryType[];
  /** What the section's delivery types offer. */
  isExpressEnable: boolean;
  /** Hours. */
  expressDeliveryTime: number;
  isInStockEnable?: boolean;
  verify5Enable: boolean;
  isSameDayEnable: boolean;
  /** Order amount from which delivery is free; 0 for none. */
  freeDeliveryMin: number;
  freeDelivery: boolean | null;
  compoundedDeliveryTypeItems: DeliveryType[];
  compoundedDeliveryType: DeliveryType | null;
  /** The place that both are for: those of a new place come later than the place. */
  compoundedPlace: DeliveryChoice | null;

  /**
   * Goes with the lines. It becomes null, not a set with an empty list, when `TAKE_ORDERED` takes
   * the last file.
   */
  prescriptions: PrescriptionSet | null;
  /** The earlier order that is being bought again. */
  requestId: number | null;
  /** Orders that may or may not exist, since no answer came: the mark that each was sent with, by its contents. */
  unansweredOrders: Record<string, string>;
  /** What tells later whether those of the cart exist. */
  orderTraces: Record<string, OrderTrace>;
  isScheduled: boolean;
  scheduledPeriod: Numeric | null;
  scheduledDay: Numeric | null;
  purchaseWasScheduled: boolean;
  boughtWithPix: boolean;
  sponsor: Sponsor | null;
  /** The user lets laboratories have the CPF for their discounts. */
  cpfPermissions: boolean;
  useRefund: boolean;

  /** The add-to-cart warning; see `AddToCartWarning`. */
  openMessage: boolean;
  message: string | string[];
  messageConfirm: string;
  messageCancel: string;
  /**
   * `SET_CART` closes the warning through `openMessage` but leaves this product and the message
   * texts in place, so read them only while the warning is open.
   */
  selectedProduct: CartProduct | null;
  from?: string;
  size?: string | null;
  /**
   * This and `messageCpfPermission` start from false at every warning, so one that does not
   * mention them cannot inherit them from the warning before.
   */
  differentSection: boolean;
  messageCpfPermission: boolean;

  hasOpenExpressModal: boolean;
  openModal: boolean;
}

/** What goes with the last line, or with lines that are replaced. */
const noLines = {
  cart: [],
  cartDict: {},
  cartTotal: 0,
  cartSize: 0,
  totalSubsidyValue: 0,
  deliverySubsidyValue: 0,
  hasPbm: false,
  prescriptions: null,
  requestId: null,
  unansweredOrders: {},
  orderTraces: {},
};

/** Nothing is chosen for the purchase of the lines or of a booking. */
const noPurchase = {
  coupon: null,
  installments: 0,
  interestRate_redux: 0,
  appointment_coupon: null,
  appointment_installments: 0,
  appointment_interestRate_redux: 0,
  exam_coupon: null,
  exam_installments: 0,
  exam_interestRate_redux: 0,
  vaccine_coupon: null,
  vaccine_installments: 0,
  vaccine_interestRate_redux: 0,
  isScheduled: false,
  scheduledPeriod: null,
  scheduledDay: null,
  sponsor: null,
};

/** No pharmacy sells here. */
const noDelivery = {
  sections: [],
  sectionIndex: -1,
  deliveryType: null,
  deliveryTypeItems: [],
  isExpressEnable: false,
  expressDeliveryTime: 0,
  isInStockEnable: false,
  verify5Enable: false,
  isSameDayEnable: false,
  freeDeliveryMin: 0,
  freeDelivery: null,
  compoundedDeliveryTypeItems: [],
  compoundedDeliveryType: null,
  compoundedPlace: null,
};

/**
 * The groups are spread shallowly, so their empty arrays and objects are shared with this state
 * and with every state that clears them again. Nothing may change them in place: a line pushed
 * into `cart` here would turn up in each later empty cart.
 */
const initialState: CartState = {
  ...noLines,
  cartTime: 0,
  addedToCart: false,
  sectionIndexCart: -1,
  sectionId: -1,
  partner_id: 0,

  economy: 0,
  hasMedicine: false,
  hasMedicineOnly: false,
  hasExpress: false,
  expressOnly: false,
  hasInStock: false,
  inStockOnly: false,
  hasVerify5: false,
  refrigerationNeeded: false,
  hasControlledMedicine: false,
  refundProductsValidated: false,
  hasCoverage: false,
  coverageProductsOnly: false,

  ...noPurchase,

  ...noDelivery,
  sectionsPlace: null,
  loading: false,
  sectionError: false,

  purchaseWasScheduled: false,
  boughtWithPix: false,
  cpfPermissions: false,
  useRefund: true,

  openMessage: false,
  message: '',
  messageConfirm: '',
  messageCancel: '',
  selectedProduct: null,
  differentSection: false,
  messageCpfPermission: false,

  hasOpenExpressModal: false,
  openModal: false,
};

/**
 * Without `cartDict` the reducer counts the units itself, and without `addedToCart` it takes
 * false.
 */
type Contents = { cart: CartItem[]; cartDict?: CartQuantities; addedToCart?: boolean };

/**
 * The reducer's `Action` union is derived from this object, so changing a payload here changes
 * what the matching case receives.
 */
export const Creators = {
  // The payload is rebuilt from three named fields, so a `requestId` on the argument never gets
  // through. The cast only gives it the same payload type as `buyAgain`, so that the reducer can
  // read `requestId` for both. Its absence is what marks a plain edit of the cart.
  setCart: ({ cart, cartDict, addedToCart }: Contents) => ({
    type: Types.SET_CART,
    payload: { cart, cartDict, addedToCart } as Contents & { requestId?: number },
  }),
  /** Puts the lines of an earlier order in place of the present ones. The new order will name that one. */
  buyAgain: (cart: CartItem[], requestId: number) => ({
    type: Types.SET_CART,
    payload: { cart, requestId } as Contents & { requestId?: number },
  }),
  // Changes nothing by itself: the reducer has no case for this type and returns the state as it
  // is. New lines enter the state through `SET_CART`.
  addToCart: (cartItem: CartProduct, confirmedByUser = false, onCart = false, from = '') => ({
    type: Types.ADD_TO_CART,
    payload: { cartItem, confirmedByUser, onCart, from },
  }),
  // Fields of the warning that are undefined are filtered out by the reducer, so they do not wipe
  // what is stored.
  invalidAddToCart: (warning: AddToCartWarning) => ({ type: Types.INVALID_ADD_TO_CART, payload: warning }),
  // Like `onSubstract`, `onRemove` and the two refund creators below, this carries an index and
  // not a product, and has no case in the reducer.
  onAdd: (index: number) => ({ type: Types.ON_ADD, payload: { index } }),
  onSubstract: (index: number) => ({ type: Types.ON_SUBSTRACT, payload: { index } }),
  onRemove: (index: number) => ({ type: Types.ON_REMOVE, payload: { index } }),
  setUseRefund: (index: number) => ({ type: Types.SET_USE_REFUND, payload: { index } }),
  // Renames `value` and `name` to `employee_id` and `employee_name` on the way into the payload.
  setRefundPerson: (index: number, person: { value: Numeric; name: string }) => ({
    type: Types.SET_REFUND_PERSON,
    payload: { index, employee_id: person.value, employee_name: person.name },
  }),
  setOpenMessage: (openMessage: boolean) => ({ type: Types.SET_OPEN_MESSAGE, payload: { openMessage } }),
  // The fields are copied one by one because the reducer spreads this payload over the whole
  // state: a wider object passed as `totals` could otherwise overwrite `cart` or anything else. A
  // total added to `CartTotals` must be listed here too, or it never reaches the state.
  setProductsInformation: (totals: CartTotals) => ({
    type: Types.SET_PRODUCT_INFORMATION,
    payload: {
      cartTotal: totals.cartTotal,
      economy: totals.economy,
      hasMedicine: totals.hasMedicine,
      hasExpress: totals.hasExpress,
      expressOnly: totals.expressOnly,
      refrigerationNeeded: totals.refrigerationNeeded,
      hasInStock: totals.hasInStock,
      inStockOnly: totals.inStockOnly,
      hasVerify5: totals.hasVerify5,
      totalSubsidyValue: totals.totalSubsidyValue,
      hasPbm: totals.hasPbm,
      refundProductsValidated: totals.refundProductsValidated,
      hasMedicineOnly: totals.hasMedicineOnly,
      hasCoverage: totals.hasCoverage,
      coverageProductsOnly: totals.coverageProductsOnly,
      cartSize: totals.cartSize,
      deliverySubsidyValue: totals.deliverySubsidyValue,
      hasControlledMedicine: totals.hasControlledMedicine,
    },
  }),
  setCpfPermissions: (validation: boolean) => ({ type: Types.SET_CPF_PERMISSIONS, payload: { validation } }),
  /** Empties the cart and everything chosen for its purchase; the place and its sections stay. */
  eraseCard: () => ({ type: Types.ERASE_CART, payload: {} }),
  /** Drops only the lines and what belongs to them. */
  eraseCardData: () => ({ type: Types.ERASE_CART_DATA, payload: {} }),
  /** Takes out what was ordered, and all that was chosen for it, where more was added since the order went out. */
  takeOrdered: (units: Units[], files: PrescriptionFile[] = []) => ({
    type: Types.TAKE_ORDERED,
    payload: { units: units.map(({ ia, qtd }) => ({ ia, qtd })), files },
  }),
  // Goes further than `eraseCard`: the sections, the place, the CPF consent and the refund choice
  // also return to their initial values.
  resetCart: () => ({ type: Types.RESET_CART }),
  verifyCartTime: () => ({ type: Types.VERIFY_CART_TIME }),

  // The only one of the four coupons that enters the line prices, so storing it also reprices the
  // lines.
  setCoupon: (coupon: Coupon | null) => ({ type: Types.SET_COUPON, payload: { coupon } }),
  /** Drops the chosen coupons that are no longer active. `kinds`: those that the list is about. */
  checkCoupons: (active: Coupon[], kinds: CouponKind[] = ['V', 'C', 'E', 'I']) => ({
    type: Types.CHECK_COUPONS,
    payload: { active, kinds },
  }),
  // Neither this nor the three other validate creators has a case in the reducer; a coupon is
  // stored through the matching set creator.
  validateCoupon: (coupon?: Coupon | null) => ({ type: Types.VALIDATE_COUPON, payload: { coupon } }),
  // The payload names the number `qtd`, not after a state field, so the reducer needs a case of
  // its own to put it in `installments`. The installments of the other kinds work alike.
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

  /** `place`: the one they are for, when it may be another one than before. */
  setSections: (sections: Section[], place?: DeliveryChoice) => ({
    type: Types.SET_SECTIONS,
    payload: { sections, place },
  }),
  // An index at which no section stands is ignored by the reducer.
  setSection: (sectionIndex: number) => ({ type: Types.SET_SELECTED_SECTION, payload: { sectionIndex } }),
  setLoading: (loading: boolean) => ({ type: Types.SET_LOADING, payload: { loading } }),
  onGetSectionsError: () => ({ type: Types.SECTIONS_ON_ERROR }),
  /** With the type alone it is the user's choice: the totals follow. Whoever passes the flags has seen to them. */
  setDeliveryType: (
    deliveryType: DeliveryType | null,
    isExpressEnable?: boolean,
    expressDeliveryTime?: number,
    isInStockEnable?: boolean,
    verify5Enable?: boolean,
    isSameDayEnable?: boolean,
    freeDeliveryMin?: number,
    freeDelivery?: boolean,
  ) => ({
    type: Types.SET_DELIVERY_TYPE,
    payload: {
      deliveryType,
      isExpressEnable,
      expressDeliveryTime,
      isInStockEnable,
      verify5Enable,
      isSameDayEnable,
      freeDeliveryMin,
      freeDelivery,
    },
  }),
  // All four arguments are required because the reducer spreads them unfiltered: an undefined flag
  // would overwrite the stored one, unlike in `setDeliveryType`.
  setDeliveryTypeItems: (
    deliveryTypeItems: DeliveryType[],
    isExpressEnable: boolean,
    expressDeliveryTime: number,
    isInStockEnable: boolean,
  ) => ({
    type: Types.SET_DELIVERY_TYPE_ITEMS,
    payload: { deliveryTypeItems, isExpressEnable, expressDeliveryTime, isInStockEnable },
  }),
  verifyDeliveryType: () => ({ type: Types.VERIFY_DELIVERY_TYPE }),
  // Leaving out the place stores null and so forgets the earlier one; pass it whenever the types
  // belong to a known place.
  setCompoundedDeliveryTypeItems: (
    compoundedDeliveryTypeItems: DeliveryType[],
    compoundedPlace: DeliveryChoice | null = null,
  ) => ({
    type: Types.SET_COMPOUNDED_DELIVERY_TYPE_ITEMS,
    payload: { compoundedDeliveryTypeItems, compoundedPlace },
  }),
  setCompoundedDeliveryType: (compoundedDeliveryType: DeliveryType | null) => ({
    type: Types.SET_COMPOUNDED_DELIVERY_TYPE,
    payload: { compoundedDeliveryType },
  }),
  getCompoundedDeliveryType: () => ({ type: Types.GET_COMPOUNDED_DELIVERY_TYPE }),

  setPrescriptions: (prescriptions: PrescriptionSet | null) => ({
    type: Types.SET_PRESCRIPTIONS,
    payload: { prescriptions },
  }),
  setRequestId: (requestId: number | null) => ({ type: Types.SET_REQUEST_ID, payload: { requestId } }),
  // The time is read here and travels in the payload, so the reducer does not need the clock for
  // it. Leave out `before` when sending the same contents again: the list from the first sending
  // is then kept.
  orderSent: (contents: string, hash: string, before?: number[]) => ({
    type: Types.ORDER_SENT,
    payload: { contents, hash, before, sentAt: Date.now() },
  }),
  // `contents` must be the exact string given to `orderSent`, since it is the key of both records.
  orderAnswered: (contents: string) => ({ type: Types.ORDER_ANSWERED, payload: { contents } }),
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
  setHasOpenExpressModal: (hasOpenExpressModal: boolean) => ({
    type: Types.SET_HAS_OPEN_EXPRESS_MODAL,
    payload: { hasOpenExpressModal },
  }),
  setOpenModal: (openModal: boolean) => ({ type: Types.SET_OPEN_MODAL, payload: { openModal } }),
};

/**
 * `RESET_SECTIONS` has no creator, so it is added by hand; without it the reducer's case for it
 * would not type-check.
 */
type Action = ActionOf<typeof Creators> | { type: typeof Types.RESET_SECTIONS };

/** The same lines, each with a picture; a line that has none gets the product's. */
export const newCartDTO = (lines: CartItem[]): CartItem[] =>
  lines.map(line => (line.image ? line : { ...line, image: getImageFromProduct(line) }));

/** The given fields, without those that carry no value. */
const present = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Partial<Fields>;

/** The section whose products are being bought. */
const sectionInView = ({ sections, sectionIndex }: CartState) => ({
  sectionIndexCart: sectionIndex,
  sectionId: sections[sectionIndex]?.id || 1,
  partner_id: sections[sectionIndex]?.partner_id,
});

/** A new list of sections, with those of the cart and in view where they stand now. */
function movedTo(sections: Section[], state: CartState): Partial<CartState> {
  // Undefined when no section was in use, as `sectionIndex` is then -1.
  const before = state.sections[state.sectionIndex];
  // A section that stood at 1 and is found at 3 in the new list gives 3. A negative result, for
  // one that is not there, becomes 0, so the view falls back to the first section.
  const inView = before ? Math.max(0, findSection(sections, before)) : 0;
  // Deliberately not raised to 0 like `inView`: the lines were priced and chosen in one particular
  // section, and the first of the list must not stand in for it.
  const ofCart = findSection(sections, { id: state.sectionId, partner_id: state.partner_id });
  // The order matters: `noDelivery` carries its own empty `sections` and a `sectionIndex` of -1,
  // which the fields after it must overwrite. Partners are compared, not section ids, so moving
  // between two sections of one partner keeps the delivery choices. With an empty list the new
  // partner is undefined, so choices made under a known partner are dropped and the index becomes
  // -1.
  return {
    // Another pharmacy delivers in its own ways, none in no way.
    ...(sections[inView]?.partner_id !== before?.partner_id && noDelivery),
    sections,
    sectionIndex: sections.length > 0 ? inView : -1,
    sectionIndexCart: ofCart,
    sectionId: sections[ofCart]?.id ?? state.sectionId,
  };
}

/** The orders without an answer, less one that has got its own. */
function withoutOrder(state: CartState, contents: string) {
  // Taking the key out by destructuring copies the rest and leaves the old state untouched. A key
  // that is not there simply gives an equal copy.
  const { [contents]: _mark, ...unansweredOrders } = state.unansweredOrders;
  const { [contents]: _trace, ...orderTraces } = state.orderTraces;
  // Both records go together, since they share their keys and a trace without its mark would
  // describe no open order.
  return { unansweredOrders, orderTraces };
}

/**
 * Files are matched by `id` alone. An undefined list, as when there is no prescription set, counts
 * as empty.
 */
export const withoutFiles = (list: PrescriptionFile[] = [], taken: PrescriptionFile[]) =>
  list.filter(({ id }) => !taken.some(file => file.id === id));

/** Whether the lines, and what belongs to them, go: they are dropped, or replaced by those of an order. */
export const endsPurchase = (action: ActionOf<typeof Creators>) =>
  action.type === Types.ERASE_CART ||
  action.type === Types.ERASE_CART_DATA ||
  (action.type === Types.SET_CART && (action.payload.cart.length === 0 || !!action.payload.requestId));

/**
 * The lines carry their prices (`realValue`, `usedValue`), so that row, bar and order charge the same. They are
 * written here, by every action that changes a line, the consent or the coupon: a handler that stored repriced
 * lines would start itself again.
 */
export default function cart(state: CartState = initialState, action: Action): CartState {
  switch (action.type) {
    case Types.SET_CART: {
      // `buyAgain` passes only lines and a request id, so the counts and the flag come from these
      // defaults.
      const { cart: lines, cartDict = countUnits(lines), addedToCart = false, requestId } = action.payload;
      // Only a first line or a repurchase ties the cart to the section in view. Changing a cart
      // that already has lines keeps its section, even while the user looks at another one. The
      // test reads the old lines, before they are replaced.
      const isNewCart = state.cart.length === 0 || requestId !== undefined;
      // Later fields win over earlier ones. `noLines` first clears prescriptions, totals and order
      // records when the purchase ends, then the new lines are put in. The two conditional fields
      // restore the order records whenever there are lines, so buying again drops the
      // prescriptions but still remembers orders without an answer; an empty cart forgets those as
      // well.
      return {
        ...state,
        ...(isNewCart && sectionInView(state)),
        ...(endsPurchase(action) && { ...noLines, requestId: requestId ?? null }),
        cart: priceLines(newCartDTO(lines), state.cpfPermissions, state.coupon),
        cartDict: { ...cartDict },
        unansweredOrders: lines.length > 0 ? state.unansweredOrders : {},
        orderTraces: lines.length > 0 ? state.orderTraces : {},
        addedToCart,
        cartTime: new Date(),
        size: null,
        openMessage: false,
        from: '',
        differentSection: false,
        messageCpfPermission: false,
      };
    }
    // The two flags are set before the spread so that the warning can still turn them on. Its
    // other missing fields keep their stored values.
    case Types.INVALID_ADD_TO_CART:
      return { ...state, differentSection: false, messageCpfPermission: false, ...present(action.payload) };
    // The consent is taken from the action, as `state` still holds the old one. Storing it
    // together with the new prices means no state exists in which the two disagree.
    case Types.SET_CPF_PERMISSIONS:
      return {
        ...state,
        cpfPermissions: action.payload.validation,
        cart: priceLines(state.cart, action.payload.validation, state.coupon),
      };
    // Prices with the coupon of the action, not the stored one, for the same reason as the consent
    // above. Null takes the coupon out of the prices.
    case Types.SET_COUPON:
      return {
        ...state,
        coupon: action.payload.coupon,
        cart: priceLines(state.cart, state.cpfPermissions, action.payload.coupon),
      };
    // The cart's section is left as it is; the next `SET_CART` finds no lines and sets it anew.
    case Types.ERASE_CART:
      return { ...state, ...noLines, ...noPurchase };
    case Types.ERASE_CART_DATA:
      return { ...state, ...noLines };
    case Types.RESET_CART:
      return initialState;

    case Types.ORDER_SENT: {
      // Sending the same contents again without `before` falls back to the list already traced. If
      // the first sending at 1000 had [7] and the second at 5000 has none, the trace becomes
      // `sentAt` 5000 with `before` [7].
      const { contents, hash, sentAt, before = state.orderTraces[contents]?.before } = action.payload;
      // The mark is stored in any case, the trace only when a list is known. An empty list is
      // truthy and so gives a trace too, which keeps "no orders before" apart from "not known".
      return {
        ...state,
        unansweredOrders: { ...state.unansweredOrders, [contents]: hash },
        orderTraces: before ? { ...state.orderTraces, [contents]: { sentAt, before } } : state.orderTraces,
      };
    }
    // Clears only the records of that order; the lines stay until they are erased or taken out.
    case Types.ORDER_ANSWERED:
      return { ...state, ...withoutOrder(state, action.payload.contents) };
    case Types.TAKE_ORDERED: {
      const { units, files } = action.payload;
      // Feeds both `cart` and `cartDict` below, so that lines and counts agree.
      const left = withoutUnits(state.cart, units);
      const prescriptions = withoutFiles(state.prescriptions?.list, files);
      // `noPurchase` clears the coupon, so the remaining lines are priced with null: using
      // `state.coupon` would leave them at the prices of a coupon that is no longer chosen. The
      // order's records are found through `contentsOf(units)`, so the units must be those that the
      // order was sent with. `requestId` is cleared because the earlier order was named by the one
      // just taken out.
      return {
        ...state,
        ...noPurchase,
        ...withoutOrder(state, contentsOf(units)),
        cart: priceLines(left, state.cpfPermissions, null),
        cartDict: countUnits(left),
        prescriptions: prescriptions.length > 0 ? { ...state.prescriptions, list: prescriptions } : null,
        requestId: null,
      };
    }

    // This and the setters down to the vaccine interest rate write one field each and leave the
    // lines alone, as none of these values enters `priceLines`.
    case Types.SET_INSTALLMENTS:
      return { ...state, installments: action.payload.qtd };
    case Types.SET_INTEREST_RATE:
      return { ...state, interestRate_redux: action.payload.interestRate };
    case Types.SET_APPOINTMENT_COUPON:
      return { ...state, appointment_coupon: action.payload.coupon };
    case Types.SET_APPOINTMENTS_INSTALLMENTS:
      return { ...state, appointment_installments: action.payload.qtd };
    case Types.SET_APPOINTMENTS_INTEREST_RATE:
      return { ...state, appointment_interestRate_redux: action.payload.interestRate };
    case Types.SET_EXAM_COUPON:
      return { ...state, exam_coupon: action.payload.coupon };
    case Types.SET_EXAM_INSTALLMENTS:
      return { ...state, exam_installments: action.payload.qtd };
    case Types.SET_EXAM_INTEREST_RATE:
      return { ...state, exam_interestRate_redux: action.payload.interestRate };
    case Types.SET_VACCINE_COUPON:
      return { ...state, vaccine_coupon: action.payload.coupon };
    case Types.SET_VACCINE_INSTALLMENTS:
      return { ...state, vaccine_installments: action.payload.qtd };
    case Types.SET_VACCINE_INTEREST_RATE:
      return { ...state, vaccine_interestRate_redux: action.payload.interestRate };

    case Types.SET_SECTIONS:
      // `movedTo` reads the old list from `state`, so it has to see the state before `sections` is
      // replaced. Without a place in the action the known one stays. A list that arrives also ends
      // loading and clears an earlier failure.
      return {
        ...state,
        ...movedTo(action.payload.sections, state),
        sectionsPlace: action.payload.place ?? state.sectionsPlace,
        loading: false,
        sectionError: false,
      };
    case Types.SET_SELECTED_SECTION:
      // Returning the same object for an invalid index, -1 included, keeps `sectionIndex` on an
      // existing section and signals no change. The section of the cart is not touched.
      return state.sections[action.payload.sectionIndex] ? { ...state, ...action.payload } : state;
    case Types.SECTIONS_ON_ERROR:
      // The old sections stay, together with the place they serve, so `sectionsPlace` still tells
      // what the list is for.
      return { ...state, sectionError: true, loading: false };
    case Types.RESET_SECTIONS:
      return { ...state, sections: [], sectionIndex: -1, sectionError: false };
    case Types.SET_DELIVERY_TYPE:
      // Only undefined is filtered out. With the type alone the stored flags therefore survive,
      // while null, false and 0 are real values and do overwrite.
      return { ...state, ...present(action.payload) };

    case Types.SET_OPEN_MESSAGE:
    case Types.SET_PRODUCT_INFORMATION:
    case Types.SET_LOADING:
    case Types.SET_DELIVERY_TYPE_ITEMS:
    case Types.SET_COMPOUNDED_DELIVERY_TYPE_ITEMS:
    case Types.SET_COMPOUNDED_DELIVERY_TYPE:
    case Types.SET_PRESCRIPTIONS:
    case Types.SET_REQUEST_ID:
    case Types.SET_SCHEDULED_PURCHASE:
    case Types.SET_SCHEDULED_PURCHASE_PERIOD:
    case Types.SET_SCHEDULED_PURCHASE_DAY:
    case Types.SET_PURCHASE_WAS_SCHEDULED:
    case Types.SET_BOUGHT_WITH_PIX:
    case Types.SET_SPONSOR:
    case Types.SET_HAS_OPEN_EXPRESS_MODAL:
    case Types.SET_OPEN_MODAL:
      // For all the cases above the payload is merged as it stands, so its keys must be names of
      // state fields. A creator that renames a key, or may pass undefined, needs a case of its
      // own.
      return { ...state, ...action.payload };
    default:
      // Actions without a case, such as `ADD_TO_CART` or `CHECK_COUPONS`, end here. Handing back
      // the same object lets comparisons by reference see that nothing changed.
      return state;
  }
}
