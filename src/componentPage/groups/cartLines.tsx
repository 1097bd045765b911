/*
 * Draws cart rows and coupon cards from two tables of captions and data. Each sample sits in a
 * store of its own, so using one changes neither its neighbours nor the app's cart. A further
 * state needs only a further entry in a table.
 */
import { CartCouponCard } from '../../features/cart/shared/CartCouponCard';
import { CartItemRow } from '../../features/cart/shared/CartItemRow';
import type { CartItem } from '../../types/cart';
import type { Coupon, GiftProduct } from '../../types/coupons';
import { Sample, Samples } from '../Sample';
import { type SampleState, WithState } from '../WithState';

const line: CartItem = {
  id: 1,
  ia: 7001,
  nm: 'Losartana potássica',
  ap: '50 mg, 30 comprimidos',
  fab: 'Laboratório Serrano',
  qtd: 2,
  vl: 18,
  vl_economy: 3.6,
  st_delivery_express: 1,
};
/**
 * `as const` keeps the flags as the literal 1 instead of widening them to any number.
 */
const subsidised = { ...line, st_refund: 1, using_st_refund: 1, perc_co_payment_purchase: 50 } as const;
const gift: GiftProduct = { ia: 7002, nm: 'Soro fisiológico', quantity: 1, vl: '8.90' };

/**
 * Names only the fields that matter here; `WithState` fills in the rest from the reducers' initial
 * state. The row with the spent subsidy refers to employee 1 of this list, so its id and name must
 * match.
 */
const family: SampleState = {
  cart: { isExpressEnable: true },
  store: { st_limit_refund_family_group: 1 },
  refund: {
    refund_people: [
      { employee_id: 1, user_name: 'Ana Lima' },
      { employee_id: 2, user_name: 'Bia Lima' },
    ],
  },
};

/**
 * The props are taken from the component's own type, so a renamed one fails to compile here.
 * `index` is left out because each row gets 0.
 */
const rows: [name: string, props: Omit<Parameters<typeof CartItemRow>[0], 'index'>][] = [
  ['a former price', { item: line }],
  ['a part is subsidised, for nobody yet', { item: subsidised, subsidy: 18 }],
  ['the subsidy is spent', { item: { ...subsidised, employee_id: 1, employee_name: 'Ana Lima' } }],
  ['on the payroll', { item: { ...line, qtd: 1, st_coverage: 1 } }],
  ['a gift', { item: gift }],
  ['only to be read', { item: line, useQtd: false, useOnPress: false }],
];

/**
 * Chosen for the cart total of 60 used below: it reaches the minimum of 50.00 but falls 20 short
 * of 80.00.
 */
const coupons: [name: string, coupon: Coupon][] = [
  ['a coupon', { coupon_type: 'P', coupon_value: '12.50', min_price: '50.00', max_price: '20.00' }],
  ['one that needs a larger cart', { coupon_type: 'V', coupon_value: '15.00', min_price: '80.00' }],
  ['none wanted', { no_coupon: true }],
];

export default function CartLines() {
  // The captions are also the keys, so they must differ within each table.
  return (
    <Samples>
      {rows.map(([name, props]) => (
        <Sample key={name} name={`CartItemRow: ${name}`}>
          <WithState state={family}>
            <CartItemRow index={0} {...props} />
          </WithState>
        </Sample>
      ))}
      {coupons.map(([name, coupon]) => (
        <Sample key={name} name={`CartCouponCard: ${name}`}>
          <WithState state={{ cart: { coupon } }}>
            <CartCouponCard cartTotal={60} />
          </WithState>
        </Sample>
      ))}
    </Samples>
  );
}
