/*
 * Checks the cart rules from the bottom up: first how a price is read, then how a cart line is
 * built from it, then how a repeated product raises its line, and last which dialogs interrupt an
 * addition. The tests are mostly tables whose rows spread a few fields over shared fixtures, so a
 * row shows just what matters to its case. The fixtures are reused between rows, so the tested
 * functions must not change their input.
 */
import type { AddToCartWarning, CartItem, CartProduct } from '../../types/cart';
import type { ProductDetail, ProductSummary } from '../../types/catalogue';
import { warningBeforeAdding } from './addWarnings';
import { addMedicineToStorage, type CartContents } from './cartLine';
import { basePrice, sellingPrice } from './sellingPrice';

/**
 * Without `qt_real_stock` this product has no stock limit, so it raises no stock warning until a
 * row adds one. Status 1 matters too, since `verifyStock` warns for no other status.
 */
const product: ProductSummary = { ia: 7001, nome_medicamento: 'Dorfim', preco: 24, product_status_id: 1 };
const me = { employee_id: 5, user_name: 'Ana' };
const son = { employee_id: 6, user_name: 'Bento' };

/**
 * `to` is spread over an empty cart, so a row that passes only `cart` still gets an empty
 * `cartDict`.
 */
const add = (
  added: CartProduct,
  to: Partial<CartContents> = {},
  from = '',
  people = [me],
  isDependent = false,
) => addMedicineToStorage(added, { cart: [], cartDict: {}, ...to }, from, people, isDependent);
/**
 * The cast holds only when the product was added: a warning has no `cart`, so indexing it would
 * throw and fail the row.
 */
const lineOf = (...input: Parameters<typeof add>) => (add(...input) as CartContents).cart[0];

// The dot has two meanings in these texts: '1.234,56' reads as 1234.56 because a comma marks the
// decimals, while '10.5' has no comma and stays 10.5. The rows also fix which field wins: `custo`
// normally comes before `preco`, but a valid `pcf` turns that round.
test.each<[what: string, fields: Partial<ProductDetail>, price: number]>([
  ['Brazilian text', { custo: '1.234,56' }, 1234.56],
  ['the partner price before the shown one', { custo: '9,90', preco: 10 }, 9.9],
  ['the shown price when there is a reference price', { custo: '9,90', preco: '10.5', pcf: '11,00' }, 10.5],
  ['the reference price alone', { pcf: '11,00' }, 11],
  ['marks of missing prices', { custo: '-1', pcf: '-1', preco: 10 }, 10],
  ['a reference price marked as missing', { custo: '9,90', pcf: '-1', preco: 10 }, 9.9],
  ['another mark of a missing price', { custo: '\u001d-1', preco: 10 }, 10],
  ['no readable field', { custo: 'sob consulta', pcf: '-1', preco: null }, 0],
])('base price: %s', (_what, fields, price) => {
  expect(basePrice(fields)).toBe(price);
});

// A result of 0 means not for sale, and `addToCart` refuses such a product. An empty stock alone
// doesn't lead to 0; the next status decides, as the last two rows show with 4 and 5.
test.each<[what: string, fields: Partial<ProductSummary>, price: number]>([
  ['a price of its own', {}, 24],
  ['an average price only', { preco: null, pc_med: 15.48 }, 0],
  ['a negative price', { preco: -3, pc_med: 15.48 }, 0],
  ['a lock', { st_lock_buy: 1 }, 0],
  ['the status unavailable', { product_status_id: 4 }, 0],
  ['no stock, then unavailable', { qt_real_stock: 0, next_product_status_id: 4 }, 0],
  ['no stock, then delivered by the supplier', { qt_real_stock: 0, next_product_status_id: 5 }, 24],
])('selling price of a product with %s: %d', (_what, fields, price) => {
  expect(sellingPrice({ ...product, ...fields })).toBe(price);
});

// Follows the refund fields into the line. A refund price of 6 on a price of 24 gives a co-payment
// of 25 percent, since 6 / 24 = 0.25. For a dependent the refund price becomes `vl` itself, and 24
// is kept in `origin_vl`. With several people `employee_id` stays null, unless there is a refund
// price, which takes the first person.
test.each<[what: string, input: Parameters<typeof add>, expected: Partial<CartItem>]>([
  [
    'an uncovered product',
    [product],
    { vl: 24, st_refund: 0, st_coverage: 0, using_st_refund: 0, employee_id: null, st_personal: false },
  ],
  [
    'a covered product',
    [{ ...product, st_refund: 1, perc_co_payment_purchase: '50', preco_discount: 12 }],
    {
      vl: 24,
      st_refund: 1,
      st_coverage: 1,
      using_st_refund: 1,
      preco_discount: 12,
      employee_id: 5,
      st_personal: true,
    },
  ],
  [
    'a covered product for one of several people',
    [{ ...product, st_refund: 1, perc_co_payment_purchase: '50' }, {}, '', [me, son]],
    { st_refund: 1, employee_id: null, st_personal: false },
  ],
  [
    'a refund price, where the cart asks nobody whom the product is for',
    [{ ...product, st_refund: 1, perc_co_payment_purchase: '50', vl_price_refund: 6 }, {}, '', [me, son]],
    { price_refund: 6, employee_id: 5, st_personal: true },
  ],
  [
    'a refund price',
    [{ ...product, st_refund: 1, vl_price_refund: 6 }],
    { vl: 24, st_refund: 1, perc_co_payment_purchase: 25, preco_discount: 6 },
  ],
  [
    'a refund price for a dependent',
    [{ ...product, st_refund: 1, vl_price_refund: '12.50' }, {}, '', [me], true],
    { vl: 12.5, origin_vl: 24, st_refund: 0, st_coverage: 0 },
  ],
  [
    'a product page',
    [
      {
        id: 9,
        nm: 'Losartana',
        cc: '50mg',
        custo: '18,00',
        product_status_id: 2,
        json_pbm: '[{"q":1,"v":"9,90"}]',
      },
    ],
    {
      ia: 9,
      nm: 'Losartana',
      cc: '50mg',
      vl: 18,
      st_delivery_in_stock: undefined,
      json_pbm: [{ q: 1, v: 9.9 }],
    },
  ],
])('new line: %s', (_what, input, expected) => {
  // `toMatchObject` ignores fields that a row doesn't list, so each row states only its own; the
  // id and quantity of a first line are checked for all of them.
  expect(lineOf(...input)).toMatchObject({ id: 1, qtd: 1, ...expected });
});

describe('adding a product that is already in the cart', () => {
  const cart: CartItem[] = [
    { id: 1, ia: 7001, nm: 'Dorfim', qtd: 2, vl: 24 },
    { id: 2, ia: 7002, nm: 'Losartana', qtd: 1, vl: 18 },
  ];

  // In the last row, matching by `id` would raise Dorfim to 3; matching by `ia` raises Losartana
  // from 1 to 2.
  test.each<[what: string, again: CartProduct, quantities: number[]]>([
    ['from a list', product, [3, 1]],
    ['from its page', { id: 7002 } as ProductDetail, [2, 2]],
    // A cart line's `id` is its position; here it looks like the id of another product.
    ['from its own line', { ...cart[1], id: 7001 }, [2, 2]],
  ])('%s adds one unit, even if `cartDict` lacks the product', (_what, again, quantities) => {
    const result = add(again, { cart }) as CartContents;
    expect(result.cart.map(({ qtd }) => qtd)).toEqual(quantities);
    // The raised line ends highest or level with the other, so the maximum is its new quantity: 3
    // in the first row, 2 in the others. The single entry shows that the untouched product isn't
    // written to `cartDict`.
    expect(Object.values(result.cartDict)).toEqual([Math.max(...quantities)]);
    // `saveProductLog` takes the last line and stops when `addedToCart` isn't set. A raised line
    // may stand anywhere, so the flag must stay unset here.
    expect(result.addedToCart).toBeUndefined();
    // The rows share `cart`; a quantity changed in place would also spoil the rows that follow.
    expect(cart.map(({ qtd }) => qtd)).toEqual([2, 1]);
  });
});

// `units` is what the cart holds before one more is added. Only equality with the stock asks: 3 of
// 3 does, 4 of 3 doesn't, and 0 of 0 asks already for the first unit.
test.each<
  [stock: Partial<ProductSummary>, units: number, from: string, warning: string | undefined, text: string]
>([
  [{ qt_real_stock: 3, next_product_status_id: 4 }, 3, '', 'unavailable', 'mais de 3 itens'],
  [{ qt_real_stock: 1, next_product_status_id: 3 }, 1, '', 'unavailable', 'mais de 1 item '],
  [{ qt_real_stock: 3, next_product_status_id: 2 }, 3, '', 'forecast-change', 'acima de 3 itens'],
  [{ qt_real_stock: 3, next_product_status_id: 2 }, 3, 'quantity-confirmed', undefined, ''],
  [{ qt_real_stock: 3, next_product_status_id: 2 }, 4, '', undefined, ''],
  [{ qt_real_stock: 0, next_product_status_id: 2 }, 0, '', 'forecast-change', 'acima de 0 itens'],
  [{ qt_real_stock: null }, 0, '', undefined, ''],
  [{ qt_real_stock: 0, product_status_id: 5 }, 0, '', undefined, ''],
])('stock %j with %d units in the cart, %s: %s', (stock, units, from, warning, text) => {
  // Zero units means no line at all, not a line with quantity 0.
  const cart = units ? [{ id: 1, ia: 7001, nm: 'Dorfim', qtd: units, vl: 24 }] : [];
  const result = add({ ...product, ...stock }, { cart }, from);
  expect((result as AddToCartWarning).from).toBe(warning);
  // `String` joins the message's paragraphs into one text. Where no warning is expected, the empty
  // text matches anything, so the check of `from` above carries those rows.
  expect(String((result as AddToCartWarning).message ?? '')).toContain(text);
});

describe('questions before adding', () => {
  const section = { id: 2, partner_id: 1, nm_section: 'Farmácia' };
  const cart = {
    cart: [] as CartItem[],
    sectionId: -1,
    sections: [section],
    sectionIndex: 0,
    deliveryType: { id: 1, st_delivery_express: 1, st_delivery_thermolabile: 0 },
    hasPbm: false,
    expressOnly: true,
  };
  const line = { id: 1, ia: 7002, nm: 'Losartana', qtd: 1, vl: 18 };
  // The lines come from section 1 while the chosen section has id 2, which is what triggers the
  // section question.
  const elsewhere = { ...cart, cart: [line], sectionId: 1 };
  // Gives every product-related reason to ask at once. The variants below remove one reason each,
  // in the order of the checks, so the next question in line comes up.
  const risky = {
    ...product,
    st_need_refrigeration: 1,
    ds_alert_message: 'Cuidado',
    json_pbm: '[{"q":1,"v":9}]',
    st_delivery_express: '0',
  };
  const warm = { ...risky, st_need_refrigeration: 0 };
  const harmless = { ...warm, ds_alert_message: '' };
  const cheap = { ...harmless, json_pbm: '[]' };

  // The rows fix the priority of the questions. Moving a check in `warningBeforeAdding` breaks
  // them, because `risky` in `elsewhere` would qualify for several dialogs but must get the
  // section one.
  test.each<
    [asked: string | undefined, product: CartProduct, cart: Parameters<typeof warningBeforeAdding>[1]]
  >([
    ['different-section', risky, elsewhere],
    ['thermolabile', risky, { ...elsewhere, sectionIndex: -1 }],
    ['thermolabile', risky, cart],
    ['custom-message', risky, { ...cart, deliveryType: null }],
    ['custom-message', warm, cart],
    ['lab-discount', harmless, cart],
    ['not-fast-delivery', harmless, { ...cart, hasPbm: true }],
    ['not-fast-delivery', cheap, cart],
    [undefined, cheap, { ...cart, expressOnly: false }],
    [undefined, { ...cheap, st_delivery_express: '1' }, cart],
  ])('%s', (asked, asking, held) => {
    expect(warningBeforeAdding(asking, held)?.from).toBe(asked);
  });
});
