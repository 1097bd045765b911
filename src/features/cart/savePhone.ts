import { getItem, setItem } from '../../platform/keyValueStore';
import { changeAccount } from '../../services/account';
import { getDeviceID, getUserData } from '../../services/userData';

/** Sends the number with the rest of the profile, which the service replaces as a whole. */
export async function savePhone(phone: string): Promise<void> {
  const stored = (key: string) => getItem(`@Saluvia: ${key}`);
  await changeAccount({
    nt: phone,
    id: (await getUserData())?.id,
    iv: await getDeviceID(),
    tl: 1,
    nm: await stored('user_name'),
    em: await stored('user_email'),
    dn: await stored('user_dn'),
    ge: await stored('user_ge'),
    cp: await stored('user_cp'),
    up: await stored('user_photo'),
  });
  await setItem('@Saluvia: user_nt', phone);
}
