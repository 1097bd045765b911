/*
 * Checks the home's rules as plain functions, without rendering: which tiles are offered, how they
 * are paired, which dialog comes next and what the free delivery banner says. Small fixtures hold
 * the defaults, and each case overrides just the fields it is about.
 */
import type { HomeConfig, MenuTile } from '../../types/home';
import { chooseDialog, type DueDialog, dialogsOf } from './dialogRules';
import { withFreeDelivery } from './freeDeliveryBanner';
import { inPairs, smallTiles } from './menuRules';

/**
 * Category 2 and section 2 are the ones that exist here, so tiles that name category 3 or section
 * 20 have to be hidden.
 */
const offers = { user: {}, categories: { 2: 'Coração e pressão' }, sections: [{ id: 2 }] };
/**
 * Filters a single tile, so a length of 1 means that it is shown. The cases below fix the version
 * at 410: a tile with 410 as both minimum and maximum passes, while a minimum of 411 or a maximum
 * of 409 fails.
 */
const show = (tile: Partial<MenuTile>, user = {}) =>
  smallTiles({ items: [{ id: 'exam', min_version: 400, ...tile }] }, { ...offers, user }).length === 1;

// The tests run as an Android phone.
test.each<[Partial<MenuTile>, boolean]>([
  [{}, true],
  [{ min_version: 410, max_version: 410 }, true],
  [{ min_version: undefined }, false],
  [{ min_version: 411 }, false],
  [{ max_version: 409 }, false],
  [{ max_version: 0 }, true],
  [{ android: true, ios: false }, true],
  [{ android: 1 as never }, false],
  [{ android: null as never }, true],
  [{ id: null as never }, false],
  [{ id: 'open-category_2' }, true],
  [{ id: 'open-category_3' }, false],
  [{ id: 'open-section_2' }, true],
  [{ id: 'open-section_20' }, false],
  [{ id: 'saluclub' }, false],
  [{ id: 'dependents' }, false],
])('a tile with %j shows: %s', (tile, shows) => expect(show(tile)).toBe(shows));

test('family and club tiles are shown only to users who have a family or the club', () => {
  expect(show({ id: 'dependents' }, { st_family_member: 1, st_dependent: 0 })).toBe(true);
  expect(show({ id: 'dependents' }, { st_family_member: 1, st_dependent: 1 })).toBe(false);
  expect(show({ id: 'mysaluclub' }, { st_saluclube: 1 })).toBe(true);
});

test('three tiles make two columns', () => {
  // Index 0 gives the slice from 0 to 2, index 1 gives nothing, and index 2 gives the slice from 2
  // to 4, which holds just `c`.
  const [a, b, c] = ['a', 'b', 'c'].map(id => ({ id }));
  expect(inPairs([a, b, c])).toEqual([[a, b], [c]]);
});

const everything: HomeConfig = {
  popups: [{ ds_url_img: 'a.png' }],
  st_login_vitacoop_expired: 1,
  requests_evaluation: [{ request_id: 5 }],
  st_phone_update: 1,
};

test('when a dialog is closed, the next one is shown', () => {
  // `dialogsOf` doesn't return "rating", so it is added by hand. It stands last here but is
  // expected first, because `chooseDialog` goes by its own order.
  let due: DueDialog[] = [...dialogsOf(everything), 'rating'];
  const order = [];
  // Ends only because `everything` has no `messages_modal`: "news" doesn't depend on `due`, so
  // removing it there would choose it again forever.
  for (let next = chooseDialog(everything, false, due); next; next = chooseDialog(everything, false, due)) {
    order.push(next);
    due = due.filter(name => name !== next);
  }
  expect(order).toEqual(['rating', 'popup', 'partnerLogin', 'orderReview', 'phone']);
});

test('an update is always shown, other dialogs not while quiet; news come before later dialogs', () => {
  // The list isn't empty, so the undefined result below comes from the quiet flag and not from a
  // lack of dialogs.
  const due = dialogsOf(everything);
  expect(chooseDialog({ ...everything, update_version: 1 }, true, due)).toBe('update');
  expect(chooseDialog(everything, true, due)).toBeUndefined();
  expect(chooseDialog({ messages_modal: [{ id: 1 }] }, false, ['phone'])).toBe('news');
});

test('without an order to rate, no rating is due', () => {
  expect(dialogsOf({ requests_evaluation: [] })).toEqual([]);
});

test.each([
  [{ freeDelivery: false, freeDeliveryMin: 0 }, []],
  [{ freeDelivery: false, freeDeliveryMin: 150 }, [[150, 'Frete grátis a partir de 150 reais']]],
  [{ freeDelivery: true, freeDeliveryMin: 150 }, [[0, 'Frete grátis ']]],
])('%j gives the banner %j', (offer, expected) => {
  // Starting from no banners, the result is either empty or the added banner alone. With
  // `freeDelivery` true the minimum of 150 is ignored and the value is 0.
  const banners = withFreeDelivery([], offer);
  expect(banners.map(banner => [banner.free_delivery_value, banner.acessibility_label])).toEqual(expected);
});
