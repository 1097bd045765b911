import { showsPrice, withEffectiveStatus } from '../../../store/cartRules/productStatus';
import { sellingPrice } from '../../../store/cartRules/sellingPrice';
import type { ProductSummary } from '../../../types/catalogue';
import { isOn, readAmount } from '../../../utils/amounts';
import type { CardProduct } from './productCardRules';

type Place = {
  /** The list is for choosing a medicine for a treatment, so nothing can be bought. */
  isTreatment?: boolean;
  /** Lowest price of the list. */
  lowestPrice?: number | false;
};

/** What the button of a product does; undefined if the product has no button. */
export function cardButton(item: CardProduct, { isTreatment }: Place) {
  if (isTreatment || !isOn(item.st_compra) || isOn(item.st_lock_buy)) return undefined;
  const { product_status_id: status } = withEffectiveStatus(item);
  if (status === 3) return 'alternatives';
  if (status === 4) return 'remind';
  return sellingPrice(item) > 0 ? 'add' : undefined;
}

/** What the card shows in the place of the price. */
export function cardOffer(item: ProductSummary, { isTreatment }: Place) {
  if (isOn(item.st_lock_buy)) return 'lock';
  return !isTreatment && showsPrice(withEffectiveStatus(item)) ? 'price' : 'none';
}

/** Whether the card is marked as having the lowest price of the list. */
export const isCheapest = (item: ProductSummary, { isTreatment, lowestPrice }: Place) =>
  !isTreatment &&
  !isOn(item.st_lock_buy) &&
  showsPrice(withEffectiveStatus(item)) &&
  Boolean(lowestPrice) &&
  readAmount(item.preco) === lowestPrice;

/** The text that asks the marketplace for a notice when the product is available again. */
export const reminderText = ({ nome_medicamento, ean, ia }: ProductSummary) =>
  `AVISE-ME - ${nome_medicamento} - ${ean} - ${ia}`;
