import { Platform } from 'react-native';
import { showAlert } from '../../../platform/alert';
import { openAddress } from '../../../platform/openAddress';
import { askPermission } from '../../../platform/permissions';
import { share } from '../../../platform/share';
import { runAlone } from '../../../services/changes';
import { fetchCompoundedDelivery } from '../../../services/delivery';
import { reportError } from '../../../services/errorReport';
import { tellFailure } from '../../../services/replies';
import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { Creators as SearchActions } from '../../../store/promotionsSearch';
import type { DeliveryType } from '../../../types/delivery';
import type { AppNavigation } from '../../../types/navigation';
import type { Numeric } from '../../../types/values';
import { samePlace } from '../../../utils/samePlace';
import { settings } from '../../../utils/settings';
import { webAddress } from './addresses';

// Functions that open a screen from several places. destinations.ts assigns names to the simple ones.

export type Navigator = Pick<AppNavigation, 'navigate'>;

/** The fields of an order that are needed to buy it again. */
export type OrderToRepeat = { request_id: Numeric; request_type_id?: Numeric };

/** Opens the product list, keeping its filters except for the sponsor. */
export function navigateToItemsList(navigation: Navigator) {
  if (store.getState().cart.sponsor) store.dispatch(CartActions.setSponsor(null));
  // The search may still show the list of aisles.
  store.dispatch(SearchActions.showAisles(false));
  navigation.navigate('Search', { screen: 'UserMyDrugsItems' });
}

/** Opens a web page inside the application; ignores any other address. */
export function openPage(navigation: Navigator, address?: string) {
  const url = webAddress(address);
  if (url) navigation.navigate('Feeds', { url });
}

/** Opens the products of a sponsor, given as "sponsor_7_Alfa" (id and name). */
export function openSponsor(navigation: Navigator, sponsor: string) {
  const [, id, name] = sponsor.split('_');
  store.dispatch(CartActions.setSponsor({ id, name }));
  navigation.navigate('Search', { screen: 'UserMyDrugsItems' });
}

export const openWallet = (navigation: Navigator) =>
  navigation.navigate('SubsidyMain', store.getState().app.homeInfo.config);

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
/** Opens the product list without the filters for fast delivery, best sellers and promotions. */
export const openPlainList = (navigation: Navigator) => openFilteredList(navigation);

/** Selects the section for a request type and returns its partner's id; returns 0 if there is no such section. */
export function verifySection({ request_type_id }: { request_type_id?: Numeric | null }): number {
  if (!request_type_id) return 0;
  const { sections } = store.getState().cart;
  const wanted = Number.parseInt(String(request_type_id), 10);
  const index = sections.findIndex(section => section.request_type_id === wanted);
  if (index < 0) return 0;
  store.dispatch(CartActions.setSection(index));
  return sections[index].partner_id;
}

/** Opens the cart, which loads those products of the order that are still available. */
export function orderAgain(navigation: Navigator, order: OrderToRepeat) {
  verifySection(order);
  // Closes an open cart first, because it wouldn't load the order.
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

/** Opens the application's page in the phone's app store. */
export const openStore = () =>
  openAddress(Platform.OS === 'ios' ? settings.APP_STORE_URL : settings.PLAY_STORE_URL);

/** Opens telemedicine, a video call, if the user allows camera and microphone. */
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

/** Name of the `runAlone` work that asks whether compounded medicines can be delivered to the chosen place. */
export const COMPOUNDED = 'compounded delivery';

/** Opens the form for a compounded medicine, if it can be delivered to the chosen place. */
export function openCompounded(navigation: Pick<AppNavigation, 'navigate' | 'isFocused'>) {
  const { cart, persistedCart } = store.getState();
  const { delivery } = persistedCart;
  const open = (types: DeliveryType[] | null) => {
    if (types?.length) return navigation.navigate('CompoundedMedication');
    showAlert(
      'Atenção',
      'Atualmente não são realizadas entregas de Medicamentos Manipulados em nossos armários inteligentes. Para seguir com sua compra, por favor, altere o local de entrega para um endereço. Obrigado.',
    );
  };
  if (!delivery || samePlace(cart.compoundedPlace, delivery)) return open(cart.compoundedDeliveryTypeItems);
  // The home has failed to load the delivery types of this place, or is still loading them.
  return runAlone(COMPOUNDED, async () => {
    try {
      const types = await fetchCompoundedDelivery(delivery);
      if (navigation.isFocused()) open(types);
    } catch (cause) {
      if (navigation.isFocused()) tellFailure(cause);
    }
  });
}
