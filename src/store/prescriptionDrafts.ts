import type { PrescriptionFile } from '../types/cart';
import type { Numeric } from '../types/values';
import type { ActionOf } from './actions';
import { Types as Cart, type Creators as CartCreators, endsPurchase, withoutFiles } from './cart';

export const Types = { CHANGE: 'prescriptionDrafts/CHANGE' } as const;

export interface PrescriptionDraft {
  list: PrescriptionFile[];
  /** Files of the order that are taken off it with the next send. */
  removed: PrescriptionFile[];
}

/** An order's id, or the cart. */
export type Purchase = Numeric | 'cart';

/**
 * What was attached to each purchase and may not be sent yet: who leaves the screen to look something up finds it
 * again. It isn't kept over a restart, when a browser has lost the picked files themselves.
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
