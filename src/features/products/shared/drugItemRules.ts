import { showsPrice, withEffectiveStatus } from '../../../store/cartRules/productStatus';
import { sellingPrice } from '../../../store/cartRules/sellingPrice';
import type { ProductSummary } from '../../../types/catalogue';
import { isOn, readAmount } from '../../../utils/amounts';
import type { CardProduct } from './productCardRules';

type Place = {
  /** The list serves to note a medicine in a treatment: nothing is bought there. */
  isTreatment?: boolean;
  /** Lowest price of the list. */
  lowestPrice?: number | false;
};

/** What the button of a result card does; none for what can't be bought here. */
export function cardButton(item: CardProduct, { isTreatment }: Place) {
  if (isTreatment || !isOn(item.st_compra) || isOn(item.st_lock_buy)) return undefined;
  const { product_status_id: status } = withEffectiveStatus(item);
  if (status === 3) return 'alternatives';
  if (status === 4) return 'remind';
  return sellingPrice(item) > 0 ? 'add' : undefined;
}

/** What stands where the price belongs. */
export function cardOffer(item: ProductSummary, { isTreatment }: Place) {
  if (isOn(item.st_lock_buy)) return 'lock';
  return !isTreatment && showsPrice(withEffectiveStatus(item)) ? 'price' : 'none';
}

/** Whether the card says that nothing in the list is cheaper. */
export const isCheapest = (item: ProductSummary, { isTreatment, lowestPrice }: Place) =>
  !isTreatment &&
  !isOn(item.st_lock_buy) &&
  showsPrice(withEffectiveStatus(item)) &&
  Boolean(lowestPrice) &&
  readAmount(item.preco) === lowestPrice;

/** The text by which the marketplace knows whom to tell that a product is back. */
export const reminderText = ({ nome_medicamento, ean, ia }: ProductSummary) =>
  `AVISE-ME - ${nome_medicamento} - ${ean} - ${ia}`;
