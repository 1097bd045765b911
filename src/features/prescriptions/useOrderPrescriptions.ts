import { useEffect, useMemo, useRef } from 'react';
import { showAlert } from '../../platform/alert';
import { type Buyer, fetchOrderPrescriptions } from '../../services/prescriptions';
import type { PrescriptionFile, PrescriptionSet } from '../../types/cart';
import type { Numeric } from '../../types/values';
import { useLoad } from '../../utils/useLoad';
import { buyerOf } from './buyerRules';

export type OrderBuyer = { id: number } & { [Field in keyof Buyer]?: string | null };

type Files = { requestId: Numeric; list: PrescriptionFile[] };

/** The prescriptions of an order, loaded anew whenever their page opens or closes. */
export function useOrderPrescriptions(
  requestId: Numeric | undefined,
  order: OrderBuyer | undefined,
  open: boolean,
) {
  const known = useRef<Files>(undefined);
  const {
    value: files,
    isLoading,
    hasFailed,
  } = useLoad(async () => {
    const list = requestId && (await fetchOrderPrescriptions(requestId));
    // A response without a list doesn't mean that there are no files: keep the known ones.
    if (list) known.current = { requestId, list };
    return known.current;
  }, `${requestId} ${open}`);
  useEffect(() => {
    if (hasFailed) showAlert('Saluvia', 'Não foi possível listar as suas receitas. Verifique a conexão');
  }, [hasFailed]);

  const set = useMemo<PrescriptionSet | undefined>(
    () =>
      files && files.requestId === requestId
        ? { ...buyerOf(order), id: order?.id, list: files.list }
        : undefined,
    [files, requestId, order],
  );
  return { set, isLoading: Boolean(requestId) && isLoading };
}
