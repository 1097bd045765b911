/*
 * Checks the delivery rules as plain functions, without a store. Each table row names only the
 * fields that matter to it, and these are spread over a shared base: cart for the warnings, none
 * for the offer and usual for the prices.
 */
import { feeTexts, isOffered, warningAgainst } from './deliveryTypeRules';

/**
 * The refrigerated product stands between the two that need a prescription, so the warnings must
 * pick names by flag and keep the cart's order.
 */
const lines = [
  { id: 1, ia: 1, nm: 'Clonazepam', qtd: 1, vl: 1, st_receita_obrigatoria: 1 },
  { id: 2, ia: 2, nm: 'Insulina', qtd: 1, vl: 1, st_need_refrigeration: 1 },
  { id: 3, ia: 3, nm: 'Zolpidem', qtd: 1, vl: 1, st_receita_obrigatoria: 1 },
];
/**
 * This cart breaks every restriction, so a null result can only come from the delivery type.
 */
const cart = {
  cart: lines,
  expressOnly: false,
  inStockOnly: false,
  hasControlledMedicine: true,
  refrigerationNeeded: true,
};

// The first two rows break two rules at once and fix which warning wins: express before stock, and
// stock before controlled medicines.
test.each([
  ['express comes first', { st_delivery_express: 1, st_delivery_in_stock: 1 }, {}, /entrega expressa/],
  ['in stock only', { st_delivery_in_stock: 1, st_delivery_controlled: 0 }, {}, /em estoque/],
  [
    'controlled',
    { st_delivery_controlled: 0, st_delivery_thermolabile: 0 },
    {},
    /:\[b\],Clonazepam,Zolpidem$/,
  ],
  ['refrigerated', { st_delivery_thermolabile: '0' as never }, {}, /termolábeis:\[b\],Insulina$/],
  ['a type without restrictions carries everything', {}, {}, /^null$/],
  ['an express cart', { st_delivery_express: 1 }, { expressOnly: true }, /^null$/],
])('taking a delivery type: %s', (_, type, contents, text) => {
  // String joins an array with commas and turns null into "null", so one pattern can check all
  // three kinds of result.
  expect(String(warningAgainst({ id: 1, ...type }, { ...cart, ...contents }))).toMatch(text);
});

const types = [
  { id: 1, product_status_id: 1, st_delivery_express: 1, st_open: 1 },
  { id: 2, product_status_id: 1, st_delivery_in_stock: 1 },
  { id: 3, product_status_id: 2 },
  { id: 4, product_status_id: 5 },
];
/**
 * Nothing special is in this cart, so the status needed is 2 and only type 3 fits. With hasVerify5
 * it becomes 5; if verify5Enable is then false, no status is needed and only the express type
 * drops out.
 */
const none = {
  hasExpress: false,
  isExpressEnable: true,
  inStockOnly: false,
  isInStockEnable: true,
  hasVerify5: false,
  verify5Enable: true,
};

test.each([
  ['everything in stock and express', { inStockOnly: true, hasExpress: true }, [1, 2]],
  ['everything in stock', { inStockOnly: true }, [2]],
  ['something to be confirmed', {}, [3]],
  ['something from the supplier', { hasVerify5: true }, [4]],
  [
    'something from the supplier, without a delivery type for it',
    { hasVerify5: true, verify5Enable: false },
    [2, 3, 4],
  ],
])('a cart with %s', (_, contents, ids) => {
  expect(types.filter(type => isOffered(type, { ...none, ...contents })).map(({ id }) => id)).toEqual(ids);
});

const usual = { cartTotal: 100, companyPays: false, subsidy: 0 };

// The minimum is inclusive: a cart of 100 with a minimum of 100 is free. When the company pays,
// the fee of 7 isn't reduced, so nothing is struck through.
test.each([
  ['a fee', { delivery_fee: '7.00' }, usual, { before: '', price: 'R$ 7,00', free: '' }],
  ['no fee', { delivery_fee: 0 }, usual, { before: '', price: 'Grátis', free: '' }],
  [
    'exactly the minimum',
    { delivery_fee: 7, vl_min_amount_free_shipping: 100 },
    usual,
    { before: 'R$ 7,00', price: 'Grátis', free: 'Grátis para compras a partir de R$100,00' },
  ],
  [
    'a subsidy',
    { delivery_fee: 7 },
    { ...usual, subsidy: 2 },
    { before: 'R$ 7,00', price: 'R$ 5,00', free: '' },
  ],
  [
    'a company that pays',
    { delivery_fee: 7, vl_min_amount_free_shipping: 150 },
    { ...usual, companyPays: true },
    { before: '', price: 'Isento', free: '' },
  ],
])('the price of a delivery: %s', (_, type, charge, texts) => {
  // isCharged is returned too, but toMatchObject leaves it unchecked.
  expect(feeTexts({ id: 1, ...type }, charge)).toMatchObject(texts);
});
