import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { showAlert } from '../../../platform/alert';
import { setItem } from '../../../platform/keyValueStore';
import { pickProfilePhoto } from '../../../platform/pickFiles';
import { eraseAccount, saveProfile } from '../../../services/account';
import { runAlone, useAfterChange, useUnderWay } from '../../../services/changes';
import { Refusal } from '../../../services/replies';
import { inSession } from '../../../services/session';
import { getDeviceID, getUserDataFromServer, logout } from '../../../services/userData';
import type { ScreenProps } from '../../../types/navigation';
import type { UserRecord } from '../../../types/user';
import { ErrorAlert, MyProfileError } from '../../../utils/alertTexts';
import { isOn } from '../../../utils/amounts';
import { settings } from '../../../utils/settings';
import { textTables } from '../../../utils/texts';
import { useLoad } from '../../../utils/useLoad';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { requestCamera } from '../../prescriptions/shared/pickers';
import { type Profile, profileError, readProfile, writeProfile } from './profileRules';

const MATTER = 'profile';

/** `ps`: the digest of the password; empty for an account created by signing in through another provider. */
type LoadedUser = UserRecord & { ps?: string };

async function loadUser(): Promise<LoadedUser> {
  const user = (await getUserDataFromServer())?.dd?.[0];
  if (!user) throw new Error('The user can’t be read');
  return user;
}

export function useMyProfile({ navigation, route }: ScreenProps<'MyProfile'>) {
  const { value: user, isLoading, reload } = useLoad(loadUser);
  const [typed, setTyped] = useState<Partial<Profile>>({});
  const profile = user && { ...readProfile(user), ...typed };
  const isSaving = Boolean(useUnderWay(MATTER));
  // A form that was reopened during a save has loaded the old data, and would save it again.
  useAfterChange(MATTER, reload);
  /** True while the user is being signed out or the account deleted. */
  const [isLeaving, runLeave] = useOneAtATime();
  const [asksToErase, setAsksToErase] = useState(false);

  const warn = useEffectEvent(() => {
    const { noCpfTitle, noCpfWarning } = textTables.myProfile;
    if (route.params?.notCpf) showAlert(noCpfTitle, noCpfWarning);
  });
  useEffect(() => warn(), []);

  const change = (field: keyof Profile) => (value: string) => setTyped(now => ({ ...now, [field]: value }));

  const selectImage = async () => {
    try {
      const photo = await pickProfilePhoto();
      if (photo) change('photo')(photo);
    } catch {
      // Most likely the camera permission is missing.
      await requestCamera();
    }
  };

  const send = async (owner: LoadedUser, form: Profile) => {
    const photo = await saveProfile({
      id: owner.id,
      ...writeProfile(form),
      iv: await getDeviceID(),
      tl: 1,
      up: form.photo || settings.DEFAULT_PROFILE_PHOTO_URL,
    });
    await inSession(setItem('@Saluvia: user_photo', photo ?? ''));
    await inSession(setItem('@Saluvia: ufc', form.uf));
    await getUserDataFromServer();
    showAlert('Saluvia', 'Dados atualizados com sucesso!');
    // The first screen of the stack is the home, or the start of the onboarding.
    if (navigation.isFocused()) navigation.navigate(navigation.getState().routeNames[0]);
  };

  const saveData = () => {
    if (!profile) return;
    Keyboard.dismiss();
    const error = profileError(profile);
    if (error) return showAlert('Saluvia', error);
    return runAlone(MATTER, () =>
      send(user, profile).catch(cause =>
        showAlert(
          'Saluvia',
          (cause instanceof Refusal && cause.message) ||
            'Ooops! Aconteceu algum problema interno. Por favor, tente novamente.',
        ),
      ),
    );
  };

  const leave = () => logout().catch(error => console.log('handleLogout', error));

  const handleEraseAccount = () =>
    runLeave(async () => {
      setAsksToErase(false);
      try {
        await eraseAccount();
      } catch {
        const askAgain = { text: 'OK', onPress: () => setAsksToErase(true) };
        return showAlert(ErrorAlert.title, MyProfileError.eraseAccountError, [askAgain]);
      }
      await leave();
    });

  return {
    profile,
    change,
    isLoading: isLoading && !user,
    load: reload,
    /** Employees can't change their CPF, by which their company identifies them. */
    isEmployee: isOn(user?.ic),
    /** The user has no CPF yet: `SelectCompany` comes first, because saving this form chooses no company. */
    lacksCompany: Boolean(user && !user.cp && navigation.getState().routeNames.includes('SelectCompany')),
    completeAccount: () => navigation.navigate('SelectCompany', { nm: user?.nm, em: user?.em }),
    selectImage,
    isSaving,
    saveData,
    handleChangePass: () => navigation.navigate('ChangePassword', { currentPass: Boolean(user?.ps) }),
    isLeaving,
    handleLogout: () => runLeave(leave),
    asksToErase,
    setAsksToErase,
    handleEraseAccount,
  };
}
