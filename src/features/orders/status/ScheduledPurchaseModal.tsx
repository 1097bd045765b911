/*
 * Shows a dialog for as long as the cart's purchaseWasScheduled is true. The flag lives in the
 * store and not in this component, so both buttons and the close request have to set it to false.
 * The dialog then stays closed until the flag is set again.
 */
import { InfoModal } from '../../../components/dialogs/InfoModal';
import { images } from '../../../components/images';
import { appTheme } from '../../../components/theme';
import { useAppDispatch, useAppSelector } from '../../../store';
import { Creators as CartActions } from '../../../store/cart';
import { openInTab } from '../../../utils/openInTab';
import { useNavigation } from '../../../utils/useNavigation';

/** Tells once that the purchase just made will be repeated every month. */
export function ScheduledPurchaseModal() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(({ cart }) => cart.purchaseWasScheduled);
  const close = () => dispatch(CartActions.setPurchaseWasScheduled(false));
  return (
    <InfoModal
      open={isOpen}
      onRequestClose={close}
      icon={images.chronometer}
      iconHeight="150px"
      title="Você realizou uma compra programada!"
      message="Com isto, sua compra foi realizada hoje e será efetuada todo mês no dia em que você escolheu. Você pode cancelar o agendamento gratuitamente a qualquer momento!"
      mainButtonText="Ok, entendi!"
      mainButtonColor={appTheme.pumpkin}
      mainButtonOnPress={close}
      underlineButtonText="Ver meus agendamentos"
      underlineButtonOnPress={() => {
        // Navigating doesn't change the flag, so this button lowers it as well. Without that, the
        // dialog would still be open over the list of scheduled purchases.
        openInTab(navigation, 'Main', 'ScheduledPurchases');
        close();
      }}
    />
  );
}
