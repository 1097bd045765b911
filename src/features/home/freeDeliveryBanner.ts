import type { CartState } from '../../store/cart';
import type { Banner } from '../../types/home';
import { settings } from '../../utils/settings';

/** Adds a banner about free delivery before the others, if the place has free delivery (always, or from some amount on). */
export function withFreeDelivery(
  banners: Banner[],
  { freeDeliveryMin, freeDelivery }: Pick<CartState, 'freeDeliveryMin' | 'freeDelivery'>,
): Banner[] {
  if (!freeDeliveryMin && !freeDelivery) return banners;
  const minimum = freeDelivery ? '' : `a partir de ${freeDeliveryMin} reais`;
  const banner: Banner = {
    id: 99,
    origin_id: 99,
    type: 'app_banner',
    action: 'purchase',
    banner_url: `${settings.IMAGE_HOST}/bnr/entrega-gratis-dinamica-2.svg`,
    free_delivery_value: freeDelivery ? 0 : freeDeliveryMin,
    acessibility_label: `Frete grátis ${minimum}`,
  };
  return [banner, ...banners];
}
