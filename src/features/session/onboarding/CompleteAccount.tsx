/*
 * Leaves the user two ways on: continuing to `SelectCompany` or logging out. `B2C` shows it for a
 * user without `cp`. The `nm` and `em` of the record go along as parameters; in `useCreateAccount`
 * a filled `em` is what turns the sign-up into a completion, which changes the account instead of
 * creating one.
 */
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { images } from '../../../components/images';
import { baseStyles } from '../../../components/theme';
import { ScrollView } from '../../../components/uiKit';
import { logout } from '../../../services/userData';
import type { UserRecord } from '../../../types/user';
import { useNavigation } from '../../../utils/useNavigation';

/** Shown for an account created by another provider's sign-in, which still lacks its company and data. */
export function CompleteAccount({ user }: { user: UserRecord }) {
  const navigation = useNavigation();
  return (
    <ScrollView style={baseStyles.bgWhite} contentContainerStyle={{ flexGrow: 1, padding: 20 }}>
      <PresentationScreen
        title="Precisamos completar seu cadastro!"
        Image={images.addUser}
        label="Continuar"
        onPress={() => navigation.navigate('SelectCompany', { nm: user.nm, em: user.em })}
      />
      <UnderlineBtn btnLabel="Sair" onPress={logout} />
    </ScrollView>
  );
}
