import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { pickProfilePhoto } from '../../../platform/pickFiles';
import { eraseAccount, saveProfile } from '../../../services/account';
import { Refusal } from '../../../services/replies';
import {
  getDeviceID,
  getUserData,
  getUserDataFromServer,
  hasCompany,
  logout,
} from '../../../services/userData';
import type { ScreenProps } from '../../../types/navigation';
import type { UserRecord } from '../../../types/user';
import { ErrorAlert, MyProfileError } from '../../../utils/alertTexts';
import { settings } from '../../../utils/settings';
import { textTables } from '../../../utils/texts';
import { type Profile, profileError, readProfile, writeProfile } from './profileRules';

/** `ps`: the digest of the password; empty for an account that another provider's sign-in has made. */
type LoadedUser = UserRecord & { ps?: string };

export function useMyProfile({ navigation, route }: ScreenProps<'MyProfile'>) {
  const [user, setUser] = useState<LoadedUser>();
  const [profile, setProfile] = useState<Profile>();
  const [isLoading, setLoading] = useState(true);
  const [isSaving, setSaving] = useState(false);
  /** The account is being left or deleted. */
  const [isLeaving, setLeaving] = useState(false);
  const [asksToErase, setAsksToErase] = useState(false);
  /** A company knows its people by their CPF. */
  const [isEmployee, setEmployee] = useState(true);

  const load = async () => {
    setLoading(true);
    const reply = await getUserDataFromServer().catch(() => undefined);
    const found = reply?.dd?.[0];
    if (found) {
      setUser(found);
      setProfile(readProfile(found));
    }
    setEmployee(await hasCompany());
    setLoading(false);
  };
  const start = useEffectEvent(() => {
    load();
    const { noCpfTitle, noCpfWarning } = textTables.myProfile;
    if (route.params?.notCpf) showAlert(noCpfTitle, noCpfWarning);
  });
  useEffect(() => start(), []);

  const change = (field: keyof Profile) => (value: string) =>
    setProfile(now => now && { ...now, [field]: value });

  const selectImage = async () => {
    const photo = await pickProfilePhoto().catch(() => undefined);
    if (photo) change('photo')(photo);
  };

  const send = async (typed: Profile) => {
    const owner = await getUserData();
    if (!owner) return;
    const photo = await saveProfile({
      id: owner.id,
      ...writeProfile(typed),
      iv: await getDeviceID(),
      tl: 1,
      up: typed.photo || settings.DEFAULT_PROFILE_PHOTO_URL,
    });
    // Who signed out meanwhile must leave nothing behind.
    if ((await getUserData())?.id !== owner.id) return;
    await setItem('@Saluvia: user_photo', photo ?? '');
    await setItem('@Saluvia: ufc', typed.uf);
    await getUserDataFromServer();
    showAlert('Saluvia', 'Dados atualizados com sucesso!');
    // The home, or the first screen of the onboarding.
    if (navigation.isFocused()) navigation.navigate(navigation.getState().routeNames[0]);
  };

  const saveData = async () => {
    if (!profile || isSaving) return;
    Keyboard.dismiss();
    const error = profileError(profile);
    if (error) return showAlert('Saluvia', error);
    setSaving(true);
    await send(profile).catch(cause =>
      showAlert(
        'Saluvia',
        (cause instanceof Refusal && cause.message) ||
          'Ooops! Aconteceu algum problema interno. Por favor, tente novamente.',
      ),
    );
    setSaving(false);
  };

  const handleLogout = async () => {
    setLeaving(true);
    await logout().catch(error => console.log('handleLogout', error));
    setLeaving(false);
  };

  const handleEraseAccount = async () => {
    setLeaving(true);
    setAsksToErase(false);
    try {
      await eraseAccount();
    } catch {
      const askAgain = { text: 'OK', onPress: () => setAsksToErase(true) };
      showAlert(ErrorAlert.title, MyProfileError.eraseAccountError, [askAgain]);
      return setLeaving(false);
    }
    await handleLogout();
  };

  return {
    profile,
    change,
    isLoading,
    load,
    isEmployee,
    /** Without a CPF no company has been asked yet, which saving the form doesn't do. */
    lacksCompany: Boolean(user && !user.cp && navigation.getState().routeNames.includes('SelectCompany')),
    completeAccount: () => navigation.navigate('SelectCompany', { nm: user?.nm, em: user?.em }),
    selectImage,
    isSaving,
    saveData,
    handleChangePass: () => navigation.navigate('ChangePassword', { currentPass: Boolean(user?.ps) }),
    isLeaving,
    handleLogout,
    asksToErase,
    setAsksToErase,
    handleEraseAccount,
  };
}
