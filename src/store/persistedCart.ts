import type { DeliveryChoice } from '../types/delivery';
import type { DeliveryFeePayment, SavedCard, SelectedPayment } from '../types/payment';
import type { Numeric } from '../types/values';
import type { ActionOf } from './actions';
import { type Creators as CartCreators, endsPurchase } from './cart';
import { getsChange } from './cartRules/payment';

export const Types = {
  SET_CARD: 'persistedCart/SET_CARD',
  FORGET_CARD: 'persistedCart/FORGET_CARD',
  SET_DELIVERY: 'persistedCart/SET_DELIVERY',
  SET_DELIVERY_PAYMENT: 'persistedCart/SET_DELIVERY_PAYMENT',
  SET_SHOW_SELECT_DELIVERY_PAYMENT: 'persistedCart/SHOW_SELECT_DELIVERY_PAYMENT',
  VALIDATE_DELIVERY: 'persistedCart/VALIDATE_DELIVERY',
  SUBSIDY_FOR_DELIVERY: 'persistedCart/SUBSIDY_FOR_DELIVERY',
  SET_CHECKLAB: 'persistedCart/SET_CHECKLAB',
  RESET: 'persistedCart/RESET',
} as const;

export interface PersistedCartState {
  my_card: SelectedPayment | null;
  delivery: DeliveryChoice | null;
  /** The user accepts an equivalent medicine if the ordered one is unavailable. */
  checkLab: boolean;
  /** The cart's number and the pharmacy for which `checkLab` got its default. */
  checkLabDefaultOf: string;
  my_delivery_payment: DeliveryFeePayment | null;
  /** The company subsidy pays the delivery fee too. */
  useSubsidyForDelivery: boolean;
  /** The cart's number and the amounts for free delivery for which `useSubsidyForDelivery` got its default. */
  subsidyDefaultOf: string;
  showSelectDeliveryPayment: boolean;
}

const initialState: PersistedCartState = {
  my_card: null,
  delivery: null,
  checkLab: false,
  checkLabDefaultOf: '',
  my_delivery_payment: null,
  useSubsidyForDelivery: true,
  subsidyDefaultOf: '',
  showSelectDeliveryPayment: false,
};

export const Creators = {
  setCard: (card: SelectedPayment | null) => ({ type: Types.SET_CARD, payload: { card } }),
  /** Unselects a card that was deleted, so that nothing can be paid with it. */
  forgetCard: (id: SavedCard['id']) => ({ type: Types.FORGET_CARD, payload: { id } }),
  /** Also loads the place's pharmacy sections, even if the place was already chosen. */
  setDelivery: (delivery: DeliveryChoice | null) => ({ type: Types.SET_DELIVERY, payload: { delivery } }),
  setDeliveryPayment: (delivery_payment: DeliveryFeePayment | null) => ({
    type: Types.SET_DELIVERY_PAYMENT,
    payload: { delivery_payment },
  }),
  setShowSelectDeliveryPayment: (showSelectDeliveryPayment: boolean) => ({
    type: Types.SET_SHOW_SELECT_DELIVERY_PAYMENT,
    payload: { showSelectDeliveryPayment },
  }),
  /** Loads the fees of the chosen address, including those of an exam or vaccine visit if its id is given. */
  validateDelivery: (examId?: Numeric | null, vaccineId?: Numeric | null) => ({
    type: Types.VALIDATE_DELIVERY,
    payload: { examId, vaccineId },
  }),
  /** `subsidyDefaultOf` is given with a default, and left out for the user's choice. */
  setSubsidyForDelivery: (useSubsidyForDelivery: boolean, subsidyDefaultOf?: string) => ({
    type: Types.SUBSIDY_FOR_DELIVERY,
    payload: { useSubsidyForDelivery, ...(subsidyDefaultOf !== undefined && { subsidyDefaultOf }) },
  }),
  /** `checkLabDefaultOf` is given with a default, and left out for the user's choice. */
  setCheckLab: (checkLab: boolean, checkLabDefaultOf?: string) => ({
    type: Types.SET_CHECKLAB,
    payload: { checkLab, ...(checkLabDefaultOf !== undefined && { checkLabDefaultOf }) },
  }),
  reset: () => ({ type: Types.RESET }),
};

export default function persistedCart(
  state: PersistedCartState = initialState,
  action: ActionOf<typeof Creators> | ActionOf<typeof CartCreators>,
): PersistedCartState {
  switch (action.type) {
    case Types.SET_CARD:
      return { ...state, my_card: action.payload.card };
    case Types.FORGET_CARD: {
      const { my_card, my_delivery_payment } = state;
      const { id } = action.payload;
      return {
        ...state,
        my_card: my_card?.data && my_card.id === id ? null : my_card,
        my_delivery_payment: my_delivery_payment?.item?.id === id ? null : my_delivery_payment,
      };
    }
    case Types.SET_DELIVERY_PAYMENT:
      return { ...state, my_delivery_payment: action.payload.delivery_payment };
    case Types.SET_DELIVERY:
    case Types.SET_SHOW_SELECT_DELIVERY_PAYMENT:
    case Types.SUBSIDY_FOR_DELIVERY:
    case Types.SET_CHECKLAB:
      return { ...state, ...action.payload };
    case Types.RESET:
      return { ...state, my_card: null, delivery: null, checkLab: false };
    case Types.VALIDATE_DELIVERY:
      return state;
    default:
      return endsPurchase(action) && getsChange(state.my_card) ? { ...state, my_card: null } : state;
  }
}
