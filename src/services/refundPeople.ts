import { getItem } from '../platform/keyValueStore';
import type { RefundPerson } from '../types/user';
import { DrugstoreApi } from './clients';
import { ErrorHandling } from './errorReport';

/** The people whose purchases the company subsidises; nobody when they can't be read. */
export async function getRefundDependents(): Promise<RefundPerson[]> {
  try {
    const params = { user_id: await getItem('@Saluvia: user_id') };
    const reply = await DrugstoreApi.get('store/refund-request-persons', { params });
    return reply.data.data ?? [];
  } catch (cause) {
    const { message, stack } = cause as Error;
    ErrorHandling('Erro em dependentes', message, stack);
    return [];
  }
}
