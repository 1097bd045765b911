/*
 * Turns products into the offers that lists and detail pages read. Prices are worked out in
 * `offer`, for one product at one partner; `summary` and `detail` both spread its result and add
 * fields under the names their screens use, so a price rule belongs in `offer`. `productsOf` lists
 * what one partner sells, while `offersOf` gathers all partners for one product and
 * `productDetails` adds the user's star. Offers are computed anew at each call and nothing is
 * stored.
 */
import type { ProductDetail, ProductSummary, ProductTag } from '../src/types/catalogue';
import { tokenUser } from './credentials';
import { partners, priceAt } from './data/partners';
import { type Product, products } from './data/products';
import { done, type Handler } from './routes';

const cents = (value: number) => Math.round(value * 100) / 100;
/**
 * A missing percentage leaves the price as it is; 80 less 25 percent gives 60.
 */
const less = (price: number, percent = 0) => cents(price * (1 - percent / 100));
/**
 * Gives text such as 1.234,50 for 1234.5. `Number` cannot read that back, so calculate before
 * formatting.
 */
export const brazilian = (value: number) =>
  value.toLocaleString('pt-BR', { minimumFractionDigits: 2, maximumFractionDigits: 2 });

/** Returns a bar code from Brazil's range: 13 digits, the last one the check digit. */
export function ean(product: Product): string {
  // The id is padded to five digits, which makes twelve with the prefix. A longer id would make
  // the code too long.
  const digits = `7890000${String(product.id).padStart(5, '0')}`;
  // Digits weigh 1 and 3 in turn. Product 42 gives 789000000042: 7 + 9 + 4 is 20, and 3 × (8 + 2)
  // is 30, so the sum is 50. The outer remainder then turns 10 into the check digit 0.
  const sum = [...digits].reduce((total, digit, index) => total + Number(digit) * (index % 2 ? 3 : 1), 0);
  return digits + ((10 - (sum % 10)) % 10);
}

/**
 * A product without `only` is sold by all partners.
 */
export const isSoldBy = (product: Product, partnerId: number) => !product.only || product.only === partnerId;

const picture = (product: Product) => `/files/products/${product.id}.png`;

function tagsOf({ isControlled, isRefrigerated }: Product): ProductTag[] {
  const tag = (tag_nm: string, tag_color: string) => ({ tag_nm, tag_color, tag_font_color: '#ffffff' });
  return [
    ...(isControlled ? [tag('Exige receita', '#3a4f9a')] : []),
    ...(isRefrigerated ? [tag('Refrigerado', '#035a82')] : []),
  ];
}

/** Price fields of a product that no partner prices: only one of the three reference prices is known. */
const noOwnPrice = ({ knownPrice, price }: Product) => ({
  preco: null,
  custo: null,
  pcf: null,
  vl_economy: 0,
  pc_med: knownPrice === 'average' ? cents(price * 1.2) : null,
  vl_min: knownPrice === 'lowest' ? price : 0,
  pmc: knownPrice === 'highest' ? String(cents(price * 1.6)) : null,
});

/** One partner's offer for a product. Its price fields must agree: screens and cart read different ones. */
function offer(product: Product, partnerId: number) {
  const price = priceAt(partnerId, product.id, product.price);
  // Works backwards from the current price: 80 after 20 percent off was 80 / 0.8 = 100, so
  // `vl_economy` is 20. The promotion must stay below 100 percent, or the division breaks down.
  const former = product.promotion ? cents(price / (1 - product.promotion / 100)) : price;
  // Callers pass only partners that sell the product, so this list has at least one price;
  // `Math.min` of none would be Infinity.
  const offers = partners
    .filter(({ id }) => isSoldBy(product, id))
    .map(({ id }) => priceAt(id, product.id, product.price));
  // The same price appears as a number in `preco` and as Brazilian text in `custo` and `pcf`,
  // while `pmc` is text with a decimal point. `noOwnPrice` must be spread after these fields to
  // replace them. A stock of 0 is kept as 0; only a missing one falls back to 40 or null.
  return {
    ean: ean(product),
    ap: product.presentation,
    pa: product.ingredient,
    fab: product.maker,
    tj: 0,
    tags: tagsOf(product),
    uf: 'SP',
    preco: price,
    custo: brazilian(price),
    pcf: brazilian(price),
    pmc: String(cents(product.price * 1.6)),
    pc_med: cents(product.price * 1.2),
    vl_min: Math.min(...offers),
    vl_economy: cents(former - price),
    ...(product.knownPrice && noOwnPrice(product)),
    st_refund: product.subsidy || product.refundPrice ? 1 : 0,
    perc_co_payment_purchase: String(product.subsidy ?? 0),
    preco_discount: less(price, product.subsidy),
    vl_price_refund: product.refundPrice ? cents((price * product.refundPrice) / 100) : 0,
    json_pbm: product.tiers?.map(({ units, discount }) => ({ q: units, v: less(price, discount) })) ?? null,
    product_status_id: product.status ?? 1,
    next_product_status_id: product.nextStatus ?? 2,
    no_product_status: '',
    qt_real_stock: product.stock ?? (product.express ? 40 : null),
    st_compra: product.isNotSold ? 0 : 1,
    st_lock_buy: product.lock ? 1 : 0,
    tx_lock_buy: product.lock ?? '',
    st_delivery_express: product.express && partnerId === 1 ? 1 : 0,
    st_receita_obrigatoria: product.isControlled ? 1 : 0,
    st_need_refrigeration: product.isRefrigerated ? 1 : 0,
    st_retirar_loja: 0,
    st_delivery: 1,
    st_medicamento: product.isMedicine ? 'S' : 'N',
    st_med: product.isMedicine ? 'S' : 'N',
    ds_alert_message: product.alert?.text ?? '',
    tx_alert_message_confirm: product.alert?.confirm ?? '',
    tx_alert_message_cancel: product.alert?.cancel ?? '',
  };
}

/**
 * Products that are not medicines are never generic, even without a brand.
 */
export const isGeneric = ({ isMedicine, isBrand }: Product) => Boolean(isMedicine && !isBrand);

/** One product as lists show it. */
function summary(product: Product, partnerId: number): ProductSummary {
  return {
    ...offer(product, partnerId),
    ia: product.id,
    nome_medicamento: product.name,
    forma: product.form,
    concentracao: '',
    img_url: [picture(product)],
    tp: isGeneric(product) ? 'G' : '',
    cat_id: product.aisle,
    st_promocao: product.promotion ? 1 : 0,
    has_generic: product.isBrand ? 1 : 0,
  };
}

function detail(product: Product, partnerId: number): ProductDetail {
  const { name = '', info = '' } = partners.find(({ id }) => id === partnerId) ?? {};
  const shared = offer(product, partnerId);
  // `pmc` replaces the shared one: `Number` can read it because `offer` writes a decimal point,
  // and a null becomes '-1'.
  return {
    ...shared,
    id: product.id,
    nm: product.name,
    nmf: name,
    cc: '-1',
    fm: product.form,
    foto_url: [{ url: picture(product) }],
    bl: product.hasNoLeaflet ? '' : `/files/leaflets/${product.id}.pdf`,
    desc: `${product.name}, ${product.presentation}. Indicado para ${product.use}.`,
    alert_phrases: alerts(product),
    ds_info_partner: info,
    st_favorito: 0,
    partner_id: partnerId,
    pc: brazilian(product.price * 1.2),
    justo: brazilian(product.price * 1.1),
    pmc: shared.pmc ? brazilian(Number(shared.pmc)) : '-1',
  };
}

function alerts({ isMedicine, isControlled }: Product): string[] {
  // Checked first, so a controlled medicine gets this warning alone and not the general one.
  if (isControlled) return ['VENDA SOB PRESCRIÇÃO MÉDICA. SÓ PODE SER VENDIDO COM RETENÇÃO DA RECEITA.'];
  return isMedicine ? ['SE PERSISTIREM OS SINTOMAS, O MÉDICO DEVERÁ SER CONSULTADO.'] : [];
}

/**
 * Accepts an id as query text, too. A missing one becomes NaN, which equals no product's id.
 */
export const findProduct = (id: unknown) => products.find(product => product.id === Number(id));

/** Returns all partners' offers for a product, the given partner's first. Without a partner none is for sale. */
export function offersOf(id: unknown, partnerId: number): ProductDetail[] {
  const product = findProduct(id);
  if (!product) return [];
  const offers = partners
    .filter(partner => isSoldBy(product, partner.id))
    .map(({ id }) => detail(product, id));
  // Only the partner's own price is blanked; `vl_min` and the reference prices stay.
  if (!partnerId) return offers.map(each => ({ ...each, preco: null, custo: '-1', pcf: '-1', st_compra: 0 }));
  // If the given partner does not sell the product, the partners keep their usual order.
  return offers.sort((a, b) => Number(b.partner_id === partnerId) - Number(a.partner_id === partnerId));
}

/** Finds a product by presentation id or bar code. `st_favorito` is the signed-in user's own star. */
export const productDetails: Handler = (state, { query, authorization }) => {
  // A bar code takes precedence over an id. Codes are computed, not stored, so each product's is
  // worked out until one matches; an unknown code ends in an empty list.
  const id = query.ean ? products.find(product => ean(product) === query.ean)?.id : query.id;
  const isStarred = state.favorites.some(
    ({ user_id, ia }) => user_id === tokenUser(authorization) && ia === Number(id),
  );
  const offers = offersOf(id, Number(query.pid) || 0);
  // Overwrites the 0 from `detail`. The star belongs to the product, so all partners' offers carry
  // the same value.
  return done(offers.map(each => ({ ...each, st_favorito: isStarred ? 1 : 0 })));
};

/** What a partner sells, as lists show it. */
export const productsOf = (partnerId: number, matches: (product: Product) => unknown = () => true) =>
  products.filter(each => isSoldBy(each, partnerId) && matches(each)).map(each => summary(each, partnerId));
