/*
 * Tests the order and the limits of the checks that stand between the cart and a sent order.
 * `press` builds a cart that passes, and each test changes only the slices it is about. Two tests
 * start from a cart with many problems and mend them one by one through `tellAll`, which shows
 * which check comes first. Two tables then try single cases at the edges of the rules, and the
 * second also compares the main button's text with the stop.
 */
import { rootReducer } from '../../store/rootReducer';
import type { CartItem } from '../../types/cart';
import type { DeliveryType } from '../../types/delivery';
import { settings } from '../../utils/settings';
import { checkFirstStep, checkSecondStep, mainButtonText, type Press, type Stop } from './checks';

/**
 * An undefined state makes the reducer return its initial one, so `press` has to name only the
 * fields that matter to the checks.
 */
const initial = rootReducer(undefined, { type: 'start' });
const line = (fields: Partial<CartItem>): CartItem => ({
  id: 1,
  ia: 7,
  nm: 'Losartana',
  qtd: 1,
  vl: 60,
  ...fields,
});
/**
 * Latitude 0 is a real place on the equator. It has to count as known, or the distance check would
 * be skipped.
 */
const home = { address_id: 3001, lat: 0, lng: 10, uf: 'SP' };
/**
 * The presence of `data`, even an empty object, is what makes a payment a card; installments are
 * checked only then.
 */
const card = { id: 'pm_1', data: {} };
const payroll = { id: 4, name: 'Desconto em folha' };
/**
 * A file without a `type` isn't a PDF, so it fails where only digital prescriptions are accepted.
 */
const photo = { list: [{ id: 'photo.jpg' }] };
/**
 * `as const` keeps the literal type 'pdf', which would otherwise widen to `string`.
 */
const pdf = { list: [{ id: 'signed.pdf', type: 'pdf' as const }] };
const delivery: DeliveryType = {
  id: 21,
  partner_id: 1,
  delivery_fee: 10,
  st_delivery_controlled: 1,
  st_delivery_thermolabile: 1,
};

/**
 * Each slice may be left out, and so may each field of a slice. A given field replaces the whole
 * value: a new `deliveryType` has to repeat what it wants to keep.
 */
type Changes = { [Slice in keyof Press]?: Partial<Press[Slice]> };

/** A cart that passes all checks, with the given changes. */
const press = (changes: Changes = {}): Press => ({
  cart: {
    ...initial.cart,
    cart: [line({})],
    cartTotal: 60,
    deliveryType: delivery,
    refundProductsValidated: true,
    expressOnly: true,
    ...changes.cart,
  },
  persistedCart: { ...initial.persistedCart, delivery: home, my_card: card, ...changes.persistedCart },
  store: { ...initial.store, limit_discount: 100, value_used: 20, vl_min_purchase: 10, ...changes.store },
  user: { ...initial.user, id: 101, ...changes.user },
  location: { ...initial.location, ...changes.location } as Press['location'],
  totals: { total: 70, subsidyValue: 0, ...changes.totals },
});
/**
 * Both amounts matter: a subsidy above 0 switches on the subsidy checks, and a total above 0
 * leaves something to pay.
 */
const subsidy = { totals: { total: 40, subsidyValue: 30 } };
/**
 * In degrees of latitude, of which one is about 111.195 km. Multiplied by 10, it gives a point 10
 * km north of `home`.
 */
const kilometre = 1 / 111.195;

/** Checks a cart with many problems, and again after each of the `mends`. Returns all results. */
function tellAll(check: (press: Press) => Stop | null, broken: Changes, mends: Changes[]) {
  // The untouched cart is checked first, so there is one result more than there are mends.
  const told: (Stop | null)[] = [check(press(broken))];
  let now = broken;
  for (const mend of mends) {
    for (const [slice, fields] of Object.entries(mend)) {
      // Merges into the slice as mended so far, so earlier mends stay in force. Copies are made,
      // and `broken` itself isn't changed.
      now = { ...now, [slice]: { ...now[slice as keyof Press], ...fields } };
    }
    told.push(check(press(now)));
  }
  return told;
}

test('step one reports one problem at a time, in a fixed order', () => {
  // All problems are present from the start, and each mend removes just the one reported last. A
  // check that moved to another place in the list would therefore change the results. The phone is
  // one degree of longitude from `home`, about 111 km on the equator.
  const told = tellAll(
    checkFirstStep,
    {
      ...subsidy,
      user: { st_not_payroll_disc_deliv_fee: 1, refund_request_invalidate_id: 9 },
      store: { st_buy_in_store_waiting_approval: 1, st_limit_refund_family_group: 1 },
      persistedCart: { my_card: payroll },
      location: { location: { lat: 0, lng: 11 } },
      cart: {
        cart: [
          line({ st_receita_obrigatoria: 1 }),
          line({ nm: 'Dorfim' }),
          line({ nm: 'Insulina', using_st_refund: 1 }),
        ],
        refundProductsValidated: false,
        hasControlledMedicine: true,
        refrigerationNeeded: true,
        deliveryType: { ...delivery, st_delivery_controlled: 0, st_delivery_thermolabile: 0 },
      },
    },
    [
      { persistedCart: { my_delivery_payment: { tp_pgto: 16, item: null } } },
      { user: { refund_request_invalidate_id: 0 } },
      { store: { st_buy_in_store_waiting_approval: 0 } },
      { cart: { refundProductsValidated: true } },
      { cart: { prescriptions: photo } },
      { cart: { hasControlledMedicine: false } },
      { cart: { refrigerationNeeded: false } },
      { location: { location: { lat: 0, lng: 10 } } },
    ],
  );
  // Nine results for eight mends, with null once nothing is left to report. The prescription alert
  // names the line that requires a prescription and the subsidised one, but not 'Dorfim', which is
  // neither; two names also select the plural wording.
  expect(told).toEqual([
    { dialog: 'deliveryPayment' },
    { dialog: 'pendingPayments' },
    { message: expect.any(Array), size: '90%' },
    { message: expect.stringMatching(/^É preciso confirmar para quem/), showsLines: true },
    {
      alert: 'Atenção! Os medicamentos:\n\n\t- Losartana,\n\t- Insulina\n\n exigem retenção de receita',
      opens: 'prescriptions',
    },
    { dialog: 'controlled' },
    { dialog: 'thermolabile' },
    { dialog: 'distance' },
    null,
  ]);
});

test('step two reports one problem at a time, and a demonstration account only after the confirmation', () => {
  // Equals the delivery's `partner_id` of 1 once both are read as numbers, so each cart in this
  // test belongs to a demonstration account.
  settings.DEMONSTRATION_PARTNER_ID = '1';
  // Mends can change only the slices of a `Press`, but confirmation and phone are separate
  // arguments. Two location fields that step two doesn't read carry them instead.
  const check = (now: Press) =>
    checkSecondStep(now, { confirmed: now.location.loading, phone: now.location.error });
  // Some mends uncover the next problem by changing a value, not by removing it. Without
  // `coverageProductsOnly`, the payroll message changes from a missing prescription to unsuitable
  // products, and taking the payroll payment away leads first to the missing place and then to the
  // missing payment. Three installments of at least 30 need 90, more than the total of 70, while
  // two need 60. The purchase minimum of 80 is above the cart's 60, and a minimum of exactly 60
  // passes.
  const told = tellAll(
    check,
    {
      user: { st_not_payroll_disc_deliv_fee: 1, refund_request_invalidate_id: 9 },
      store: {
        st_single_limit: 1,
        st_payroll_discount_medicine_only: 1,
        vl_min_parcela: 30,
        vl_min_purchase: 80,
      },
      persistedCart: { my_card: payroll, delivery: null },
      cart: {
        coverageProductsOnly: true,
        installments: 3,
        isScheduled: true,
        expressOnly: false,
        deliveryType: { ...delivery, st_delivery_express: 1 },
      },
    },
    [
      { persistedCart: { my_delivery_payment: { tp_pgto: 16, item: null } } },
      { user: { refund_request_invalidate_id: 0 } },
      { cart: { coverageProductsOnly: false } },
      { persistedCart: { my_card: null } },
      { persistedCart: { delivery: home } },
      { persistedCart: { my_card: card } },
      { cart: { installments: 2 } },
      { cart: { scheduledDay: 5 } },
      { store: { vl_min_purchase: 60 } },
      { location: { error: '(11) 98765-4321' } },
      { cart: { expressOnly: true } },
      { cart: { deliveryType: { ...delivery, st_delivery_express: 1, st_open: 1 } } },
      { location: { loading: true } },
    ],
  );
  // The settings object outlives this test. The id is removed before the expectation, which would
  // throw on a mismatch and skip anything after it.
  settings.DEMONSTRATION_PARTNER_ID = undefined;
  // The demonstration alert comes last, behind the confirmation, so such an account can walk
  // through the whole purchase up to that point.
  expect(told).toEqual([
    { dialog: 'deliveryPayment' },
    { dialog: 'pendingPayments' },
    { message: 'Para utilizar desconto em folha, é preciso adicionar uma receita' },
    { message: expect.stringMatching(/^Você só pode utilizar o desconto em folha/) },
    { opens: 'places' },
    { opens: 'payments' },
    { alert: 'O valor das parcelas é menor que o valor mínimo permitido de R$ 30,00.' },
    { alert: 'Preencha os campos de compra programada para concluir o seu pedido' },
    { alert: 'Para concluir o pedido é necessário que o valor total seja no mínimo de R$ 80,00' },
    { opens: 'phone' },
    { alert: expect.stringMatching(/^Todos os itens do seu carrinho precisam ser de entrega expressa/) },
    { alert: expect.stringMatching(/^Não é possível finalizar a compra com entrega rápida/) },
    { opens: 'confirmation' },
    { alert: expect.stringMatching(/usuário de demonstração\.$/) },
  ]);
});

const digitalOnly = { ...delivery, digital_prescription_only: 1 };
/**
 * Has no file by itself, so each row using it decides whether prescriptions are absent, emptied, a
 * photo or a PDF.
 */
const controlled = [line({ st_receita_obrigatoria: 1 })];

// Null means that the first step lets the cart through. The distance limit is exclusive: 10 km
// passes and 10.01 km doesn't. The free delivery keeps the payroll payment and the user flag that
// ask for a separate payment elsewhere, but the cart's 60 reaches the free shipping minimum of 60,
// so no fee is left. An emptied prescription list counts as no files.
test.each<[what: string, changes: Changes, stop: Partial<Stop> | null]>([
  ['10 km away', { location: { location: { lat: 10 * kilometre, lng: 10 } } }, null],
  [
    'just over 10 km away',
    { location: { location: { lat: 10.01 * kilometre, lng: 10 } } },
    { dialog: 'distance' },
  ],
  [
    'a free delivery needs no payment of its own',
    {
      user: { st_not_payroll_disc_deliv_fee: 1 },
      persistedCart: { my_card: payroll },
      cart: { deliveryType: { ...delivery, vl_min_amount_free_shipping: 60 } },
    },
    null,
  ],
  [
    'one prescription is missing',
    { cart: { cart: controlled } },
    {
      alert: 'Atenção! O medicamento:\n\n\t- Losartana\n\n exige retenção de receita',
    },
  ],
  [
    'all prescriptions were taken off again',
    { cart: { cart: controlled, prescriptions: { list: [] } } },
    {
      opens: 'prescriptions',
    },
  ],
  [
    'a photo where only PDFs are accepted',
    { cart: { cart: controlled, deliveryType: digitalOnly, prescriptions: photo } },
    {
      alert: 'Para este tipo de entrega só é permitido o envio de receita digital válida',
    },
  ],
  [
    'a PDF where only PDFs are accepted',
    { cart: { cart: controlled, deliveryType: digitalOnly, prescriptions: pdf } },
    null,
  ],
  [
    'a subsidised line, in a company that asks for mandatory prescriptions only',
    {
      ...subsidy,
      user: { st_req_only_mandatory_prescriptions: 1 },
      cart: { cart: [line({ using_st_refund: 1 })] },
    },
    null,
  ],
])('step one: %s', (_what, changes, stop) => {
  const found = checkFirstStep(press(changes));
  // A row may give just the part of the stop it is about, since `toMatchObject` ignores further
  // fields. It doesn't accept null, hence the other branch.
  if (stop) expect(found).toMatchObject(stop);
  else expect(found).toBeNull();
});

/**
 * The minimum is text, as `readAmount` has to turn it into a number before it is compared with the
 * pharmacy's.
 */
const coupon = { min_price: '50.00' };

// The payroll balance is 100 - 20 = 80, so a total of 80 passes and 80.01 doesn't. With a single
// limit the subsidy counts too: 70 + 11 = 81 is too much. If the delivery fee of 10 is paid
// separately, 70 - 10 + 20 = 80 fits again. The coupon's minimum of 50 replaces the pharmacy's 80
// because it is lower, so a cart of 60 passes and one of 40 is stopped.
test.each<[what: string, changes: Changes, stop: Stop, button: string]>([
  ['everything is there', {}, { opens: 'confirmation' }, 'Fazer pedido'],
  [
    'the subsidy pays all',
    { totals: { total: 0, subsidyValue: 70 }, persistedCart: { my_card: null } },
    {
      opens: 'confirmation',
    },
    'Fazer pedido',
  ],
  [
    'the subsidy pays all, and installments of nothing needn’t reach their minimum',
    { totals: { total: 0, subsidyValue: 70 }, cart: { installments: 3 }, store: { vl_min_parcela: 30 } },
    { opens: 'confirmation' },
    'Fazer pedido',
  ],
  [
    'somebody has left the family since step one',
    { cart: { refundProductsValidated: false }, store: { st_limit_refund_family_group: 1 } },
    { message: expect.stringMatching(/^É preciso confirmar para quem/), showsLines: true },
    'Fazer pedido',
  ],
  [
    'the payroll balance is exactly enough',
    { persistedCart: { my_card: payroll }, totals: { total: 80 } },
    {
      opens: 'confirmation',
    },
    'Fazer pedido',
  ],
  [
    'the payroll balance lacks a cent',
    { persistedCart: { my_card: payroll }, totals: { total: 80.01 } },
    {
      opens: 'payments',
    },
    'Saldo insuficiente',
  ],
  [
    'an order without an answer may have used the payroll balance',
    {
      persistedCart: { my_card: payroll },
      totals: { total: 80.01 },
      cart: { unanswered: { units: [{ ia: 8, qtd: 2 }], mark: '1', sentAt: Date.now() } },
    },
    { opens: 'confirmation' },
    'Fazer pedido',
  ],
  [
    'with a single limit, the payroll balance has to cover the subsidy too',
    {
      persistedCart: { my_card: payroll },
      store: { st_single_limit: 1 },
      totals: { total: 70, subsidyValue: 11 },
    },
    { opens: 'payments' },
    'Saldo insuficiente',
  ],
  [
    'the payroll balance needn’t pay a delivery fee that is paid separately',
    {
      persistedCart: { my_card: payroll, my_delivery_payment: { tp_pgto: 16, item: null } },
      store: { st_single_limit: 1 },
      user: { st_not_payroll_disc_deliv_fee: 1 },
      totals: { total: 70, subsidyValue: 20 },
    },
    { opens: 'confirmation' },
    'Fazer pedido',
  ],
  [
    'the buyer’s cash is less than the total',
    { persistedCart: { my_card: { id: 1, name: 'Dinheiro', change: 50 } } },
    {
      opens: 'payments',
    },
    'Escolher forma de pagamento',
  ],
  [
    'the installments of a card chosen before don’t count for Pix',
    {
      persistedCart: { my_card: { id: 16, name: 'Pix' } },
      cart: { installments: 6 },
      store: { vl_min_parcela: 30 },
    },
    { opens: 'confirmation' },
    'Fazer pedido',
  ],
  [
    "the coupon's minimum is lower than the pharmacy's, and reached",
    { cart: { coupon }, store: { vl_min_purchase: 80 } },
    {
      opens: 'confirmation',
    },
    'Fazer pedido',
  ],
  [
    "the coupon's minimum isn't reached",
    { cart: { coupon, cartTotal: 40 }, store: { vl_min_purchase: 80 } },
    {
      alert: 'Para concluir o pedido com o cupom, é necessário que o valor total seja no mínimo de R$ 50,00',
    },
    'Fazer pedido',
  ],
])('step two: %s', (_what, changes, stop, button) => {
  const now = press(changes);
  // Without the confirmation, a cart that has no problem ends at the confirmation sheet instead of
  // null. Any non-empty phone will do, since only its presence is checked.
  expect(checkSecondStep(now, { confirmed: false, phone: '1' })).toEqual(stop);
  // The button looks at the place and the payment only, so it still offers to order when a minimum
  // or a missing person stops the purchase.
  expect(mainButtonText(now, false)).toBe(button);
});
