import type { CartProduct } from '../../types/cart';
import type { ProductDetail, ProductSummary } from '../../types/catalogue';
import { isOn, readAmount } from '../../utils/amounts';
import { showsPrice, withEffectiveStatus } from './productStatus';

type AnyProduct = Partial<ProductSummary & ProductDetail>;

/** The unit price before subsidy and coupon. Fields without a readable price are skipped. */
export function basePrice({ pcf, custo, preco }: AnyProduct): number {
  const reference = readAmount(pcf);
  return (reference ? 0 : readAmount(custo)) || readAmount(preco) || reference;
}

/**
 * The unit price at which a product is added to the cart, before subsidy and coupon. 0 if it can't be added: it is locked,
 * unavailable or without a price of its own. An average or lowest price isn't one.
 */
export function sellingPrice(product: CartProduct): number {
  const isLocked = 'st_lock_buy' in product && isOn(product.st_lock_buy);
  return isLocked || !showsPrice(withEffectiveStatus(product)) ? 0 : basePrice(product as AnyProduct);
}
