import type { CartItem, PrescriptionFile } from '../../types/cart';
import type { Section } from '../../types/delivery';
import { getImageFromProduct } from '../../utils/productImage';
import type { ActionOf } from '../actions';
import { countUnits, withFamily, withoutUnits } from '../cartRules/cartLine';
import { findSection } from '../cartRules/deliveryChoice';
import { priceLines } from '../cartRules/linePrice';
import { type Creators as Refund, Types as RefundTypes } from '../refund';
import {
  Creators as Checkout,
  type CheckoutState,
  Types as CheckoutTypes,
  chosenBy,
  initialCheckout,
  noPurchase,
  noTerms,
} from './checkout';
import {
  Creators as Delivery,
  type DeliveryState,
  Types as DeliveryTypes,
  initialDelivery,
  noDelivery,
} from './delivery';
import { type DialogState, Creators as Dialogs, Types as DialogTypes, initialDialogs } from './dialogs';
import { initialLines, Creators as Lines, type LinesState, Types as LineTypes, noLines } from './lines';

export const Types = { ...LineTypes, ...CheckoutTypes, ...DeliveryTypes, ...DialogTypes };

export interface CartState extends LinesState, CheckoutState, DeliveryState, DialogState {}

const initialState: CartState = {
  ...initialLines,
  ...initialCheckout,
  ...initialDelivery,
  ...initialDialogs,
};

export const Creators = { ...Lines, ...Checkout, ...Delivery, ...Dialogs };

type Action = ActionOf<typeof Creators> | ActionOf<typeof Refund> | { type: typeof Types.RESET_SECTIONS };

/** Gives each line without an `image` the picture of its product. */
export const newCartDTO = (lines: CartItem[]): CartItem[] =>
  lines.map(line => (line.image ? line : { ...line, image: getImageFromProduct(line) }));

/** The given fields without those that are undefined. */
const present = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Partial<Fields>;

/** The fields that link the cart to the section whose products the user sees. */
const sectionInView = ({ sections, sectionIndex }: CartState) => ({
  sectionIndexCart: sectionIndex,
  sectionId: sections[sectionIndex]?.id || 1,
  partner_id: sections[sectionIndex]?.partner_id,
});

/** The state's changes for a new list of sections, in which the cart's section and the section in view may have moved. */
function movedTo(sections: Section[], state: CartState): Partial<CartState> {
  const before = state.sections[state.sectionIndex];
  const inView = before ? Math.max(0, findSection(sections, before)) : 0;
  const ofCart = findSection(sections, { id: state.sectionId, partner_id: state.partner_id });
  return {
    // The delivery types of the previous pharmacy don't apply to another one.
    ...(sections[inView]?.partner_id !== before?.partner_id && noDelivery),
    sections,
    sectionIndex: sections.length > 0 ? inView : -1,
    sectionIndexCart: ofCart,
    sectionId: sections[ofCart]?.id ?? state.sectionId,
  };
}

export const withoutFiles = (list: PrescriptionFile[] = [], taken: Pick<PrescriptionFile, 'id'>[]) =>
  list.filter(({ id }) => !taken.some(file => file.id === id));

/** Whether the action ends the current purchase: it orders or empties the cart, or fills it with an earlier order's lines. */
export const endsPurchase = (action: ActionOf<typeof Creators>) =>
  action.type === Types.TAKE_ORDERED ||
  action.type === Types.ERASE_CART ||
  action.type === Types.ERASE_CART_DATA ||
  (action.type === Types.SET_CART && (action.payload.cart.length === 0 || !!action.payload.requestId));

const emptied = ({ cartNumber }: CartState) => ({
  ...noLines,
  ...noTerms,
  cartNumber: cartNumber + 1,
});

/**
 * The lines hold their prices (`realValue`, `usedValue`), so that the cart's rows, its bar and the order use the same ones.
 * This reducer sets them in every action that changes a line, the consent or the coupon. An effect can't: storing the new
 * prices would start it again.
 */
export default function cart(state: CartState = initialState, action: Action): CartState {
  switch (action.type) {
    case Types.SET_CART: {
      const { cart: lines, cartDict = countUnits(lines), addedToCart = false, requestId } = action.payload;
      const isNewCart = state.cart.length === 0 || requestId !== undefined;
      return {
        ...state,
        ...(isNewCart && sectionInView(state)),
        ...(endsPurchase(action) && { ...emptied(state), requestId: requestId ?? null }),
        cart: priceLines(newCartDTO(lines), state.cpfPermissions, state.coupon),
        cartDict: { ...cartDict },
        addedToCart,
        cartTime: new Date(),
        size: null,
        openMessage: false,
        from: '',
        differentSection: false,
        messageCpfPermission: false,
      };
    }
    case Types.INVALID_ADD_TO_CART:
      return { ...state, differentSection: false, messageCpfPermission: false, ...present(action.payload) };
    case RefundTypes.SET_REFUND_PEOPLE:
      return { ...state, cart: withFamily(state.cart, action.payload.refund_people) };
    case Types.SET_CPF_PERMISSIONS:
      return {
        ...state,
        cpfPermissions: action.payload.validation,
        cart: priceLines(state.cart, action.payload.validation, state.coupon),
      };
    case Types.SET_COUPON:
      return {
        ...state,
        coupon: action.payload.coupon,
        cart: priceLines(state.cart, state.cpfPermissions, action.payload.coupon),
      };
    case Types.ERASE_CART:
      return { ...state, ...emptied(state), ...noPurchase };
    case Types.ERASE_CART_DATA:
      return { ...state, ...emptied(state) };
    case Types.RESET_CART:
      return initialState;

    case Types.TAKE_ORDERED: {
      const { units, files } = action.payload;
      const left = withoutUnits(state.cart, units);
      const prescriptions = withoutFiles(state.prescriptions?.list, files);
      return {
        ...state,
        ...noPurchase,
        cartNumber: state.cartNumber + 1,
        cart: priceLines(left, state.cpfPermissions, null),
        cartDict: countUnits(left),
        prescriptions: prescriptions.length > 0 ? { ...state.prescriptions, list: prescriptions } : null,
        requestId: null,
      };
    }

    case Types.SET_SECTIONS:
      return {
        ...state,
        ...movedTo(action.payload.sections, state),
        sectionsPlace: action.payload.place ?? state.sectionsPlace,
        loading: false,
        sectionError: false,
      };
    case Types.SET_SELECTED_SECTION:
      return state.sections[action.payload.sectionIndex] ? { ...state, ...action.payload } : state;
    case Types.SECTIONS_ON_ERROR:
      return { ...state, sectionError: true, loading: false };
    case Types.RESET_SECTIONS:
      return { ...state, sections: [], sectionIndex: -1, sectionError: false };
    case Types.SET_DELIVERY_TYPE:
      return { ...state, ...present(action.payload) };

    case Types.ORDER_SENT:
    case Types.SET_OPEN_MESSAGE:
    case Types.SET_PRODUCT_INFORMATION:
    case Types.SET_LOADING:
    case Types.SET_DELIVERY_TYPE_ITEMS:
    case Types.SET_COMPOUNDED_DELIVERY_TYPE_ITEMS:
    case Types.SET_COMPOUNDED_DELIVERY_TYPE:
    case Types.SET_PRESCRIPTIONS:
    case Types.SET_REQUEST_ID:
    case Types.SET_HAS_OPEN_EXPRESS_MODAL:
    case Types.SET_OPEN_MODAL:
      return { ...state, ...action.payload };
    default: {
      const choice = chosenBy(action as ActionOf<typeof Checkout>);
      return choice ? { ...state, ...choice } : state;
    }
  }
}
