import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import type { Navigator } from '../homeNavigation';
import { webAddress } from './addresses';

// What both the tiles and the routed actions open.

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
