import type { PrescriptionFile } from '../types/cart';
import { withoutFiles } from './cart';
import { initialDialogs } from './cart/dialogs';
import { type RootState, rootReducer } from './rootReducer';

// All tabs of a browser save the store to one shared record, and each keeps a copy in memory. Before a tab is shown or saves,
// it merges the purchase data that another tab has changed; otherwise its old copy would overwrite them.

/** The slices that hold the data of a purchase, and the notices of bookings. */
type Shared = 'cart' | 'persistedCart' | 'refund' | 'appointments';
type SavedState = { [Slice in Shared | 'user']: Partial<RootState[Slice]> };

/** Reads the slices from the saved record; all are empty if the record is damaged. */
export function readRecord(text: string | null): SavedState {
  try {
    const record = JSON.parse(text ?? '{}');
    const read = (slice: string) => JSON.parse(record[slice] ?? '{}');
    return {
      cart: read('cart'),
      persistedCart: read('persistedCart'),
      refund: read('refund'),
      appointments: read('appointments'),
      user: read('user'),
    };
  } catch {
    return { cart: {}, persistedCart: {}, refund: {}, appointments: {}, user: {} };
  }
}

/** Fields that are never merged, because they describe what each tab itself shows or loads. */
const ofTab: string[] = [
  ...Object.keys(initialDialogs),
  'from',
  'size',
  'addedToCart',
  'purchaseWasScheduled',
  'loading',
  'sectionError',
  'showSelectDeliveryPayment',
  'loading_refund_persons',
  // A card is charged with the installments that its own tab shows.
  'installments',
  'interestRate_redux',
];

/** The values of fields that a saved record lacks. */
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

/** The purchase data that the same user has changed in another tab; undefined if there are none. */
export function changesOf(before: SavedState, now: SavedState, userId: number) {
  const cart = changedFields('cart', before, now);
  const persistedCart = changedFields('persistedCart', before, now);
  const refund = changedFields('refund', before, now);
  const appointments = changedFields('appointments', before, now);
  const { installments, interestRate_redux } = now.cart;
  // Emptying the cart in one tab also resets its installments in all tabs.
  if (cart.cartNumber !== undefined) Object.assign(cart, { installments, interestRate_redux });
  const isNothing = Object.keys({ ...cart, ...persistedCart, ...refund, ...appointments }).length === 0;
  // A tab that has just started may not have its user yet, because the record got the user only after the tab read it.
  const isOwn = now.user.id === userId || (!userId && !before.user.id);
  if (!now.user.id || !isOwn || isNothing) return undefined;
  return { cart, persistedCart, refund, appointments };
}

/**
 * Returns the files attached to the cart in this tab, without those that another tab has ordered or removed, and with those
 * that it has added. Files that the cart never had stay, because they haven't been sent yet.
 */
export function mergeFiles(attached: PrescriptionFile[], before: SavedState, now: SavedState) {
  const had = before.cart.prescriptions?.list ?? [];
  const has = now.cart.prescriptions?.list ?? [];
  const added = withoutFiles(has, had);
  const removed = withoutFiles(had, has);
  return [...withoutFiles(attached, [...added, ...removed]), ...added];
}
