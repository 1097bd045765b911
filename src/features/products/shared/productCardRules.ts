import { appTheme } from '../../../components/theme';
import { withEffectiveStatus } from '../../../store/cartRules/productStatus';
import { sellingPrice } from '../../../store/cartRules/sellingPrice';
import type { ProductDetail, ProductSummary } from '../../../types/catalogue';
import type { DeliveryForecast, Section } from '../../../types/delivery';
import type { Flag } from '../../../types/values';
import { isOn, readAmount } from '../../../utils/amounts';

/** A record of a list or of the product page: the two name some fields differently. */
export type CardProduct = ProductSummary | ProductDetail;
type AnyProduct = Partial<ProductSummary> & Partial<ProductDetail>;

export const productId = ({ ia, id }: AnyProduct) => ia ?? id ?? 0;
export const productName = ({ nome_medicamento, nm }: AnyProduct) => nome_medicamento ?? nm;
export const productForm = ({ forma, fm }: AnyProduct) => forma ?? fm;

type StatusLook = {
  pill: string;
  color: string;
  bold: boolean;
  text?: (section?: Section) => string | undefined;
};

const message = (section: Section | undefined, place: number, kind: keyof DeliveryForecast) =>
  section?.forecast_info?.[place]?.[kind]?.msg;
const toBeConfirmed = (section?: Section) => message(section, 1, 'verify');

const green = { pill: '#e7f9ee', color: '#419b70', bold: true };

/** How each status of a product reads; the partner's forecasts say when it can be there. */
const statusLooks: Record<number, StatusLook> = {
  1: {
    ...green,
    text: section =>
      message(section, 2, 'express') || message(section, 0, 'available') || toBeConfirmed(section),
  },
  2: { ...green, text: toBeConfirmed },
  3: { pill: appTheme.gray89, color: appTheme.black, bold: false, text: () => 'Descontinuado' },
  4: { pill: appTheme.gray48, color: appTheme.white, bold: false, text: () => 'Indisponível no momento' },
  5: {
    ...green,
    text: section => message(section, 3, 'verify_5') || toBeConfirmed(section) || 'Disponível no fornecedor',
  },
};

/** The status to show while `units` of the product are in the cart: beyond the stock it is the next one. */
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
  return { ...look, text: text?.(section) || item.no_product_status };
}

/**
 * What stands where the price belongs, and whether the product can go into the cart from its card. `stBuy` is a
 * purchase permission in place of the product's own.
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

/** Whole reais of a price text such as "1.234,56"; nothing when it can't be read. */
const wholeReais = (price: unknown) => Number.parseInt(String(price).replaceAll('.', ''), 10);

/** The price for users without a company: the offer's own, or the average one where it has none. */
export function plainPrice({ custo, justo }: AnyProduct): string {
  if (custo != null && wholeReais(custo) !== -1) return `R$ ${custo}`;
  return wholeReais(justo) > 0 ? `R$ ${justo}` : 'R$ -';
}

/**
 * A strength or form without the marks of what is missing: the services write "-1", at times behind a control
 * character. The numbers of a dose such as "0,5-1 mg" are none.
 */
export const withoutGaps = (text = '') =>
  text
    .replaceAll('\u001d', '')
    .replace(/(^|\D)-1(?![\d.,])/g, '$1')
    .trim();
