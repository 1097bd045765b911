import { images } from '../../../components/images';

/** The gateway's masked number reduced to its last digits. */
export const formatCreditCardNumber = (number?: string | null) =>
  number?.includes('X') ? `···· ${number.slice(15)}` : (number ?? '');

/** The picture of a card's brand; most brands have none. */
export function brandPicture(brand?: string | null) {
  const name = brand?.toLowerCase();
  if (name === 'visa') return images.visa;
  return name === 'master' || name === 'mastercard' ? images.mastercard : undefined;
}
