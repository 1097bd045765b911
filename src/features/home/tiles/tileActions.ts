import { showAlert } from '../../../platform/alert';
import { openAddress } from '../../../platform/openAddress';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as SearchActions } from '../../../store/promotionsSearch';
import type { MenuTile } from '../../../types/home';
import type { RouteName } from '../../../types/navigation';
import { settings } from '../../../utils/settings';
import { fillAddress } from '../actions/addresses';
import { openClubPlans, openPage, openSponsor, openWallet } from '../actions/destinations';
import {
  hasCompounded,
  type Navigator,
  navigateToItemsList,
  openPlainList,
  requestCameraAndMicrophonePermissions,
  seeMorePromotions,
} from '../homeNavigation';

/** Tiles that only open a screen. */
const screens: Record<string, RouteName> = {
  favorites: 'MyFavorites',
  consultation: 'Appointments',
  my_appointments: 'MySettings',
  exam: 'Exams',
  recommendation: 'Invitation',
  exams_appointments: 'ExamAppointments',
  vaccine: 'Vaccines',
  vaccines_appointments: 'VaccineAppointments',
  my_treatment: 'MyTreatments',
  historic: 'MySearch',
  scheduled_purchases: 'ScheduledPurchases',
  health: 'HealthInfoB2B',
  club: 'Wallet',
  dependents: 'MyDependents',
  saluclub: 'SaluClubMain',
};

type TileAction = (navigation: Navigator, tile: MenuTile) => unknown;

const actions: Record<string, TileAction> = {
  more_health: navigation => openPage(navigation, `${settings.BLOG_URL}?app=true`),
  /** The pharmacies around have no screen yet. */
  pharmacy_around: () => undefined,
  search_name: seeMorePromotions,
  refund: openWallet,
  request: navigation => navigation.navigate('Orders', { screen: 'UserMyPurchases' }),
  mysaluclub: openClubPlans,
  activate_benefit: navigation => {
    const { preB2B } = store.getState().user;
    navigation.navigate('ActivateBenefit', preB2B ? { preB2B } : undefined);
  },
  url: (navigation, { url }) => openPage(navigation, fillAddress(url)),
  url_link: (_, { url }) => openAddress(fillAddress(url)),
  purchase: openPlainList,
  compounded_medication: navigation => {
    if (hasCompounded()) navigation.navigate('CompoundedMedication');
    else
      showAlert(
        'Atenção',
        'Atualmente não são realizadas entregas de Medicamentos Manipulados em nossos armários inteligentes. Para seguir com sua compra, por favor, altere o local de entrega para um endereço. Obrigado.',
      );
  },
  telemedicine: requestCameraAndMicrophonePermissions,
};

function openCategory(navigation: Navigator, { id }: MenuTile) {
  const category = id.split('_')[1];
  const no_category_group = store.getState().promotionsSearch.categories[category];
  store.dispatch(SearchActions.setCorridor({ id: category, no_category_group }));
  navigateToItemsList(navigation);
}

function openSection(navigation: Navigator, { id }: MenuTile) {
  const wanted = Number.parseInt(id.split('_')[1], 10);
  const index = store.getState().cart.sections.findIndex(section => section.id === wanted);
  if (index >= 0) store.dispatch(CartActions.setSection(index));
  navigateToItemsList(navigation);
}

/** Tiles whose id carries what they open: "open-category_2". */
const patterns: [word: string, action: TileAction][] = [
  ['sponsor', (navigation, { id }) => openSponsor(navigation, id)],
  ['open-category', openCategory],
  ['open-section', openSection],
];

/** What a press on the tile does; nothing for a tile that this version doesn't know. */
export function findTileAction({ id }: MenuTile): TileAction | undefined {
  if (Object.hasOwn(screens, id)) return navigation => navigation.navigate(screens[id] as string);
  if (Object.hasOwn(actions, id)) return actions[id];
  return patterns.find(([word]) => id.includes(word))?.[1];
}
