import { useEffect, useMemo } from 'react';
import { showAlert } from '../../platform/alert';
import { type Buyer, fetchOrderPrescriptions } from '../../services/prescriptions';
import type { PrescriptionSet } from '../../types/cart';
import type { Numeric } from '../../types/values';
import { useLoad } from '../../utils/useLoad';
import { buyerOf } from './buyerRules';

export type OrderBuyer = { id: number } & { [Field in keyof Buyer]?: string | null };

/** The prescriptions of an order, loaded anew whenever their page opens or closes. */
export function useOrderPrescriptions(
  requestId: Numeric | undefined,
  order: OrderBuyer | undefined,
  open: boolean,
) {
  const load = async () =>
    requestId ? { requestId, list: await fetchOrderPrescriptions(requestId) } : undefined;
  const { value: files, isLoading, cause } = useLoad(load, `${requestId} ${open}`);

  useEffect(() => {
    if (cause) showAlert('Saluvia', 'Não foi possível listar as suas receitas. Verifique a conexão');
  }, [cause]);

  const set = useMemo<PrescriptionSet | undefined>(
    () =>
      files && files.requestId === requestId
        ? { ...buyerOf(order), id: order?.id, list: files.list }
        : undefined,
    [files, requestId, order],
  );
  return { set, isLoading: Boolean(requestId) && isLoading };
}
