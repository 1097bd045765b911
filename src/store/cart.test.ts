/*
 * Feeds sequences of actions to the cart reducer and checks the state they lead to. The cases
 * follow what depends on the lines: their pictures, the section they belong to, prescriptions, the
 * earlier order's id, installments and repetition. Others check which delivery flags and warning
 * fields survive the next action. The order of the actions matters throughout, since a section is
 * chosen by its position in the list stored before it.
 */
import type { CartItem } from '../types/cart';
import type { DeliveryType, Section } from '../types/delivery';
import { settings } from '../utils/settings';
import cart, { type CartState, Creators } from './cart';
import { freeze } from './freeze';

type Action = Parameters<typeof cart>[1];

/**
 * Starts from `undefined`, so that the reducer supplies its own initial state, and freezes each
 * result before the next action gets it. At least one action is needed: with none, the result is
 * `undefined` in spite of the cast.
 */
const stateAfter = (...actions: Action[]) =>
  actions.reduce<CartState | undefined>(
    (state, action) => freeze(cart(state, action)),
    undefined,
  ) as CartState;

/**
 * One unit of product 7001. `cartDict` uses the same `ia` as its key and the quantity as its
 * value.
 */
const line = (fields: Partial<CartItem> = {}): CartItem => ({
  id: 1,
  ia: 7001,
  nm: 'Dorfim',
  qtd: 1,
  vl: 9.9,
  ...fields,
});
const section: Section = { id: 3, partner_id: 12 };
const courier: DeliveryType = { id: 5 };

describe('storing lines', () => {
  test('gives a picture to the lines without one and leaves the given lines as they are', () => {
    const lines = freeze([
      line({ image: 'own.jpg', img_prod: 'x.jpg' }),
      line({ img_prod: 'product.jpg' }),
      line(),
    ]);
    const { cart: stored } = stateAfter(Creators.setCart({ cart: lines, cartDict: { 7001: 3 } }));
    // The line's own `image` wins over `img_prod`, which wins over the general placeholder.
    expect(stored.map(({ image }) => image)).toEqual(['own.jpg', 'product.jpg', settings.NO_PHOTO_URL]);
    expect(lines[1].image).toBeUndefined();
  });

  test('notes the section in use; without one the id is 1 and there is no partner', () => {
    const contents = Creators.setCart({ cart: [line()], cartDict: { 7001: 1 }, addedToCart: true });
    // With no sections stored, the position is -1 while the id still falls back to 1, so only the
    // position shows that there is no section.
    expect(stateAfter(contents)).toMatchObject({ sectionId: 1, sectionIndexCart: -1, addedToCart: true });
    expect(stateAfter(contents).partner_id).toBeUndefined();
    expect(stateAfter(Creators.setSections([section]), Creators.setSection(0), contents)).toMatchObject({
      sectionId: 3,
      sectionIndexCart: 0,
      partner_id: 12,
    });
  });

  test('closes the warning that led to it', () => {
    const warning = {
      openMessage: true,
      message: 'a',
      messageConfirm: 'b',
      messageCancel: 'c',
      from: 'thermolabile',
    };
    const state = stateAfter(
      Creators.invalidAddToCart({
        ...warning,
        selectedProduct: line(),
        size: '85%',
        messageCpfPermission: true,
      }),
      Creators.setCart({ cart: [] }),
    );
    // The text 'a' stays in the state after closing, so a message's presence doesn't mean that it
    // is open.
    expect(state).toMatchObject({
      openMessage: false,
      from: '',
      size: null,
      messageCpfPermission: false,
      message: 'a',
    });
    // Both fields were left out of `setCart`, which then stores an empty dictionary and false
    // instead of keeping earlier values.
    expect(state).toMatchObject({ cartDict: {}, addedToCart: false });
  });
});

describe('the section of the cart', () => {
  const elsewhere: Section = { id: 4, partner_id: 13 };
  // The line is added while the first section, at position 0, is in view; only then does the user
  // move to position 1. The cart thus belongs to section 3 and the view to section 4.
  const filled = [
    Creators.setSections([section, elsewhere]),
    Creators.setCart({ cart: [line()] }),
    Creators.setSection(1),
  ];
  const ofCart = ({ sectionIndexCart, sectionId, partner_id }: CartState) => [
    sectionIndexCart,
    sectionId,
    partner_id,
  ];

  test('is the one in view when the first line was added, even if the user looks at another section later', () => {
    // Changing the quantity of a filled cart keeps section 3. Once the cart has been emptied, the
    // next first line takes the section in view, which is section 4 at position 1.
    expect(ofCart(stateAfter(...filled, Creators.setCart({ cart: [line({ qtd: 2 })] })))).toEqual([0, 3, 12]);
    const emptied = [...filled, Creators.setCart({ cart: [] })];
    expect(ofCart(stateAfter(...emptied, Creators.setCart({ cart: [line()] })))).toEqual([1, 4, 13]);
  });

  // `cart` is the expected position, section id and partner of the cart; `inView` is the new
  // position of section 4. In the last case section 3 is gone, so the cart moves to section 5,
  // which has the same partner 12, at position 1.
  test.each<[what: string, sections: Section[], cart: unknown[], inView: number]>([
    ['in another order', [elsewhere, section], [1, 3, 12], 0],
    ['after a new one', [{ id: 9, partner_id: 1 }, section, elsewhere], [1, 3, 12], 2],
    [
      'without that section, but with another one of its partner',
      [elsewhere, { id: 5, partner_id: 12 }],
      [1, 5, 12],
      0,
    ],
  ])('is found again in a new list that has the pharmacies %s', (_, sections, cart, inView) => {
    const state = stateAfter(...filled, Creators.setSections(sections));
    expect(ofCart(state)).toEqual(cart);
    expect(state.sectionIndex).toBe(inView);
  });

  test('cannot be changed to a position that does not exist', () => {
    // Two sections allow positions 0 and 1. Both -1 and 2 are ignored, and the view stays at 1.
    expect(stateAfter(...filled, Creators.setSection(-1), Creators.setSection(2)).sectionIndex).toBe(1);
  });
});

test('prescriptions and the id of an order bought again are removed together with their lines', () => {
  const prescriptions = { list: [] };
  const filled = [Creators.setCart({ cart: [line()] }), Creators.setPrescriptions(prescriptions)];
  // Buying again replaces the lines, so the prescriptions go although the cart isn't empty, and 9
  // is noted as the order's id.
  const again = [...filled, Creators.buyAgain([line({ qtd: 2 })], 9)];
  expect(stateAfter(...again)).toMatchObject({
    cart: [{ qtd: 2 }],
    cartDict: { 7001: 2 },
    prescriptions: null,
    requestId: 9,
  });
  expect(stateAfter(...again, Creators.setCart({ cart: [line()] })).requestId).toBe(9);
  expect(stateAfter(...again, Creators.setCart({ cart: [] })).requestId).toBeNull();
  // `toBe` asks for the very same object: a change of quantity leaves the prescriptions untouched.
  expect(stateAfter(...filled, Creators.setCart({ cart: [line({ qtd: 3 })] })).prescriptions).toBe(
    prescriptions,
  );
  expect(stateAfter(...filled, Creators.setCart({ cart: [] })).prescriptions).toBeNull();
});

test('without any pharmacy, all delivery options are reset', () => {
  const state = stateAfter(
    Creators.setSections([section]),
    Creators.setDeliveryType(courier, true, 4, true, true, true, 80, true),
    Creators.setSections([]),
  );
  expect(state).toMatchObject({
    sectionIndex: -1,
    deliveryType: null,
    isExpressEnable: false,
    isSameDayEnable: false,
    freeDeliveryMin: 0,
    freeDelivery: null,
  });
});

test('a warning without `differentSection` resets that flag of the previous warning', () => {
  const warning = {
    openMessage: true,
    message: '',
    messageConfirm: '',
    messageCancel: '',
    selectedProduct: null,
  };
  // The second warning leaves the flag out, so a true left over from the first would show here.
  const state = stateAfter(
    Creators.invalidAddToCart({ ...warning, from: 'different-section', differentSection: true }),
    Creators.setOpenMessage(false),
    Creators.invalidAddToCart({ ...warning, from: 'thermolabile' }),
  );
  expect(state).toMatchObject({ openMessage: true, from: 'thermolabile', differentSection: false });
});

test('a delivery type alone keeps the flags of the section; flags given with it replace them, even by false', () => {
  // Of the positional values, 4 becomes the express delivery time and 80 the minimum for free
  // delivery.
  const offered = Creators.setDeliveryType(courier, true, 4, true, true, true, 80, true);
  const chosen = stateAfter(offered, Creators.setDeliveryType({ id: 6 }));
  expect(chosen).toMatchObject({ deliveryType: { id: 6 }, isExpressEnable: true, expressDeliveryTime: 4 });
  expect(chosen).toMatchObject({ isInStockEnable: true, freeDeliveryMin: 80, freeDelivery: true });
  // Given values of false and 0 must count as given. A check for truthiness would treat them as
  // left out and keep the earlier 4 and 80.
  expect(
    stateAfter(offered, Creators.setDeliveryType(courier, false, 0, false, false, false, 0, false)),
  ).toMatchObject({
    isExpressEnable: false,
    expressDeliveryTime: 0,
    isInStockEnable: false,
    freeDeliveryMin: 0,
    freeDelivery: false,
  });
});

test('erasing the cart removes lines and choices, but keeps the sections, the delivery type and the consent', () => {
  const filled = stateAfter(
    Creators.setSections([section]),
    Creators.setSection(0),
    Creators.setDeliveryType(courier, true),
    Creators.setCpfPermissions(true),
    Creators.setCart({ cart: [line()], cartDict: { 7001: 1 } }),
    Creators.setCoupon({ id: 1 }),
    Creators.setExamInstallments(3),
    Creators.setPrescriptions({ list: [] }),
    Creators.setSponsor({ id: 2, name: 'Laboratório' }),
    Creators.setRequestId(9),
  );
  const lines = { cart: [], cartDict: {}, prescriptions: null };
  const kept = { sections: [section], sectionIndex: 0, deliveryType: courier, isExpressEnable: true };

  // Both ways of erasing start from the same filled state, so neither result depends on the other.
  const erased = cart(filled, Creators.eraseCard());
  expect(erased).toMatchObject({ ...lines, ...kept, cpfPermissions: true, cartTime: filled.cartTime });
  expect(erased).toMatchObject({ coupon: null, exam_installments: 0, sponsor: null, requestId: null });

  // Unlike `eraseCard`, this keeps the coupon, but the id of the earlier order goes in both cases.
  expect(cart(filled, Creators.eraseCardData())).toMatchObject({
    ...lines,
    ...kept,
    coupon: { id: 1 },
    requestId: null,
  });
});

// The last case ends with a line in the cart, which shows that the payment and repetition choices
// belong to the replaced lines and not merely to a cart that isn't empty.
test.each([
  ['erased', Creators.eraseCard()],
  ['erased for another place', Creators.eraseCardData()],
  ['without its last line', Creators.setCart({ cart: [] })],
  ['filled with an earlier order', Creators.buyAgain([line()], 5001)],
])('a cart %s has no installments and no repetition of the earlier products', (_how, action) => {
  const filled = stateAfter(
    Creators.setCart({ cart: [line()] }),
    Creators.setInstallments(5),
    Creators.setInterestRate(0.0199),
    Creators.setScheduledPurchase(true),
    Creators.setScheduledPurchasePeriod(3),
    Creators.setScheduledPurchaseDay(10),
  );
  // The numbers return to 0 and the schedule's period and day to null, so 0 means that no
  // installments are chosen.
  expect(cart(filled, action)).toMatchObject({
    installments: 0,
    interestRate_redux: 0,
    isScheduled: false,
    scheduledPeriod: null,
    scheduledDay: null,
  });
});
