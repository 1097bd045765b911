import { useRef, useState } from 'react';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { getPendingValueCode } from '../../../services/benefits';
import { Refusal } from '../../../services/replies';

/** The Pix code by which the user pays back what the subsidy didn't cover. */
export function usePendingValue(requestId: number) {
  const sheet = useRef<SheetHandle>(null);
  const [code, setCode] = useState<string>();
  const [isLoading, setLoading] = useState(false);
  const [failure, setFailure] = useState('');

  const open = async () => {
    sheet.current?.open();
    if (isLoading) return;
    setLoading(true);
    try {
      setCode(await getPendingValueCode(requestId));
    } catch (cause) {
      setFailure((cause instanceof Refusal && cause.message) || 'Não foi possível gerar o código.');
    } finally {
      setLoading(false);
    }
  };
  return { sheet, code, isLoading, failure, open };
}
