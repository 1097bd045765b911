import { initialDialogs } from './cart/dialogs';
import type { RootState } from './rootReducer';

// The tabs of a browser share one record of the store, and each holds a copy. A tab that comes into view, or is about to
// write, first takes up what another one has changed of the purchase: its old copy would undo that.

type SavedState = { [Slice in 'cart' | 'persistedCart' | 'user']: Record<string, unknown> };

/** The slices in the text that is saved; a damaged one has none. */
export function readRecord(text: string | null): SavedState {
  try {
    const record = JSON.parse(text ?? '{}');
    const read = (slice: string) => JSON.parse(record[slice] ?? '{}');
    return { cart: read('cart'), persistedCart: read('persistedCart'), user: read('user') };
  } catch {
    return { cart: {}, persistedCart: {}, user: {} };
  }
}

/** What each tab is showing or loading itself. */
const ofTab: string[] = [
  ...Object.keys(initialDialogs),
  'from',
  'size',
  'addedToCart',
  'loading',
  'sectionError',
  'showSelectDeliveryPayment',
];

const changedFields = (before: Record<string, unknown>, now: Record<string, unknown>) =>
  Object.entries(now).filter(
    ([field, value]) => !ofTab.includes(field) && JSON.stringify(value) !== JSON.stringify(before[field]),
  );

/** What one and the same user has changed of their purchase in another tab; nothing when that is nothing. */
export function changesOf(
  before: SavedState,
  now: SavedState,
  userId: number,
): Partial<RootState> | undefined {
  const cart = changedFields(before.cart, now.cart);
  const persistedCart = changedFields(before.persistedCart, now.persistedCart);
  if (!userId || now.user.id !== userId || cart.length + persistedCart.length === 0) return undefined;
  return { cart: Object.fromEntries(cart), persistedCart: Object.fromEntries(persistedCart) } as never;
}
