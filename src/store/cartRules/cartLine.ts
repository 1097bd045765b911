import type { AddToCartWarning, CartItem, CartProduct, CartQuantities } from '../../types/cart';
import type { ProductDetail, ProductSummary } from '../../types/catalogue';
import type { RefundPerson } from '../../types/user';
import { isOn, readAmount } from '../../utils/amounts';
import { getImageFromProduct } from '../../utils/productImage';
import { verifyStock } from './addWarnings';
import { readTiers } from './labTiers';
import { basePrice } from './sellingPrice';

/** Lists and product pages name some fields differently. */
type AnyProduct = Partial<ProductSummary & ProductDetail>;

/** Lists call the presentation `ia`. A line of the cart has both: there `id` is only its position. */
export const presentationId = (product: CartProduct) => {
  const { ia, id } = product as { ia?: number; id?: number };
  return Number(ia) || Number(id);
};

export const findLine = (lines: CartItem[], product: CartProduct) =>
  lines.findIndex(line => Number(line.ia) === presentationId(product));

/** A product and how many of it. */
export type Units = Pick<CartItem, 'ia' | 'qtd'>;

/** Units by product, as the lines have them. */
export function countUnits(lines: Units[]): CartQuantities {
  const units: CartQuantities = {};
  for (const { ia, qtd } of lines) units[ia] = (units[ia] ?? 0) + qtd;
  return units;
}

/** What is left of the lines without these units. */
export function withoutUnits(lines: CartItem[], taken: Units[]): CartItem[] {
  const units = countUnits(taken);
  return lines
    .map(line => ({ ...line, qtd: line.qtd - (units[line.ia] ?? 0) }))
    .filter(({ qtd }) => qtd > 0)
    .map((line, place) => ({ ...line, id: place + 1 }));
}

/**
 * Whether the first person gets the product; otherwise the user chooses in the cart, which doesn't ask about one with a
 * price of the benefit.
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

/** After a change of the family: a line of somebody who has left it is like one that nobody was chosen for. */
export const withFamily = (lines: CartItem[], people: RefundPerson[]): CartItem[] =>
  lines.map(line => {
    if (people.some(({ employee_id }) => Number(employee_id) === Number(line.employee_id))) return line;
    const isRefunded = isOn(line.st_coverage) || isOn(line.using_st_refund);
    const person = isRefunded && shouldAddDefaultPerson(people, line) ? people[0] : undefined;
    // Without a subsidy, only the buyer has said whose the product is.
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

/** The lines with one of them changed, and the units by product that go with it. */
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
 * The cart with one more unit of the product, on its own line or a new one, or the warning that its stock is
 * used up. `from` is "quantity-confirmed" once the user has accepted that.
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
