import { appTheme } from '../../../components/theme';
import { withEffectiveStatus } from '../../../store/cartRules/productStatus';
import { sellingPrice } from '../../../store/cartRules/sellingPrice';
import type { ProductDetail, ProductSummary } from '../../../types/catalogue';
import type { DeliveryForecast, Section } from '../../../types/delivery';
import type { Flag } from '../../../types/values';
import { isOff, isOn, readAmount } from '../../../utils/amounts';

/** A product of a list or of a product page, which have different names for some fields. */
export type CardProduct = ProductSummary | ProductDetail;
type AnyProduct = Partial<ProductSummary> & Partial<ProductDetail>;

export const productId = ({ ia, id }: AnyProduct) => ia ?? id ?? 0;
export const productName = ({ nome_medicamento, nm }: AnyProduct) => nome_medicamento ?? nm;
export const productForm = ({ forma, fm }: AnyProduct) => forma ?? fm;

type StatusLook = {
  pill: string;
  color: string;
  bold: boolean;
  text?: (section: Section | undefined, item: CardProduct) => string | undefined;
};

const message = (section: Section | undefined, place: number, kind: keyof DeliveryForecast) =>
  section?.forecast_info?.[place]?.[kind]?.msg;
const toBeConfirmed = (section?: Section) => message(section, 1, 'verify');

const green = { pill: '#e7f9ee', color: '#419b70', bold: true };

/** Look and text of each product status; the text comes from the partner's delivery forecasts if there is one. */
const statusLooks: Record<number, StatusLook> = {
  1: {
    ...green,
    text: (section, { st_delivery_express }) =>
      (!isOff(st_delivery_express) && message(section, 2, 'express')) ||
      message(section, 0, 'available') ||
      toBeConfirmed(section),
  },
  2: { ...green, text: toBeConfirmed },
  3: { pill: appTheme.gray89, color: appTheme.black, bold: false, text: () => 'Descontinuado' },
  4: { pill: appTheme.gray48, color: appTheme.white, bold: false, text: () => 'Indisponível no momento' },
  5: {
    ...green,
    text: section => message(section, 3, 'verify_5') || toBeConfirmed(section) || 'Disponível no fornecedor',
  },
};

/** The status to show while `units` of the product are in the cart: if they exceed the stock, the next status. */
export function shownStatus(item: CardProduct, units = 0): number | undefined {
  const { product_status_id, next_product_status_id, qt_real_stock } = withEffectiveStatus(item);
  const isBeyondStock = product_status_id === 1 && qt_real_stock != null && units > qt_real_stock;
  const next = next_product_status_id || 2;
  return isBeyondStock && next !== 3 && next !== 4 ? next : product_status_id;
}

export function statusTag(item: CardProduct, units: number | undefined, section: Section | undefined) {
  const status = shownStatus(item, units);
  if (!status) return null;
  const { text, ...look } = statusLooks[status] ?? { ...green, bold: false };
  return { ...look, text: text?.(section, item) || item.no_product_status };
}

/**
 * What the card shows in the place of the price, and whether it has a button that adds the product to the cart. `stBuy`
 * replaces the product's own `st_compra`.
 */
export function cardOffer(item: CardProduct, stBuy?: Flag) {
  const { product_status_id: status } = withEffectiveStatus(item);
  if (isOn(item.st_lock_buy)) return { shows: 'lock', canAdd: false } as const;
  if (status === 3 || status === 4) return { shows: 'status', canAdd: false } as const;
  return { shows: 'price', canAdd: isOn(stBuy ?? item.st_compra) && sellingPrice(item) > 0 } as const;
}

type Subsidy = { usingBeforeCoupon: boolean; st_dependent?: Flag; refund_limit_reached?: boolean };

/** Purple for a discount that the company pays, green for every other. */
export function discountColor(item: CardProduct, { usingBeforeCoupon, ...buyer }: Subsidy) {
  const isPaidByCompany =
    isOn(item.st_refund) &&
    readAmount(item.perc_co_payment_purchase) > 0 &&
    !usingBeforeCoupon &&
    !isOn(buyer.st_dependent) &&
    !buyer.refund_limit_reached;
  return isPaidByCompany ? appTheme.purple : appTheme.economyGreen;
}

/** Whole reais of a price text such as "1.234,56"; NaN if it can't be read. */
const wholeReais = (price: unknown) => Number.parseInt(String(price).replaceAll('.', ''), 10);

/** The price for users without a company: the offer's price or, if it has none, the average price. */
export function plainPrice({ custo, justo }: AnyProduct): string {
  if (custo != null && wholeReais(custo) !== -1) return `R$ ${custo}`;
  return wholeReais(justo) > 0 ? `R$ ${justo}` : 'R$ -';
}

/**
 * Removes the marks of missing parts from a strength or form: the services write "-1", sometimes after a control character.
 * A range such as "0,5-1 mg" stays.
 */
export const withoutGaps = (text?: string | null) =>
  (text ?? '')
    .replaceAll('\u001d', '')
    .replace(/(^|\D)-1(?![\d.,])/g, '$1')
    .trim();
