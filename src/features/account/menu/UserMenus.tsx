import { useEffect, useState } from 'react';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme, baseStyles } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import { appVersion } from '../../../platform/device';
import { getStoredNumber, hasCompany } from '../../../services/userData';
import { store } from '../../../store';
import { getLatestAppVersion } from '../../../utils/dates';
import { MenuHeader } from './MenuHeader';
import { type MenuUser, menuOptions } from './menuOptions';
import { UserMenuItem } from './UserMenuItem';
import { useMenuNavigation } from './useMenuNavigation';

const readUser = async (): Promise<MenuUser> => ({
  hasCompany: await hasCompany(),
  isFamilyHolder: (await getStoredNumber('st_family_member')) !== 0,
  isDependent: (await getStoredNumber('user_st_dependent')) !== 0,
});

/** The user's own corner. What it offers is settled when it opens. */
export function UserMenus() {
  const open = useMenuNavigation();
  const [user, setUser] = useState<MenuUser>();
  const [orders] = useState(() => store.getState().qtdOrder.qtd);
  useEffect(() => {
    readUser().then(setUser);
  }, []);

  if (!user) return <LoadingScreen />;
  return (
    <View flex={1} bg={appTheme.background}>
      <MenuHeader hasCompany={user.hasCompany} />
      <ScrollView style={baseStyles.page}>
        {menuOptions(user, orders).map(option => (
          <UserMenuItem key={option.label} item={option} onPress={() => open(option)} />
        ))}
        <Text center size={12} color={appTheme.gray48} my={10}>
          {`v${appVersion} (${getLatestAppVersion()})`}
        </Text>
      </ScrollView>
    </View>
  );
}
