import type { Coupon } from '../../../types/coupons';
import { formatMoney } from '../../../utils/formatMoney';

/** The coupon's value as text, such as "10% de desconto". */
export function couponValueText({ coupon_type, coupon_value }: Coupon, gift = 'brinde'): string {
  switch (coupon_type) {
    case 'V':
      return formatMoney(coupon_value);
    case 'E':
      return 'isenção da taxa de entrega';
    case 'S':
      return 'isenção da taxa de serviço';
    case 'B':
      return gift;
    default:
      return `${String(Number(coupon_value ?? 0)).replace('.', ',')}% de desconto`;
  }
}

const destinations: Record<string, string> = {
  C: 'para consulta online',
  E: 'para exames',
  I: 'para vacinas',
};

/** What the coupon is for, such as "para exames"; empty for products. */
export const destinationText = ({ coupon_destination }: Coupon) =>
  destinations[coupon_destination ?? ''] ?? '';

export const cardTitle = (coupon: Coupon) =>
  `Cupom de ${couponValueText(coupon, 'brinde!')} ${destinationText(coupon)}`.trim();

const giftsOf = ({ brindes }: Coupon) => (Array.isArray(brindes?.prod) ? brindes.prod : []);

export const hasGifts = (coupon: Coupon) => giftsOf(coupon).length > 0;

/** The gifts as text, with a blank before each: " 1 Escova, 2 Creme". */
export const giftText = (coupon: Coupon) =>
  giftsOf(coupon)
    .map(({ quantity, nm }) => ` ${quantity} ${nm}`)
    .join(',');

export const giftPictures = (coupon: Coupon) => giftsOf(coupon).flatMap(({ img_url }) => img_url ?? []);

/** The pictures of the first gift: they alone decide whether the carousel has dots, and what a notice shows. */
export const firstGiftPictures = (coupon: Coupon) => giftsOf(coupon)[0]?.img_url ?? [];

/** The title on the coupon's own page and in its notice on the home. */
export const fullTitle = (coupon: Coupon, opening: 'Cupom de' | 'Você tem um cupom de') =>
  coupon.coupon_type === 'B' && hasGifts(coupon)
    ? `Você ganha${giftText(coupon)} na sua próxima compra!`
    : `${opening} ${couponValueText(coupon)} ${destinationText(coupon)}`;

export function minimumText(coupon: Coupon): string {
  const minimum = formatMoney(coupon.min_price);
  if (coupon.tp_use_coupon === 'B') return 'válido para todas as compras';
  return coupon.coupon_type === 'B' && hasGifts(coupon)
    ? `Ganhe de brinde o(s) item(s):${giftText(coupon)}, para compras a partir de ${minimum}`
    : `Para compras a partir de ${minimum}`;
}
