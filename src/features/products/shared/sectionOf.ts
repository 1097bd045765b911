import type { CartState } from '../../../store/cart';

/** Position of the partner's section, preferably the one in use; -1 if the partner doesn't serve the delivery place. */
export const sectionOf = (
  { sections, sectionIndex }: Pick<CartState, 'sections' | 'sectionIndex'>,
  partnerId: number | null | undefined,
) =>
  sections[sectionIndex]?.partner_id === partnerId
    ? sectionIndex
    : sections.findIndex(({ partner_id }) => partner_id === partnerId);

/** The partner's section; the one in use if the partner is unknown or doesn't serve the delivery place. */
export const sectionFor = (cart: Pick<CartState, 'sections' | 'sectionIndex'>, partnerId?: number | null) =>
  cart.sections[sectionOf(cart, partnerId)] ?? cart.sections[cart.sectionIndex];
