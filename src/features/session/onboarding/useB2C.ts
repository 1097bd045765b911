import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { getUserCompany, hasActiveAccount } from '../../../services/companies';
import { getUserDataFromServer } from '../../../services/userData';
import type { UserRecord } from '../../../types/user';
import { useNavigation } from '../../../utils/useNavigation';

/** A company that takes the user in ends the onboarding: the next reload brings it. */
export function useB2C() {
  const navigation = useNavigation();
  const [user, setUser] = useState<UserRecord>();
  const [loading, setLoading] = useState(true);
  /** E-mail of another account that uses the benefit with the user's CPF. */
  const [oldEmail, setOldEmail] = useState('');
  const [isEmailOpen, setIsEmailOpen] = useState(false);
  const wasAskedForCpf = useRef(false);

  const reload = useCallback(async () => {
    setLoading(true);
    const reply = await getUserDataFromServer().catch(() => undefined);
    // A failed refresh takes no offer away.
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
    // The dialog has no way out but the other account: the user's own e-mail would lock them in.
    if (company.e_mail.toLowerCase() === email?.toLowerCase()) return;
    setOldEmail(company.e_mail);
    setIsEmailOpen(true);
  };

  const examine = useEffectEvent(({ cp, em }: UserRecord) => {
    if (cp) findOtherAccount(cp, em).catch(() => undefined);
    // Asked once: somebody who turns back must still reach the menu, to sign out for example.
    else if (!wasAskedForCpf.current) {
      wasAskedForCpf.current = true;
      navigation.navigate('MyProfile', { notCpf: true });
    }
  });
  useEffect(() => {
    if (user) examine(user);
  }, [user]);

  return { user, loading, reload, oldEmail, isEmailOpen, setIsEmailOpen };
}
