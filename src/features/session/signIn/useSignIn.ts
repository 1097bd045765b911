import { useEffect, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { getItem, removeItem } from '../../../platform/keyValueStore';
import { tellFailure } from '../../../services/replies';
import { enter, passwordDigest, passwordGrant, startSession } from '../../../services/signIn';
import { getUserData, welcomeUser } from '../../../services/userData';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { validateEmail } from '../../../utils/validators';

export function useSignIn() {
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [loading, run] = useOneAtATime();

  useEffect(() => {
    const takeWaitingEmail = async () => {
      const waiting = await getItem('newEmailWithCpf');
      if (!waiting) return;
      setEmail(waiting);
      await removeItem('newEmailWithCpf');
    };
    takeWaitingEmail().catch(() => undefined);
  }, []);

  const signIn = async () => {
    if (!(await startSession(passwordGrant(email, passwordDigest(password))))) return;
    // Fails on a token that can't be read, before any request uses it.
    await getUserData();
    // A phone without a push token can sign in, too.
    welcomeUser().catch(() => undefined);
    await enter();
    setEmail('');
    setPassword('');
  };

  const handleLogin = () => {
    if (!email || !password) return;
    if (!validateEmail(email)) return showAlert('Info', 'Informe um e-mail válido');
    return run(() =>
      // The error holds the request with the password's digest: log only its message.
      signIn().catch((error: Error) => {
        console.log('handleLogin', error.message);
        tellFailure(error);
      }),
    );
  };

  return { email, setEmail, password, setPassword, loading, handleLogin };
}
