import type { Relations, SearchFilters } from '../../../services/productSearch';
import { type Buyer, itemPrice } from '../../../store/cartRules/itemPrice';
import type { ProductSummary } from '../../../types/catalogue';
import type { ListTitle } from '../shared/DrugItem';
import { cardOffer } from '../shared/drugItemRules';

/** Leaves out products with an unreadable price, which the services send as "NaN". A missing price (null) is fine. */
export const withReadablePrice = (products: ProductSummary[]) =>
  products.filter(({ preco, pcf }) => !Number.isNaN(Number(preco)) && pcf !== 'NaN');

/**
 * Sorts by the price that the list shows, if the user wants that: the service sorts by the pharmacy's price, without the
 * subsidy and the coupon. Products that show no price come last.
 */
export function inPriceOrder(
  products: ProductSummary[],
  filters: Pick<SearchFilters, 'sortOrder' | 'isTreatment'>,
  buyer: Buyer,
) {
  // "Menor Preço" is 1, "Maior Preço" 2: see `sortOrders`.
  const direction = { 1: 1, 2: -1 }[filters.sortOrder];
  if (!direction) return products;
  const priced = products.map(product => ({
    product,
    price: cardOffer(product, filters) === 'price' ? itemPrice(product, buyer).price : 0,
  }));
  return priced
    .sort((a, b) => (a.price && b.price ? direction * (a.price - b.price) : b.price - a.price))
    .map(({ product }) => product);
}

const says = (ingredient: string) => {
  const text = ingredient.trim();
  return !['nao se aplica', 'nao definido'].includes(text.toLowerCase()) && text !== 'Não se aplica';
};
const distinct = <Value>(values: (Value | undefined)[]) =>
  [...new Set(values)].filter((value): value is Value => Boolean(value));

/** The data by which the service finds products related to these. */
export const relationsOf = (products: ProductSummary[]): Relations => ({
  cat_ids: distinct(products.map(({ cat_id }) => cat_id)),
  active_principles: distinct(products.map(({ pa }) => pa)).filter(says),
  presentation_ids: products.map(({ ia }) => ia).filter(Boolean),
});

/** What a screen reader says when the products have loaded. */
export const foundText = (count: number) =>
  count === 0
    ? 'Nenhum resultado encontrado'
    : `${count} ${count === 1 ? 'produto encontrado' : 'produtos encontrados'}`;

export type Row = ProductSummary | ListTitle;

/** The products, followed by a title and the related products, if any. */
export const rowsOf = (products: ProductSummary[], relateds: ProductSummary[], title: string): Row[] =>
  relateds.length > 0 ? [...products, { header: title }, ...relateds] : products;

export const rowKey = (row: Row, place: number) => `${place}-${'header' in row ? row.header : row.ia}`;

/** The orders as listed in the sheet; `index` is the service's number. */
export const sortOrders = [
  { index: 0, name: 'Ordenação padrão', icon: 'swap-vertical' },
  { index: 3, name: 'A - Z', icon: 'sort-alphabetical-ascending' },
  { index: 4, name: 'Z - A', icon: 'sort-alphabetical-descending' },
  { index: 1, name: 'Menor Preço', icon: 'currency-usd-off' },
  { index: 2, name: 'Maior Preço', icon: 'currency-usd' },
] as const;

export const orderName = (sortOrder: number) =>
  (sortOrder && sortOrders.find(({ index }) => index === sortOrder)?.name) || 'Ordenar';
