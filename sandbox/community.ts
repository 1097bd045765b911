/*
 * Serves the prices found for a product, together with the likes and comments on reported prices.
 * Offers are worked out from the partners that sell the product, and reports from the fixed
 * `reporters`, so neither is stored. Only likes and comments live in `state`, tied to a report by
 * its `idpav`. That id must therefore come out the same on every request.
 */
import type { NearbyPrice } from '../src/types/nearbyPrice';
import { brazilian, findProduct, isSoldBy } from './catalogue';
import { tokenUser } from './credentials';
import { partners, priceAt } from './data/partners';
import { stores } from './data/places';
import { type Product, products } from './data/products';
import { done, type Handler, type SandboxRequest } from './routes';
import { findAccount, type State } from './state';

export type PriceComment = { report: number; user_id: number; text: string; created: string };

const reporters = [
  { usr: 'Aurora Lima', nmf: 'Farmácia do Largo', factor: 0.97, daysAgo: 3 },
  { usr: 'Tomás Bittencourt', nmf: 'Drogaria Ponto Certo', factor: 1.08, daysAgo: 12 },
];

/**
 * A day has 86,400,000 ms. The result is Brazilian date text, day first.
 */
const dateBefore = (days: number) => new Date(Date.now() - days * 86_400_000).toLocaleDateString('pt-BR');

/** Two users have reported a price for every product. */
const reportsOf = (state: State, userId: number, product: Product): NearbyPrice[] =>
  reporters.map(({ usr, nmf, factor, daysAgo }, place) => {
    // Built from the product and the reporter's position: for product 12 the reports are 120 and
    // 121. Reordering `reporters` would move stored likes and comments to another report, and more
    // than ten reporters would make ids of neighbouring products collide.
    const idpav = product.id * 10 + place;
    const likes = state.priceLikes[idpav] ?? [];
    return {
      id: idpav,
      idpav,
      store_id: null,
      ...{ usr, nmf, fab: product.maker, cc: product.presentation, fm: product.form },
      pcf: brazilian(product.price * factor),
      pc: brazilian(product.price * 1.2),
      custo: '-1',
      st_compra: 0,
      dte: dateBefore(daysAgo),
      url_img_profile: null,
      qtd_curt: likes.length,
      curtiu: likes.includes(userId) ? 1 : 0,
      qtd_coment: state.priceComments.filter(({ report }) => report === idpav).length,
    };
  });

const offersOf = (product: Product): NearbyPrice[] =>
  partners
    .filter(({ id }) => isSoldBy(product, id))
    .map(({ id, name }) => {
      // The same price fills `custo` and `pcf`, while `pc` is the product's base price plus 20%:
      // 10 gives 12.
      const price = brazilian(priceAt(id, product.id, product.price));
      return {
        id,
        store_id: stores.find(({ partner_id }) => partner_id === id)?.id ?? id,
        ...{ nmf: name, fab: product.maker, cc: product.presentation, fm: product.form },
        ...{ pc: brazilian(product.price * 1.2), custo: price, pcf: price },
        ...{ st_compra: 1, st_retirar: 0, st_delivery: 1, st_retirar_loja: 0 },
      };
    });

/**
 * Turns a formatted price back into a number for sorting: "1.234,50" becomes 1234.5. A missing
 * price counts as 0.
 */
const amount = ({ pcf = '' }: NearbyPrice) => Number(pcf.replace('.', '').replace(',', '.'));

export const pricesAround: Handler = (state, request) => {
  const product = findProduct(request.query.ia);
  if (!product) return done([]);
  const found = [...offersOf(product), ...reportsOf(state, tokenUser(request.authorization), product)];
  // The cheapest has to come first, because `best_price_f` is read from the first entry. That
  // entry exists even without offers, since the reporters cover every product.
  found.sort((a, b) => amount(a) - amount(b));
  return { ...done(found), best_price_f: found[0].pcf };
};

/**
 * Pages count from 1, and a missing or zero `pg` or `tpg` falls back to page 1 or 20 entries. Page
 * 2 of size 10 skips 10 and returns entries 11 to 20; a page past the end is empty.
 */
const page = <Item>(list: Item[], { query }: SandboxRequest) => {
  const size = Number(query.tpg) || 20;
  return done(list.slice(((Number(query.pg) || 1) - 1) * size).slice(0, size));
};

export const latestReports: Handler = (state, request) =>
  page(
    products.flatMap(product => reportsOf(state, tokenUser(request.authorization), product)),
    request,
  );

export const switchLike =
  (isLiked: boolean): Handler =>
  (state, request) => {
    const report = Number(request.body.idPrecoAvaliacao);
    const userId = tokenUser(request.authorization);
    // The user is taken out first in both cases, so liking twice still counts once and removing a
    // like that isn't there changes nothing.
    const others = (state.priceLikes[report] ?? []).filter(id => id !== userId);
    state.priceLikes[report] = isLiked ? [...others, userId] : others;
    return done();
  };

/**
 * Undefined if the account no longer exists; the like or comment is still listed, without a name.
 */
const nameOf = (state: State, userId: number) => findAccount(state, userId)?.record.nm;

export const listLikes: Handler = (state, request) =>
  page(
    (state.priceLikes[Number(request.query.idpav)] ?? []).map(id => ({ id, usr: nameOf(state, id) })),
    request,
  );

export const listComments: Handler = (state, request) =>
  page(
    state.priceComments
      .filter(({ report }) => report === Number(request.query.idpav))
      .map(({ user_id, text, created }) => ({ usr: nameOf(state, user_id), ds: text, dte: created })),
    request,
  );

export const addComment: Handler = (state, request) => {
  const { idPrecoAvaliacao, dsComentario } = request.body;
  const comment = {
    report: Number(idPrecoAvaliacao),
    user_id: tokenUser(request.authorization),
    text: String(dsComentario),
  };
  // The date is stored as text when the comment is made, so it doesn't move on as the dates of the
  // reports do.
  state.priceComments.push({ ...comment, created: dateBefore(0) });
  return done();
};

/**
 * Each reporter has a report for every product, hence the same `qtd` for all; the rank is simply
 * the position in `reporters`.
 */
export const rankReporters: Handler = (_, request) =>
  page(
    reporters.map(({ usr }, place) => ({ id: place + 1, usr, posicao: place + 1, qtd: products.length })),
    request,
  );
