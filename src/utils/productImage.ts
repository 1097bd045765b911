import type { ProductPictures } from '../types/catalogue';
import { settings } from './settings';

/** The address of a product's picture, or `fallback` if it has none. */
export function getImageFromProduct(product: ProductPictures, fallback = settings.NO_PHOTO_URL): string {
  const { img_url, foto_url, img_prod } = product;
  // A list of addresses may be sent as text: "{first,second}".
  const printed = typeof img_url === 'string' && img_url.replace('{', '').replace('}', '').split(',')[0];
  if (printed) return printed;
  if (Array.isArray(img_url)) return img_url[0] || settings.NO_PHOTO_URL;
  return foto_url?.[0]?.url || img_prod || fallback;
}
