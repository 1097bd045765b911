import { initialDialogs } from './cart/dialogs';
import { type RootState, rootReducer } from './rootReducer';

// The tabs of a browser share one record of the store, and each holds a copy. A tab that comes into view, or is about to
// write, first takes up what another one has changed of the purchase: its old copy would undo that.

/** What belongs to a purchase. */
type Shared = 'cart' | 'persistedCart' | 'refund';
type SavedState = { [Slice in Shared | 'user']: Partial<RootState[Slice]> };

/** The slices in the text that is saved; a damaged one has none. */
export function readRecord(text: string | null): SavedState {
  try {
    const record = JSON.parse(text ?? '{}');
    const read = (slice: string) => JSON.parse(record[slice] ?? '{}');
    return {
      cart: read('cart'),
      persistedCart: read('persistedCart'),
      refund: read('refund'),
      user: read('user'),
    };
  } catch {
    return { cart: {}, persistedCart: {}, refund: {}, user: {} };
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
  'loading_refund_persons',
  // The card is charged as this tab shows it. A changed order that is open in another one sets its own here.
  'installments',
  'interestRate_redux',
];

/** What a record lacks has its initial value. */
const initial = rootReducer(undefined, { type: '' });

function changedFields<Slice extends Shared>(
  slice: Slice,
  before: SavedState,
  now: SavedState,
): SavedState[Slice] {
  const known: Record<string, unknown> = { ...initial[slice], ...before[slice] };
  const isChanged = ([field, value]: [string, unknown]) =>
    !ofTab.includes(field) && JSON.stringify(value) !== JSON.stringify(known[field]);
  return Object.fromEntries(Object.entries(now[slice]).filter(isChanged)) as SavedState[Slice];
}

/** What one and the same user has changed of their purchase in another tab; nothing when that is nothing. */
export function changesOf(before: SavedState, now: SavedState, userId: number) {
  const cart = changedFields('cart', before, now);
  const persistedCart = changedFields('persistedCart', before, now);
  const refund = changedFields('refund', before, now);
  const { installments, interestRate_redux } = now.cart;
  // They go with the last line.
  if (cart.cart?.length === 0) Object.assign(cart, { installments, interestRate_redux });
  const isNothing = Object.keys({ ...cart, ...persistedCart, ...refund }).length === 0;
  // A tab that has just started may not know its user yet, who has come into the record since.
  const isOwn = now.user.id === userId || (!userId && !before.user.id);
  if (!now.user.id || !isOwn || isNothing) return undefined;
  return { cart, persistedCart, refund };
}
