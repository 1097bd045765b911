/*
 * Puts whole purchases into the real store and checks that each place that states an amount agrees
 * with the others. fill dispatches a case, printed renders the breakdown and adds up its rows, and
 * the tests compare these with cartContents, the row prices and the body of the order. Most
 * comparisons are made in cents, so that rounding errors of decimal numbers don't matter.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { subsidyShares } from '../../store/cartRules/subsidy';
import { Creators as PersistedCartActions } from '../../store/persistedCart';
import { Creators as StoreActions } from '../../store/store';
import { Creators as UserActions } from '../../store/user';
import type { CartItem } from '../../types/cart';
import type { Coupon } from '../../types/coupons';
import type { DeliveryType } from '../../types/delivery';
import type { SelectedPayment } from '../../types/payment';
import { isOn, toCents } from '../../utils/amounts';
import { CartContext } from './CartContext';
import { Breakdown } from './CartTotalsRow';
import { cartContents } from './cartContents';
import { purchaseNow } from './purchaseNow';
import { orderRequest } from './shared/orderRequest';
import { rowPrice } from './shared/rowPrice';

/**
 * The price doubles as ia, so lines with different prices count as different products.
 */
const line = (vl: number, fields: Partial<CartItem> = {}): CartItem => ({
  id: 1,
  ia: vl,
  nm: 'Losartana',
  qtd: 1,
  vl,
  ...fields,
});
const subsidised = { st_refund: 1, using_st_refund: 1, perc_co_payment_purchase: 50, employee_id: 1 };
const coupon = (coupon_type: string, fields: Partial<Coupon> = {}): Coupon => ({
  id: 1,
  coupon_type,
  tp_use_coupon: 'A',
  ...fields,
});
const card = { id: 'pm_1', data: {} };
/**
 * A base of 34 falls under the first row: 5% plus 1 gives 2.70. A base of 60 falls under the
 * second, where 3% gives 1.80, which the minimum of 2 set in fill raises to 2.
 */
const serviceFees = [
  { total_value: 50, fee_perc: 5, fee_fixed: 1 },
  { total_value: 100000, fee_perc: 3, fee_fixed: 0 },
];

type Case = {
  lines: CartItem[];
  tx_service?: typeof serviceFees;
  delivery?: Partial<DeliveryType>;
  coupon?: Coupon;
  payment?: SelectedPayment;
  /**
   * The rate is a fraction for one month and is multiplied by the count: 3 at 0.0199 adds 5.97%.
   */
  installments?: [count: number, rate: number];
  total: number;
};

function fill({
  lines,
  tx_service = serviceFees,
  delivery,
  coupon: chosen,
  payment = card,
  installments = [1, 0],
}: Case) {
  const type = { id: 21, delivery_fee: 9.9, vl_min_amount_free_shipping: 150, ...delivery };
  // The store is shared by all cases, so the cart is reset first, and values that a case leaves
  // out are still dispatched with their defaults to replace those of the case before.
  const actions = [
    CartActions.resetCart(),
    UserActions.setUser({ id: 101, st_delivery_fee_with_subsidy_balance: 1 }),
    StoreActions.setStoreInfo({
      vl_refund_free: 25,
      tx_service,
      tx_min_value: 2,
      tx_max_value: 10,
    }),
    PersistedCartActions.setSubsidyForDelivery(lines.some(each => isOn(each.using_st_refund))),
    PersistedCartActions.setCard(payment),
    CartActions.setCpfPermissions(true),
    CartActions.setCoupon(chosen ?? null),
    CartActions.setInstallments(installments[0]),
    CartActions.setInterestRate(installments[1]),
    CartActions.setCart({ cart: lines }),
    CartActions.setDeliveryType(type),
  ];
  for (const action of actions) store.dispatch(action);
}

/** What the printed rows of the breakdown add up to, in cents, and the total printed under them. */
function printed() {
  const contents = { ...cartContents(store.getState()), obs: '', setObs: () => undefined };
  render(
    <Provider store={store}>
      <CartContext value={contents}>
        <Breakdown />
      </CartContext>
    </Provider>,
  );
  // Struck-through amounts are old prices and don't belong to the sum. The style may be a nested
  // array, so it is searched as JSON.
  const amounts = screen
    .getAllByText(/R\$/)
    .filter(({ props }) => !JSON.stringify(props.style).includes('line-through'))
    .map(({ props }) => {
      const text = String(props.children);
      // Dropping all but the digits gives cents because two decimals are printed: "R$ 1.234,56"
      // becomes 123456. The minus sign is lost as well, so the next line puts it back.
      const cents = Number(text.replace(/\D/g, ''));
      return text.startsWith('-') ? -cents : cents;
    });
  // The total is the last amount printed, and it must be taken out before the rows are added up.
  const total = amounts.pop();
  return { sum: amounts.reduce((sum, amount) => sum + amount, 0), total };
}

// With these prices, the plain sum of decimal numbers is 1.8e-15 instead of 0.
const free: Case = { lines: [line(5.8, subsidised)], tx_service: [], total: 0 };

// The totals are worked out by hand. In the first case 100 + 9.90 delivery + 3 service fee is
// 112.90, and 5.97% interest makes it 119.64; cash drops the interest although three installments
// are still set. In the case with three lines the subsidies of 20 and 15 exceed the limit of 25,
// so the second line gets only 5: 82.34 - 25 + 9.90 + 2 = 69.24.
test.each<[string, Case]>([
  ['a card in three installments', { lines: [line(100)], installments: [3, 0.0199], total: 119.64 }],
  [
    'cash, chosen after a card in three installments',
    { lines: [line(100)], installments: [3, 0.0199], payment: { id: 1, name: 'Dinheiro' }, total: 112.9 },
  ],
  [
    'an amount off, and free delivery',
    { lines: [line(180)], coupon: coupon('V', { coupon_value: '20.00', min_price: '100' }), total: 164.8 },
  ],
  [
    'a percentage off',
    {
      lines: [line(20, { qtd: 2 })],
      delivery: { delivery_fee: 5 },
      coupon: coupon('P', { coupon_value: '15', max_price: '10' }),
      total: 41.7,
    },
  ],
  [
    'a gift',
    { lines: [line(60)], coupon: coupon('B', { coupon_value: '10.00', brindes: { prod: [] } }), total: 71.9 },
  ],
  ['no service fee', { lines: [line(60)], coupon: coupon('S'), total: 69.9 }],
  ['no delivery fee', { lines: [line(60)], coupon: coupon('E'), total: 62 }],
  [
    'a subsidy that ends in the second line',
    {
      lines: [
        line(40, { ...subsidised, preco_discount: 20 }),
        line(30, { ...subsidised, preco_discount: 15 }),
        line(12.34),
      ],
      total: 69.24,
    },
  ],
  [
    'a subsidy that also pays a part of the delivery',
    { lines: [line(40, { ...subsidised, preco_discount: 20 })], total: 26.9 },
  ],
  ['a subsidy that pays everything', free],
  ['a laboratory discount', { lines: [line(62, { qtd: 2, json_pbm: [{ q: 2, v: 43.4 }] })], total: 99.3 }],
  [
    'a standing coupon',
    { lines: [line(60)], coupon: coupon('P', { coupon_value: '10', tp_use_coupon: 'B' }), total: 65.9 },
  ],
])('%s: rows, bar, total, breakdown and order say the same', async (_, purchase) => {
  await act(async () => fill(purchase));
  const { cart } = store.getState();
  const { total } = cartContents(store.getState());
  // Six decimals also catch a fee that wasn't rounded: 3% of 86.80 is 2.604, but the laboratory
  // case expects 2.60.
  expect(total).toBeCloseTo(purchase.total, 6);

  // totalSubsidyValue includes the delivery's part, which no product row shows. Of 25 with 5 spent
  // on delivery, 20 remain to be shared among the lines, in the order of the cart.
  const shares = subsidyShares(
    cart.cart,
    cart.totalSubsidyValue - cart.deliverySubsidyValue,
    cart.coupon,
    false,
  );
  const rows = cart.cart.reduce((sum, each, place) => sum + rowPrice(each, shares[place]).price, 0);
  expect(toCents(rows)).toBe(toCents(cart.cartTotal - cart.totalSubsidyValue + cart.deliverySubsidyValue));

  expect(printed()).toEqual({ sum: toCents(total), total: toCents(total) });

  // fill chooses no address, so one is added here. The order carries the service fee apart from
  // vl_total, and only both together equal what the buyer saw.
  const body = orderRequest({ ...purchaseNow(''), delivery: { address_id: 3001 } });
  expect(toCents(body.vl_total + body.vl_service_fee)).toBe(toCents(total));
});

// The last value is the tp_pgto expected in the order: none for Pix, 3 for a card.
test.each<[string, SelectedPayment, number | undefined]>([
  ['a Pix, which would ask the buyer for R$ 0,00', { id: 16, name: 'Pix' }, undefined],
  ['a card, but for later repetitions', card, 3],
])('a subsidy that pays everything needs no payment: %s', async (_, payment, sent) => {
  await act(async () => fill({ ...free, payment }));
  const body = orderRequest({ ...purchaseNow(''), delivery: { address_id: 3001 } });
  expect(body).toMatchObject({ vl_total: 0, vl_service_fee: 0 });
  expect(body.tp_pgto).toBe(sent);
});
