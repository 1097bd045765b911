import { useRef, useState } from 'react';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { getPendingValueCode } from '../../../services/benefits';
import { Refusal } from '../../../services/replies';
import { useOneAtATime } from '../../../utils/useOneAtATime';

/** The Pix code for paying back what the subsidy didn't cover, or the reason why there is none. */
export function usePendingValue(requestId: number) {
  const sheet = useRef<SheetHandle>(null);
  const [answer, setAnswer] = useState<{ code?: string; failure?: string }>({});
  const [isLoading, run] = useOneAtATime();

  const open = () => {
    sheet.current?.open();
    run(async () => {
      try {
        setAnswer({ code: await getPendingValueCode(requestId) });
      } catch (cause) {
        const reason = cause instanceof Refusal && cause.message;
        setAnswer({ failure: reason || 'Não foi possível gerar o código.' });
      }
    });
  };
  return { sheet, ...answer, isLoading, open };
}
