import { useEffect, useMemo, useState } from 'react';
import { getItem } from '../../platform/keyValueStore';
import type { Buyer } from '../../services/prescriptions';
import { useAppSelector } from '../../store';
import { type BuyerInfo, toBuyerInfo } from './buyerRules';
import { useLatestState } from './useLatestState';

const readProfile = async (): Promise<Partial<BuyerInfo>> => {
  const keys = {
    name: 'user_name',
    cpf: 'user_cp',
    rg: 'user_ds_identidade',
    orgExp: 'user_ds_orgao_expedidor',
    tel: 'user_nt',
    end: 'user_last_buyer_address',
  };
  const read = Object.entries(keys).map(async ([field, key]) => [field, await getItem(`@Saluvia: ${key}`)]);
  return Object.fromEntries(await Promise.all(read));
};

/** Who buys: what was typed, else what the purchase says, else the profile. What was typed stays until it is sent. */
export function useBuyer(purchase: Buyer | null | undefined) {
  const uf = useAppSelector(state => state.user.uf);
  const dn = useAppSelector(state => state.user.dn);
  const [profile, setProfile] = useState<Partial<BuyerInfo>>({});
  const [typed, setTyped, readTyped] = useLatestState<Partial<BuyerInfo>>({});

  useEffect(() => {
    readProfile()
      .then(setProfile)
      .catch(() => undefined);
  }, []);

  const known = useMemo(
    () => toBuyerInfo(purchase, { ...profile, selectedUF: uf, birthDate: dn }),
    [purchase, profile, uf, dn],
  );
  return {
    userInfo: { ...known, ...typed },
    change: (field: keyof BuyerInfo, value: string) => setTyped(now => ({ ...now, [field]: value })),
    /** As it is by now, for a sending that takes its time. */
    read: (): BuyerInfo => ({ ...known, ...readTyped() }),
    forgetTyped: () => setTyped({}),
  };
}
