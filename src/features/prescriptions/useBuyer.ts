/*
 * Builds the buyer's data in layers: stored profile values and the user's state are the fallback
 * for the purchase, and typed text lies over both. `userInfo` serves drawing, while `read` fetches
 * the typed layer when called, so a send that started earlier still gets text typed since. The
 * `known` layer in `read` is that of the render which made the function.
 */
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
  // The reads run side by side, and a single failure rejects them all; the hook then keeps an
  // empty profile.
  const read = Object.entries(keys).map(async ([field, key]) => [field, await getItem(`@Saluvia: ${key}`)]);
  return Object.fromEntries(await Promise.all(read));
};

/** The buyer's data: each field as typed, else from the purchase, else from the profile. Typed text stays until sent. */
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
    // Builds on the latest typed layer, so two changes in a row both survive.
    change: (field: keyof BuyerInfo, value: string) => setTyped(now => ({ ...now, [field]: value })),
    /** Returns the current data, for a long-running send. */
    read: (): BuyerInfo => ({ ...known, ...readTyped() }),
    forgetTyped: () => setTyped({}),
  };
}
