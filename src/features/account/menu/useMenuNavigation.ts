import { openInTab } from '../../../utils/openInTab';
import { useNavigation } from '../../../utils/useNavigation';
import type { MenuOption } from './menuOptions';

/** Returns a function that opens the screen of a menu entry, whichever tab the menu is shown in. */
export function useMenuNavigation() {
  const navigation = useNavigation();
  return ({ route, params }: Pick<MenuOption, 'route' | 'params'>) => {
    const isTab = route === 'Orders' || route === 'FAQ';
    if (isTab || navigation.getState().routeNames.includes(route)) {
      navigation.navigate(route as string, params);
    } else {
      // The search tab has the menu, but not the screens of its entries: they open in the home tab.
      openInTab(navigation, 'Main', route as 'MyProfile', params);
    }
  };
}
