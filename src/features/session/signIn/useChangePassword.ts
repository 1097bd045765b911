import { useState } from 'react';
import { Keyboard } from 'react-native';
import { showAlert } from '../../../platform/alert';
import { changePassword } from '../../../services/password';
import { tellFailure } from '../../../services/replies';
import { passwordDigest } from '../../../services/signIn';
import { getUserData, getUserDataFromServer } from '../../../services/userData';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import { Creators as UserActions } from '../../../store/user';
import { useEndFlow } from '../../../utils/useEndFlow';
import { useNavigation } from '../../../utils/useNavigation';
import { useOneAtATime } from '../../../utils/useOneAtATime';

export function useChangePassword() {
  const navigation = useNavigation();
  const endForm = useEndFlow();
  const dispatch = useAppDispatch();
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  const [password, setPassword] = useState('');
  const [newPassword, setNewPassword] = useState('');
  const [confPassword, setConfPassword] = useState('');
  const [loading, run] = useOneAtATime();

  /** Opens the home anew, since the home may have asked for the new password. */
  const resetToMyProfile = () => {
    // Clears the flag for a needed change now: the home would ask again before the refreshed user arrives.
    dispatch(UserActions.setUser({ as: 0 }));
    if (delivery) dispatch(PersistedCartActions.setDelivery(delivery));
    getUserDataFromServer().catch(() => undefined);
    // Screens that the user has opened in the meantime stay open.
    if (!navigation.isFocused()) return endForm();
    // The stack's first screen: "Home", or the onboarding's first screen.
    const [name] = navigation.getState().routeNames;
    navigation.reset({ index: 0, routes: [{ name }] });
    Keyboard.dismiss();
  };

  const changePass = async () => {
    const user = await getUserData();
    if (!user) return;
    showAlert('Info', await changePassword(user.id, passwordDigest(password), passwordDigest(newPassword)));
    resetToMyProfile();
  };

  const compareCurrentPass = () => {
    if (!newPassword || !confPassword) return showAlert('Info', 'Informe a nova senha');
    if (newPassword !== confPassword) return showAlert('Info', 'Senhas informadas não conferem');
    return run(() =>
      // The error holds the request with both digests: log only its message.
      changePass().catch((error: Error) => {
        console.log('changePass', error.message);
        tellFailure(error, 'Info');
      }),
    );
  };

  return {
    password,
    setPassword,
    newPassword,
    setNewPassword,
    confPassword,
    setConfPassword,
    loading,
    compareCurrentPass,
  };
}
