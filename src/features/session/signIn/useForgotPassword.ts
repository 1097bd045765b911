import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { requestPasswordRecovery } from '../../../services/password';
import { tellFailure } from '../../../services/replies';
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
      showAlert('Info', await requestPasswordRecovery(email));
      // Who has gone back already stays where they are.
      if (navigation.isFocused()) navigation.goBack();
    } catch (error) {
      tellFailure(error, 'Info');
    }
    setLoading(false);
  };

  return { email, setEmail, loading, handleRecovery };
}
