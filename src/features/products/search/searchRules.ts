import type { Relations } from '../../../services/productSearch';
import type { ProductSummary } from '../../../types/catalogue';
import type { ListTitle } from '../shared/DrugItem';

/** The services send broken prices as "NaN"; a missing price that they know of is null. */
export const withReadablePrice = (products: ProductSummary[]) =>
  products.filter(({ preco, pcf }) => !Number.isNaN(Number(preco)) && pcf !== 'NaN');

const says = (ingredient: string) => {
  const text = ingredient.trim();
  return !['nao se aplica', 'nao definido'].includes(text.toLowerCase()) && text !== 'Não se aplica';
};
const distinct = <Value>(values: (Value | undefined)[]) =>
  [...new Set(values)].filter((value): value is Value => Boolean(value));

/** By what others are related to these products. */
export const relationsOf = (products: ProductSummary[]): Relations => ({
  cat_ids: distinct(products.map(({ cat_id }) => cat_id)),
  active_principles: distinct(products.map(({ pa }) => pa)).filter(says),
  presentation_ids: products.map(({ ia }) => ia).filter(Boolean),
});

/** What a screen reader is told when the products have come. */
export const foundText = (count: number) =>
  count === 0
    ? 'Nenhum resultado encontrado'
    : `${count} ${count === 1 ? 'produto encontrado' : 'produtos encontrados'}`;

export type Row = ProductSummary | ListTitle;

/** The products, and under a title of their own those that go with them. */
export const rowsOf = (products: ProductSummary[], relateds: ProductSummary[], title: string): Row[] =>
  relateds.length > 0 ? [...products, { header: title }, ...relateds] : products;

export const rowKey = (row: Row, place: number) => `${place}-${'header' in row ? row.header : row.ia}`;

/** In their places in the sheet. */
export const sortOrders = [
  { index: 0, name: 'Ordenação padrão', icon: 'swap-vertical' },
  { index: 3, name: 'A - Z', icon: 'sort-alphabetical-ascending' },
  { index: 4, name: 'Z - A', icon: 'sort-alphabetical-descending' },
  { index: 1, name: 'Menor Preço', icon: 'currency-usd-off' },
  { index: 2, name: 'Maior Preço', icon: 'currency-usd' },
] as const;

export const orderName = (sortOrder: number) =>
  (sortOrder && sortOrders.find(({ index }) => index === sortOrder)?.name) || 'Ordenar';
