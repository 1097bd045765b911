import { Platform } from 'react-native';
import { showAlert } from '../../../platform/alert';
import { openAddress } from '../../../platform/openAddress';
import { askPermission } from '../../../platform/permissions';
import { share } from '../../../platform/share';
import { runAlone } from '../../../services/changes';
import { reportError } from '../../../services/errorReport';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as SearchActions } from '../../../store/promotionsSearch';
import type { AppNavigation } from '../../../types/navigation';
import type { Numeric } from '../../../types/values';
import { settings } from '../../../utils/settings';
import { webAddress } from './addresses';

// One way to each place that can be opened from more than one; destinations.ts gives the simple ones their names.

export type Navigator = Pick<AppNavigation, 'navigate'>;

/** An order as far as buying it again needs it. */
export type OrderToRepeat = { request_id: Numeric; request_type_id?: Numeric };

/** Opens the product list with its filters as they are. */
export function navigateToItemsList(navigation: Navigator) {
  if (store.getState().cart.sponsor) store.dispatch(CartActions.setSponsor(null));
  // The aisles may still be open there.
  store.dispatch(SearchActions.showAisles(false));
  navigation.navigate('Search', { screen: 'UserMyDrugsItems' });
}

/** Opens a page inside the application. Anything but a web page changes nothing. */
export function openPage(navigation: Navigator, address?: string) {
  const url = webAddress(address);
  if (url) navigation.navigate('Feeds', { url });
}

/** The products of a sponsor, named as "sponsor_7_Alfa". */
export function openSponsor(navigation: Navigator, sponsor: string) {
  const [, id, name] = sponsor.split('_');
  store.dispatch(CartActions.setSponsor({ id, name }));
  navigation.navigate('Search', { screen: 'UserMyDrugsItems' });
}

export const openWallet = (navigation: Navigator) =>
  navigation.navigate('SubsidyMain', store.getState().app.homeInfo.config);

/** The club plans that the user has. */
export const openClubPlans = (navigation: Navigator) =>
  navigation.navigate('SaluClubMain', { screen: 'SaluClubSignedPlans' });

type ListFilter = 'express' | 'bestSellers' | 'promotions';

function openFilteredList(navigation: Navigator, filter?: ListFilter) {
  store.dispatch(SearchActions.setExpressDelivery(filter === 'express' ? 1 : 0));
  store.dispatch(SearchActions.setBestSellers(filter === 'bestSellers' ? 1 : 0));
  store.dispatch(SearchActions.setPromotions(filter === 'promotions' ? 1 : 0));
  store.dispatch(SearchActions.setSearchTerm(''));
  navigateToItemsList(navigation);
}

export const seeMoreExpress = (navigation: Navigator) => openFilteredList(navigation, 'express');
export const seeMoreBestSellers = (navigation: Navigator) => openFilteredList(navigation, 'bestSellers');
export const seeMorePromotions = (navigation: Navigator) => openFilteredList(navigation, 'promotions');
/** The whole product list, without filters. */
export const openPlainList = (navigation: Navigator) => openFilteredList(navigation);

/** Selects the section that serves a kind of order. Answers its partner; 0 when none does. */
export function verifySection({ request_type_id }: { request_type_id?: Numeric | null }): number {
  if (!request_type_id) return 0;
  const { sections } = store.getState().cart;
  const wanted = Number.parseInt(String(request_type_id), 10);
  const index = sections.findIndex(section => section.request_type_id === wanted);
  if (index < 0) return 0;
  store.dispatch(CartActions.setSection(index));
  return sections[index].partner_id;
}

/** Opens the cart, which loads what of the order can still be bought. */
export function orderAgain(navigation: Navigator, order: OrderToRepeat) {
  verifySection(order);
  // A cart that is open already would keep its lines.
  navigation.navigate('Tabs');
  navigation.navigate('Cart', { orderNow: Number(order.request_id) });
}

export async function shareApp() {
  try {
    await share({
      title: 'Compartilhar via...',
      message:
        'Use a Saluvia para saber os preços dos remédios nas farmácias próximas a você e ajude outras pessoas a comprarem seus medicamentos com melhor preço. Baixe grátis',
      url: settings.APP_DOWNLOAD_URL,
    });
  } catch (cause) {
    reportError('Erro ao compartilhar', cause);
  }
}

/** The application's own page in the phone's store. */
export const openStore = () =>
  openAddress(Platform.OS === 'ios' ? settings.APP_STORE_URL : settings.PLAY_STORE_URL);

/** Telemedicine is a video call: it opens only with both permissions. */
export const requestCameraAndMicrophonePermissions = (navigation: Navigator) =>
  runAlone('telemedicine', async () => {
    try {
      if ((await askPermission('camera')) && (await askPermission('microphone'))) {
        navigation.navigate('Telemedicine');
        return;
      }
      showAlert(
        'Atenção',
        'Para utilizar essa funcionalidade precisamos da sua permissão para usar a câmera e o microfone.',
      );
    } catch (cause) {
      console.warn(cause);
    }
  });

/** Whether compounded medicines can be delivered to the chosen place. */
export const hasCompounded = () => store.getState().cart.compoundedDeliveryTypeItems.length > 0;
