import { PaymentType, type SavedCard } from '../../src/types/payment';

/** The payment that an order waits for. */
export type Charge = {
  type: number;
  /** Whether only the delivery fee is charged, apart from the order. */
  isDeliveryFee?: boolean;
  due: Date;
  code: string;
  card?: Pick<SavedCard, 'id' | 'data'>;
  /** How many more requests are told that the payment isn't available yet. */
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

/** By the ids of account 108's orders. */
export const seedCharges = (): Record<number, Charge> => ({
  5113: newPix(),
  5116: { type: PaymentType.card, due: inDays(0), code: '', card },
  5141: { ...newPix(), due: inDays(-3) },
  5142: { type: 2, due: inDays(3), code: '34191.79001 01043.510047 91020.150008 5 98760000005980' },
  5143: { type: PaymentType.card, isDeliveryFee: true, due: inDays(0), code: '', card },
  5144: { ...newPix(), refusals: 3 },
});
