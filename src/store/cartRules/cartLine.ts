import type { AddToCartWarning, CartItem, CartProduct, CartQuantities } from '../../types/cart';
import type { ProductDetail, ProductSummary } from '../../types/catalogue';
import type { RefundPerson } from '../../types/user';
import { isOn, readAmount } from '../../utils/amounts';
import { getImageFromProduct } from '../../utils/productImage';
import { verifyStock } from './addWarnings';
import { readTiers } from './labTiers';
import { basePrice } from './sellingPrice';

/** A product of a list or a product page, which have different names for some fields. */
type AnyProduct = Partial<ProductSummary & ProductDetail>;

/** Lists and cart lines call this id `ia`, product pages `id`. In a cart line, `id` is only the position. */
export const presentationId = (product: CartProduct) => {
  const { ia, id } = product as { ia?: number; id?: number };
  return Number(ia) || Number(id);
};

export const findLine = (lines: CartItem[], product: CartProduct) =>
  lines.findIndex(line => Number(line.ia) === presentationId(product));

/** A product's presentation id and quantity. */
export type Units = Pick<CartItem, 'ia' | 'qtd'>;

/** The total quantity of each product, by presentation id. */
export function countUnits(lines: Units[]): CartQuantities {
  const units: CartQuantities = {};
  for (const { ia, qtd } of lines) units[ia] = (units[ia] ?? 0) + qtd;
  return units;
}

/** The lines that remain when these units are taken away. */
export function withoutUnits(lines: CartItem[], taken: Units[]): CartItem[] {
  const units = countUnits(taken);
  return lines
    .map(line => ({ ...line, qtd: line.qtd - (units[line.ia] ?? 0) }))
    .filter(({ qtd }) => qtd > 0)
    .map((line, place) => ({ ...line, id: place + 1 }));
}

/**
 * Whether the product is for the first person by default. Otherwise the user chooses the person in the cart, which doesn't
 * offer that choice for products with a benefit price.
 */
export const shouldAddDefaultPerson = (
  people: RefundPerson[],
  product: Pick<CartItem, 'perc_co_payment_purchase' | 'price_refund'>,
) => !readAmount(product.perc_co_payment_purchase) || Boolean(product.price_refund) || people.length === 1;

const forPerson = (person?: RefundPerson) => ({
  employee_id: person?.employee_id ?? null,
  employee_name: person?.user_name ?? null,
  st_personal: Boolean(person),
});

/** Updates the lines to a new list of people: a line for a person who is no longer listed gets the default person, if any. */
export const withFamily = (lines: CartItem[], people: RefundPerson[]): CartItem[] =>
  lines.map(line => {
    if (people.some(({ employee_id }) => Number(employee_id) === Number(line.employee_id))) return line;
    const isRefunded = isOn(line.st_coverage) || isOn(line.using_st_refund);
    const person = isRefunded && shouldAddDefaultPerson(people, line) ? people[0] : undefined;
    // A line without a person stays unchanged: `st_personal` is then what the buyer has answered.
    return line.employee_id || person ? { ...line, ...forPerson(person) } : line;
  });

function newLine(product: AnyProduct, id: number, people: RefundPerson[], isDependent: boolean): CartItem {
  const price = basePrice(product);
  const refundPrice = readAmount(product.vl_price_refund);
  const coPayment = product.perc_co_payment_purchase;
  const isRefunded = isOn(product.st_refund);
  const isCovered = isRefunded && !isDependent;
  const hasDefault = shouldAddDefaultPerson(people, { ...product, price_refund: refundPrice });
  const person = isRefunded && hasDefault ? people[0] : undefined;
  return {
    id,
    ia: presentationId(product as CartProduct),
    nm: product.nome_medicamento ?? product.nm ?? '',
    ean: product.ean,
    ap: product.ap,
    pa: product.pa,
    fab: product.fab,
    cc: product.concentracao || product.cc || '',
    fm: product.forma || product.fm,
    tj: product.tj,
    qtd: 1,
    vl: isCovered ? price : refundPrice || price,
    origin_vl: price,
    tt: price,
    vl_economy: readAmount(product.vl_economy),
    json_pbm: readTiers(product),
    image: getImageFromProduct(product),
    st_medicamento: product.st_medicamento || product.st_med,
    st_receita_obrigatoria: product.st_receita_obrigatoria,
    st_need_refrigeration: product.st_need_refrigeration,
    st_retirar_loja: product.st_retirar_loja,
    st_delivery_express: product.st_delivery_express,
    st_delivery_in_stock: product.product_status_id === 1 || product.st_delivery_express,
    product_status_id: product.product_status_id,
    next_product_status_id: product.next_product_status_id,
    qt_real_stock: product.qt_real_stock,
    st_refund: isCovered && (readAmount(coPayment) || refundPrice) ? 1 : 0,
    st_coverage: isCovered ? 1 : 0,
    using_st_refund: isRefunded ? 1 : 0,
    price_refund: refundPrice,
    perc_co_payment_purchase: refundPrice && price ? (refundPrice / price) * 100 : coPayment,
    preco_discount: refundPrice || product.preco_discount,
    ...forPerson(person),
  };
}

export type CartContents = { cart: CartItem[]; cartDict: CartQuantities; addedToCart?: boolean };

/** The cart's contents with one line changed, and its quantity updated in `cartDict`. */
export const changeLine = (
  { cart, cartDict }: CartContents,
  index: number,
  change: Partial<CartItem>,
): CartContents => {
  const line = { ...cart[index], ...change };
  return {
    cart: cart.map((each, place) => (place === index ? line : each)),
    cartDict: { ...cartDict, [line.ia]: line.qtd },
  };
};

/**
 * Adds one unit of the product, to its line or as a new line. Returns the new contents, or a warning if the stock is used up.
 * `from` is "quantity-confirmed" once the user has accepted that warning.
 */
export function addMedicineToStorage(
  product: CartProduct,
  { cart, cartDict }: CartContents,
  from: string,
  people: RefundPerson[],
  isDependent = false,
): AddToCartWarning | CartContents {
  const index = findLine(cart, product);
  const units = cart[index]?.qtd ?? 0;
  const warning = verifyStock(from, product, units);
  if (warning) return warning;
  if (index >= 0) return changeLine({ cart, cartDict }, index, { qtd: units + 1 });
  const line = newLine(product as AnyProduct, cart.length + 1, people, isDependent);
  return { cart: [...cart, line], cartDict: { ...cartDict, [line.ia]: 1 }, addedToCart: true };
}
