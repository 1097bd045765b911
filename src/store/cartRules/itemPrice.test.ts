/*
 * Checks the price on a product card and the installment line below it. The first table feeds a
 * product and a buyer to itemPrice and compares the texts and amounts with fixed results. The
 * second puts the same product in an empty cart and requires that the cart's total less its
 * subsidy equals the card's price, so the two separate calculations can't drift apart. The last
 * table covers installments, above all its limits. The tables share a few base records and spread
 * each row's changes over them.
 */
import type { CartItem } from '../../types/cart';
import type { ProductSummary } from '../../types/catalogue';
import { addMedicineToStorage, type CartContents } from './cartLine';
import { cartTotals } from './cartTotals';
import { type Buyer, type ItemPrice, installments, itemPrice } from './itemPrice';

/**
 * The status is as necessary as the price: the row "no status" has the same 50 but shows "R$ -".
 */
const product: ProductSummary = { ia: 7001, preco: 50, product_status_id: 1 };
/**
 * The user pays 20 of the 50 and the company 30, as long as the balance covers those 30. The 60 is
 * shown as the discount, not calculated from the two prices.
 */
const subsidised = { ...product, st_refund: 1, perc_co_payment_purchase: '60', preco_discount: 20 };
/**
 * The quantity 1 matters, because the card takes a laboratory price only from a first tier for one
 * unit. The cast lets a text with a decimal comma past the number type, to prove that tiers are
 * read like other amounts.
 */
const withTier = { ...product, json_pbm: [{ q: 1, v: '9,90' as unknown as number }] };
const buyer: Buyer = { consent: false, coupon: null, freeBalance: 100, subsidyInCart: 0 };
/**
 * Takes 10% off, so 50 becomes 45, and makes itemPrice skip the subsidy even for a covered
 * product.
 */
const standing = { tp_use_coupon: 'B', coupon_value: 10 };

// Each row lists only the fields it is about. In "refund price beyond the balance", the company
// would pay 40 - 30 = 10 but has 4 left, so the price is 36 and the discount 4 / 40 = 10%. In "own
// price and saving", the full price is 1234.56 + 65.44 = 1300, and 65.44 of that rounds to 5%.
test.each<
  [what: string, product: Partial<ProductSummary>, buyer: Partial<Buyer>, expected: Partial<ItemPrice>]
>([
  [
    'own price and saving',
    { ...product, preco: '1.234,56', vl_economy: 65.44 },
    {},
    {
      price: 1234.56,
      formattedPrice: 'R$ 1.234,56',
      discount: 5,
      formattedMaxPrice: 'R$ 1.300,00',
      preText: '',
    },
  ],
  ['standing coupon', product, { coupon: standing }, { formattedPrice: 'R$ 45,00', discount: 10 }],
  [
    'standing coupon, no subsidy',
    subsidised,
    { coupon: standing },
    { formattedPrice: 'R$ 45,00', discount: 10 },
  ],
  [
    'balance for a part',
    subsidised,
    { subsidyInCart: 80 },
    {
      formattedPrice: 'R$ 30,00',
      priceInfoText: 'Saldo insuficiente para cobertura total',
      discount: 60,
      formattedMaxPrice: 'R$ 50,00',
    },
  ],
  ['balance for all', subsidised, {}, { formattedPrice: 'R$ 20,00', priceInfoText: '' }],
  [
    'balance to the cent',
    { ...subsidised, preco_discount: 20.1 },
    { freeBalance: 29.9 },
    { priceInfoText: '' },
  ],
  [
    'dependent',
    subsidised,
    { st_dependent: 1 },
    { formattedPrice: 'R$ 50,00', priceInfoText: '', discount: 0 },
  ],
  [
    'subsidy used up',
    subsidised,
    { refund_limit_reached: true },
    { formattedPrice: 'R$ 50,00', discount: 0 },
  ],
  [
    'refund price',
    { ...product, preco: 40, vl_price_refund: 30 },
    {},
    { formattedPrice: 'R$ 30,00', discount: 25, formattedMaxPrice: 'R$ 40,00' },
  ],
  [
    'refund price beyond the balance',
    { ...product, preco: 40, st_refund: 1, vl_price_refund: 30 },
    { freeBalance: 4 },
    {
      formattedPrice: 'R$ 36,00',
      priceInfoText: 'Saldo insuficiente para cobertura total',
      discount: 10,
      formattedMaxPrice: 'R$ 40,00',
    },
  ],
  ['laboratory price', withTier, { consent: true }, { price: 9.9 }],
  ['laboratory price without consent', withTier, {}, { price: 50 }],
  [
    'laboratory price from two units on',
    { ...product, json_pbm: [{ q: 2, v: 9 }] },
    { consent: true },
    { price: 50 },
  ],
  ['unavailable', { ...subsidised, product_status_id: 4 }, {}, { price: 0, formattedPrice: 'R$ -' }],
  [
    'run out, and unavailable then',
    { ...product, qt_real_stock: 0, next_product_status_id: 4 },
    {},
    { price: 0, formattedPrice: 'R$ -' },
  ],
  ['no status', { preco: 50 }, {}, { price: 0, formattedPrice: 'R$ -' }],
  [
    'lowest offer',
    { vl_min: '12.5', uf: 'SP', custo: '-1' },
    {},
    { preText: 'A partir de ', formattedPrice: 'R$ 12,50', postText: ' em SP', discount: 0 },
  ],
  ['average price', { pc_med: 8, pmc: 9 }, {}, { preText: 'Preço médio ', formattedPrice: 'R$ 8,00' }],
  [
    'highest price',
    { pmc: '9,50' },
    {},
    { preText: 'Preço máximo ', formattedPrice: 'R$ 9,50', postText: '' },
  ],
  ['no price', {}, {}, { preText: 'Preço indisponível', formattedPrice: 'R$ -', price: 0 }],
])('shown price: %s', (_what, shown, buying, expected) => {
  expect(itemPrice(shown, { ...buyer, ...buying })).toMatchObject(expected);
});

// These rows have no expected price, since the cart's result is the expectation. They combine
// rules that compete: a covered product with a laboratory price keeps its base of 50, and with a
// balance of 10 costs 40, while a refund price without coverage gives way to the laboratory's
// 9.90.
test.each<[what: string, product: ProductSummary, buyer: Partial<Buyer>]>([
  ['plain', product, {}],
  ['laboratory price', withTier, { consent: true }],
  [
    'laboratory price of a subsidised product',
    { ...subsidised, ...withTier, st_refund: 1 },
    { consent: true, freeBalance: 10 },
  ],
  ['standing coupon', { ...product, preco: 19.99 }, { coupon: standing }],
  [
    'standing coupon on a covered refund price',
    { ...product, st_refund: 1, vl_price_refund: 30 },
    { coupon: standing },
  ],
  ['standing coupon on a refund price', { ...product, vl_price_refund: 30 }, { coupon: standing }],
  ['subsidy', subsidised, {}],
  ['subsidy beyond the balance', subsidised, { freeBalance: 12 }],
  ['refund price', { ...product, st_refund: 1, vl_price_refund: 30 }, {}],
  ['refund price beyond the balance', { ...product, st_refund: 1, vl_price_refund: 30 }, { freeBalance: 12 }],
  ['refund price of a dependent', { ...product, st_refund: 1, vl_price_refund: 30 }, { st_dependent: 1 }],
  ['laboratory price below a refund price', { ...withTier, vl_price_refund: 30 }, { consent: true }],
])('the cart charges the price shown on the product card: %s', (_what, sold, buying) => {
  const { consent, coupon, freeBalance, st_dependent } = { ...buyer, ...buying };
  // Starting from an empty cart leaves this product as the sole line, so the totals can be
  // compared with a price for one unit.
  const { cart: lines } = addMedicineToStorage(
    sold,
    { cart: [] as CartItem[], cartDict: {} },
    '',
    [],
    Boolean(st_dependent),
  ) as CartContents;
  const user = { st_dependent };
  // Without a delivery type there is no fee for the subsidy to pay, so the subsidy in the result
  // belongs to the product.
  const totals = cartTotals({
    lines,
    consent,
    coupon,
    freeBalance,
    user,
    deliveryType: null,
    useSubsidyForDelivery: false,
  });
  const { price } = itemPrice(sold, { ...buyer, ...buying });
  // The cart total is before subsidy, so the subsidy has to come off first: 50 - 30 = 20 for the
  // plain subsidised product. The tolerance absorbs rounding errors of the subtraction.
  expect(price).toBeCloseTo(totals.cartTotal - totals.totalSubsidyValue, 5);
});

/**
 * The order by rising count is required: installments looks for the first count that is too high
 * and takes the entry before it.
 */
const rates = [
  { qtd_parc: 1, fee_perc: 0 },
  { qtd_parc: 2, fee_perc: '0' },
  { qtd_parc: 3, fee_perc: '1.99' },
];
// For 120 with a smallest installment of 50, three would need 150, so two of 60 remain. Exactly
// three times 22.30 still allows three, but 80 is refused at 40 because twice the smallest must be
// strictly below the price. A missing minimum gives none, and so does a list that starts at three
// when three are too many. The fee is added to each installment: 1234.56 / 3 + 1.99% of 1234.56 =
// 436.09.
test.each([
  [1234.56, '50', rates, 3, 'R$ 436,09'],
  [120, 50, rates, 2, 'R$ 60,00'],
  [66.9, 22.3, rates, 3, 'R$ 23,63'],
  [80, 40, rates, 0, ''],
  [80, undefined, rates, 0, ''],
  [120, 50, rates.slice(2), 0, ''],
  [120, 50, [], 0, ''],
])(
  '%d in installments of at least %s',
  (price, vl_min_parcela, tx_juros, qtdParcelas, formattedParcelaValue) => {
    expect(installments(price, { vl_min_parcela, tx_juros })).toEqual({ qtdParcelas, formattedParcelaValue });
  },
);
