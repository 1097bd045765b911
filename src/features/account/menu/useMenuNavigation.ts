import { openInTab } from '../../../utils/openInTab';
import { useNavigation } from '../../../utils/useNavigation';
import type { MenuOption } from './menuOptions';

/** Opens an entry's screen from each of the stacks that hold the menu. */
export function useMenuNavigation() {
  const navigation = useNavigation();
  return ({ route, params }: Pick<MenuOption, 'route' | 'params'>) => {
    const isTab = route === 'Orders' || route === 'FAQ';
    if (isTab || navigation.getState().routeNames.includes(route)) {
      navigation.navigate(route as string, params);
    } else {
      // The search tab has the menu, but none of its screens: the home tab shows them.
      openInTab(navigation, 'Main', route as 'MyProfile', params);
    }
  };
}
