import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { getItem } from '../../../platform/keyValueStore';
import { cancelSubscription } from '../../../services/membership';
import { getUserDataFromServer } from '../../../services/userData';
import { useNavigation } from '../../../utils/useNavigation';

/** Ends the member's subscription once they are sure. */
export function useCancellation() {
  const navigation = useNavigation();
  const [isCancelling, setCancelling] = useState(false);

  const resetToHome = () => navigation.reset({ index: 0, routes: [{ name: 'Home' }] });

  const cancelSign = async () => {
    const userId = await getItem('@Saluvia: user_id');
    if (!userId) return;
    setCancelling(true);
    try {
      const message = await cancelSubscription(userId);
      // Or the card would go on showing a subscription.
      getUserDataFromServer();
      showAlert('Saluvia', message, [{ text: 'OK', onPress: resetToHome }], { cancelable: false });
    } catch {
      // It may have been cancelled all the same; asking twice does no harm.
      showAlert(
        'Saluvia',
        'Não recebemos a confirmação do cancelamento. Verifique sua conexão e tente novamente, para que a assinatura não continue sendo cobrada.',
      );
    } finally {
      setCancelling(false);
    }
  };

  return {
    isCancelling,
    alertToCancel: () =>
      showAlert('Saluvia', 'Deseja cancelar sua assinatura ?', [
        { text: 'Não', style: 'cancel' },
        { text: 'Sim', onPress: cancelSign },
      ]),
  };
}
