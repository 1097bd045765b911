/*
 * Puts the menu together: the header on top, then a scrolling list with one row per entry, and the
 * app version at the end. The flags in the store decide which entries `menuOptions` returns, and a
 * press hands the whole entry to the navigation function.
 */
import { useState } from 'react';
import { Soon } from '../../../components/pages/Soon';
import { appTheme, baseStyles } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import { appVersion } from '../../../platform/device';
import { store } from '../../../store';
import { isOn } from '../../../utils/amounts';
import { getLatestAppVersion } from '../../../utils/dates';
import { MenuHeader } from './MenuHeader';
import { menuOptions } from './menuOptions';
import { UserMenuItem } from './UserMenuItem';
import { useMenuNavigation } from './useMenuNavigation';

/** The user's menu. Its entries are chosen when it opens, and don't change while it is shown. */
export function UserMenus() {
  const open = useMenuNavigation();
  // React calls `store.getState` once as the initializer and keeps the result. Without a
  // subscription, a new order count appears only after the menu has been mounted again.
  const [{ user, qtdOrder }] = useState(store.getState);
  const hasCompany = isOn(user.ic);
  // The labels double as React keys in the list below, so no two entries may share one.
  const options = menuOptions(
    {
      hasCompany,
      isFamilyHolder: isOn(user.st_family_member),
      isDependent: isOn(user.st_dependent),
    },
    qtdOrder.qtd,
  );
  return (
    <View flex={1} bg={appTheme.background}>
      <MenuHeader hasCompany={hasCompany} />
      <Soon>
        {() => (
          <ScrollView style={baseStyles.page}>
            {options.map(option => (
              <UserMenuItem key={option.label} item={option} onPress={() => open(option)} />
            ))}
            <Text center size={12} color={appTheme.gray48} my={10}>
              {`v${appVersion} (${getLatestAppVersion()})`}
            </Text>
          </ScrollView>
        )}
      </Soon>
    </View>
  );
}
