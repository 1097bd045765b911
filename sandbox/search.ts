/*
 * Answers product searches and the lists around them: past searches, related products, generics,
 * name suggestions and aisles. A request body or query goes through `isWanted`, which filters the
 * catalogue for one partner, and `find` then sorts and cuts the result. The search handlers also
 * keep each user's past terms in `state.searches`, newest first, and the user is taken from the
 * token. Numbers are read leniently: a missing, zero or unreadable limit falls back to a default.
 */
import type { ProductSummary } from '../src/types/catalogue';
import { findProduct, isGeneric, productsOf } from './catalogue';
import { tokenUser } from './credentials';
import { aisles, type Product } from './data/products';
import { failure, type Handler, success } from './routes';

/** Returns a text without accents and capitals, for comparing. */
export const plain = (text: unknown) =>
  String(text ?? '')
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .trim();

/** Every word of the term is part of the name, the ingredient or the maker. */
function isFound(product: Product, term: unknown) {
  // The three fields become one text, so the words of a term may come from different fields.
  const text = plain([product.name, product.ingredient, product.maker].join(' '));
  // "acido fol" becomes "acido" and "fol", and both occur in "acido folico", in whatever order
  // they were typed. An empty term splits into one empty word, which every text includes, so a
  // search by filters alone still finds products.
  return plain(term)
    .split(/\s+/)
    .every(word => text.includes(word));
}

/** Makers that advertise, by sponsor id. */
const sponsors: Record<number, string> = { 7: 'Laboratório Serrano' };

// Nothing checks the bodies and queries that the application sends.
// biome-ignore lint/suspicious/noExplicitAny: see above
type Query = any;

/**
 * A missing, zero or non-numeric id means partner 1.
 */
const partnerOf = (query: Query) => Number(query.partner_id) || 1;

/**
 * Each condition switches itself off when its field is absent, so an empty query wants every
 * product. Numeric fields may arrive as text, as they do from a query string, and "0" counts as
 * off for those passed through `Number`. A sponsor id without an entry in `sponsors` gives
 * undefined, which matches no named maker. Express delivery exists only in the section of partner
 * 1, so that filter finds nothing elsewhere.
 */
const isWanted = (query: Query) => (product: Product) =>
  isFound(product, query.search) &&
  (!Number(query.group_cat_id) || product.aisle === Number(query.group_cat_id)) &&
  (!query.sponsor_id || product.maker === sponsors[Number(query.sponsor_id)]) &&
  (!Number(query.best_sellers) || product.bestSeller) &&
  (!Number(query.st_promotion) || product.promotion) &&
  (!Number(query.st_delivery_express) || (product.express && partnerOf(query) === 1)) &&
  (!Number(query.st_covered_products_only) || product.subsidy || product.refundPrice) &&
  (!Number(query.treatment) || product.isMedicine);

/**
 * A product without a readable price counts as 0, which the sort orders below treat as "no price".
 */
const price = ({ preco }: ProductSummary) => Number(preco) || 0;
const name = ({ nome_medicamento = '' }: ProductSummary) => nome_medicamento;

/** Sort orders by their `order_by` number. When sorted by price, products without one come last. */
const orders: Record<number, (a: ProductSummary, b: ProductSummary) => number> = {
  // A price of 0 is replaced by 1e9 here, or products without a price would come first. The
  // descending order needs no such step, as 0 is already last there.
  1: (a, b) => (price(a) || 1e9) - (price(b) || 1e9),
  2: (a, b) => price(b) - price(a),
  3: (a, b) => name(a).localeCompare(name(b), 'pt-BR'),
  4: (a, b) => name(b).localeCompare(name(a), 'pt-BR'),
};

/**
 * Without a known `order_by`, names that begin with the term come before other matches. Equal
 * products keep the catalogue's order, since sorting is stable; with an empty term all are equal.
 * The limit is applied after sorting, so it keeps the best matches and not merely the first ones
 * found.
 */
function find(query: Query): ProductSummary[] {
  const term = plain(query.search);
  const startsWithTerm = (product: ProductSummary) => Number(plain(name(product)).startsWith(term));
  const byRelevance = (a: ProductSummary, b: ProductSummary) => startsWithTerm(b) - startsWithTerm(a);
  return productsOf(partnerOf(query), isWanted(query))
    .sort(orders[Number(query.order_by)] ?? byRelevance)
    .slice(0, Number(query.products_limit) || 100);
}

const interesting = (query: Query) =>
  productsOf(partnerOf(query), ({ bestSeller }) => bestSeller).slice(0, Number(query.related_limit) || 20);

export const searchProducts: Handler = (state, { body, authorization }) => {
  const term = String(body.search ?? '').trim();
  const user_id = tokenUser(authorization);
  // Only a non-empty term of a known user is remembered.
  if (term && user_id) {
    // Drops the user's earlier entry for the same term, compared without accents and case: after
    // "Ácido" and then "acido", only "acido" is left. The same term of another user stays.
    const others = state.searches.filter(
      each => each.user_id !== user_id || plain(each.term) !== plain(term),
    );
    // The new term goes in front; `listSearches` relies on this order and does not sort.
    state.searches = [{ user_id, term }, ...others];
  }
  const products = find(body);
  // Best sellers are offered only when the search itself found nothing.
  return { products, relateds: products.length > 0 ? [] : interesting(body) };
};

export const listSearches: Handler = (state, { body, authorization }) => ({
  history_products: state.searches
    .filter(({ user_id }) => user_id === tokenUser(authorization))
    .slice(0, Number(body.history_limit) || 10)
    .map(({ term }) => ({ history_product: term })),
});

export const eraseSearches: Handler = (state, { authorization }) => {
  state.searches = state.searches.filter(({ user_id }) => user_id !== tokenUser(authorization));
  return success();
};

/** Lists other products of the same aisles or ingredients. */
export const relatedProducts: Handler = (_, { body }) => {
  const ingredients: string[] = body.active_principles ?? [];
  // Sharing an aisle or an ingredient is enough, but products named in `presentation_ids` are left
  // out, so a cart is not offered what it already holds. `includes` compares strictly: an aisle id
  // sent as text does not match a numeric one.
  const isRelated = ({ id, aisle, ingredient }: Product) =>
    !body.presentation_ids?.includes(id) &&
    (body.cat_ids?.includes(aisle) || ingredients.includes(ingredient));
  return { products: productsOf(partnerOf(body), isRelated).slice(0, Number(body.related_limit) || 20) };
};

/** Generics that can stand in for the product `ia`. */
export const genericProducts: Handler = (_, { body }) => {
  const product = findProduct(body.ia);
  // The product itself is excluded, as it may be a generic too. An unknown `ia` never gets as far
  // as this filter and gives an empty list.
  const isEquivalent = (other: Product) =>
    isGeneric(other) && other.ingredient === product?.ingredient && other.id !== product.id;
  return {
    products: product
      ? productsOf(partnerOf(body), isEquivalent).slice(0, Number(body.products_limit) || 100)
      : [],
  };
};

export const suggestNames: Handler = (_, { body }) => {
  // Several products can share one name, so the caller's limit must not cut the products. It is
  // overridden with 1000 here and applied to the distinct names below. The set keeps the order in
  // which `find` returned them.
  const found = new Set(find({ ...body, products_limit: 1000 }).map(name));
  const names = [...found]
    .slice(0, Number(body.products_limit) || 10)
    .map(nome_medicamento => ({ nome_medicamento }));
  return { names, data: { names } };
};

/** The search for users without a company: one response holds the products and the past searches. */
export const searchWithoutCompany: Handler = (state, request) => {
  // Translates the query's own names, `q` and `historic_limit`, to those the two handlers read
  // from a body.
  const { q, ...query } = request.query;
  const body = { ...query, search: q, history_limit: query.historic_limit };
  // This runs before `listSearches`, so the term just searched is already first in the returned
  // history. The cast relies on both handlers returning plain objects; it would hide a promise if
  // one became asynchronous.
  const { products, relateds } = searchProducts(state, { ...request, body }) as Record<string, unknown>;
  const { history_products } = listSearches(state, { ...request, body }) as Record<string, unknown>;
  return success({ products, relateds, historic: history_products });
};

/** Lists only the aisles in which the section's partner sells something. */
export const listAisles: Handler = (_, { query }) => {
  const filled = new Set(productsOf(partnerOf(query)).map(({ cat_id }) => cat_id));
  const groups = aisles.filter(({ id }) => filled.has(id));
  return success({
    groups: groups.map(({ id, name, icon }) => ({
      id,
      no_category_group: name,
      ds_icon_url: `/files/badges/${icon}.png`,
    })),
  });
};

export const reportMissingProduct: Handler = (_, { body }) =>
  String(body.ds_product ?? '').trim() ? success() : failure('Informe o produto.');
