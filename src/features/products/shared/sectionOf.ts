import type { CartState } from '../../../store/cart';

/** Where the partner's section stands, the one in use coming first; -1 when the partner doesn't serve the place. */
export const sectionOf = (
  { sections, sectionIndex }: Pick<CartState, 'sections' | 'sectionIndex'>,
  partnerId: number | null | undefined,
) =>
  sections[sectionIndex]?.partner_id === partnerId
    ? sectionIndex
    : sections.findIndex(({ partner_id }) => partner_id === partnerId);

/** The partner's section, for its promises; that in use when the partner is unknown or doesn't serve the place. */
export const sectionFor = (cart: Pick<CartState, 'sections' | 'sectionIndex'>, partnerId?: number | null) =>
  cart.sections[sectionOf(cart, partnerId)] ?? cart.sections[cart.sectionIndex];
