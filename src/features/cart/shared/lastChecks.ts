import { store } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { isPayroll, pendingPaymentsText } from '../../../store/cartRules/payment';
import type { Purchase } from '../../../types/checkout';
import { isOn } from '../../../utils/amounts';
import { hasChangesInDelivery } from './deliveryDate';
import type { OrderBody } from './orderRequest';

/** Why an order can't be sent, in words for its buyer, and what happens when they have read that. */
type Obstacle = { text: string; onRead?: () => void };

/** Checks what may have changed since the buyer confirmed the order. */
export async function findObstacle(purchase: Purchase, body: OrderBody): Promise<Obstacle | undefined> {
  if (!body.expected_delivery && purchase.request_type !== 'manipulado') {
    return {
      text: 'Ocorreu um erro ao calcular o seu prazo de entrega. Verifique sua localização, feche e abra o aplicativo e tente novamente. Caso o problema persista, entre em contato com o nosso suporte. ',
    };
  }
  const { hasChanges, data: sections } = await hasChangesInDelivery(purchase);
  if (hasChanges) {
    return {
      text: 'Houve uma mudança no seu prazo de entrega, verifique os novos prazos e tente novamente.',
      onRead: () => store.dispatch(CartActions.setSections(sections)),
    };
  }
  const { user, payment, subsidyValue, store: pharmacy } = purchase;
  const usesBalance = subsidyValue || (isPayroll(payment) && isOn(pharmacy.st_single_limit));
  if (user.refund_request_invalidate_id && usesBalance)
    return { text: pendingPaymentsText(payment, pharmacy) };
}
