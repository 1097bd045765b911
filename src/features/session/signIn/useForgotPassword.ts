/*
 * Asks the service for a password recovery, shows its answer and goes back. An empty field is
 * ignored without a message, and a malformed address gets an alert before any request.
 */
import { useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { requestPasswordRecovery } from '../../../services/password';
import { tellFailure } from '../../../services/replies';
import { useNavigation } from '../../../utils/useNavigation';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { validateEmail } from '../../../utils/validators';

export function useForgotPassword() {
  const navigation = useNavigation();
  const [email, setEmail] = useState('');
  const [loading, run] = useOneAtATime();

  const handleRecovery = () => {
    if (!email) return;
    if (!validateEmail(email)) return showAlert('Info', 'Por favor informar um e-mail válido');
    return run(async () => {
      try {
        // The alert needs the service's answer, so a failed request skips both it and the way
        // back, and the form keeps its e-mail.
        showAlert('Info', await requestPasswordRecovery(email));
        // A user who has already left this screen stays where they are.
        if (navigation.isFocused()) navigation.goBack();
      } catch (error) {
        tellFailure(error, 'Info');
      }
    });
  };

  return { email, setEmail, loading, handleRecovery };
}
