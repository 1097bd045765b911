/*
 * Describes the cart's dialogs, among them the warning raised by `INVALID_ADD_TO_CART`. The cart's
 * reducer closes that warning and clears its flags whenever `SET_CART` stores new lines.
 */
import type { AddToCartWarning, CartProduct } from '../../types/cart';

export const Types = {
  INVALID_ADD_TO_CART: 'cart/INVALID_ADD_TO_CART',
  SET_OPEN_MESSAGE: 'cart/SET_OPEN_MESSAGE',
  SET_HAS_OPEN_EXPRESS_MODAL: 'cart/SET_HAS_OPEN_MODAL',
  SET_OPEN_MODAL: 'cart/SET_OPEN_MODAL',
} as const;

/** Dialogs that can open above any screen from which products are added to the cart. */
export interface DialogState {
  /** The add-to-cart warning; see `AddToCartWarning`. */
  openMessage: boolean;
  message: string | string[];
  messageConfirm: string;
  messageCancel: string;
  /**
   * Passed to `addToCart` again when the user confirms. `SET_CART` closes the warning without
   * clearing it, so `openMessage` decides whether it still counts.
   */
  selectedProduct: CartProduct | null;
  from?: string;
  size?: string | null;
  differentSection: boolean;
  messageCpfPermission: boolean;

  hasOpenExpressModal: boolean;
  openModal: boolean;
}

export const initialDialogs: DialogState = {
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

export const Creators = {
  // Fields left undefined keep their former values, except `differentSection` and
  // `messageCpfPermission`, which the reducer first sets to false.
  invalidAddToCart: (warning: AddToCartWarning) => ({ type: Types.INVALID_ADD_TO_CART, payload: warning }),
  setOpenMessage: (openMessage: boolean) => ({ type: Types.SET_OPEN_MESSAGE, payload: { openMessage } }),
  setHasOpenExpressModal: (hasOpenExpressModal: boolean) => ({
    type: Types.SET_HAS_OPEN_EXPRESS_MODAL,
    payload: { hasOpenExpressModal },
  }),
  setOpenModal: (openModal: boolean) => ({ type: Types.SET_OPEN_MODAL, payload: { openModal } }),
};
