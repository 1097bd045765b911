/*
 * Renders a dialog whose visibility lives in the cart state: setting hasOpenExpressModal there
 * makes it appear, and its confirm button dispatches false to take it away again.
 */
import { WarningModal } from '../../../components/dialogs/WarningModal';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { ExpressImage } from './ExpressImage';

/**
 * The dialog's Icon prop is given a component, not an element. Defined at module level, it keeps
 * its identity from one render to the next.
 */
const Badge = () => <ExpressImage disabled />;

/** Explains express delivery, over any screen. */
export function ExpressInfoModal() {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(state => state.cart.hasOpenExpressModal);
  // Goes into the description as a number of hours.
  const hours = useAppSelector(state => state.cart.expressDeliveryTime);
  if (!isOpen) return null;
  return (
    <WarningModal
      open
      size="65%"
      Icon={Badge}
      title="Entrega rápida"
      description={[
        'Todos os produtos que possuem este símbolo estão disponíveis para entrega rápida. Lembrando que o tempo de entrega passa a contar [b]apenas após a confirmação[b] do seu pedido por parte da Saluvia.',
        `Neste caso, com base no local de entrega selecionado, [b]você receberá este produto em até ${hours} horas após a confirmação[b].`,
      ]}
      onConfirmText="Entendi"
      onConfirm={() => dispatch(CartActions.setHasOpenExpressModal(false))}
    />
  );
}
