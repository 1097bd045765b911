import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { requestPasswordRecovery } from '../../../services/password';
import { useNavigation } from '../../../utils/useNavigation';
import { validateEmail } from '../../../utils/validators';

export function useForgotPassword() {
  const navigation = useNavigation();
  const [email, setEmail] = useState('');
  const [loading, setLoading] = useState(false);

  const handleRecovery = async () => {
    if (!email) return;
    if (!validateEmail(email)) {
      showAlert('Info', 'Por favor informar um e-mail válido');
      return;
    }
    setLoading(true);
    try {
      const { st, ms } = await requestPasswordRecovery(email);
      showAlert('Info', ms);
      // Who has gone back already stays where they are.
      if (st === 0 && navigation.isFocused()) navigation.goBack();
    } catch (error) {
      console.log('handleRecovery', (error as Error).message);
    }
    setLoading(false);
  };

  return { email, setEmail, loading, handleRecovery };
}
