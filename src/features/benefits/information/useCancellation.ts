/*
 * Lets a member end the subscription. `alertToCancel` asks first, and only its "Sim" button starts
 * `cancelSign`, which hands the request to `changeSubscription` and turns the outcome into an
 * alert. The premium flag from the store is passed along and also decides how an unclear outcome
 * is worded. `phase` reports the same change to the page while it is under way.
 */
import { showAlert } from '../../../platform/alert';
import { tellUnknown, useUnderWay } from '../../../services/changes';
import { cancelSubscription } from '../../../services/membership';
import { getUserDataFromServer, getUserId } from '../../../services/userData';
import { useAppSelector } from '../../../store';
import { isOn } from '../../../utils/amounts';
import { useNavigation } from '../../../utils/useNavigation';
import { changeSubscription, SUBSCRIPTION } from '../subscription';

/** Unlike `tellUnknown`, promises no check: the next try sends the cancellation again, which does no harm. */
const tellUncheckable = () =>
  showAlert(
    'Ainda não sabemos',
    'Não recebemos a confirmação, e ainda não sabemos se a sua assinatura foi cancelada. Se você tentar de novo, o cancelamento será enviado outra vez.',
  );

/** Cancels the member's subscription after a confirmation. */
export function useCancellation() {
  const navigation = useNavigation();
  const hasPremiumPlan = useAppSelector(state => isOn(state.user.isub));

  const resetToHome = () => {
    // The alert may be answered after the user has left this page; a reset would then throw away
    // the screens opened since.
    if (navigation.isFocused()) navigation.reset({ index: 0, routes: [{ name: 'Home' }] });
  };

  const cancelSign = async () => {
    const userId = await getUserId();
    if (!userId) return;
    // Shown only if `send` hasn't replaced it with the service's own message.
    let message = 'Sua assinatura não está mais ativa.';
    try {
      const send = async () => {
        message = await cancelSubscription(userId);
      };
      const outcome = await changeSubscription(false, userId, send, hasPremiumPlan);
      // Another change is already running, so this attempt ends without a message of its own.
      if (outcome === 'running') return;
      if (outcome === 'unknown') return hasPremiumPlan ? tellUnknown() : tellUncheckable();
      // Without this the member card would still show the subscription.
      getUserDataFromServer();
      // Only the OK button leads to Home, so the alert can't be dismissed by a tap beside it.
      showAlert('Saluvia', message, [{ text: 'OK', onPress: resetToHome }], { cancelable: false });
    } catch {
      showAlert(
        'Saluvia',
        'Não foi possível cancelar a assinatura, e ela continua sendo cobrada. Tente novamente.',
      );
    }
  };

  return {
    phase: useUnderWay(SUBSCRIPTION),
    alertToCancel: () =>
      showAlert('Saluvia', 'Deseja cancelar sua assinatura ?', [
        { text: 'Não', style: 'cancel' },
        { text: 'Sim', onPress: cancelSign },
      ]),
  };
}
