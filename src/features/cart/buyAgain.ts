import { showAlert } from '../../platform/alert';
import { reportError } from '../../services/errorReport';
import { fetchItemsToBuyAgain } from '../../services/orders';
import { tracker } from '../../services/tracking';
import { store } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { orderAgainItems } from './orderAgainItems';

const sellerNow = () => {
  const { cart } = store.getState();
  return cart.sections[cart.sectionIndex]?.partner_id ?? cart.deliveryType?.partner_id;
};

/**
 * Replaces the cart's lines with the products of an earlier order that are still sold, and tells the buyer if some are
 * missing. Returns false if the cart was left unchanged. `isWanted`: whether the buyer is still waiting.
 */
export async function buyAgain(orderId: number, isWanted: () => boolean): Promise<boolean> {
  try {
    const seller = sellerNow();
    const uf = store.getState().persistedCart.delivery?.uf;
    const { items, isComplete } = await fetchItemsToBuyAgain(orderId, seller, uf);
    if (!isWanted()) return false;
    // Another pharmacy was chosen meanwhile, which has other products and prices.
    if (sellerNow() !== seller) return buyAgain(orderId, isWanted);
    const { user, refund } = store.getState();
    if (items.length === 0) {
      showAlert('Saluvia', 'Ops! Os itens deste pedido não estão disponíveis para compra nessa região.');
      return false;
    }
    store.dispatch(
      CartActions.buyAgain(orderAgainItems(items, user.st_dependent, refund.refund_people), orderId),
    );
    tracker('pedido_por_link', { id: 0 });
    if (!isComplete) {
      showAlert(
        'Saluvia',
        'Ops! Existem itens deste pedido que não estão disponíveis para compra nessa região. O carrinho será reaberto somente com os itens que estão disponíveis.',
      );
    }
    return true;
  } catch (cause) {
    if (!isWanted()) return false;
    reportError(`newOrderNow - ${(cause as Error).name}`, cause);
    showAlert(
      'Saluvia',
      'Não foi possível abrir este pedido no carrinho. Verifique sua conexão e tente novamente.',
    );
    return false;
  }
}
