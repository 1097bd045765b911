/*
 * Opens a sheet about the successful purchase shortly after mounting and, without savings, closes
 * it again. Two independent effects run: one for the timers, one that fetches the text for
 * sharing, which is handed to the sheet whenever it arrives.
 */
import { useEffect, useRef, useState } from 'react';
import type { SheetHandle } from '../../components/dialogs/BottomSheet';
import { QuestionSheet } from '../../components/dialogs/QuestionSheet';
import { fetchCampaign } from '../../services/account';
import { useAppSelector } from '../../store';
import { PaymentType } from '../../types/payment';

const OPENING_MS = 500;
/**
 * Counted from mounting, like the opening, so the sheet is up for about 3300 - 500 = 2800 ms.
 */
const CLOSING_MS = 3300;

/** Tells once that the purchase has succeeded. Closes by itself if there are no savings to show. */
export function PurchaseSuccess({ total, economy }: { total: number; economy?: number }) {
  const sheet = useRef<SheetHandle>(null);
  // Without a chosen card this compares NaN, which equals nothing, so the general message is
  // shown.
  const isPix = useAppSelector(({ persistedCart }) => Number(persistedCart.my_card?.id) === PaymentType.pix);
  const [invitation, setInvitation] = useState<string>();
  // Savings of 0 count as none. As a boolean, it restarts the timers only when it flips, not when
  // the amount changes.
  const staysOpen = Boolean(economy);
  useEffect(() => {
    const opening = setTimeout(() => sheet.current?.open(), OPENING_MS);
    const closing = staysOpen ? undefined : setTimeout(() => sheet.current?.close(), CLOSING_MS);
    // Without this, a timer could still fire after unmounting. Clearing `undefined` does nothing,
    // so the case without a closing timer needs no check.
    return () => {
      clearTimeout(opening);
      clearTimeout(closing);
    };
  }, [staysOpen]);
  useEffect(() => {
    // Without a text from the user's campaign, the default one is shared.
    fetchCampaign().then(
      campaign => setInvitation(campaign?.sharing_text),
      () => undefined,
    );
  }, []);
  const close = () => sheet.current?.close();
  return (
    <QuestionSheet
      reference={sheet}
      success
      messageSuccess={isPix ? 'Código Pix gerado com sucesso!' : 'Compra realizada com sucesso!'}
      total={total}
      economy
      isPix={isPix}
      invitation={invitation}
      notNow={close}
      onFinalizeShare={close}
    />
  );
}
