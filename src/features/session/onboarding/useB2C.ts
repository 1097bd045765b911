import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { getUserCompany, hasActiveAccount } from '../../../services/companies';
import { getUserDataFromServer } from '../../../services/userData';
import type { UserRecord } from '../../../types/user';
import { ignoreOldAccount, isOldAccountIgnored } from '../oldAccount';

/** Reloads the user each time the screen is opened: once they have a company, the onboarding ends. */
export function useB2C() {
  const [user, setUser] = useState<UserRecord>();
  const [loading, setLoading] = useState(true);
  /** E-mail of another account that uses the benefit with the user's CPF. */
  const [oldEmail, setOldEmail] = useState('');
  const [isEmailOpen, setIsEmailOpen] = useState(false);

  const reload = useCallback(async () => {
    setLoading(true);
    const reply = await getUserDataFromServer().catch(() => undefined);
    // After a failed refresh, the user loaded before stays, with their offer.
    setUser(known => reply?.dd?.[0] ?? known);
    setLoading(false);
  }, []);
  useFocusEffect(
    useCallback(() => {
      reload();
    }, [reload]),
  );

  const findOtherAccount = async (cpf: string, email?: string) => {
    const company = await getUserCompany(cpf);
    if (!company?.e_mail || !hasActiveAccount(company)) return;
    if (company.e_mail.toLowerCase() === email?.toLowerCase()) return;
    if (await isOldAccountIgnored(company.e_mail)) return;
    setOldEmail(company.e_mail);
    setIsEmailOpen(true);
  };

  const examine = useEffectEvent(({ cp, em }: UserRecord) => {
    if (cp) findOtherAccount(cp, em).catch(() => undefined);
  });
  useEffect(() => {
    if (user) examine(user);
  }, [user]);

  const ignoreOldEmail = () => {
    setIsEmailOpen(false);
    ignoreOldAccount(oldEmail).catch(() => undefined);
  };

  return { user, loading, reload, oldEmail, isEmailOpen, setIsEmailOpen, ignoreOldEmail };
}
