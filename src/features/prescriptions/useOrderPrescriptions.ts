import { useEffect, useMemo, useRef, useState } from 'react';
import { showAlert } from '../../platform/alert';
import { type Buyer, fetchOrderPrescriptions } from '../../services/prescriptions';
import type { PrescriptionFile, PrescriptionSet } from '../../types/cart';
import type { Numeric } from '../../types/values';
import { buyerOf } from './buyerRules';

export type OrderBuyer = { id: number } & { [Field in keyof Buyer]?: string | null };

/** The prescriptions of an order, loaded anew whenever their page opens or closes. */
export function useOrderPrescriptions(
  requestId: Numeric | undefined,
  order: OrderBuyer | undefined,
  open: boolean,
) {
  const [files, setFiles] = useState<{ requestId: Numeric; list: PrescriptionFile[] }>();
  const [isLoading, setLoading] = useState(false);
  const lastLoad = useRef(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `open` asks for a new list
  useEffect(() => {
    if (!requestId) return;
    const own = ++lastLoad.current;
    const isLast = () => own === lastLoad.current;
    setLoading(true);
    fetchOrderPrescriptions(requestId)
      .then(list => {
        if (list && isLast()) setFiles({ requestId, list });
      })
      .catch(() => {
        if (isLast()) showAlert('Saluvia', 'Não foi possível listar as suas receitas. Verifique a conexão');
      })
      .finally(() => {
        if (isLast()) setLoading(false);
      });
    return () => {
      lastLoad.current++;
    };
  }, [requestId, open]);

  const set = useMemo<PrescriptionSet | undefined>(
    () =>
      files && files.requestId === requestId
        ? { ...buyerOf(order), id: order?.id, list: files.list }
        : undefined,
    [files, requestId, order],
  );
  return { set, isLoading };
}
