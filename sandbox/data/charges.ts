import { PaymentType, type SavedCard } from '../../src/types/payment';

/** What an order waits to be paid with. */
export type Charge = {
  type: number;
  /** Only the delivery fee, which is paid apart. */
  isDeliveryFee?: boolean;
  due: Date;
  code: string;
  card?: Pick<SavedCard, 'id' | 'data'>;
  /** How often the payment isn't known yet when it is asked for. */
  refusals?: number;
};

const DAY_MS = 86_400_000;
const inDays = (days: number) => new Date(Date.now() + days * DAY_MS);

let codes = 0;
export const newPix = (): Charge => ({
  type: PaymentType.pix,
  due: inDays(1),
  code: `00020126580014br.gov.bcb.pix0136saluvia-cobranca-${String(++codes).padStart(6, '0')}5204000053039865802BR`,
});

const card = { id: 'card-108-1', data: { brand: 'VISA', display_number: 'XXXX-XXXX-XXXX-1080' } };

/** By order; the ids are those of account 108. */
export const seedCharges = (): Record<number, Charge> => ({
  5113: newPix(),
  5116: { type: PaymentType.card, due: inDays(0), code: '', card },
  5141: { ...newPix(), due: inDays(-3) },
  5142: { type: 2, due: inDays(3), code: '34191.79001 01043.510047 91020.150008 5 98760000005980' },
  5143: { type: PaymentType.card, isDeliveryFee: true, due: inDays(0), code: '', card },
  5144: { ...newPix(), refusals: 3 },
});
