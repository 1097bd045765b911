import { useEffect, useEffectEvent, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { type AddressFees, fetchAddressFees } from '../../../services/delivery';
import { reportError } from '../../../services/errorReport';
import { getUserId } from '../../../services/userData';
import { store, useAppSelector } from '../../../store';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import type { OfferKind } from '../../../types/bookings';
import type { Numeric } from '../../../types/values';

const kinds = {
  exam: {
    read: ({ taxa_exame, pid_exam }: AddressFees) => ({ tx_exam: taxa_exame, pid_exam }),
    fee: 'taxa_exame',
    notOffered: 'Este exame não está disponível para o endereço selecionado',
  },
  vaccine: {
    read: ({ taxa_vacina, pid_vaccine }: AddressFees) => ({ tx_vaccine: taxa_vacina, pid_vaccine }),
    fee: 'taxa_vacina',
    notOffered: 'Esta vacina não está disponível para o endereço selecionado',
  },
} as const;

/**
 * The fee for a visit to the chosen address, loaded each time the checkout opens and for each place chosen in it.
 * `undefined` until the answer for the current offer and place arrives. If the address isn't served, or the request
 * fails, the checkout closes.
 */
export function useVisitFee(
  kind: OfferKind | undefined,
  offerId: number,
  isShown: boolean,
  close: () => void,
): Numeric | null | undefined {
  const address = useAppSelector(state => state.persistedCart.delivery?.address_id);
  const pharmacy = useAppSelector(state => state.promotionsSearch.store);
  /** Counts the user's choices of a place, also if they choose the same one again. */
  const choices = useAppSelector(state => state.app.placeChoices);
  const [fee, setFee] = useState<Numeric | null>();

  const ask = async () => {
    const ids = kind === 'exam' ? ([offerId, null] as const) : ([null, offerId] as const);
    return fetchAddressFees((await getUserId()) ?? '', pharmacy, address, ...ids);
  };
  const leave = (title: string, message?: string) => {
    close();
    showAlert(title, message);
  };
  const check = useEffectEvent(async (isCurrent: () => boolean) => {
    if (!kind) return;
    try {
      const fees = await ask();
      if (!isCurrent()) return;
      if (!fees) return leave('Saluvia', kinds[kind].notOffered);
      const asked = fees[kinds[kind].fee] ?? null;
      if (asked && !/^\d/.test(String(asked))) throw new Error('The fee can’t be read');
      const { delivery } = store.getState().persistedCart;
      store.dispatch(PersistedCartActions.setDelivery({ ...delivery, ...kinds[kind].read(fees) }));
      setFee(asked);
    } catch (cause) {
      reportError('Erro ao verificar endereço', cause);
      if (isCurrent()) leave('Verifique sua conexão');
    }
  });

  const needsCheck = Boolean(kind && address);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another offer or place has another fee
  useEffect(() => {
    if (!isShown || !needsCheck) return;
    let isCurrent = true;
    check(() => isCurrent);
    return () => {
      isCurrent = false;
      setFee(undefined);
    };
  }, [isShown, needsCheck, offerId, address, choices]);

  return needsCheck ? fee : null;
}
