import { useRef, useState } from 'react';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { showAlert } from '../../../platform/alert';
import { useAppDispatch } from '../../../store';
import { changeTooLow } from '../../../store/cartRules/payment';
import { Creators as PersistedCartActions } from '../../../store/persistedCart';
import type { PaymentMethodOption } from '../../../types/payment';
import { roundToCents, toCents } from '../../../utils/amounts';
import { readMoney } from '../../../utils/masks';

/** Time for the sheet to slide away, before the screen or window around it closes, too. */
const CLOSING_MS = 280;

/** Asks how much cash the buyer will hand over, so that the courier brings change. */
export function useCash(total: number, leave: () => void) {
  const dispatch = useAppDispatch();
  const sheet = useRef<SheetHandle>(null);
  /** The pharmacy's cash method, while the sheet asks about it. */
  const [method, setMethod] = useState<PaymentMethodOption>();
  const [change, setChange] = useState('');

  const saveCashMathod = (needsNoChange: boolean) => {
    if (!method) return;
    const amount = needsNoChange ? roundToCents(total) : readMoney(change);
    if (toCents(amount) < toCents(total)) {
      return showAlert('Atenção!', changeTooLow);
    }
    const { id, nm, ic } = method;
    dispatch(PersistedCartActions.setCard({ name: nm, id, ic, change: amount, isExact: needsNoChange }));
    setMethod(undefined);
    sheet.current?.close();
    setTimeout(leave, CLOSING_MS);
  };

  return {
    ask: (cash: PaymentMethodOption) => {
      setMethod(cash);
      sheet.current?.open();
    },
    sheet: { reference: sheet, change, changeChange: setChange, totalPrice: total, saveCashMathod },
  };
}
