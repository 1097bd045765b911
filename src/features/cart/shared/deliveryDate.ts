import { fetchSections } from '../../../services/delivery';
import { reportError } from '../../../services/errorReport';
import type { Purchase } from '../../../types/checkout';
import type { Section } from '../../../types/delivery';
import { beforeSending } from './sentOrder';

/**
 * Checks whether the delivery date that the buyer was promised has changed. If so, `data` holds the sections with the new
 * date. A check that fails reports no change, so that it doesn't stop the order.
 */
export async function hasChangesInDelivery({
  delivery,
  payment,
  deliveryType,
  sectionIndex = 0,
  availability,
}: Purchase): Promise<{ hasChanges: boolean; data: Section[] }> {
  const unchanged = { hasChanges: false, data: [] };
  const promised = deliveryType && availability?.[deliveryType.id];
  if (!promised) return unchanged;
  try {
    const data = await fetchSections(delivery, payment, beforeSending);
    // The sections may have changed their positions.
    const section = [data[sectionIndex], ...data].find(each =>
      each?.delivery_types?.some(({ id }) => id === deliveryType.id),
    );
    const now = section?.forecast_info?.at(-1)?.[deliveryType.id];
    return now?.dt_delivery === promised.dt_delivery ? unchanged : { hasChanges: true, data };
  } catch (cause) {
    reportError('Erro ao verificar mudanças no prazo de entrega', cause);
    return unchanged;
  }
}
