import type { PrescriptionFile } from '../types/cart';
import type { Numeric } from '../types/values';
import type { ActionOf } from './actions';
import { Types as Cart, type Creators as CartCreators, endsPurchase, withoutFiles } from './cart';

export const Types = { CHANGE: 'prescriptionDrafts/CHANGE' } as const;

export interface PrescriptionDraft {
  list: PrescriptionFile[];
  /** Files that the order has and that the next upload will remove from it. */
  removed: PrescriptionFile[];
}

/** An order's id, or "cart" for the purchase in the cart. */
export type Purchase = Numeric | 'cart';

/**
 * The files attached to each purchase, which may not have been sent yet. Kept here so that they are still there when the user
 * comes back to the screen. Not saved for the next start, because a browser loses the picked files themselves.
 */
export type PrescriptionDraftsState = Record<Purchase, PrescriptionDraft | undefined>;

export const Creators = {
  changeDraft: (purchase: Purchase, draft: PrescriptionDraft) => ({
    type: Types.CHANGE,
    payload: { purchase, draft },
  }),
};

export default function prescriptionDrafts(
  state: PrescriptionDraftsState = {},
  action: ActionOf<typeof Creators> | ActionOf<typeof CartCreators>,
): PrescriptionDraftsState {
  if (action.type === Types.CHANGE) {
    return { ...state, [action.payload.purchase]: action.payload.draft };
  }
  if (!state.cart) return state;
  if (action.type === Cart.TAKE_ORDERED) {
    const { files } = action.payload;
    return { ...state, cart: { ...state.cart, list: withoutFiles(state.cart.list, files) } };
  }
  return endsPurchase(action) ? { ...state, cart: undefined } : state;
}
