/*
 * Asks a question whose text, buttons and waiting product all come from the cart state. The answer
 * goes back as cart actions: first what the question was about, then the product itself.
 */
import { WarningModal } from '../../../components/dialogs/WarningModal';
import { saveAcceptTerm } from '../../../services/terms';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';

/** Shows the question that comes before adding a product, and adds the product according to the answer. */
export function WarningProductMessageModal() {
  const dispatch = useAppDispatch();
  const warning = useAppSelector(state => state.cart);
  const { selectedProduct, messageCpfPermission, differentSection, from } = warning;
  if (!warning.openMessage) return null;

  const close = () => dispatch(CartActions.setOpenMessage(false));

  // Cancelling the question about the personal ID also comes here, with false, so the product is
  // added either way. For other questions, cancelling only closes the dialog.
  const add = (answer: boolean) => {
    if (messageCpfPermission) {
      dispatch(CartActions.setCpfPermissions(answer));
      // Not awaited, and a failure is ignored, so saving the answer can't keep the product from
      // being added.
      saveAcceptTerm('allow_share_personal_id', answer).catch(() => undefined);
    } else if (differentSection) {
      // Has to come before addToCart, or the new product would be erased too.
      dispatch(CartActions.eraseCard());
    }
    if (!selectedProduct) return;
    const isAboutStock = from === 'unavailable' || from === 'forecast-change';
    dispatch(CartActions.addToCart(selectedProduct, true, false, isAboutStock ? 'quantity-confirmed' : ''));
  };

  return (
    <WarningModal
      open
      title="Atenção"
      description={warning.message}
      size={warning.size ?? undefined}
      onConfirmText={warning.messageConfirm}
      onConfirm={() => add(true)}
      onCancelText={warning.messageCancel}
      onCancel={() => (messageCpfPermission ? add(false) : close())}
      onClose={close}
      closeOnPressMask
      closeOnPressBack
      closeOnDragDown
      dragFromTopOnly
    />
  );
}
