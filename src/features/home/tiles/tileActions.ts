/*
 * Finds what a tap on a home tile does, judging by the tile's id. The lookup goes from the shared
 * destinations to the exact ids listed here, and then to words contained in ids that carry an
 * argument. The actions for aisles and sections first write their choice to the store, which the
 * product list shares, and then navigate.
 */
import { openAddress } from '../../../platform/openAddress';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as SearchActions } from '../../../store/promotionsSearch';
import type { MenuTile } from '../../../types/home';
import type { AppNavigation } from '../../../types/navigation';
import { settings } from '../../../utils/settings';
import { fillAddress } from '../shared/addresses';
import { findDestination } from '../shared/destinations';
import {
  type Navigator,
  navigateToItemsList,
  openClubPlans,
  openCompounded,
  openPage,
  openPlainList,
  openSponsor,
  requestCameraAndMicrophonePermissions,
} from '../shared/openers';

/**
 * The result is `unknown` because some actions return a promise; the caller awaits whatever comes
 * back. Functions that take only the navigation fit as well.
 */
type TileAction = (navigation: AppNavigation, tile: MenuTile) => unknown;

/** Actions that need more than the tile's id; simpler ones are in shared/destinations.ts. */
const actions: Record<string, TileAction> = {
  more_health: navigation => openPage(navigation, `${settings.BLOG_URL}?app=true`),
  /** Does nothing, because there is no screen for nearby pharmacies yet. */
  pharmacy_around: () => undefined,
  mysaluclub: openClubPlans,
  activate_benefit: navigation => {
    const { preB2B } = store.getState().user;
    // Without `preB2B` the screen gets no parameters at all, rather than an object with an empty
    // value.
    navigation.navigate('ActivateBenefit', preB2B ? { preB2B } : undefined);
  },
  url: (navigation, { url }) => openPage(navigation, fillAddress(url)),
  url_link: (_, { url }) => openAddress(fillAddress(url)),
  purchase: openPlainList,
  compounded_medication: openCompounded,
  telemedicine: requestCameraAndMicrophonePermissions,
};

function openCategory(navigation: Navigator, { id }: MenuTile) {
  const category = id.split('_')[1];
  // Undefined if the categories don't contain this id; the aisle is selected all the same.
  // `category` stays a string, such as "2" for "open-category_2".
  const no_category_group = store.getState().promotionsSearch.categories[category];
  store.dispatch(SearchActions.setCorridor({ id: category, no_category_group }));
  navigateToItemsList(navigation);
}

function openSection(navigation: Navigator, { id }: MenuTile) {
  // Section ids are compared as numbers, so "open-section_2" must become 2. An id without a number
  // gives NaN, which matches no section.
  const wanted = Number.parseInt(id.split('_')[1], 10);
  const index = store.getState().cart.sections.findIndex(section => section.id === wanted);
  // The cart stores the position in the list, not the id. If the section isn't found, the previous
  // selection stays and the list still opens.
  if (index >= 0) store.dispatch(CartActions.setSection(index));
  navigateToItemsList(navigation);
}

/** Actions of tiles whose id contains an argument, such as "open-category_2". */
const patterns: [word: string, action: TileAction][] = [
  ['sponsor', (navigation, { id }) => openSponsor(navigation, id)],
  ['open-category', openCategory],
  ['open-section', openSection],
];

/** Returns the tile's action; undefined if this version doesn't know the tile. */
export function findTileAction({ id }: MenuTile): TileAction | undefined {
  const open = findDestination('tile', id);
  if (open) return open;
  // `Object.hasOwn` keeps an id such as "toString" from finding a function that every object
  // inherits.
  if (Object.hasOwn(actions, id)) return actions[id];
  // The word may stand anywhere in the id, and the first matching entry wins, so the order of
  // `patterns` matters.
  return patterns.find(([word]) => id.includes(word))?.[1];
}
