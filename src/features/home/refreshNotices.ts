import { fetchMainMenu } from '../../services/home';
import { store } from '../../store';
import { Creators as AppActions } from '../../store/app';
import { insist } from '../../utils/useLoad';

let latest = 0;

/**
 * Updates the home's notices, which the user may have dealt with since the menu was loaded. The rest of the menu stays: a new
 * one would change an open dialog and draw the home anew.
 */
export async function refreshNotices() {
  const { app, cart, persistedCart, promotionsSearch, user } = store.getState();
  const { delivery } = persistedCart;
  // Without a menu, or while a new place's pharmacies are loading, a whole menu is about to come.
  if (!app.homeInfo.config || cart.loading || !delivery) return;
  const own = ++latest;
  const isWanted = () => own === latest && store.getState().app.homeInfo === app.homeInfo;
  const load = () => fetchMainMenu(user.id, { delivery, sections: cart.sections }, promotionsSearch.store);
  const menu = await insist(load, isWanted).catch(() => undefined);
  if (menu?.config && isWanted()) store.dispatch(AppActions.setNotices(menu.config));
}
